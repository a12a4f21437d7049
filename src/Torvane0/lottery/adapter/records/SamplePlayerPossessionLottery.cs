/*
 * Holds a player's ticket as plain settable values, with the acquisition time kept as text, and
 * can be filled from another IPlayerPossessionLottery. The copying constructor overwrites the
 * empty default strings with whatever the source holds, and neither parses nor checks the date.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>The game's record of a ticket in the player's hands.</summary>
public sealed class SamplePlayerPossessionLottery() : IPlayerPossessionLottery
{
    public SamplePlayerPossessionLottery(IPlayerPossessionLottery source) : this()
    {
        PossessionLotteryId = source.PossessionLotteryId;
        LotteryId = source.LotteryId;
        IsValidateWinning = source.IsValidateWinning;
        CampaignId = source.CampaignId;
        AcquireDateAt = source.AcquireDateAt;
        AttachedInfo = source.AttachedInfo;
    }

    public int PossessionLotteryId { get; set; }
    public int LotteryId { get; set; }
    public bool IsValidateWinning { get; set; }
    public int CampaignId { get; set; }
    public string AcquireDateAt { get; set; } = "";
    public string AttachedInfo { get; set; } = "";
}
