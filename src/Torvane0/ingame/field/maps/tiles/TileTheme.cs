namespace Torvane0.Ingame;

public enum TileThemeType { Fairground, Tower, Greenhouse, Cave, Temple, Hell, Ruin, Fortress }

/// <summary>Chooses the tiles of one setting. The same cell always gets the same tile, so every client sees the same map.</summary>
public sealed class TileTheme
{
    private const int ScatterOneIn = 11;
    private const int HangingOneIn = 4;
    private const int WallLampSpacing = 5;
    private const int PlotColumns = 9;
    private const int PlotRows = 7;
    private const int MiddleRow = 3;
    private const int SceneryOneIn = 3;

    private readonly Dictionary<string, Tile> _walls;
    private readonly ILookup<string, Tile> _named;
    private readonly string _skyPath;

    public TileTheme(TileThemeType type)
    {
        _walls = TilesOf($"Tiles/Walls/{type}").ToDictionary(tile => tile.Name);
        _named = TilesOf($"Tiles/Floors/{type}").Concat(TilesOf($"Tiles/Decor/{type}")).ToLookup(tile => tile.Name);
        Paving = new JoinedTiles($"Tiles/Ground/Paving{type}");
        Outside = new JoinedTiles($"Tiles/Outside/{type}");
        _skyPath = $"Tiles/Skies/{type}";
    }

    /// <summary>Draws nothing: for layers that are never seen, and for the wall cells under a lamp, a prop or a landmark.</summary>
    public static Tile Marker { get; } = new() { Name = "Marker" };

    /// <summary>A carpet or a lawn laid over the floor, to set rooms and squares apart.</summary>
    public JoinedTiles Paving { get; }

    /// <summary>The grounds round a building, with its outer walls along their upper edge.</summary>
    public JoinedTiles Outside { get; }

    /// <summary>A lamp post that fills one cell.</summary>
    public Tile Lamp => _named["Lamp"].First();

    public Tile FragileWall => _walls["Fragile"];
    public Sprite CubeSide => _walls["CubeSide"].Sprite!;
    public Sprite FragileCubeSide => field ??= WithoutShadow(FragileWall.Sprite!);
    public Sprite CubeTop => _walls["CubeTop"].Sprite!;
    public Sprite Sky => Art.Sprite(_skyPath);

    public Tile Floor(Vector2Int cell) => Pick("Floor", Noise(cell, 1));

    /// <summary>Something small that lies on the floor; most cells have nothing.</summary>
    public Tile? Scatter(Vector2Int cell) => Noise(cell, 2) % ScatterOneIn == 0 ? Pick("Scatter", Noise(cell, 3)) : null;

    /// <summary>An obstacle that fills one cell.</summary>
    public Tile Prop(Vector2Int cell) => Pick("Prop", Noise(cell, 4));

    /// <summary>Fills three cells by two, and is set on the middle cell of the lower row. The numbers wrap round.</summary>
    public Tile Landmark(int number) => Pick("Landmark", number);

    /// <summary>The piece that joins a wall cell to its neighbours. Cells beyond the map should count as walls.</summary>
    public Tile Wall(Vector2Int cell, Func<Vector2Int, bool> isWall)
    {
        char Plain(Vector2Int step) => isWall(cell + step) ? 'w' : 'o';
        if (IsFace(cell, isWall))
            return _walls[$"Face_{Plain(Vector2Int.Left)}{Plain(Vector2Int.Right)}"];

        char Beside(Vector2Int step) =>
            !isWall(cell + step) ? 'o'
            : IsFace(cell + step, isWall) ? 'f'
            : isWall(cell + Vector2Int.Up) && !isWall(cell + step + Vector2Int.Up) ? 'c'
            : 'w';
        return _walls[$"Top_{Plain(Vector2Int.Up)}{Beside(Vector2Int.Left)}{Beside(Vector2Int.Right)}"];
    }

    /// <summary>What stands here and there in the grounds outside; <paramref name="isFree"/> tells whether there is room for it.</summary>
    public Tile? Scenery(Vector2Int cell, Func<Vector2Int, bool> isFree)
    {
        bool HasRoom(int side, int height) => Enumerable.Range(-side, 2 * side + 1)
            .All(x => Enumerable.Range(-1, height + 1).All(y => isFree(cell + new Vector2Int(x, y))));

        // The grounds are cut into plots: a landmark somewhere in the lower rows of most, small things along the upper two and beside it.
        var (column, row) = (Wrap(cell.X, PlotColumns), Wrap(cell.Y, PlotRows));
        var plot = Noise(new Vector2Int(cell.X - column, cell.Y - row), 7);
        var besideLandmark = Math.Abs(column - (2 + plot % 5));
        if (besideLandmark == 0 && row == plot / 5 % 2 && plot / 10 % 4 > 0 && HasRoom(side: 2, height: 4))
            return Landmark(plot / 40);

        // A column picks one of two rows, so that no two things stand right behind each other.
        var line = row + Noise(new Vector2Int(cell.X, cell.Y - row), 8) % 2;
        return (line == PlotRows - 1 || (line == MiddleRow && besideLandmark > 2)) && Noise(cell, 9) % SceneryOneIn == 0 && HasRoom(side: 0, height: 2)
            ? Noise(cell, 10) % 3 == 0 ? Lamp : Prop(cell)
            : null;
    }

    /// <summary>The lamp or ornament on a wall cell, if it shows its face and has one.</summary>
    public Tile? WallDeco(Vector2Int cell, Func<Vector2Int, bool> isWall)
    {
        if (!IsFace(cell, isWall))
            return null;
        if ((cell.X + cell.Y * 2) % WallLampSpacing == 0)
            return _named["WallLamp"].First();
        return Noise(cell, 5) % HangingOneIn == 0 ? Pick("Hanging", Noise(cell, 6)) : null;
    }

    internal static Tile[] TilesOf(string sheet) => [.. Art.Sheet(sheet).Select(sprite => new Tile(sprite))];

    private static Sprite WithoutShadow(Sprite tile)
    {
        var (size, bounds) = (tile.PixelsPerUnit, tile.Bounds);
        var cell = new Rect(tile.Rect.X + (-0.5f - bounds.X) * size, tile.Rect.Y + (bounds.Max.Y - 0.5f) * size, size, size);
        return new Sprite(tile.Name, tile.Texture, cell);
    }

    private static bool IsFace(Vector2Int cell, Func<Vector2Int, bool> isWall) => !isWall(cell + Vector2Int.Down);

    // HashCode is seeded anew in each process, so it would give each client a different floor.
    private static int Noise(Vector2Int cell, int salt)
    {
        var hash = (uint)(cell.X * 73856093 ^ cell.Y * 19349663 ^ salt * 83492791);
        hash = (hash ^ hash >> 15) * 0x85ebca6b;
        hash = (hash ^ hash >> 13) * 0xc2b2ae35;
        return (int)(hash >> 8);
    }

    private static int Wrap(int value, int length) => (value % length + length) % length;

    private Tile Pick(string name, int number) => _named[name].ElementAt(number % _named[name].Count());
}
