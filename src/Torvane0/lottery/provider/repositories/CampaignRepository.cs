/*
 * Looks up a campaign row by id and wraps it as the entity that held tickets carry.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;
using static Fenmoor.SharedOutGame.Lottery.Scripts.LocatorHelper;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.Repository;

/// <summary>Reads campaigns.</summary>
internal static class CampaignRepository
{
    /// <summary>
    /// A missing id throws instead of giving null, so a held ticket naming an unknown campaign
    /// cannot be loaded.
    /// </summary>
    public static PublishCampaign GetCampaign(int campaignId) =>
        ExternalDataProvider.Campaigns.FirstOrDefault(row => row.LotteryPublishCampaignId == campaignId) is { } found
            ? new PublishCampaign(campaignId, found.CampaignDisplayName)
            : throw new LotteryDataMismatchException($"campaignId: {campaignId} is not found.");
}
