namespace Torvane0.Database;

/// <summary>The side that a character is on.</summary>
public enum HumanOrBlue
{
    Other,
    Human,
    Blue,
}
