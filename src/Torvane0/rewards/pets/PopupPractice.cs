namespace Torvane0.Outgame.Popup;

/// <summary>The dialog of the practice match, which shows before anything has been downloaded.</summary>
public sealed class PopupPractice : PopupCommon
{
    protected override Node Emblem() => Icon("Icons/Menu/Human", 112);
}
