namespace Torvane0.Database;

/// <summary>How the floors of a tower are played.</summary>
public enum TowerGameModeType
{
    Tower = 0,
    Ruin = 1,
    Fortress = 2,
    Cave = 3,
    Temple = 4,
    Hell = 5,
    Quiz = 6,
    End = 7,
}
