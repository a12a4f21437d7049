/*
 * Reads the grades of an event and attaches the event and the winning condition to them. The
 * single read answers null for an unknown grade and leaves the error to its caller, while the list
 * read throws when the event has no grades.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads the grades of an event.</summary>
internal static class LotteryGradeRepository
{
    /// <summary>
    /// Both ids must match, so a grade id of another event gives null. A grade row whose event is
    /// missing throws instead.
    /// </summary>
    public static LotteryGrade? FetchLotteryGrade(int lotteryEventId, int gradeId) =>
        ExternalDataProvider.Grades.FirstOrDefault(row => (row.LotteryEventId, row.LotteryGradeId) == (lotteryEventId, gradeId))
            is { } found
            ? Build(found, LotteryEventRepository.GetLotteryEvent(lotteryEventId))
            : null;

    /// <summary>In the order of the rows, not of rank.</summary>
    public static IReadOnlyList<LotteryGrade> GetLotteryGrades(int lotteryEventId)
    {
        var rows = ExternalDataProvider.Grades.Where(row => row.LotteryEventId == lotteryEventId).ToList();
        if (rows.Count == 0)
            throw new LotteryDataMismatchException($"Grades is not found. lotteryEventId: {lotteryEventId}");

        var lotteryEvent = LotteryEventRepository.GetLotteryEvent(lotteryEventId);
        // The grades in the list share this one event instance.
        return rows.ConvertAll(row => Build(row, lotteryEvent));
    }

    private static LotteryGrade Build(ILotteryGrade row, LotteryEvent lotteryEvent)
    {
        // The cast accepts any number, so the rank is checked before a grade is made from it.
        if (!Enum.IsDefined((LotteryWinningGrade)row.WinningGrade))
            throw new LotteryDataMismatchException($"WinningGrade is not defined. gradeId: {row.LotteryGradeId}");

        // May be null when the condition row is missing; the grade is still built with it.
        var condition = WinningConditionRepository.FetchWinningCondition(row.LotteryWinningConditionId);
        return new LotteryGrade(row.LotteryGradeId, row.GradeDisplayName, lotteryEvent, condition, new WinningGrade(row.WinningGrade));
    }
}
