/*
 * Uses two tile maps: an unseen one that holds the snares and answers IsIn, and a drawn one that
 * stays blank until CaptureAsync plays the snap on a cell.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Hidden snares. One shows itself only once it has caught the player.</summary>
public sealed class TilemapCapture : Component
{
    private const double FrameSeconds = 0.1;

    /// <summary>
    /// Indexes into _tiles. Five frames of 0.1 seconds take half a second, and the last one stays
    /// on the cell, so a sprung snare remains visible.
    /// </summary>
    private static readonly int[] SnapFrames = [0, 1, 2, 1, 0];

    private readonly Tile[] _tiles = new GroundTiles().Capture;
    private Tilemap _area = null!;
    private Tilemap _display = null!;

    public void Paint(Vector2Int cell) => _area.SetTile(cell, TileTheme.Marker);

    public bool IsIn(GridCell curGrid) => _area.HasTile(curGrid.Position);

    public async Task CaptureAsync(GridCell target, CancellationToken cancellationToken)
    {
        foreach (var frame in SnapFrames)
        {
            _display.SetTile(target.Position, _tiles[frame]);
            await Wait.Seconds(FrameSeconds, cancellationToken);
        }
    }

    protected override Node Layout() => new("", _area = TilemapLayers.Unseen(), _display = TilemapLayers.Drawn());
}
