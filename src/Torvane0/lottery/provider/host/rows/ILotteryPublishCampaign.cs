namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a campaign that hands out tickets.</summary>
public interface ILotteryPublishCampaign
{
    int LotteryPublishCampaignId { get; }
    string CampaignDisplayName { get; }
}
