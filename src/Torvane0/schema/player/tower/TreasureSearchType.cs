namespace Torvane0.Database;

/// <summary>The feature that a treasure search belongs to.</summary>
public enum TreasureSearchType
{
    Tower = 1,
    TowerDaily = 2,
    RaceGP = 3,
    Run = 4,
    End = 5,
}
