/*
 * Lays out the entry question: needed and held tickets side by side, a caution for a cleared
 * floor, a block for the express ticket and the two buttons. The caution and the express block
 * start hidden, and the refresh methods decide when they show.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupTowerChoice2
{
    /// <summary>
    /// Open to subclasses because the daily popup rewrites both captions with the weekday.
    /// </summary>
    protected Label _textTitleNeedTicket = null!;
    protected Label _textTitleOwnedTicket = null!;

    private Label _textNeed = null!;
    private Label _textOwn = null!;
    private Label _textCaution = null!;
    private Node _express = null!;
    private Button _btnExpress = null!;
    private Label _textRemainTime = null!;

    /// <summary>
    /// Both ticket boxes read this while Layout runs, so the icon stays as it was when the popup
    /// was built.
    /// </summary>
    protected virtual string TicketIcon => "Icons/Reward/TowerTicket";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("挑戦確認"),
        body: Column(
            _Description = Paragraph("この階に挑戦しますか？"),
            Row(
                Tickets(_textTitleNeedTicket = Caption("必要青チケ"), _textNeed = GoldText()),
                Tickets(_textTitleOwnedTicket = Caption("所持青チケ"), _textOwn = Outlined(size: Theme.TextHuge))),
            _textCaution = Paragraph("突破済みの階です。\n階の報酬はもう一度はもらえません", Theme.TextSmall).Tinted(Theme.Amber).Hidden(),
            _express = Column(
                _btnExpress = FaceButton(Tone.Teal, Icon("Icons/Reward/ExpressTowerTicket"), Outlined("EX青チケを使う", Theme.TextLarge)),
                _textRemainTime = Caption()).Gap(4).Hidden()),
        buttons: [_NoButton = QuietButton("やめる"), _OkButton = PrimaryButton("挑戦する")]);

    private Node Tickets(Label caption, Label count) => Well(caption, Row(Icon(TicketIcon, 64), count)).Gap(0).Wide(240);
}
