/*
 * Builds the stage of the tapping game: a swaying background, the rising capsules, the score, the
 * tap pad, the countdown and a clear area that catches the taps. Score, pad and particles start
 * hidden and are kept in fields, so that they can be brought in as the game goes on.
 */
namespace Torvane0.Outgame;

partial class ConsecutiveTapScreen
{
    private const string ArtFolder = "Textures/Outgame/Gacha/RendaKakin/";
    /// <summary>
    /// The capsules start this far below the centre and rise with the count: -640 at no taps, -320
    /// at half of the maximum and 0 at the full count.
    /// </summary>
    private const float GroundDrop = 640;

    private static readonly Clip Sway = new Clip("Show", 0.5f, Ease.InOutSine).Scale("", 1, 1.02f, 1).Looping();
    private static readonly Clip Arrive = new Clip("Show", 0.3f, Ease.OutBack).Scale("", 0.4f, 1);

    /// <summary>
    /// The names are those given in TapPad. Hand and pad end where they began, and the ring has
    /// faded out by its last key, so its return to the small size does not show when the loop
    /// restarts.
    /// </summary>
    private static readonly Clip Beckon = new Clip("Show", 0.32f, Ease.InOutSine)
        .MoveY("Hand", 0, 28, 0).Scale("Pad", 1, 0.92f, 1).Scale("Ring", 0.8f, 1.5f).Alpha("Ring", 1, 0).Looping();

    private ImageRefresher _imageBg = null!;
    private BaseAnimator _bgAnimator = null!;
    private BaseAnimator _tapAnimator = null!;
    private BaseAnimator _numberAnimaton = null!;
    private List<Node> _particles = null!;
    private PointerTrigger _eventTrigger = null!;
    private ConsecutiveTapMovingGround _ground = null!;
    private StartCountDown _countDown = null!;

    private BaseAnimator[] Animators => [_bgAnimator, _numberAnimaton, _tapAnimator];

    protected override Node Layout()
    {
        // An empty marker that is never seen; ConsecutiveTapMovingGround reads its height as the
        // starting point of the rise.
        var bottom = Box(0, 0).Named("Bottom").At(Anchor.Center, 0, -GroundDrop);
        _particles = [Node.Create<Confetti>().Hidden(), Sparkles(600).At(Anchor.Center, 0, 240).Hidden()];
        return GachaGame.Stage(
            nameof(ConsecutiveTapScreen),
            _bgAnimator = Animated((_imageBg = Node.Create<ImageRefresher>()).Filling(), Sway),
            bottom,
            _ground = Box(640, 1136, Sliced(ArtFolder + "Capsules").Sized(640, 800).At(Anchor.Bottom))
                .At(Anchor.Center).AddComponent(new ConsecutiveTapMovingGround(bottom)),
            FullScreen([.. _particles]),
            _numberAnimaton = Animated(Score().At(Anchor.Center, 0, 340), Arrive).Hidden(),
            _tapAnimator = Animated(TapPad().At(Anchor.Center, 0, -230), Beckon).Hidden(),
            _countDown = StartCountDown.Tapping(),
            _eventTrigger = Blocker(Color.Clear).Named("TapArea").Node.AddComponent<PointerTrigger>());
    }

    /// <summary>
    /// Puts the clip's animator and the BaseAnimator on the same node, and returns the latter for
    /// the fields.
    /// </summary>
    private static BaseAnimator Animated(Node node, Clip show) => node.With(new Animator(show)).AddComponent<BaseAnimator>();

    /// <summary>
    /// The count sits in a box of its own, so its text controller acts on that box alone while
    /// Arrive scales the whole score.
    /// </summary>
    private static Node Score() => Box(
        560, 360,
        Pill(Icon("Icons/Menu/Clock", 52), Node.Create<RemainTimeCounter>()).Tall(72).At(Anchor.Top),
        Box(560, 260, Node.Create<TextConsecutiveTapCount>().At(Anchor.Center))
            .At(Anchor.Bottom).With(new ConsecutiveTapTextController()));

    private static Node TapPad() => Box(
        320, 320,
        Picture(ArtFolder + "Ring", 300, 300).Named("Ring").At(Anchor.Center),
        Picture(ArtFolder + "Pad", 280, 280).Named("Pad").At(Anchor.Center)
            .Holding(Outlined("連打！", Theme.TextHuge).At(Anchor.Center, 10, 28)),
        Picture(ArtFolder + "Hand", 160, 160).Named("Hand").At(Anchor.Center, 64, -120));
}
