namespace Torvane0.Database;

/// <summary>An end-of-event reward by the player's title within the event team.</summary>
[Table("event_job_reward")]
public sealed class EventJobRewardEntity : CommonMasterEntity
{
    [Column("event_id")] public int EventId { get; init; }

    /// <summary>The title within the event team (<c>TeamJob</c> number) that earns the reward.</summary>
    [Column("job")] public int Job { get; init; }

    /// <summary>Reward type (<c>RewardType</c>); rows with 0 are skipped.</summary>
    [Column("reward_type")] public RewardType RewardType { get; init; }

    [Column("reward_value")] public int RewardValue { get; init; }
}
