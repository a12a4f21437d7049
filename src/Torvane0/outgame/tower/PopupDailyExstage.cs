namespace Torvane0.Outgame.Popup;

/// <summary>Offers the weekday stage to a player who has found its map.</summary>
public sealed class PopupDailyExstage : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupDaily/PopupDailyExstage";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("財宝ステージ"),
        body: Column(
            Picture("Textures/ExStage/WeekdayEnter", 504, 280),
            _Description = Paragraph(),
            Caption("挑戦しないと、宝の地図はなくなります")),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("挑戦する")]);
}
