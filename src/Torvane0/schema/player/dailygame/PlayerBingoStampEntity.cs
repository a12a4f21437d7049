namespace Torvane0.Database;

/// <summary>One cell of a bingo card and whether it is stamped.</summary>
public sealed class PlayerBingoStampEntity : CommonPlayerEntity
{
    [Key] public int BingoTermId;
    [Key] public int BingoIndex;

    /// <summary>A <see cref="BingoStampStateType"/>.</summary>
    public int StampStateTypeInt;
}
