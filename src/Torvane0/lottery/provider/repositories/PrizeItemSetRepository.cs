/*
 * Collects the item rows of one set, in table order. An unknown id leads to a set made from an
 * empty list, not to null or an exception raised here.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads the items of a prize.</summary>
internal static class PrizeItemSetRepository
{
    public static PrizeItemSet GetPrizeItemSet(int prizeItemSetId) => new(prizeItemSetId, [.. ExternalDataProvider.PrizeItemSets
        .Where(row => row.LotteryPrizeItemSetId == prizeItemSetId)
        .Select(row => new PrizeItem(new(row.ItemType), new(row.ItemId), new(row.ItemQuantity), new(row.OptionId), row.IsCoreReward))]);
}
