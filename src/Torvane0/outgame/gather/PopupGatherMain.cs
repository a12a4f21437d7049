namespace Torvane0.Outgame.Popup;

/// <summary>A medal event's progress and rewards.</summary>
public sealed class PopupGatherMain : BasePopup, IPopupGather
{
    // TODO(gather): the popup
    public static PopupGatherMain? Show() => null;
}
