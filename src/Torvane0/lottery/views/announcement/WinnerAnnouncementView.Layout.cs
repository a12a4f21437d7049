/*
 * Builds the panel on which a grade is drawn, and the animator whose clips show the panel and then
 * the outcome. The other half plays Show first and then the clip named by the result view's
 * GetAnimationState, so the names here must cover all that it can return. The outcome clips switch
 * on the result node, which starts hidden, and the winning ones also call back into Celebrate.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

partial class WinnerAnnouncementView
{
    /// <summary>
    /// The better the grade, the longer its clip. The result card has settled after 0.3 s, so the
    /// first grade holds for another 1.1 s of its 1.4 s, while the failed clip ends at once.
    /// </summary>
    private readonly Animator _winnerAnnouncementPanelAnimation = new(
        LotteryLook.Idle,
        LotteryLook.HidePanel,
        LotteryLook.ShowPanel(LotteryLook.Show, 0.4f).Scale("Panel/Slot", (0f, 0.7f), (0.4f, 1f, Ease.OutBack)),
        Win("ShowResultGrade1", 1.4f, keepsFalling: true),
        Win("ShowResultGrade2", 1.1f, keepsFalling: true),
        Win("ShowResultGrade3", 0.8f, keepsFalling: true),
        Win("ShowResultGrade4_06", 0.5f, keepsFalling: false),
        Outcome("ShowResultFailed", 0.3f));

    private Image _grade = null!;
    private Image _lotteryEventLogo = null!;
    private Label _gradeName = null!;
    private Label _conditionExplain = null!;
    private SlotView _slotView = null!;
    private WinnerAnnouncementRewardView _winnerAnnouncementRewardView = null!;
    private WinningLotteryConditionsListView _winningLotteryConditionsListView = null!;
    private WinningLotteryResultView _winningLotteryResultView = null!;
    /// <summary>
    /// Off during the draw: SetupAsync hides it and AnnounceAsync brings it back when the result is
    /// on view.
    /// </summary>
    private Button _nextAnnouncementButton = null!;
    private Button _skipAllAnnouncementButton = null!;
    /// <summary>
    /// Holds the confetti and nothing else, so SetupAsync can clear it by destroying all children.
    /// </summary>
    private Node _celebration = null!;

    /// <summary>
    /// The animator sits on the outer node and the inner one is named Panel, so clip paths such as
    /// Panel/Slot start from there. Renaming Panel, Slot or Result here means changing the clips
    /// too.
    /// </summary>
    protected override Node Layout() => FullScreen(FullScreen(
            _lotteryEventLogo = Picture(null, 208, 104).At(Anchor.TopLeft, 16, -4),
            Card(Row(
                    _grade = Icon(size: 152),
                    Column(
                            Row(_gradeName = GoldText(size: Theme.TextTitle), _conditionExplain = Line().Aligned(Anchor.Left).Growing()),
                            _winnerAnnouncementRewardView = Node.Create<WinnerAnnouncementRewardView>())
                        .Gap(8).Growing()))
                .Sized(592, 192).At(Anchor.Top, 0, -112),
            Box(0, 0, _slotView = Node.Create<SlotView>().At(Anchor.Center)).Named("Slot").At(Anchor.Top, 0, -444),
            Well(
                    _winningLotteryConditionsListView = Node.Create<WinningLotteryConditionsListView>(),
                    Chip("当選番号", Theme.Rose).At(Anchor.Top, 0, 16))
                .Sized(592, 140).At(Anchor.Top, 0, -596),
            _winningLotteryResultView = Node.Create<WinningLotteryResultView>().Named("Result").At(Anchor.Center, 0, -312).Hidden(),
            _nextAnnouncementButton = PrimaryButton("次へ").Wide(320).At(Anchor.Bottom, 0, 24),
            _skipAllAnnouncementButton = LotteryLook.SkipAllButton(),
            _celebration = FullScreen()).Named("Panel").Hidden())
        .With(_winnerAnnouncementPanelAnimation);

    /// <summary>
    /// Switches the result node on as well as scaling it, because the result view's Setup turns it
    /// off for each new grade.
    /// </summary>
    private static Clip Outcome(string name, float length) =>
        new Clip(name, length).Active("Panel/Result", true).Scale("Panel/Result", (0f, 0.5f), (0.3f, 1f, Ease.OutBack));

    /// <summary>
    /// The event is at time 0, so sound and confetti start together with the result card.
    /// </summary>
    private static Clip Win(string name, float length, bool keepsFalling) =>
        Outcome(name, length).Event<WinnerAnnouncementView>(0, view => view.Celebrate(keepsFalling));
}
