/*
 * Filters events by a given moment and expects at most one to remain. None gives null, while two
 * or more raise LotteryDataMismatchException with their ids.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Service;

/// <summary>Picks the event that is on.</summary>
public static class LotteryEventService
{
    public static LotteryEvent? FetchActiveLotteryEvent(DateTime validateAt, IReadOnlyList<LotteryEvent> sourceLotteryEvents)
    {
        // An empty list is only logged; the call still goes on and answers null.
        if (sourceLotteryEvents.Count == 0)
            LogHelper.LogWarning("LotteryEvent is empty.");
        return AtMostOne([.. sourceLotteryEvents.Where(each => each.IsWithinActivePeriod(validateAt))], "validateAt", validateAt);
    }

    /// <summary>
    /// Looks at distribution alone, so one event's presentation may overlap another's distribution
    /// here, whereas FetchActiveLotteryEvent would throw.
    /// </summary>
    public static LotteryEvent? FetchDistributingLotteryEvent(DateTime at, IReadOnlyList<LotteryEvent> sourceLotteryEvents) =>
        AtMostOne([.. sourceLotteryEvents.Where(each => each.IsWithinDistributionPeriod(at))], "currentDateTime", at);

    private static LotteryEvent? AtMostOne(List<LotteryEvent> events, string label, DateTime at) => events.Count <= 1
        ? events.FirstOrDefault()
        : throw new LotteryDataMismatchException("There are multiple lottery events within the period. "
            + $"LotteryEventIds : {string.Join(',', events.Select(each => each.LotteryEventId))} , {label} : {at:s}.");
}
