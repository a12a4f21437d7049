namespace Fenmoor.Shared.UI;

/// <summary>Keeps error popups apart from the others.</summary>
public sealed class ErrorPopupProvider : PopupStage<ErrorPopupProvider>, IErrorPopupProvider
{
    public void SetVisible(bool isVisible)
    {
        foreach (var fader in Faders)
            SetShown(fader, isVisible);
    }
}
