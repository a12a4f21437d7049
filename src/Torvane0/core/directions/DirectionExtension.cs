/*
 * Derives turns, unit vectors, names and random picks from a grid facing. The clockwise switch is
 * the one table of turns, and the reverse and counter-clockwise turns repeat it, so a change there
 * reaches all three.
 */
namespace Torvane0.Extension.Enums.Directions;

/// <summary>Turns and vectors of a grid facing. <see cref="Direction.End"/> counts as <see cref="Direction.None"/>.</summary>
public static class DirectionExtension
{
    public static Direction GetClockWiseDir(this Direction direction) => direction switch
    {
        Direction.Up => Direction.Right,
        Direction.Right => Direction.Down,
        Direction.Down => Direction.Left,
        Direction.Left => Direction.Up,
        _ => Direction.None,
    };

    /// <summary>
    /// Two clockwise steps make a half turn: Up goes to Right, then Down. None stays None at each
    /// step.
    /// </summary>
    public static Direction GetReverseDir(this Direction direction) => direction.GetClockWiseDir().GetClockWiseDir();

    /// <summary>
    /// Three clockwise steps equal one step back: Up passes Right and Down and ends at Left.
    /// </summary>
    public static Direction GetCounterClockWiseDir(this Direction direction) => direction.GetReverseDir().GetClockWiseDir();

    public static Vector2 ToVector2(this Direction direction) => direction switch
    {
        Direction.Up => new(0, 1),
        Direction.Down => new(0, -1),
        Direction.Left => new(-1, 0),
        Direction.Right => new(1, 0),
        _ => Vector2.Zero,
    };

    public static string ConvertToString(this Direction direction) => direction switch
    {
        Direction.Up => "up",
        Direction.Down => "down",
        Direction.Left => "left",
        Direction.Right => "right",
        _ => "none",
    };

    public static Direction GetRandomDir() => (Direction)Rng.Range((int)Direction.None, (int)Direction.End);

    /// <summary>
    /// Starting at Up, which is 1, keeps None, which is 0, out of the range.
    /// </summary>
    public static Direction GetRandomDirWithoutNone() => (Direction)Rng.Range((int)Direction.Up, (int)Direction.End);
}
