namespace Torvane0.Outgame.Gather;

/// <summary>A band of ranks, and the ids of its rewards.</summary>
public readonly record struct PopupGatherRankingRewardCellData(int top_rank, int bottom_rank, string detail_ids);

/// <summary>A line of the list of rank rewards: the heading of a band, or one of its rewards.</summary>
public sealed record GatherRankingRewardData(
    RewardType RewardType, int[] RewardParams, bool IsSection = false, int TopRank = 0, int BottomRank = 0);

/// <summary>Turns bands of ranks into the lines of their list.</summary>
public static class GatherRankingRewardDataUtil
{
    public static GatherRankingRewardData[] Generate(PopupGatherRankingRewardCellData[] sources) => [.. sources.SelectMany(Lines)];

    public static GatherRankingRewardData[] OfGroup(int groupId) => Generate(
    [
        .. MasterDatas.List<GatherRankingRewardEntity>()
            .Where(band => band.group_id == groupId)
            .Select(band => new PopupGatherRankingRewardCellData(band.top_rank, band.bottom_rank, band.detail_ids)),
    ]);

    private static IEnumerable<GatherRankingRewardData> Lines(PopupGatherRankingRewardCellData band) => band.detail_ids.IntArray()
        .Select(id => MasterDatas.List<GatherRankingRewardDetailEntity>().Get(id))
        .Select(detail => new GatherRankingRewardData((RewardType)detail.item_type, detail.item_params.IntArray()))
        .Prepend(new(RewardType.None, [], IsSection: true, band.top_rank, band.bottom_rank));
}
