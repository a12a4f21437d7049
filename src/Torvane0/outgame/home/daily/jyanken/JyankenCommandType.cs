namespace Torvane0.Outgame;

/// <summary>A hand: rock, scissors or paper.</summary>
public enum JyankenCommandType
{
    None,
    Goo,
    Choki,
    Paa,
    End,
}

public enum JyankenResultType
{
    Win,
    /// <summary>A win that reaches the event's top reward.</summary>
    WinComplete,
    Draw,
    Lose,
}

/// <summary>Which hand beats which.</summary>
public static class JyankenCommandTypeExtension
{
    public static JyankenResultType VsResult(this JyankenCommandType myCommandType, JyankenCommandType enemyCommandType) =>
        (myCommandType, enemyCommandType) switch
        {
            _ when myCommandType == enemyCommandType => JyankenResultType.Draw,
            (JyankenCommandType.Goo, JyankenCommandType.Choki) or (JyankenCommandType.Choki, JyankenCommandType.Paa)
                or (JyankenCommandType.Paa, JyankenCommandType.Goo) => JyankenResultType.Win,
            _ => JyankenResultType.Lose,
        };
}
