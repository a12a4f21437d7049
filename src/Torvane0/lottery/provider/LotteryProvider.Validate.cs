/*
 * Finds out which held tickets win and tabulates the wins by grade. ValidateWinnerLottery takes
 * the unchecked tickets, drops duplicates, keeps events whose presentation has begun and hands
 * each event's tickets to Validate, which saves the wins and marks the tickets as checked.
 * GetWinningLotteryHistory builds the same kind of table from wins already saved and writes
 * nothing.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Application;

partial class LotteryProvider
{
    /// <summary>Checks each ticket once, from the start of its event's presentation on. A ticket may win several grades.</summary>
    public static LotteryWinningValidateResult ValidateWinnerLottery(DateTime validateAt)
    {
        var uncheckedTickets = PossessionLotteryRepository.GetAllUnverifiedLottery();
        if (uncheckedTickets.Count == 0)
            return LotteryWinningValidateResult.Loser();

        // Duplicates go before the period is tested, so spare copies are marked even for an event
        // whose presentation is still to come. Its other tickets stay unchecked for a later call.
        return new LotteryWinningValidateResult(DropDuplicates(uncheckedTickets)
            .Where(held => held.Lottery.PublisherEvent.PresentationLotteryPeriod.IsAfterStart(validateAt))
            .GroupBy(held => held.Lottery.PublisherEvent.LotteryEventId)
            .ToDictionary(tickets => tickets.Key, tickets => Validate(tickets.Key, [.. tickets])));
    }

    public static WinningLotteryHistory GetWinningLotteryHistory(int lotteryEventId)
    {
        var lotteryEvent = LotteryEventRepository.GetLotteryEvent(lotteryEventId);
        var wins = WinningLotteryRepository.GetWinningLotteries(lotteryEventId);
        return new WinningLotteryHistory(new LotteryEventDTO(lotteryEvent), GradeTable(PrizesOf(lotteryEventId), wins));
    }

    /// <summary>Of equal tickets in one event only the first can win; the others are marked as checked.</summary>
    private static IEnumerable<PossessionLottery> DropDuplicates(IReadOnlyList<PossessionLottery> tickets)
    {
        // The event is part of the key, so the same encoded id in two events is no duplicate.
        var copies = tickets
            .GroupBy(held => (held.Lottery.PublisherEvent.LotteryEventId, Id: held.Lottery.GetLotteryEncodedID()))
            .Where(equal => equal.Count() > 1)
            .ToList();
        if (copies.Count > 0)
            LogHelper.LogWarning($" duplicated lottery found. {string.Join(',', copies.Select(equal => equal.Key.Id))}");
        // Grouping keeps the order of the list: of equal tickets A, B and C, A stays and B and C
        // are marked.
        copies.ForEach(equal => MarkValidated([.. equal.Skip(1)]));
        // Relies on the marks just set on these same objects. The filter runs when the caller
        // groups the tickets, before Validate marks any.
        return tickets.Where(held => !held.IsValidateWinning);
    }

    /// <summary>Writes only when every grade has been worked out, so that a bad row cannot leave wins to be recorded twice.</summary>
    private static IReadOnlyDictionary<LotteryWinningGrade, GradeResult> Validate(int lotteryEventId, List<PossessionLottery> tickets)
    {
        var prizes = PrizesOf(lotteryEventId);
        // Read once and counted up across the grades, because the wins are saved only after the
        // loop: from 10, two wins in one grade and one in the next take 10, 11 and 12.
        var nextId = WinningLotteryRepository.GetNextWinningLotteryId();
        var wins = new List<WinningLottery>();
        foreach (var prize in prizes)
        {
            var grade = prize.LotteryGrade;
            foreach (var held in grade.WinningCondition.GetMatchLottery(grade.LotteryEvent, tickets))
                wins.Add(new WinningLottery(nextId++, held.Lottery, grade, prize, isGrantedPrize: false));
        }

        // ToDictionary throws if two prizes share a rank, so the table is built before anything is
        // written.
        var table = GradeTable(prizes, wins);
        // Wins are saved before the tickets are marked; if this save throws, the tickets are still
        // unchecked.
        WinningLotteryRepository.SaveEntities(wins);
        MarkValidated(tickets);
        return table;
    }

    private static void MarkValidated(List<PossessionLottery> tickets)
    {
        tickets.ForEach(held => held.UpdateValidatedWinning());
        PossessionLotteryRepository.SaveEntities(tickets);
    }

    private static List<LotteryPrize> PrizesOf(int lotteryEventId) => [.. LotteryGradeRepository.GetLotteryGrades(lotteryEventId)
        .Select(grade => LotteryPrizeRepository.GetPrizeByGradeId(lotteryEventId, grade.LotteryGradeId))];

    /// <summary>
    /// A grade that nobody won still gets an entry, with an empty list of wins.
    /// </summary>
    private static Dictionary<LotteryWinningGrade, GradeResult> GradeTable(List<LotteryPrize> prizes, IReadOnlyList<WinningLottery> wins) =>
        prizes.ToDictionary(prize => prize.LotteryGrade.Rank, prize => new GradeResult(
            new LotteryGradeDTO(prize.LotteryGrade),
            new LotteryPrizeDTO(prize),
            [.. wins.Where(win => win.LotteryGrade.Rank == prize.LotteryGrade.Rank).Select(win => new WinningLotteryDTO(win))]));
}
