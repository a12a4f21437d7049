/*
 * Draws small maps written as text with the tile themes and the special ground tiles. Show makes
 * five layers and picks the tile of each cell from its mark, while Raised draws only the floor and
 * puts cubes on the walls. Both read the text through CellsOf and MarkAt, which turn its rows over
 * so that y points up. Tiles that join their neighbours get a test of the cells around them, which
 * also goes through MarkAt.
 */
namespace Torvane0.Playtest;

/// <summary>Each tile theme, and the special layers, under the match's cameras.</summary>
internal static class TilePages
{
    // # wall, % fragile wall, : paving, p prop, l lamp, 0 and 1 landmarks, m mist.
    private static readonly string[] Streets =
    [
        "#####..######",
        "#####..######",
        "##.........##",
        "##.:::::.p..#",
        "#..:::::....#",
        "#..::0::..###",
        "#..:::::..###",
        "#.l......##.#",
        "#...........#",
        "####..###%%.#",
        "####...#....#",
        "##.....#..p.#",
        "#...#.......#",
        "#.p.........#",
        "#........1..#",
        "#.###.......#",
        "#.#.#..l....#",
        "#.......##..#",
        "#mm..p..##.m#",
        "#mmmm....mmm#",
        "#mmmmmmmmmmm#",
        "#####mm######",
    ];

    /// <summary>
    /// SpecialAt gives the meaning of the marks that Streets does not use, apart from f, which Show
    /// draws on the mist layer.
    /// </summary>
    private static readonly string[] Hazards =
    [
        "#############",
        "#############",
        "#..GGG..SSS.#",
        "#..GGG..SSS.#",
        "#...........#",
        "#.III..HH.H.#",
        "#.IIII.HHH..#",
        "#..II.......#",
        "#.....VV.ww.#",
        "#.>>v.VVV.w.#",
        "#.^.v.......#",
        "#.^<<.DD.abc#",
        "#.....DD....#",
        "#.===....xyz#",
        "#...=..---..#",
        "#.===..-.-..#",
        "#.=....-.--.#",
        "#...RRR.....#",
        "#ff.RRR..mmm#",
        "#ff.RRR.mmmm#",
        "#......mmmmm#",
        "#############",
    ];

    [Gallery("tiles/fairground")]
    public static void Fairground() => Show(TileThemeType.Fairground, Streets);

    [Gallery("tiles/tower")]
    public static void Tower() => Show(TileThemeType.Tower, Streets);

    [Gallery("tiles/greenhouse")]
    public static void Greenhouse() => Show(TileThemeType.Greenhouse, Streets);

    [Gallery("tiles/special")]
    public static void Special() => Show(TileThemeType.Fairground, Hazards);

    [Gallery("tiles/raised")]
    public static void Raised()
    {
        var theme = new TileTheme(TileThemeType.Tower);
        var ground = AddLayer(0);
        foreach (var cell in CellsOf(Streets))
        {
            ground.SetTile(cell, theme.Floor(cell));
            if (MarkAt(Streets, cell) == '#')
            {
                // The camera lies at negative z, so the block's centre is half a unit nearer to it
                // than the floor.
                var block = new Node("Block") { Position = ground.CellCenter(cell) with { Z = -0.5f } };
                block.AddComponent(new CubeRenderer { Side = theme.CubeSide, Top = theme.CubeTop });
            }
        }
        PageCamera.Add(90, new Vector3(6, 4, -4)).LocalRotation = new Vector3(-49, 0, 0);
    }

