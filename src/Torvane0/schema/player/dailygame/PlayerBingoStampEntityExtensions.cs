namespace Torvane0.Database;

/// <summary>Reads the state of a bingo cell.</summary>
public static class PlayerBingoStampEntityExtensions
{
    public static BingoStampStateType BingoStampStateType(this PlayerBingoStampEntity playerBingoStamp) =>
        (BingoStampStateType)playerBingoStamp.StampStateTypeInt;
}
