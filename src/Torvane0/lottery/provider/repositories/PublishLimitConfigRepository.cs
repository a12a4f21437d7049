/*
 * Stores and loads which limit the player has in an event. The row holds only the id of a master
 * limit, so reading resolves it through PublishLimitRepository and saving writes that id back, not
 * the quantity.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads and saves the player's limit in each event.</summary>
internal static class PublishLimitConfigRepository
{
    public static int GetNextPublishLimitConfigId() => ExternalDataProvider.GetNextPlayerPublishLimitId();

    /// <summary>
    /// Null means that the player has no setting for this event; a setting that points to a missing
    /// limit throws.
    /// </summary>
    public static PublishLimitConfig? FetchPublishLimitConfig(int lotteryEventId)
    {
        if (ExternalDataProvider.PlayerPublishLimits.FirstOrDefault(each => each.LotteryEventId == lotteryEventId) is not { } row)
            return null;

        // The quantity comes from the master on each read, so changing the master row changes the
        // limit of players who have it.
        var limit = PublishLimitRepository.FetchPublishLimit(row.PublishLimitId)
            ?? throw new LotteryDataMismatchException($"entity:PublishLimit,PublishLimitId:{row.PublishLimitId}");
        return new PublishLimitConfig(row.PublishLimitConfigId, lotteryEventId, limit);
    }

    public static void UpdatePublishLimitConfig(PublishLimitConfig config) =>
        ExternalDataProvider.SavePublishLimit(new PlayerPublishLimitConfigEntity(config));

    private sealed class PlayerPublishLimitConfigEntity(PublishLimitConfig config) : IPlayerPublishLimitConfig
    {
        public int PublishLimitConfigId { get; set; } = config.PublishLimitConfigId;
        public int LotteryEventId { get; set; } = config.LotteryEventId;
        public int PublishLimitId { get; set; } = config.PublishLimit.PublishLimitId;
    }
}
