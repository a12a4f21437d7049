namespace Torvane0.Database;

/// <summary>Rewards for the link with a companion application and whether each was taken.</summary>
[Table("player_app_federation_reward_entity")]
public sealed class PlayerAppFederationRewardEntity : CommonPlayerEntity
{
    /// <summary>Companion-link reward master row.</summary>
    [Column("app_federation_reward_id"), Key] public int AppFederationRewardId;

    [Column("received")] public bool IsReceived;
}
