/*
 * Collects the winning pairs of one number set, in table order and with duplicates kept. No rows
 * gives null, not an empty set; WinningConditionRepository replaces that null with an empty one.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads the winning pairs.</summary>
internal static class WinningNumberSetRepository
{
    public static WinningNumberSet? FetchWinningNumberSet(int winningNumberSetId)
    {
        var pairs = ExternalDataProvider.WinningNumberSets
            .Where(row => row.LotteryWinningNumberSetId == winningNumberSetId)
            .Select(row => (new LotterySet(row.LotterySet), new LotteryNumber(row.LotteryNumber)))
            .ToList();
        return pairs.Count > 0 ? new WinningNumberSet(winningNumberSetId, pairs) : null;
    }
}
