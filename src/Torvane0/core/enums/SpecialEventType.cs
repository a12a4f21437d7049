namespace Torvane0.Database;

/// <summary>What a special event changes.</summary>
public enum SpecialEventType
{
    KeyFes = 0,
    ExExStage = 1,
    WeekEnd1 = 2,
    WeekEnd2 = 3,
    Advent = 4,
    WeekDay = 5,
    Race = 6,
    RaceGP = 7,
}
