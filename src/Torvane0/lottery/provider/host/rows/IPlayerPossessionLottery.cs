namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's row for a ticket in the player's hands.</summary>
public interface IPlayerPossessionLottery
{
    int PossessionLotteryId { get; set; }
    int LotteryId { get; set; }
    bool IsValidateWinning { get; set; }
    int CampaignId { get; set; }
    string AcquireDateAt { get; set; }
    string AttachedInfo { get; set; }
}
