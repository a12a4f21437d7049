namespace Torvane0.UI;

/// <summary>Opens the tutorials: on demand here, and by themselves in the rules beside it.</summary>
public static partial class TutorialTypeExtension
{
    /// <summary>Ends when the player closes the popup. <paramref name="onClose"/> is told whether never to show it again.</summary>
    public static async Task ShowPopupAsync(
        this TutorialType type, bool isAlwaysShowButton, Action<bool>? onClose = null, CancellationToken cancellationToken = default)
    {
        BasePopup? popup = type switch
        {
            TutorialType.Unknown or TutorialType.End => null,
            TutorialType.QuestSelect => BasePopup.Open<PopupTutorialSelect>(),
            _ => OpenPages(type.Key(), isAlwaysShowButton, onClose),
        };
        if (popup is null)
            return;

        var isClosed = false;
        popup.NoEvent += () => isClosed = true;
        await Wait.Until(() => isClosed || !popup.IsAlive, cancellationToken);
    }

    /// <summary>True of a type that has neither pages nor a popup of its own; the game never opens one.</summary>
    public static bool IsUnwritten(this TutorialType type) =>
        type is not (TutorialType.Unknown or TutorialType.QuestSelect) && TutorialService.Get(type.Key()).Title.Length == 0;

    private static PopupTutorial? OpenPages(string key, bool isAlwaysShowButton, Action<bool>? onClose)
    {
        if (BasePopup.Open<PopupTutorial>() is not { } popup)
            return null;
        popup.IsAlwaysShowButton = isAlwaysShowButton;
        popup.OffersNeverShow = !isAlwaysShowButton;
        popup.InitAsync(key).Forget();
        popup.NoEvent += () => onClose?.Invoke(popup.IsNeverShow);
        return popup;
    }

    private static string Key(this TutorialType type) => type switch
    {
        TutorialType.Tower when TowerService.SelectedTower?.BodyVisualType is { Length: > 0 } kind => kind,
        TutorialType.Gather when $"Gather{GatherEntityExtension.Current?.id ?? 1:000}_" is var own && TutorialService.Get(own).Title.Length > 0 => own,
        _ => type.ToString(),
    };
}
