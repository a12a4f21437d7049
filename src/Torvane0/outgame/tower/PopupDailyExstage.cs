namespace Torvane0.Outgame.Popup;

/// <summary>Offers the weekday stage to a player who has found its map.</summary>
public sealed class PopupDailyExstage : BasePopup
{
    // TODO(tower): the stage's picture
    protected override Node Layout() =>
        Dialog(_Title = Heading(), _Description = Paragraph(), [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);
}
