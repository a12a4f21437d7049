namespace Torvane0.Outgame.Popup;

/// <summary>What is left in the medal gacha's box.</summary>
// TODO(gather): the prizes and the reset button
public sealed class PopupGatherGacha : BasePopup, IPopupGather
{
    protected override Node Layout() => Dialog(_Title = Heading("箱の中身"), buttons: [_OkButton = QuietButton()]);
}
