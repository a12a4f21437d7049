namespace Torvane0.Database;

/// <summary>Multi-video gacha of a term: videos watched, time from which the next video counts, last draw.</summary>
public sealed class PlayerMultiVideoGachaEntity : CommonPlayerEntity
{
    [Key] public int GachaTermId;
    public int Progress;
    public long NextEnableProgressAt;
    public long LastDrawnAt;
}
