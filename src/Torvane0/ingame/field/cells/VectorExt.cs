/*
 * Converts between whole and fractional vectors, and steps one cell in a direction for
 * GridCell.GetNextGrid.
 */
namespace Torvane0.Ingame;

/// <summary>Between points and cells.</summary>
public static class VectorExt
{
    public static Vector2 ToVector2(this Vector2Int v) => v;

    /// <summary>Halves round to even.</summary>
    public static Vector2Int ToVector2Int(this Vector2 v) => new(Maths.RoundToInt(v.X), Maths.RoundToInt(v.Y));

    /// <summary>
    /// None gives the same point, so a cell without a facing is its own next cell.
    /// </summary>
    public static Vector2Int NextByDir(this Vector2Int v, Direction dir) => dir switch
    {
        Direction.Up => v + Vector2Int.Up,
        Direction.Down => v + Vector2Int.Down,
        Direction.Left => v + Vector2Int.Left,
        Direction.Right => v + Vector2Int.Right,
        _ => v,
    };
}
