/*
 * Copies a held ticket and its campaign out of the entities into plain records. The ticket goes
 * through its own DTO, while the campaign is flattened to an id and a name. Values are taken at
 * construction, so a later change to the entity's winning check does not show here.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

/// <summary>A ticket in the player's hands.</summary>
public sealed record PossessionLotteryDTO(
    int PossessionLotteryId,
    LotteryDTO Lottery,
    int CampaignId,
    string CampaignDisplayName,
    DateTime AcquisitionAt,
    bool IsValidateWinning,
    string AttachedInfo)
{
    public PossessionLotteryDTO(PossessionLottery source) : this(
        source.PossessionLotteryId,
        new LotteryDTO(source.Lottery),
        source.PublishCampaign.CampaignId,
        source.PublishCampaign.CampaignDisplayName,
        source.AcquisitionAt,
        source.IsValidateWinning,
        source.AttachedInfo)
    {
    }
}

/// <summary>The campaign through which tickets were obtained.</summary>
public sealed record PublishCampaignDTO(int CampaignId, string CampaignDisplayName)
{
    public PublishCampaignDTO(PublishCampaign source) : this(source.CampaignId, source.CampaignDisplayName) { }
}
