namespace Torvane0.Database;

/// <summary>The rewards of a band of final ranks.</summary>
public sealed class GatherRankingRewardEntity : CommonMasterEntity
{
    /// <summary>Ranking reward group (an event's <c>ranking_reward_group_id</c>, a ranked dungeon's <c>rank_reward_group_id</c>).</summary>
    public int group_id { get; set; }

    /// <summary>Best rank of the band (inclusive).</summary>
    public int top_rank { get; set; }

    /// <summary>Worst rank of the band (inclusive).</summary>
    public int bottom_rank { get; set; }

    /// <summary>Comma list of <c>GatherRankingRewardDetailEntity</c> ids.</summary>
    public string detail_ids { get; set; } = "";
}
