/*
 * Returns a task that has already completed, so a caller that awaits it goes straight on and no
 * dialog opens.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Lists several rewards.</summary>
// TODO(rewards): the popup
public sealed partial class PopupMultiReward : BasePopup
{
    public static Task ShowAsync(string title, List<(RewardType Type, int Value)> list, CancellationToken cancellationToken = default) =>
        Task.CompletedTask;
}
