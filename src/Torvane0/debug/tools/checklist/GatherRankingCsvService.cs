namespace Torvane0.Csv;

/// <summary>The list of the running medal event's ranking rewards; empty when none runs.</summary>
public static class GatherRankingCsvService
{
    public static string[] GenerateCsvLines()
    {
        if (MasterDatas.FirstUnlocked<GatherEntity>() is not { } gather)
            return [];
        var rows = GatherRankingRewardDataUtil.OfGroup(gather.ranking_reward_group_id);
        return
        [
            $"ギャザランキングリワード {Checklist.Term(gather)}",
            .. rows.Select(row => row is { IsSection: true, TopRank: >= 1 }
                ? $"{row.TopRank}-{row.BottomRank}位"
                : $"・{Checklist.Reward(row.RewardType, row.RewardParams)}"),
        ];
    }
}
