namespace Torvane0.Database;

/// <summary>A bingo term and when its card was last completed (0 = never).</summary>
public sealed class PlayerBingoEntity : CommonPlayerEntity
{
    [Key] public int BingoTermId;
    public long LastCompletedAt;
}
