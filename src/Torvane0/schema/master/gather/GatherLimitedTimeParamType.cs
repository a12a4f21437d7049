namespace Torvane0.Database;

/// <summary>What a time-limited value of a medal event means.</summary>
public enum GatherLimitedTimeParamType
{
    Gacha = 0,
    Tower = 1,
    Challenge = 2,
    NPC_GatherBonusRate = 3,
}
