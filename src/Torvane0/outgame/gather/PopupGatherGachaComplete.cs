namespace Torvane0.Outgame.Popup;

/// <summary>Tells the player that the medal event's prize box is empty and gives way to the next.</summary>
public sealed class PopupGatherGachaComplete : BasePopup
{
    // TODO(gather): the text with the number of the box
    protected override Node Layout() => Dialog(title: _Title = Heading("コンプリート"), buttons: [_OkButton = PrimaryButton()]);
}
