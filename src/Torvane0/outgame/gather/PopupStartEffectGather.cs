namespace Torvane0.Outgame.Popup;

/// <summary>Opens a medal event, once.</summary>
public sealed class PopupStartEffectGather : BasePopup, IPopupGather
{
    // TODO(gather): the popup
    public static Task ShowIfEnable(IPopupGatherPortalDelegate portalDelegate, CancellationToken cancellationToken) => Task.CompletedTask;
}
