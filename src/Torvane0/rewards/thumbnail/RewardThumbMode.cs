/*
 * Sets how a thumbnail answers a tap; two modes also change its look, one dropping the lock and
 * badge, the other the count.
 */
namespace Torvane0.UI;

/// <summary>What a tap on a reward's thumbnail does.</summary>
public enum RewardThumbMode
{
    GetReward,
    GetRewardWithVideoBonusAdd,
    GetRewardWithVideoBonusMultiply,
    ShowDetail,
    ShowDetailWithoutBalloonAndLocked,
    Others,
    OthersWithoutCount,
}

public static class RewardThumbModeExtension
{
    public static bool IsVideo(this RewardThumbMode mode) =>
        mode is RewardThumbMode.GetRewardWithVideoBonusAdd or RewardThumbMode.GetRewardWithVideoBonusMultiply;
}
