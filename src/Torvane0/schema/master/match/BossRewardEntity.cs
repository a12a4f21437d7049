namespace Torvane0.Database;

/// <summary>A reward of a boss stage.</summary>
[Table("boss_reward")]
public sealed class BossRewardEntity : CommonUnlockEntity
{
    public BossRewardEntity() { }

    public BossRewardEntity(RewardType type, int value)
    {
        RewardType = type;
        RewardValue = value;
    }

    /// <summary>The reward of the rare draw.</summary>
    [Column("is_rare")] public bool IsRare { get; init; }

    /// <summary>Draw weight among the active rows of the same rarity.</summary>
    [Column("lot")] public int Lot { get; init; }

    [Column("present_type")] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }
}
