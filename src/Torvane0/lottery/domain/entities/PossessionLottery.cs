namespace Fenmoor.SharedOutGame.Lottery.Scripts.Domain.Entity;

/// <summary>A ticket in the player's hands.</summary>
public sealed class PossessionLottery(
    int possessionLotteryId, Lottery lottery, PublishCampaign publishCampaign, DateTime acquisitionAt, string attachedInfo)
{
    public int PossessionLotteryId => possessionLotteryId;
    public Lottery Lottery => lottery;
    public PublishCampaign PublishCampaign => publishCampaign;
    public DateTime AcquisitionAt => acquisitionAt;
    public string AttachedInfo => attachedInfo;

    /// <summary>Whether it has been checked against the winning numbers.</summary>
    public bool IsValidateWinning { get; private set; }

    public void UpdateValidatedWinning() => IsValidateWinning = true;
}
