namespace Torvane0.Database;

/// <summary>Matches a final rank with a reward band.</summary>
public static class GPRaceRankRewardEntityExtension
{
    public static bool InRange(this GPRaceRankRewardEntity reward, int rank) =>
        reward.rank_range_min <= rank && rank <= reward.rank_range_max;
}
