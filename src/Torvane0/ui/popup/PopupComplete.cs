namespace Torvane0.Outgame.Popup;

/// <summary>The dialog that says that the download has finished.</summary>
public sealed class PopupComplete : PopupCommon
{
    protected override Node Emblem() => Showcase(Icon("Check", 112), 200);
}
