namespace Torvane0.Database;

/// <summary>The difficulty of the running game.</summary>
public enum RunSelectMode
{
    Normal = 0,
    Hard = 1,
}