    private static void Show(TileThemeType type, string[] map)
    {
        var (theme, special) = (new TileTheme(type), new GroundTiles());
        // The number is the sorting order: walls cover the ground and its decoration, and mist
        // covers everything.
        var (ground, groundDeco, walls, deco, mist) = (AddLayer(0), AddLayer(1), AddLayer(2), AddLayer(3), AddLayer(4));
        // A fragile wall is not a wall to this test, so solid walls do not join to it.
        bool IsWall(Vector2Int cell) => MarkAt(map, cell) == '#';
        // Landmark 0 counts as paved, so the paving runs on beneath it without a gap.
        bool IsPaved(Vector2Int cell) => MarkAt(map, cell) is ':' or '0';
        foreach (var (index, cell) in CellsOf(map).Index())
        {
            var mark = MarkAt(map, cell);
            ground.SetTile(cell, theme.Floor(cell));
            // Paving comes first, then a special tile, and scatter fills each cell that has
            // neither.
            groundDeco.SetTile(cell, IsPaved(cell) ? theme.Paving.At(cell, IsPaved) : SpecialAt(special, map, cell) ?? theme.Scatter(cell));
            walls.SetTile(cell, mark switch { '#' => theme.Wall(cell, IsWall), '%' => theme.FragileWall, _ => null });
            deco.SetTile(cell, mark switch
            {
                '#' => theme.WallDeco(cell, IsWall),
                'p' => theme.Prop(cell),
                'l' => theme.Lamp,
                '0' or '1' => theme.Landmark(mark - '0'),
                _ => null,
            });
            // The cell's index runs through the variants in turn: index 7 gives mist tile 135 + 2
            // = 137, or 17 + 1 = 18 for f.
            if (mark is 'm' or 'f')
                mist.SetTile(cell, mark == 'm' ? SheetTile(9, 135 + index % 5) : SheetTile(26, 17 + index % 6));
        }
        PageCamera.Add(84.8f, new Vector3(6.5f, 11, -11.7f));
    }

    private static Tile? SpecialAt(GroundTiles tiles, string[] map, Vector2Int cell)
    {
        var mark = MarkAt(map, cell);
        // A cell joins only to cells with the same mark. Cells outside the map read as '#', so a
        // special area ends at the map's edge.
        Tile Join(JoinedTiles layer) => layer.At(cell, other => MarkAt(map, other) == mark);
        return mark switch
        {
            'G' => Join(tiles.Goal),
            'S' => Join(tiles.LastSpurt),
            'I' => Join(tiles.Ice),
            'H' => Join(tiles.Hole),
            'V' => Join(tiles.Venom),
            'D' => Join(tiles.Death),
            'R' => Join(tiles.Roof),
            '=' => Join(tiles.Rail),
            '-' => Join(tiles.Race),
            'w' => tiles.Spider,
            '^' or 'v' or '<' or '>' => tiles.Belts[" ^v<>".IndexOf(mark)],
            'a' or 'b' or 'c' => tiles.DeathInterval[mark - 'a'],
            'x' or 'y' or 'z' => tiles.Capture[mark - 'x'],
            _ => null,
        };
    }

    /// <summary>
    /// The sheet number is padded to two digits, so sheet 9 and id 137 load TileSet/MapTips_09_137.
    /// </summary>
    private static Tile SheetTile(int sheet, int id) => new(Art.Sprite($"TileSet/MapTips_{sheet:00}_{id}"));

    /// <summary>
    /// Goes row by row from the bottom. The first line sets the width, so all lines of a map must
    /// be equally long.
    /// </summary>
    private static IEnumerable<Vector2Int> CellsOf(string[] map) =>
        from y in Enumerable.Range(0, map.Length) from x in Enumerable.Range(0, map[0].Length) select new Vector2Int(x, y);

    /// <summary>
    /// The last line of the text is y = 0, hence the index from the end. The cast turns -1 into a
    /// huge number, so one comparison catches both sides. Cells outside count as wall, which lets
    /// border walls join beyond the edge.
    /// </summary>
    private static char MarkAt(string[] map, Vector2Int cell) =>
        (uint)cell.Y < map.Length && (uint)cell.X < map[0].Length ? map[^(cell.Y + 1)][cell.X] : '#';

    private static Tilemap AddLayer(int order) => new Node("Layer").AddComponent(new TilemapRenderer { SortingOrder = order }).Tilemap;
}
