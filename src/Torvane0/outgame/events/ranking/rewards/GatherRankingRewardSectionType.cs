namespace Torvane0.Outgame.Gather;

/// <summary>The banners of the bands, from the grandest down. The names do not give their ranks.</summary>
public enum GatherRankingRewardSectionType
{
    Rank_1_100 = 0,
    Rank_101_500 = 1,
    Rank_501_1000 = 2,
    Rank_1001_5000 = 3,
    Rank5001_ = 4,
}

public static class GatherRankingRewardSectionTypeExtension
{
    public static GatherRankingRewardSectionType Get(GatherRankingRewardData data) => data.TopRank switch
    {
        1 => GatherRankingRewardSectionType.Rank_1_100,
        2 or 1001 => GatherRankingRewardSectionType.Rank_101_500,
        4 or 5001 => GatherRankingRewardSectionType.Rank_501_1000,
        11 or 10001 => GatherRankingRewardSectionType.Rank_1001_5000,
        _ => GatherRankingRewardSectionType.Rank5001_,
    };
}
