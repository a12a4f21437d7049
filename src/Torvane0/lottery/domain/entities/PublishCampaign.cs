namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>The campaign through which a ticket was obtained.</summary>
public sealed class PublishCampaign(int campaignId, string campaignDisplayName)
{
    public int CampaignId => campaignId;

    public string CampaignDisplayName { get; } =
        ValidationHelper.ThrowIfStringEmptyOrNull(campaignDisplayName, "PublishCampaign.CampaignDisplayName");
}
