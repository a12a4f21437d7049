namespace Torvane0.Outgame.Popup;

public interface IPopupGatherPortalDelegate
{
    void GatherPortalShopButtonTapped();

    void GatherPortalBingoButtonTapped();
}

/// <summary>The ways to earn and spend a medal event's tokens.</summary>
public sealed class PopupGatherPortal : BasePopup, IPopupGather
{
    // TODO(gather): the popup
    public static PopupGatherPortal? Show(IPopupGatherPortalDelegate? portalDelegate) => null;
}
