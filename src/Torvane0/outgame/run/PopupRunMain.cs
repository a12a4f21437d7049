namespace Torvane0.Outgame.Popup;

/// <summary>The running game's menu.</summary>
// TODO(run): the popup
public sealed class PopupRunMain : BasePopup, IPopupRun
{
    public static PopupRunMain? Show() => null;

    public static void ShowOnOutgameLaunchIfNeeded() { }
}
