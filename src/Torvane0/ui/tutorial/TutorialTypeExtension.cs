namespace Torvane0.UI;

/// <summary>Opens the tutorials.</summary>
public static partial class TutorialTypeExtension
{
    // TODO(tutorial): the popup
    public static Task ShowPopupAsync(
        this TutorialType type, bool isAlwaysShowButton, Action<bool>? onClose = null, CancellationToken cancellationToken = default) =>
        Task.CompletedTask;
}
