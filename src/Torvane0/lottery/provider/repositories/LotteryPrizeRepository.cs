/*
 * Joins a prize row to its event, grade and item set. Both reads go through Fetch, whose null
 * means that the grade row is missing, and turn that null into an exception naming the ids. An
 * event without prizes gives an empty list, but asking for the prize of one grade throws when
 * there is none.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads the prizes of an event.</summary>
internal static class LotteryPrizeRepository
{
    public static IReadOnlyList<LotteryPrize> GetPrizeAll(int lotteryEventId)
    {
        // Fetched before the filter, so an unknown event throws even when no prize names it.
        var lotteryEvent = LotteryEventRepository.GetLotteryEvent(lotteryEventId);
        return [.. ExternalDataProvider.Prizes.Where(row => row.LotteryEventId == lotteryEventId).Select(row => Fetch(row, lotteryEvent)
            ?? throw new LotteryDataMismatchException(
                $"eventId: {lotteryEventId}, gradeId: {row.LotteryGradeId} is not found. "
                + $"used on Prizes table. prizeId: {row.LotteryPrizeId}"))];
    }

    public static LotteryPrize GetPrizeByGradeId(int lotteryEventId, int gradeId)
    {
        // If two prizes name the same grade, the first row is taken.
        var row = ExternalDataProvider.Prizes
            .FirstOrDefault(each => each.LotteryEventId == lotteryEventId && each.LotteryGradeId == gradeId)
            ?? throw new LotteryDataMismatchException(
                $"gradeId: {gradeId} is not found. used on Prizes table. lotteryEventId: {lotteryEventId}");
        return Fetch(row, LotteryEventRepository.GetLotteryEvent(lotteryEventId))
            ?? throw new LotteryDataMismatchException(
                $"gradeId: {gradeId} is not found. used on Prizes table. prizeId: {row.LotteryPrizeId}");
    }

    /// <summary>
    /// The grade looks up the event for itself, so its event is built separately from lotteryEvent.
    /// </summary>
    private static LotteryPrize? Fetch(ILotteryPrize row, LotteryEvent lotteryEvent) =>
        LotteryGradeRepository.FetchLotteryGrade(row.LotteryEventId, row.LotteryGradeId) is { } grade
            ? new LotteryPrize(row.LotteryPrizeId, lotteryEvent, grade, PrizeItemSetRepository.GetPrizeItemSet(row.LotteryPrizeItemSetId))
            : null;
}
