/*
 * Chooses and lays the tiles of a stage. Lay walks over the grid and the rows below it, and
 * NumberAt turns each cell and its neighbours into a tile number, or null for no tile. Names from
 * NameOf are also the keys by which RunTileSwapper finds tiles again.
 */
namespace Torvane0.Run.Ingame;

/// <summary>The tiles of a stage. Every stage is laid in the first sheet; its group swaps that for another.</summary>
public static class RunTiles
{
    private const string BaseSheet = "Fairground";

    // A ground tile's number is the sum of its open sides.
    private const int OpenAbove = 1, OpenLeft = 2, OpenRight = 4;
    /// <summary>
    /// The sums of open sides take the numbers 1 to 7, and 0 is plain closed ground, so the fixed
    /// tiles start at 8.
    /// </summary>
    private const int Crate = 8;
    private const int Spikes = 9;
    private const int Bunting = 10, Window = 11, Poster = 12;

    public static string NameOf(string sheet, int number) => $"MapTips_{sheet}_{number}";

    public static Tile? Load(string name) =>
        MWResourceLoad.Load<Sprite>("TileSet/" + name) is { } sprite ? new Tile(sprite) { Name = name } : null;

    public static Node Lay(CourseGrid grid)
    {
        // The position in this array is the tile number, from 0 to 12; a missing sprite leaves
        // null in its place.
        var tiles = Enumerable.Range(0, Poster + 1).Select(number => Load(NameOf(BaseSheet, number))).ToArray();
        var layer = new Node("Tiles").AddComponent(new TilemapRenderer { SortingOrder = (int)SideViewOrder.Ground });
        for (var x = 0; x < grid.Width; x++)
        {
            for (var y = -RunMapFile.Depth; y < grid.Height; y++)
            {
                if (NumberAt(grid, x, y) is { } number)
                    layer.Tilemap.SetTile(new Vector2Int(x, y), tiles[number]);
            }
        }

        return layer;
    }

    /// <summary>What breaks up the bare wall below the way.</summary>
    private static int Ornament(int x, int y) => (y, x % 6) switch
    {
        (-1, _) => Bunting,
        (-3, 1) or (-5, 4) => Window,
        (-3, 4) => Poster,
        _ => 0,
    };

    /// <summary>
    /// Ground open above and to the left gives 1 + 2 = 3. Only ground closed on these three sides
    /// can carry an ornament: x 7, y -3 has 7 % 6 = 1 and becomes a window.
    /// </summary>
    private static int? NumberAt(CourseGrid grid, int x, int y)
    {
        return At(x, y) switch
        {
            '#' when IfOpen(x, y + 1, OpenAbove) + IfOpen(x - 1, y, OpenLeft) + IfOpen(x + 1, y, OpenRight) is > 0 and var open => open,
            '#' => Ornament(x, y),
            '=' => Crate,
            '^' => Spikes,
            _ => null,
        };

        // Columns beyond the sides repeat the edge column, so the ground shows no open side there.
        // Rows below 0 repeat row 0, which carries the ground down to the edge of the view.
        char At(int column, int row) => grid[Math.Clamp(column, 0, grid.Width - 1), Math.Max(row, 0)];

        // Only ground closes a side; next to a crate or a spike it still counts as open.
        int IfOpen(int column, int row, int side) => At(column, row) == '#' ? 0 : side;
    }
}
