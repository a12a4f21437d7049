/*
 * Stores and loads the player's wins: a ticket, the grade it won and whether the prize was
 * granted. Rows are not read by an event id of their own; the event is found through the ticket,
 * both when filtering and when Build looks for the prize.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads and saves wins.</summary>
internal static class WinningLotteryRepository
{
    public static int GetNextWinningLotteryId() => ExternalDataProvider.GetNextPlayerWinningLotteryId();

    /// <summary>
    /// The filter loads the ticket of every stored win, whatever its event, and Build loads it
    /// again for those kept. One win with a missing ticket therefore fails the read for any event.
    /// </summary>
    public static IReadOnlyList<WinningLottery> GetWinningLotteries(int lotteryEventId) => [.. ExternalDataProvider.PlayerWinningLotteries
        .Where(row => LotteryRepository.GetLottery(row.LotteryId).PublisherEvent.LotteryEventId == lotteryEventId)
        .Select(Build)];

    public static IReadOnlyList<WinningLottery> GetUnGrantPrizeLotteries() =>
        [.. ExternalDataProvider.PlayerWinningLotteries.Where(row => !row.IsGrantedPrize).Select(Build)];

    public static void SaveEntities(IEnumerable<WinningLottery> lotteries) =>
        ExternalDataProvider.SaveWinningLotteries([.. lotteries.Select(win => new PlayerWinningLotteryEntity(win))]);

    private static WinningLottery Build(IPlayerWinningLottery row)
    {
        var ticket = LotteryRepository.GetLottery(row.LotteryId);
        // The prize is found by event and grade, not by the saved PrizeId, and the win takes its
        // grade from that prize.
        var prize = LotteryPrizeRepository.GetPrizeByGradeId(ticket.PublisherEvent.LotteryEventId, row.GradeId);
        return new WinningLottery(row.WinningLotteryId, ticket, prize.LotteryGrade, prize, row.IsGrantedPrize);
    }

    private sealed class PlayerWinningLotteryEntity(WinningLottery win) : IPlayerWinningLottery
    {
        public int WinningLotteryId { get; set; } = win.WinningLotteryId;
        public int LotteryId { get; set; } = win.Lottery.LotteryId;
        public int GradeId { get; set; } = win.LotteryGrade.LotteryGradeId;
        public int PrizeId { get; set; } = win.LotteryPrize.LotteryPrizeId;
        public bool IsGrantedPrize { get; set; } = win.IsGrantedPrize;
    }
}
