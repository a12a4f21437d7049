using static Torvane0.Lottery.LocatorHelper;

namespace Torvane0.Lottery;

/// <summary>Reads campaigns.</summary>
internal static class CampaignRepository
{
    public static PublishCampaign GetCampaign(int campaignId) =>
        ExternalDataProvider.Campaigns.FirstOrDefault(row => row.LotteryPublishCampaignId == campaignId) is { } found
            ? new PublishCampaign(campaignId, found.CampaignDisplayName)
            : throw new LotteryDataMismatchException($"campaignId: {campaignId} is not found.");
}
