/*
 * Explains in three fixed steps how to enter the grand prix: run the qualifier, wait for the hour,
 * stake tickets. The hub opens it when the race is shut or tickets are short, and it reads no
 * data.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Tells a player who cannot enter the grand prix yet how to.</summary>
public sealed class PopupGPRaceHowto : BasePopup, IPopupRaceGp
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("GPレースに出るには"),
        body: Column(
            Step("Icons/Mode/RaceGPYosen", "予選を走る", "GPチケットがもらえます。\n予選はいつでも走れます。"),
            Step("Icons/Menu/Clock", "開催時間を待つ", "GPレースは毎日、\n決まった時間に開かれます。"),
            Step("Icons/Mode/RaceGP", "チケットで参加する", "使った枚数だけ、\nGPポイントが倍になります。")).Gap(8),
        buttons: [_NoButton = QuietButton()]);

    private static Node Step(string icon, string title, string text) =>
        ListRow(Icon(icon, 88), Column(GoldText(title, Theme.TextLarge), Line(text)).Gap(4).Growing());
}
