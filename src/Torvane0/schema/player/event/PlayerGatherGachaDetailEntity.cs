namespace Torvane0.Database;

/// <summary>A count kept for one item of the event's gacha.</summary>
public sealed class PlayerGatherGachaDetailEntity : CommonPlayerEntity
{
    [Key] public int GatherId;
    [Key] public int GachaDetailId;
    public int Progress;
}
