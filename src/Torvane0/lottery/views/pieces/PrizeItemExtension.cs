namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

public static class PrizeItemExtension
{
    /// <summary>One entry for each kind of item, where it first occurs, with the quantities summed.</summary>
    public static List<PrizeItemDTO> Merged(this IEnumerable<PrizeItemDTO> items) =>
    [
        .. items.GroupBy(item => (item.ItemType, item.ItemId))
            .Select(kind => kind.First() with { Quantity = kind.Sum(item => item.Quantity) }),
    ];

    public static List<PrizeItemDTO> MergedItems(this LotteryPrizeDTO prize) => prize.LotteryPrizeItemSet.PrizeItemSets.Merged();
}
