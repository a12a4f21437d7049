using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Service;

using Lottery = Domain.Entity.Lottery;

partial class LotteryPublishService
{
    private static readonly Dictionary<int, List<int>> _lotteryIDCacheByEventId = [];

    /// <summary>Encoded ids that are still to be issued. Main thread only; never saved.</summary>
    internal static Dictionary<int, List<int>> LotteryIDCacheByEventId => _lotteryIDCacheByEventId;

    public static bool IsSetUp(LotteryEvent lotteryEvent) => LotteryIDCacheByEventId.ContainsKey(lotteryEvent.LotteryEventId);

    /// <summary>Draws an event's cache anew, on a worker, since an event may have ten million tickets to draw from.</summary>
    public static async Task SetupPublish(
        LotteryEvent? currentEvent, IReadOnlyList<Lottery> possessionLotteries, CancellationToken cancellationToken)
    {
        var lotteryEvent = Require(currentEvent);
        var held = new HashSet<int>();
        foreach (var id in possessionLotteries.Select(ticket => ticket.GetLotteryEncodedID()))
        {
            if (!held.Add(id))
                LogHelper.LogWarning($"duplicate lottery id {id} in possessionLotteries.");
        }

        // Rolled here, because the random source belongs to the main thread.
        var rolls = Enumerable.Range(0, lotteryEvent.LotteryPublishLimitMax).Select(_ => Rng.Range(0, int.MaxValue)).ToList();
        var cache = await Background.Run(() => Draw(Pool(lotteryEvent.LotteryMaximumLimit, held), rolls));
        LotteryIDCacheByEventId[lotteryEvent.LotteryEventId] = cache;
        cancellationToken.ThrowIfCancellationRequested();
        LogHelper.Log($" lottery publish setup. unpublished lottery count:{cache.Count}");
    }

    private static List<int> Pool(LotteryMaximumLimit limit, HashSet<int> held)
    {
        var pool = new List<int>(limit.MaxSetValue * limit.MaxNumberValue);
        for (var set = LotterySet.MinValue; set <= limit.MaxSetValue; set++)
        {
            for (var number = LotteryNumber.MinValue; number <= limit.MaxNumberValue; number++)
                pool.Add(Lottery.EncodeID(set, number));
        }

        if (pool.Contains(0))
            throw new LotteryFailedToSetupException("lotteryIDCacheSource generate failed, cache has zero.");
        pool.RemoveAll(held.Contains);
        return pool;
    }

    private static List<int> Draw(List<int> pool, List<int> rolls) =>
        [.. rolls.Take(pool.Count).Select(roll => TakeAt(pool, roll % pool.Count))];

    /// <summary>Removes an id in constant time, by moving the last one into its place.</summary>
    private static int TakeAt(List<int> ids, int index)
    {
        var id = ids[index];
        ids[index] = ids[^1];
        ids.RemoveAt(ids.Count - 1);
        return id;
    }
}
