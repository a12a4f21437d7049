namespace Torvane0.Database;

/// <summary>The issue limit chosen for a lottery event.</summary>
public sealed class PlayerPublishLimitConfigEntity : CommonPlayerEntity
{
    [Key] public int PublishLimitConfigId;
    public int LotteryEventId;
    public int PublishLimitId;
}
