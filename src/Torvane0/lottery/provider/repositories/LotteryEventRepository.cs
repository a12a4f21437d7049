/*
 * Builds event entities from master rows, joining to each its default publish limit and its option
 * set. Both public reads go through Build, which throws when a joined row is missing. Nothing is
 * cached here: a call reads the tables again and makes new objects, so callers with many rows of
 * one event fetch it once and pass it along.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.ValueObject;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads events, whatever their periods.</summary>
internal static class LotteryEventRepository
{
    public static LotteryEvent GetLotteryEvent(int lotteryEventId) =>
        Build(ExternalDataProvider.LotteryEvents.FirstOrDefault(row => row.LotteryEventId == lotteryEventId)
            ?? throw new LotteryDataMismatchException($"LotteryEvent is not found. id:{lotteryEventId}"));

    /// <summary>
    /// One event with a broken reference makes the whole list fail.
    /// </summary>
    public static IReadOnlyList<LotteryEvent> GetAllLotteryEvent() => [.. ExternalDataProvider.LotteryEvents.Select(Build)];

    private static LotteryEvent Build(ILotteryEvent row)
    {
        var limit = PublishLimitRepository.FetchPublishLimit(row.DefaultPublishLimitId)
            ?? throw new LotteryDataMismatchException($"PublishLimit is not found. id:{row.DefaultPublishLimitId}");
        // An option set without rows counts as missing, because the fetch returns null for it.
        var options = OptionSetRepository.FetchLotteryOptionSet(row.LotteryOptionSetId)
            ?? throw new LotteryDataMismatchException($"LotteryOptionSet is not found. id:{row.LotteryOptionSetId}");
        return new LotteryEvent(
            row.LotteryEventId,
            Period(row.DistributionStartDateTime, row.DistributionEndDateTime),
            Period(row.PresentationStartDateTime, row.PresentationEndDateTime),
            new LotteryMaximumLimit(row.MaxSet, row.MaxNumber),
            row.EventDisplayName,
            limit,
            new LotteryPublishLimitMax(row.LotteryPublishMaxLimit),
            options);
    }

    /// <summary>
    /// Dates come as text, so both ends are parsed before the period is made.
    /// </summary>
    private static LotteryPeriod Period(string start, string end) =>
        new(ExternalLotteryModel.ToDateTime(start), ExternalLotteryModel.ToDateTime(end));
}
