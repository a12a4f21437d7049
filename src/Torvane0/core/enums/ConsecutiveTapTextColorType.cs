namespace Torvane0.Database;

/// <summary>The colour of a tap score.</summary>
public enum ConsecutiveTapTextColorType
{
    Normal = 0,
    Blue = 1,
    Green = 2,
    Red = 3,
    Rainbow = 4,
    End = 5,
}
