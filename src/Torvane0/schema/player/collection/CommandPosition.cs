namespace Torvane0.Database;

/// <summary>The side of the match screen that holds the word buttons.</summary>
public enum CommandPosition
{
    Left = 0,
    Right = 1,
}
