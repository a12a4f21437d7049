namespace Torvane0.Database;

/// <summary>The look of a stage's exit door.</summary>
public enum DoorType
{
    ExBoss = 0,
    Ruin = 1,
    Fortress = 2,
    Cave = 3,
    Temple = 4,
    Tower = 5,
    Hell = 6,
}
