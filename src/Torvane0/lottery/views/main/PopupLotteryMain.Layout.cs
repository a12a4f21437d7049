/*
 * Builds the main lottery dialog: banner, term, ticket count and the buttons to the other popups.
 * Layout stores the nodes that change in fields for the rest of the class. Both signs and the two
 * large buttons start hidden, so they stay out of sight until something activates them.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Torvane0.Outgame.Lottery;

partial class PopupLotteryMain
{
    private Button _btnShowPrizes = null!;
    private Button _btnShowTickets = null!;
    private Button _btnGoChallenge = null!;
    private Button _btnShowResult = null!;
    private Label _textTerm = null!;
    private Label _textTicketCount = null!;
    private Node _animatorDistribution = null!;
    private Node _animatorPresentation = null!;
    /// <summary>
    /// Held by the result button, so it cannot be seen while that button is hidden.
    /// </summary>
    private Node _notificationPresentation = null!;

    /// <summary>
    /// The ticket count reads 0 until it is set.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: _Title = Heading("ヴォルゲくじ"),
        body: Column(
            Box(
                504, 320,
                Sliced(SampleConst.Sprites + "sample_bnr_lottery_001").Filling(),
                Sparkles(400),
                _animatorDistribution = Sign("くじ配布中！", Theme.Teal),
                _animatorPresentation = Sign("結果発表中！", Theme.Rose)),
            Paragraph("マークや番号がそろえば賞品ゲット！"),
            Well(_textTerm = Line(size: Theme.TextSmall).Stretched()).Padded(12, 16),
            ListRow(Icon("Icons/Reward/LotteryTicket", 56), Line("持っているくじ"), Spring(), _textTicketCount = GoldText("0"), Line("枚")),
            Row(_btnShowPrizes = SecondButton("賞品一覧"), _btnShowTickets = SecondButton("所持くじ")),
            _btnGoChallenge = PrimaryButton("チャレンジで集める").Wide(400).Hidden(),
            _btnShowResult = PrimaryButton("当選結果").Wide(400).Holding(_notificationPresentation = Badge()).Hidden()),
        close: CloseButton());

    /// <summary>
    /// Both signs sit at the same place on the banner, so they would cover each other if shown
    /// together.
    /// </summary>
    private static Node Sign(string text, Color color) =>
        Chip(Outlined(text), color).Tall(44).At(Anchor.Bottom, 0, -8).With(new Animator(Motion.Pulse)).Hidden();
}
