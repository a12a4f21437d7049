/*
 * Lays out the question with its two buttons and holds no draw logic; BlueBallPopupService
 * subscribes to OkEvent and draws there.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks before a draw that spends every blue ball.</summary>
public sealed class PopupAodamaGachaConfirmation : BasePopup
{
    public static string Path() => "Prefabs/Outgame/AodamaGacha/AodamaGachaTop/PopupAodamaGachaConfirmation";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("青玉ガチャ"),
        body: Column(Showcase(Icon("Icons/Reward/Ball", 144)), _Description = Paragraph("持っている青玉をすべて使います。\nガチャを引きますか？")),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("引く")]);
}
