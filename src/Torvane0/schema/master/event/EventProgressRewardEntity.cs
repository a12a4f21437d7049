namespace Torvane0.Database;

/// <summary>A reward for an event team's progress.</summary>
[Table("event_progress_reward")]
public sealed class EventProgressRewardEntity : CommonMasterEntity
{
    [Column("event_id")] public int EventId { get; init; }
    [Column("team_id")] public int TeamId { get; init; }
    [Column("type")] public RewardType RewardType { get; init; }

    /// <summary>Progress the event team must reach; the rows of one event team are taken in ascending <c>progress</c>.</summary>
    [Column("progress")] public int Progress { get; init; }

    /// <summary>Reward value (granted with <c>type</c>).</summary>
    [Column("param")] public int Param { get; init; }
}
