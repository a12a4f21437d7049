namespace Torvane0.Outgame.Popup;

/// <summary>Today's race and its rewards.</summary>
public sealed class PopupRaceSelect : BasePopup
{
    // TODO(race): the score and the rewards
    protected override Node Layout() => Dialog(_Title = Heading("レース"), buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);
}
