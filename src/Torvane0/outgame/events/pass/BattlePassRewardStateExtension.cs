/*
 * Turns a pass reward's state into the state its thumbnail draws. Whatever is neither received nor
 * receivable falls through to locked.
 */
namespace Torvane0.Outgame;

/// <summary>How a reward's tile shows its state.</summary>
public static class BattlePassRewardStateExtension
{
    public static StateRewardThumb ToRewardThumbState(this BattlePassRewardState state) => state switch
    {
        BattlePassRewardState.Received => StateRewardThumb.Received,
        BattlePassRewardState.CanReceive => StateRewardThumb.ReadyToReceive,
        _ => StateRewardThumb.Locked,
    };
}
