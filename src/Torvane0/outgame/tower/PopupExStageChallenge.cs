namespace Torvane0.Outgame.Popup;

/// <summary>Offers the boss stage that a win has opened.</summary>
// TODO(tower): the stage's picture and texts
public sealed class PopupExStageChallenge : BasePopup
{
    public void Init(ExStageType type) { }

    protected override Node Layout() => Dialog(_Title = Heading(), buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);
}
