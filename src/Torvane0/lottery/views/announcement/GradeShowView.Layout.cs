/*
 * Builds the nodes and the animator of the grade title card. Layout sets the fields that ShowGrade
 * later fills with images and text, and the animator holds the entrance clips from which ShowGrade
 * picks one by name.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

partial class GradeShowView
{
    /// <summary>
    /// ShowGrade accepts any defined grade, so a grade added to the enum needs an entrance here
    /// too.
    /// </summary>
    private readonly Animator _gradeShowPanelAnimation = new(
        LotteryLook.Idle,
        LotteryLook.HidePanel,
        Entrance(LotteryWinningGrade.First, events => events.ShowGrade1()),
        Entrance(LotteryWinningGrade.Second, events => events.ShowGrade2()),
        Entrance(LotteryWinningGrade.Third, events => events.ShowGrade3()),
        Entrance(LotteryWinningGrade.Fourth, events => events.ShowGrade4()),
        Entrance(LotteryWinningGrade.Fifth, events => events.ShowGrade5()),
        Entrance(LotteryWinningGrade.Sixth, events => events.ShowGrade6()));

    /// <summary>
    /// These fields are null until Layout has run, so ShowGrade must not be called before it.
    /// </summary>
    private Image _eventLogo = null!;
    private Image _medal = null!;
    private Label _gradeName = null!;
    private Label _buttonText = null!;
    private Button _startAnnouncementStagingButton = null!;
    private Button _skipCurrentAnnouncementButton = null!;
    private Button _skipAllAnnouncementButton = null!;

    /// <summary>
    /// The clips find their nodes by path, such as Panel/Medal, so renaming a node here means
    /// changing the clips as well. The panel starts hidden and relies on an entrance clip to
    /// appear.
    /// </summary>
    protected override Node Layout() => FullScreen(FullScreen(
            Box(0, 0, Rays(760), Glow(Theme.Amber.WithAlpha(0.35f), 520), _medal = Icon(size: 280).At(Anchor.Center), Sparkles(440))
                .Named("Medal").At(Anchor.Center, 0, 130),
            _eventLogo = Picture(null, 336, 168).At(Anchor.Top, 0, -84),
            Ribbon(_gradeName = Heading()).At(Anchor.Center, 0, -72),
            Column(
                    _startAnnouncementStagingButton = HeroButton("抽選スタート"),
                    _skipCurrentAnnouncementButton = FaceButton(Tone.Teal, _buttonText = Outlined()).Sized(384, 76))
                .Gap(12).At(Anchor.Bottom, 0, 28),
            _skipAllAnnouncementButton = LotteryLook.SkipAllButton()).Named("Panel").Hidden())
        .With(_gradeShowPanelAnimation);

    /// <summary>
    /// Named through StateOf, as in ShowGrade, so both sides agree on the clip. The medal grows
    /// from 0.2 to full size between 0 and 0.5, and onShown is raised at 0.1, before the growth
    /// ends.
    /// </summary>
    private static Clip Entrance(LotteryWinningGrade grade, Action<LotteryAnimationEventHandler> onShown) => LotteryLook
        .ShowPanel(StateOf(grade), 0.5f)
        .Scale("Panel/Medal", (0f, 0.2f), (0.5f, 1f, Ease.OutBack))
        .Tint("Panel/Medal/Rays", LotteryLook.ColorOf(grade).WithAlpha(0.5f))
        .Event(0.1f, onShown);
}
