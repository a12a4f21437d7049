namespace Torvane0.Database;

/// <summary>Tapping gacha game of a term: best tap score, last play, last draw.</summary>
public sealed class PlayerConsecutiveTapGachaEntity : CommonPlayerEntity
{
    [Key] public int GachaTermId;
    public int MaxScore;
    public long LastTappedAt;
    public long LastDrawedAt;
}
