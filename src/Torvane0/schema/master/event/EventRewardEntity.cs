namespace Torvane0.Database;

/// <summary>The rewards of one personal rank band or one range of team ranks.</summary>
[Table("event_reward")]
public sealed class EventRewardEntity : CommonMasterEntity
{
    [Column("event_id")] public int EventId { get; init; }

    /// <summary><c>RewardType</c> of the first reward.</summary>
    [Column("type_1")] public RewardType Type1 { get; init; }

    /// <summary>Parameter of the first reward.</summary>
    [Column("param1")] public int Param1 { get; init; }

    /// <summary><c>RewardType</c> of the second reward.</summary>
    [Column("type_2")] public RewardType Type2 { get; init; }

    /// <summary>Parameter of the second reward.</summary>
    [Column("param2")] public int Param2 { get; init; }

    /// <summary>Personal rank band that earns this row.</summary>
    [Column("rank_title", ExactName = true)] public RankTitle RankTitle { get; init; }

    /// <summary>First team rank that earns this row.</summary>
    [Column("team_rank_start")] public int TeamRankStart { get; init; }

    /// <summary>Last team rank that earns this row.</summary>
    [Column("team_rank_end")] public int TeamRankEnd { get; init; }
}
