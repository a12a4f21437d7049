namespace Torvane0.Database.Service;

/// <summary>Grants rewards and shows their popups.</summary>
public static partial class RewardApplyService
{
    // TODO(rewards): the confirmation popup
    public static Task ApplyAndShowResultIfEnable(
        RewardType rewardType, List<object> rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null) =>
        ApplyAndShowResultIfEnableWithoutConfirmPopup(rewardType, rewardValues, onAppliedReward, onClosePopup);

    public static Task ApplyAndShowResultIfEnableWithoutConfirmPopup(
        RewardType rewardType, List<object> rewardValues, Action? onAppliedReward = null, Action? onClosePopup = null)
    {
        // TODO(rewards): apply the reward and show its result
        onAppliedReward?.Invoke();
        onClosePopup?.Invoke();
        return Task.CompletedTask;
    }
}
