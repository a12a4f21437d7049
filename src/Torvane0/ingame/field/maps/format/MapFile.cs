namespace Torvane0.Ingame;

/// <summary>A map's text, read and checked. It needs no scene and no art. docs/maps.md describes the format.</summary>
public sealed partial class MapFile
{
    private readonly Dictionary<Vector2Int, Terrain> _terrain = [];
    private readonly List<MapPlacement> _placements = [];
    private int _topLine;

    private MapFile() { }

    public TileThemeType Theme { get; private set; }

    /// <summary>The bottom left cell of the grid.</summary>
    public Vector2Int Origin { get; private set; } = Vector2Int.One;

    public Vector2Int Size { get; private set; }

    /// <summary>In the order of the legend, and for each symbol in reading order.</summary>
    public IReadOnlyList<MapPlacement> Placements => _placements;

    /// <summary>Everything off the grid is wall.</summary>
    public Terrain this[Vector2Int cell] => _terrain.GetValueOrDefault(cell, Terrain.Wall);

    /// <summary>Whether the cell has any of these.</summary>
    public bool Has(Vector2Int cell, Terrain terrain) => (this[cell] & terrain) != 0;

    /// <summary>Row by row from the bottom, with a <paramref name="margin"/> of cells round the grid.</summary>
    public IEnumerable<Vector2Int> Cells(int margin = 0) =>
        from y in Enumerable.Range(Origin.Y - margin, Size.Y + 2 * margin)
        from x in Enumerable.Range(Origin.X - margin, Size.X + 2 * margin)
        select new Vector2Int(x, y);

    /// <param name="name">A component's, or <see cref="MapThing.Human"/> or <see cref="MapThing.Monster"/>.</param>
    public IEnumerable<MapPlacement> All(string name) => _placements.Where(placement => placement.Thing.Name.Text == name);

    /// <summary>What a setting such as "Roads=@abc" points at: a component on each of those cells, or else just the cells.</summary>
    public IEnumerable<MapPlacement> Targets(MapSetting setting) =>
        setting.Symbols.SelectMany(symbol => _placements
            .Where(placement => placement.Symbol == symbol)
            .Where(placement => setting.ItemType.IsValueType || setting.ItemType.IsAssignableFrom(placement.Thing.Component))
            .DistinctBy(placement => placement.Cell));

    /// <summary>A mistake, placed where the cell is written.</summary>
    public MapException ErrorAt(Vector2Int cell, string problem) =>
        new(_topLine + Origin.Y + Size.Y - 1 - cell.Y, cell.X - Origin.X + 1, problem);
}
