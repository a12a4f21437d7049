namespace Torvane0.Database;

/// <summary>A reward for a band of final ranks in the grand prix.</summary>
[Table("gp_race_reward")]
public sealed class GPRaceRankRewardEntity : CommonMasterEntity
{
    private const int LastListedRank = 100000;

    /// <summary>Reward group; a grand-prix race detail names its group (<c>rank_reward_group_id</c> of the race detail row).</summary>
    public int group_id { get; set; }

    /// <summary>Best rank of the band (inclusive).</summary>
    public int rank_range_min { get; set; }

    /// <summary>Worst rank of the band (inclusive); 100001 or more marks an open-ended band (shown without an upper rank).</summary>
    public int rank_range_max { get; set; }

    /// <summary>Free text; not read by the client.</summary>
    public string reward { get; set; } = "";

    /// <summary>Reward type (<c>RewardType</c> numbering); 0 shows "なし".</summary>
    public int reward_type { get; set; }

    /// <summary>Reward value (for <c>reward_type</c> 2, a skin id shown as a thumbnail).</summary>
    public int value { get; set; }

    public string RankRangeText()
    {
        if (rank_range_min == rank_range_max)
            return $"▼{rank_range_min}位";

        return rank_range_max > LastListedRank ? $"▼{rank_range_min}位 - " : $"▼{rank_range_min}位 - {rank_range_max}位";
    }
}
