/*
 * Finds a limit by id and returns null when there is none; LotteryEventRepository and
 * PublishLimitConfigRepository turn that null into exceptions of their own.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads the limits that a player can be given.</summary>
internal static class PublishLimitRepository
{
    public static PublishLimit? FetchPublishLimit(int limitId) =>
        ExternalDataProvider.PublishLimits.FirstOrDefault(row => row.LotteryPublishLimitId == limitId) is { } found
            ? new PublishLimit(limitId, found.PublishLimitQuantity)
            : null;
}
