/*
 * Stores a belt's direction only as the tile painted on its cell: Paint turns a direction into a
 * tile, and GetDirection turns it back. A ChangeSwitchBelt event that carries this Id makes
 * Reverse repaint each cell the opposite way.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>Conveyor belts that the levers with their id reverse.</summary>
public sealed class TilemapBelt : Component
{
    /// <summary>By <see cref="Direction"/>.</summary>
    private readonly Tile[] _tiles = new GroundTiles().Belts;

    private Tilemap _tilemap = null!;

    public int Id { get; set; }

    public void Paint(Vector2Int cell, Direction direction) => _tilemap.SetTile(cell, _tiles[(int)direction]);

    public Direction GetBeltDirection(GridCell curGrid) => GetDirection(curGrid.Position);

    public void Reverse()
    {
        foreach (var cell in _tilemap.GetTilePositions())
            Paint(cell, GetDirection(cell).GetReverseDir());
    }

    protected override Node Layout() => new("", _tilemap = TilemapLayers.Drawn());

    protected override void OnStart() => GlobalEventDispatcher.Subscribe(DispatchEventType.ChangeSwitchBelt, args =>
    {
        if (args is [int id] && id == Id)
            Reverse();
    }).AddTo(this);

    /// <summary>
    /// IndexOf returns -1 for a cell without a belt tile, and Max turns that into the direction
    /// with value 0.
    /// </summary>
    private Direction GetDirection(Vector2Int cell) => (Direction)Math.Max(0, Array.IndexOf(_tiles, _tilemap.GetTile(cell)));
}
