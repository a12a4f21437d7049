namespace Torvane0.Outgame.Popup;

/// <summary>The skins that raise an event's earnings.</summary>
public sealed class PopupGatherBonus : BasePopup, IPopupGather
{
    // TODO(gather): the popup
    public static PopupGatherBonus? Show(BonusEventType type) => null;
}
