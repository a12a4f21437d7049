/*
 * Gathers the rows that share an id into one map from ticket set to option id.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads which mark each set wears.</summary>
internal static class OptionSetRepository
{
    public static LotteryOptionSet? FetchLotteryOptionSet(int lotteryOptionSetId)
    {
        // ToDictionary throws if a set appears twice under one id.
        var options = ExternalDataProvider.OptionSets
            .Where(row => row.LotteryOptionSetId == lotteryOptionSetId)
            .ToDictionary(row => row.LotterySet, row => row.OptionId);
        // LotteryEventRepository turns this null into an exception.
        return options.Count > 0 ? new LotteryOptionSet(lotteryOptionSetId, options) : null;
    }
}
