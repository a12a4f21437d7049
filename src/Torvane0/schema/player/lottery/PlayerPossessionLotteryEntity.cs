/*
 * Stores a held ticket as plain fields; AcquireDateAt and AttachedInfo are text, and AttachedInfo
 * starts as "0", not empty.
 */
namespace Torvane0.Database;

/// <summary>A ticket in the player's possession.</summary>
public sealed class PlayerPossessionLotteryEntity : CommonPlayerEntity
{
    [Key] public int PossessionLotteryId;
    public int LotteryId;
    public bool IsValidateWinning;
    public int CampaignId;
    public string AcquireDateAt = "";
    public string AttachedInfo = "0";
}
