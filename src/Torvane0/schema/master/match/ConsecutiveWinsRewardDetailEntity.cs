namespace Torvane0.Database;

/// <summary>One step of a winning-streak set.</summary>
[Table("consecutive_wins_reward_detail")]
public sealed class ConsecutiveWinsRewardDetailEntity : CommonMasterEntity
{
    [Column("consecutive_wins_reward_id")] public int ConsecutiveWinsRewardId { get; init; }
    [Column("is_repeat")] public bool IsRepeat { get; init; }

    /// <summary>Wins in a row needed.</summary>
    [Column("win_count")] public int WinCount { get; init; }

    [Column("reward_type")] public RewardType RewardType { get; init; }
    [Column("value")] public int RewardValue { get; init; }
}
