namespace Torvane0.Outgame.Popup;

/// <summary>Asks before a draw that is paid in medals.</summary>
public sealed class PopupGatherGachaConfirm : BasePopup, IPopupGather
{
    // TODO(gather): the popup
    public static Task<bool> Show(GachaPriceEntity price) => Task.FromResult(true);
}
