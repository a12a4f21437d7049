namespace Torvane0.Database;

/// <summary>Whether a bingo cell is stamped.</summary>
public enum BingoStampStateType
{
    NoStamp = 0,
    Stamped = 1,
}
