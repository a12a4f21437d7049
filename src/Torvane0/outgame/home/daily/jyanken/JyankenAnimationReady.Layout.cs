/*
 * Builds the stage of a round and the one clip that runs it. The clip finds its targets by node
 * name, so the names given in Layout and those in Round must match. Its events call StopAt, Reveal
 * and ShowResult in the other half of the class, which pauses and resumes the round by switching
 * the animator.
 */
namespace Torvane0.Outgame.Popup;

partial class JyankenAnimationReady
{
    private const string RoundState = "Round";
    /// <summary>
    /// First pause, for the start button. It must fall while the top panel is active and fully
    /// opaque, between 0.3 and 0.75.
    /// </summary>
    private const float TopAt = 0.6f;
    /// <summary>
    /// Second pause, for the player's hand, and the point where ResumeAtCommand enters the clip.
    /// </summary>
    private const float CommandAt = 1;
    private const float KenAt = 1.4f;
    private const float RevealAt = 1.8f;
    /// <summary>
    /// Length of the clip as well as the time of its last event. ResumeAtCommand divides by it, so
    /// both follow when it changes.
    /// </summary>
    private const float ResultAt = 2.1f;

    private Button _buttonFreeStart = null!;
    private Button _buttonVideoStart = null!;
    private JyankenHands _hands = null!;
    private JyankenSpriteSwapper _enemyHand = null!;
    private JyankenSpriteSwapper _myHand = null!;
    private Label _textStreak = null!;
    private Node _menu = null!;
    /// <summary>
    /// Runs the round clip. It is separate from the frame's own animator, which plays the popup's
    /// show state.
    /// </summary>
    private Animator _animator = null!;

    /// <summary>
    /// The hands are drawn after the rival and the command buttons after the calls, so later
    /// children lie on top. The menu comes last and can be switched off as a whole once a hand is
    /// chosen.
    /// </summary>
    protected override Node Layout()
    {
        var frame = PopupFrame(
            FullScreen(
                Piece(JyankenSpriteDirectoryType.JyankenStage, "Stage").Filling(),
                Box(0, 0, Piece(JyankenSpriteDirectoryType.JyankenStage, "Rival").Sized(340).At(Anchor.Center)
                        .With(new Animator(Motion.Bob)))
                    .Named("Rival").At(Anchor.Center, 0, 130),
                _enemyHand = Piece(JyankenSpriteDirectoryType.animationbeforeStart, "")
                    .Named("Enemy").Sized(240).At(Anchor.Center, 140, -110),
                _myHand = Piece(JyankenSpriteDirectoryType.animationbeforeStart, "").Named("Mine").Sized(240).At(Anchor.Center, -140, -110),
                Call("Ask", "なにを出す？"),
                Call("Jan", "じゃん"),
                Call("Ken", "けん"),
                Call("Pon", "ぽん！"),
                TopPanel(),
                Column(
                    _textStreak = GoldText(size: Theme.TextTitle).Hidden(),
                    _hands = Node.Create(new JyankenHands(OnTapCommand))).Named("Command").At(Anchor.Bottom, 0, 96),
                _menu = FullScreen(
                    _OkButton = TileButton("Icons/Menu/Gift", "報酬").At(Anchor.TopLeft, Theme.Margin, -Theme.Margin),
                    _NoButton = CloseButton().At(Anchor.TopRight, -Theme.Margin, -Theme.Margin)))
            .With(_animator = new Animator(Round())),
            Theme.Ink);
        // An empty show clip makes the popup appear at once, so a following round replaces the
        // last one without a visible entrance.
        frame.GetComponent<Animator>()!.With(new Clip(ShowStateName));
        return frame;
    }

    private static JyankenSpriteSwapper Piece(JyankenSpriteDirectoryType folder, string file) =>
        Node.Create(new JyankenSpriteSwapper(folder, file));

    private static Node Call(string name, string text) => GoldText(text, Theme.TextHuge * 1.5f).Named(name).At(Anchor.Center, 0, 360);

    /// <summary>
    /// Holds both start buttons. OnCreate shows the free or the video one, depending on whether a
    /// free start is left.
    /// </summary>
    private Node TopPanel() => FullScreen(
        Ribbon(Heading("じゃんけん勝負")).At(Anchor.Center, 0, 360),
        Column(
            Row(
                Well(Caption("今日の最高連勝"), Node.Create<JyankenWinCounter>()).Gap(0).Wide(220),
                Well(Caption("リセットまで"), Node.Create<JyankenTimer>()).Gap(0).Wide(220)),
            _buttonFreeStart = HeroButton("勝負する"),
            _buttonVideoStart = VideoButton("動画を見て勝負").Hidden(),
            Node.Create(new JyankenTermView(this))).At(Anchor.Bottom, 0, 48)).Named("Top");

    /// <summary>
    /// Timeline of the round. The panel fades in up to the stop at 0.6 and is gone by 0.75; the
    /// buttons slide up from 0.8 to the stop at 1. The rival then hops twice, landing at 1.4 with
    /// the second call and at 1.8 with the third. Reveal sets the hand sprites at 1.8, just as they
    /// start growing from nothing, and the result follows at 2.1. Keep Reveal before ShowResult,
    /// which uses the outcome it sets.
    /// </summary>
    private Clip Round() => new Clip(RoundState, ResultAt)
        .Scale("Rival", (0.1f, 0f), (TopAt, 1f, Ease.OutBack))
        .MoveY("Rival", (CommandAt, 0f), (1.2f, 40f, Ease.OutQuad), (KenAt, 0f, Ease.InQuad),
            (1.6f, 40f, Ease.OutQuad), (RevealAt, 0f, Ease.InQuad))
        .Alpha("Top", (0.2f, 0f), (TopAt, 1f), (0.75f, 0f))
        .Active("Top", (0f, false), (0.3f, true), (0.75f, false))
        .Active("Command", (0f, false), (0.8f, true))
        .MoveY("Command", (0.8f, -320f), (CommandAt, 0f, Ease.OutCubic))
        .Active("Ask", (0f, false), (0.8f, true), (1.05f, false))
        .Active("Jan", (0f, false), (1.05f, true), (KenAt, false))
        .Active("Ken", (0f, false), (KenAt, true), (RevealAt, false))
        .Scale("Pon", (RevealAt, 0f), (2f, 1.2f, Ease.OutBack))
        .Scale("Enemy", (RevealAt, 0f), (2f, 1f, Ease.OutBack))
        .Scale("Mine", (RevealAt, 0f), (2f, 1f, Ease.OutBack))
        .Angle("Enemy", 20)
        .Angle("Mine", -20)
        .Event(TopAt, () => StopAt(JyankenAnimationState.ReadyToTop))
        .Event(CommandAt, () => StopAt(JyankenAnimationState.ReadyToCommand))
        .Event(RevealAt, Reveal)
        .Event(ResultAt, () => ShowResult(Lifetime).Forget());
}
