namespace Torvane0.Database;

/// <summary>The modes that keep a winning streak.</summary>
public enum ConsecutiveWinGameMode
{
    Survival = 0,
    Gati = 1,
    End = 2,
}
