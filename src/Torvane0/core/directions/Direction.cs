namespace Torvane0.Common.Enum;

/// <summary>A facing on the grid.</summary>
public enum Direction
{
    None,
    Up,
    Down,
    Left,
    Right,
    End,
}
