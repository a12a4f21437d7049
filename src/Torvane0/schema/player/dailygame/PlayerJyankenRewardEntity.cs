namespace Torvane0.Database;

/// <summary>A rock-paper-scissors reward and when it was taken.</summary>
public sealed class PlayerJyankenRewardEntity : CommonPlayerEntity
{
    [Key] public int RewardId;
    public long ReceivedAt;
}
