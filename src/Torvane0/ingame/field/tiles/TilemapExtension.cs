namespace Torvane0.Ingame;

/// <summary>A tile and where it lies.</summary>
public readonly record struct TileBaseData(Vector2Int Position, Tile? Tile);

/// <summary>Tile layers by <see cref="GridCell"/>, and whole areas of them at once.</summary>
public static class TilemapExtension
{
    private const int ColumnsPerFrame = 2;

    private static readonly List<Vector2Int> Positions = [];

    public static Tile? GetTile(this Tilemap tilemap, GridCell cell) => tilemap.GetTile(cell.Position);

    public static void SetTile(this Tilemap tilemap, GridCell cell, Tile? tile) => tilemap.SetTile(cell.Position, tile);

    /// <summary>A layer that the map lacks has no tiles.</summary>
    public static bool HasTile(this Tilemap? tilemap, GridCell cell) => tilemap is not null && tilemap.HasTile(cell.Position);

    public static void SetColor(this Tilemap tilemap, GridCell cell, Color color) => tilemap.SetColor(cell.Position, color);

    /// <summary>Fills those of the cells that are empty, or clears them all.</summary>
    public static void RefreshGridTile(this Tilemap tilemap, IEnumerable<GridCell> cells, bool isActive, Func<Tile?> createTile)
    {
        foreach (var cell in cells)
        {
            if (!isActive)
                tilemap.SetTile(cell, null);
            else if (!tilemap.HasTile(cell))
                tilemap.SetTile(cell, createTile());
        }
    }

    public static void RefreshGridTileColor(this Tilemap tilemap, IEnumerable<GridCell> cells, Tile? tile)
    {
        foreach (var cell in cells)
            tilemap.SetTile(cell, tile);
    }

    /// <summary>The largest width and the largest height, whatever the origins.</summary>
    public static Vector2Int Size(params IReadOnlyList<Tilemap> tilemaps) =>
        new(tilemaps.Max(tilemap => tilemap.Size.X), tilemaps.Max(tilemap => tilemap.Size.Y));

    public static Vector2Int Origin(params IReadOnlyList<Tilemap> tilemaps) =>
        new(tilemaps.Min(tilemap => tilemap.Origin.X), tilemaps.Min(tilemap => tilemap.Origin.Y));

    /// <summary>The cells that hold a tile, row by row from the bottom.</summary>
    public static Vector2Int[] GetTilePositions(this Tilemap tilemap)
    {
        Positions.Clear();
        var end = tilemap.Origin + tilemap.Size;
        for (var cell = tilemap.Origin; cell.Y < end.Y; cell.Y++)
        {
            for (cell.X = tilemap.Origin.X; cell.X < end.X; cell.X++)
            {
                if (tilemap.HasTile(cell))
                    Positions.Add(cell);
            }
        }

        return [.. Positions];
    }

    public static TileBaseData[] GetTileDatas(this Tilemap tilemap) =>
        [.. tilemap.GetTilePositions().Select(cell => new TileBaseData(cell, tilemap.GetTile(cell)))];

    /// <summary>How far the farthest corner is.</summary>
    public static float GetLongestDistance(this BoundsInt bounds, Vector2Int center) =>
        Vector2.Max(Vector2.Abs(bounds.Min - center), Vector2.Abs(bounds.Max - center)).Length();

    /// <summary>Covers the source's cells with mist from the corners inwards, <paramref name="barrierLength"/> cells deep.</summary>
    public static async Task SetTileFromCenter(
        this Tilemap? target, Tilemap? source, BoundsInt bounds, Vector2Int center, int barrierLength, CancellationToken cancellationToken)
    {
        if (!target.IsAlive || !source.IsAlive)
            return;

        var safeRadius = bounds.GetLongestDistance(center) - barrierLength;
        var (min, max) = (bounds.Min, bounds.Max);
        for (var x = min.X; x <= max.X; x++)
        {
            for (var cell = min with { X = x }; cell.Y <= max.Y; cell.Y++)
            {
                if (source.HasTile(cell) && !target.HasTile(cell) && Vector2.Distance(cell, center) >= safeRadius)
                    target.SetTile(cell, TileManager.GetTileRandom(GridController.Instance?.VenomType ?? VenomType.Barrier));
            }

            if ((x - min.X + 1) % ColumnsPerFrame == 0)
                await Wait.NextFrame(cancellationToken);
        }
    }
}
