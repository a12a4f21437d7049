namespace Torvane0.Database;

/// <summary>A progress reward of the event and when it was taken.</summary>
public sealed class PlayerGatherRewardEntity : CommonPlayerEntity
{
    [Key] public int GatherId;
    [Key] public int RewardId;
    public long ReceivedAt;
}
