namespace Torvane0.Outgame;

/// <summary>The events in which certain skins raise the earnings.</summary>
public enum BonusEventType
{
    Gather = 0,
    Run = 1,
    AllOutWar = 2,
}
