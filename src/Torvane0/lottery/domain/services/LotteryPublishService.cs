/*
 * Turns a request for tickets into set and number pairs that the player does not hold yet. The
 * entry that checks the distribution period passes on to the one that ignores it, which builds the
 * event's cache if needed, cuts the request to the player's limit and takes ids off the cache. The
 * cache is static and shared between calls, so an id taken once is not offered again until the
 * cache is rebuilt.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Service;

using Lottery = Domain.Entity.Lottery;

/// <summary>Issues tickets from the end of a cache of ids, drawn in advance from all that the player does not hold.</summary>
public static partial class LotteryPublishService
{
    /// <summary>
    /// Outside the period the answer is an empty list and a log entry, not an error; a null event
    /// does throw.
    /// </summary>
    public static async Task<IReadOnlyList<(LotterySet Set, LotteryNumber Number)>> PublishLotteryInDistributionPeriod(
        LotteryEvent? publishEvent, int publishRequestCount, DateTime publishAt, IReadOnlyList<Lottery> possessionLotteries,
        PublishLimitConfig publishLimitConfig, CancellationToken cancellationToken)
    {
        publishEvent = Require(publishEvent);
        if (publishEvent.IsWithinDistributionPeriod(publishAt))
        {
            return await PublishLotteryIgnorePeriod(
                publishEvent, publishRequestCount, possessionLotteries, publishLimitConfig, cancellationToken);
        }

        LogHelper.Log($"publish lottery is not within distribution period. lotteryEventId : {publishEvent.LotteryEventId}");
        return [];
    }

    /// <summary>
    /// Only the tickets passed in count towards the limit, so the caller must include those from
    /// earlier calls.
    /// </summary>
    public static async Task<IReadOnlyList<(LotterySet Set, LotteryNumber Number)>> PublishLotteryIgnorePeriod(
        LotteryEvent? publishEvent, int publishRequestCount, IReadOnlyList<Lottery> possessionLotteries,
        PublishLimitConfig publishLimitConfig, CancellationToken cancellationToken)
    {
        publishEvent = Require(publishEvent);
        // An existing cache is reused, since drawing a new one is costly.
        if (!IsSetUp(publishEvent))
            await SetupPublish(publishEvent, possessionLotteries, cancellationToken);

        var count = CutToLimit(publishRequestCount, possessionLotteries.Count, publishLimitConfig.PublishLimit);
        // This is the shared list itself, so removals below last beyond this call.
        var cache = LotteryIDCacheByEventId[publishEvent.LotteryEventId];

        // A cache that was being built during an earlier issue does not know of that tickets.
        cache.RemoveAll(possessionLotteries.Select(ticket => ticket.GetLotteryEncodedID()).ToHashSet().Contains);
        // Checked before any id is taken, so a failed request uses up no tickets.
        if (count > cache.Count)
        {
            throw new LotteryDataMismatchException("publish count is over lottery cache count. "
                + "Check whether publish limit count exceeds the multiplication of maxSet and maxNumber in event."
                + "Check whether publish limit count exceeds LotteryPublishLimitMax in event."
                + $"lotteryEventId : {publishEvent.LotteryEventId},publishLimitConfigId:{publishLimitConfig.PublishLimitConfigId}");
        }

        // Also catches the negative count that arises when the player already holds more than the
        // limit.
        if (count < 1)
        {
            LogHelper.Log($"publish count is 0. publishCount:{publishRequestCount}, publishedCount:{count}");
            return [];
        }

        // Taking the last id needs no shifting, and the order is already random from the draw. The
        // list is built at once, so the cache has shrunk before the caller gets the pairs.
        return [.. Enumerable.Range(0, count).Select(_ => Lottery.CreateFromEncodedID(TakeAt(cache, cache.Count - 1)))];
    }

    private static int CutToLimit(int request, int held, PublishLimit limit)
    {
        // With a limit of 10 and 8 held, a request for 5 becomes 2; with 12 held it becomes -2.
        var count = Math.Min(request, limit.Limit - held);
        if (count < request)
        {
            LogHelper.Log("publish count is over publish limit. fix publish count. "
                + $"publishCount:{request} -> {count}, publishLimit:{limit.Limit.Value}");
        }

        return count;
    }

    private static LotteryEvent Require(LotteryEvent? lotteryEvent) => lotteryEvent ?? throw new ArgumentException("LotteryEvent is null");
}
