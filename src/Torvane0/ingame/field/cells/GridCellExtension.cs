namespace Torvane0.Ingame.Grid;

/// <summary>Turning cells, heading for them, and sending lists of them as text.</summary>
public static class GridCellExtension
{
    private static readonly List<GridCell> Sources = [];

    public static string ToPhotonStreamSource(this List<GridCell>? grids) =>
        grids is null ? "" : NumberPairs.Join(grids.Select(grid => (grid.X, grid.Y)));

    /// <summary>The list is shared: the next call refills it.</summary>
    public static List<GridCell> CreateList(string? source)
    {
        Sources.Clear();
        foreach (var (x, y) in new NumberPairs(source))
            Sources.Add(new GridCell(x, y));
        return Sources;
    }

    public static GridCell GetClockwiseRotated(this GridCell g) => g with { Direction = g.Direction.GetClockWiseDir() };

    /// <summary>The step from <paramref name="curGrid"/> along the longer axis; the second answer is the step along the other.</summary>
    public static Direction CalcDirectionSimple(this GridCell targetGridCell, GridCell curGrid, bool isSecondAnswer = false)
    {
        if (targetGridCell.IsSameGrid(curGrid))
            return Direction.None;

        var (dx, dy) = targetGridCell.Position - curGrid.Position;
        if (Math.Abs(dx) > Math.Abs(dy) != isSecondAnswer)
            return dx > 0 ? Direction.Right : Direction.Left;
        return dy > 0 ? Direction.Up : Direction.Down;
    }
}
