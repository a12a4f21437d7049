namespace Torvane0.Database;

/// <summary>The theme of a race.</summary>
public enum RaceType
{
    Normal = 0,
    Quellin = 1,
}
