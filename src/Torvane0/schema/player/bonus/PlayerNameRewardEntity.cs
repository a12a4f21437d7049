namespace Torvane0.Database;

/// <summary>Name rewards (rewards tied to the player's name) and whether each was taken.</summary>
[Table("player_name_reward_entity")]
public sealed class PlayerNameRewardEntity : CommonPlayerEntity
{
    [Column("name_reward_id"), Key] public int NameRewardId;
    [Column("received")] public bool IsReceived;
}
