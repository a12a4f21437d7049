namespace Torvane0.Database;

/// <summary>High-low gacha game of a term: best streak, last play, last draw.</summary>
public sealed class PlayerHighLowGachaEntity : CommonPlayerEntity
{
    [Key] public int GachaTermId;
    public int HighScore;
    public long LastChallengedAt;
    public long LastDrawnAt;
}
