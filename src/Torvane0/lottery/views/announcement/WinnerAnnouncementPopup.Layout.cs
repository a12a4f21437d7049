/*
 * Builds the announcement popup's node tree and the two animators that its other half plays in
 * turn. Layout fills the fields below, so it has to run before Setup touches the logo or the event
 * name. Clips reach their targets by node name, which ties the names given in LogoPanel to the
 * paths in the animators.
 */
using Fenmoor.Shared.UI.Resolution;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

partial class WinnerAnnouncementPopup
{
    /// <summary>
    /// Fades the whole popup through the CanvasGroup that Layout puts on the same node.
    /// </summary>
    private readonly Animator _popupAnimation =
        new(new Clip(LotteryLook.Show, 0.3f).Alpha("", 0, 1), new Clip(LotteryLook.Hide, 0.2f).Alpha("", 1, 0));

    /// <summary>
    /// The logo grows from 0.2 to full size in the first 0.5 s of a 1.8 s clip, so it rests for 1.3
    /// s. The title event fires at 0.1 s, on the handler that Layout attaches beside this animator.
    /// </summary>
    private readonly Animator _logoPanelAnimation = new(
        LotteryLook.Idle,
        LotteryLook.HidePanel,
        LotteryLook.ShowPanel(LotteryLook.Show, 1.8f)
            .Scale("Panel/Logo", (0f, 0.2f), (0.5f, 1f, Ease.OutBack))
            .Event<LotteryAnimationEventHandler>(0.1f, events => events.ShowTitle()));

    private readonly LotteryAnimationEventHandler _logoPanelAnimationEventHandler = new();
    /// <summary>
    /// Kept apart from the logo's handler: Setup listens for grades on this one and for the title
    /// on the other.
    /// </summary>
    private readonly LotteryAnimationEventHandler _gradeShowViewAnimationEventHandler = new();
    private GradeShowView _gradeShowView = null!;
    private WinnerAnnouncementView _winnerAnnouncementView = null!;
    private Image _logoImage = null!;
    private Label _eventName = null!;

    protected override Node Layout() => FullScreen(
            Blocker(Theme.Night),
            Backdrop("Backgrounds/Lobby"),
            Picture(LotteryLook.Parts + "Audience", 560, 168).At(Anchor.Bottom, 0, 230).With(new Animator(Motion.Bob)),
            FullScreen(LogoPanel()).With(_logoPanelAnimationEventHandler).With(_logoPanelAnimation),
            _gradeShowView = Node.Create<GradeShowView>().With(_gradeShowViewAnimationEventHandler).With(new SafeAreaPadding()),
            _winnerAnnouncementView = Node.Create<WinnerAnnouncementView>().With(new SafeAreaPadding()))
        .With(new CanvasGroup()).With(_popupAnimation);

    /// <summary>
    /// The logo picture and the event name stay blank until Setup fills them.
    /// </summary>
    private Node LogoPanel() => FullScreen(
        Box(0, 0, Rays(900), _logoImage = Picture(null, 560, 280).At(Anchor.Center), Sparkles(560)).Named("Logo").At(Anchor.Center, 0, 170),
        Column(Ribbon(Heading("結果発表")), _eventName = Outlined(size: Theme.TextLarge)).At(Anchor.Center, 0, -70)).Named("Panel").Hidden();
}
