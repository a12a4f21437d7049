/*
 * Runs an endless cycle of phases over three tile maps that hold the same cells. Paint fills all
 * three, RunAsync shows the one for the current phase and sets _isOn, and IsIn reports a hit only
 * while that flag is set.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Spikes that rise for three seconds in every six.</summary>
public sealed class TilemapDeathInterval : Component
{
    /// <summary>
    /// A warning comes both before the spikes rise and after they fall, and neither is deadly. A
    /// full round takes 6.2 seconds.
    /// </summary>
    private static readonly (Phase Phase, double Seconds)[] Cycle =
        [(Phase.Warning, 0.1), (Phase.Deadly, 3), (Phase.Warning, 0.1), (Phase.Off, 3)];

    private readonly Tile[] _tiles = new GroundTiles().DeathInterval;

    /// <summary>By <see cref="Phase"/>; one shows at a time.</summary>
    private Tilemap[] _tilemaps = [];

    private bool _isOn;

    private enum Phase { Off, Warning, Deadly }

    public void Paint(Vector2Int cell)
    {
        for (var i = 0; i < _tilemaps.Length; i++)
            _tilemaps[i].SetTile(cell, _tiles[i]);
    }

    /// <summary>
    /// Any of the maps would answer alike, since Paint writes each cell to all of them.
    /// </summary>
    public bool IsIn(GridCell curGrid) => _isOn && _tilemaps[0].HasTile(curGrid.Position);

    protected override Node Layout()
    {
        _tilemaps = [TilemapLayers.Drawn(), TilemapLayers.Drawn(), TilemapLayers.Drawn()];
        return new Node("", _tilemaps[0], _tilemaps[1], _tilemaps[2]);
    }

    protected override void OnStart() => RunAsync().Forget();

    private async Task RunAsync()
    {
        for (var step = 0; ; step = (step + 1) % Cycle.Length)
        {
            var (phase, seconds) = Cycle[step];
            _isOn = phase == Phase.Deadly;
            for (var i = 0; i < _tilemaps.Length; i++)
                _tilemaps[i].SetActive(i == (int)phase);
            // The loop has no exit of its own; the Lifetime token ties it to this component.
            await Wait.Seconds(seconds, Lifetime);
        }
    }
}
