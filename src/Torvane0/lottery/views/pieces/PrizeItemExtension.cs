using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

public static class PrizeItemExtension
{
    /// <summary>One entry for each kind of item, where it first occurs, with the quantities summed.</summary>
    public static List<PrizeItemDTO> Merged(this IEnumerable<PrizeItemDTO> items)
    {
        // Grouping by a tuple would have to be compiled first, in the frame that opens the list.
        var kinds = new List<PrizeItemDTO>();
        foreach (var item in items)
        {
            var at = kinds.FindIndex(kind => kind.ItemType == item.ItemType && kind.ItemId == item.ItemId);
            if (at < 0)
                kinds.Add(item);
            else
                kinds[at] = kinds[at] with { Quantity = kinds[at].Quantity + item.Quantity };
        }

        return kinds;
    }

    public static List<PrizeItemDTO> MergedItems(this LotteryPrizeDTO prize) => prize.LotteryPrizeItemSet.PrizeItemSets.Merged();
}
