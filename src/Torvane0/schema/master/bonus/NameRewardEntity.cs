namespace Torvane0.Database;

/// <summary>A hidden reward for entering one of a set of player names.</summary>
[Table("name_reward")]
public sealed class NameRewardEntity : CommonUnlockEntity
{
    [Column("name")] public string[] Names { get; init; } = [];

    /// <summary>Title shown with the reward.</summary>
    [Column("title")] public string Title { get; init; } = "";

    [Column("present_type")] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }
}
