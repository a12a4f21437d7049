namespace Torvane0.Database;

/// <summary>A completed bingo line; <c>CanShowInt</c> above 0 while the line is still to be shown.</summary>
public sealed class PlayerBingoLineEntity : CommonPlayerEntity
{
    [Key] public int BingoTermId;

    /// <summary>A <see cref="BingoLineType"/>.</summary>
    [Key] public long BingoLineTypeInt;

    public int CanShowInt;
}
