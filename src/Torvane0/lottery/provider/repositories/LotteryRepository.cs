/*
 * Stores and loads issued tickets, which have an id, an event, a set and a number. Reading
 * attaches the full event to a row; saving goes through PlayerLotteryEntity, which keeps only the
 * event's id. Held tickets and wins store just the ticket id, so their repositories come back to
 * GetLottery for the rest.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

using Lottery = Domain.Entity.Lottery;

/// <summary>Reads and saves issued tickets.</summary>
internal static class LotteryRepository
{
    /// <summary>
    /// Only asks for an id; the ticket is stored when it is passed to SaveEntities.
    /// </summary>
    public static int GetNextLotteryId() => ExternalDataProvider.GetNextPlayerLotteryId();

    public static IReadOnlyList<Lottery> GetLotteryAll(int lotteryEventId)
    {
        var lotteryEvent = LotteryEventRepository.GetLotteryEvent(lotteryEventId);
        return [.. ExternalDataProvider.PlayerLotteries
            .Where(row => row.LotteryEventId == lotteryEventId)
            .Select(row => Build(row, lotteryEvent))];
    }

    public static Lottery GetLottery(int lotteryId)
    {
        var rows = ExternalDataProvider.PlayerLotteries;
        if (rows.FirstOrDefault(row => row.LotteryId == lotteryId) is { } found)
            return Build(found, LotteryEventRepository.GetLotteryEvent(found.LotteryEventId));

        // Lists the ids that do exist, or says that there are none, which tells a wrong id from
        // empty player data.
        throw new LotteryDataMismatchException(rows.Count == 0
            ? $"lotteryId: {lotteryId} is not found. LocatorHelper.ExternalDataProvider.PlayerLotteries.Count = 0"
            : $"lotteryId: {lotteryId} is not found. [{string.Join(',', rows.Select(row => row.LotteryId))}]");
    }

    public static void SaveEntities(IEnumerable<Lottery> lotteries) =>
        ExternalDataProvider.SaveLotteries([.. lotteries.Select(ticket => new PlayerLotteryEntity(ticket))]);

    private static Lottery Build(IPlayerLottery row, LotteryEvent lotteryEvent) =>
        new(row.LotteryId, lotteryEvent, new LotterySet(row.Set), new LotteryNumber(row.Number));

    /// <summary>
    /// Copies its values on construction, so changing the ticket afterwards does not alter the row.
    /// </summary>
    private sealed class PlayerLotteryEntity(Lottery ticket) : IPlayerLottery
    {
        public int LotteryId { get; set; } = ticket.LotteryId;
        public int LotteryEventId { get; set; } = ticket.PublisherEvent.LotteryEventId;
        public int Set { get; set; } = ticket.LotterySet;
        public int Number { get; set; } = ticket.LotteryNumber;
    }
}
