using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a campaign that hands out tickets.</summary>
public sealed class SampleLotteryPublishCampaign : ILotteryPublishCampaign
{
    public int LotteryPublishCampaignId { get; set; }
    public string CampaignDisplayName { get; set; } = "";
}
