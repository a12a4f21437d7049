/*
 * Builds the reveal scene as a camera and a canvas, whose layers run from the movie at the back to
 * the skip button and the opening fade at the front.
 */
namespace Torvane0.Outgame;

partial class GachaMovieScreen
{
    private static readonly Clip FromDark = new Clip("FromDark", 0.35f, Ease.OutQuad).Alpha("", 1, 0);

    /// <summary>
    /// Loops because the waiting movie has to last until the first prize pops, however long the
    /// player takes.
    /// </summary>
    private readonly MoviePlayer _moviePlayer = new() { Loop = true };
    private GachaUnitResultAnimation ResultAnim = null!;
    private Button TapZone = null!;
    private Button SkipButton = null!;
    private Node TapObject = null!;
    /// <summary>
    /// Its pill stays hidden until a prize has popped, and throughout a draw of one.
    /// </summary>
    private Label _textProgress = null!;

    /// <summary>
    /// The skip button comes after the full-size tap zone, so it lies above it and gets its own
    /// taps.
    /// </summary>
    protected override Node Layout() => new(
        "",
        new Node("Camera").With(new Camera { Background = Theme.Night }),
        Canvas.Create(
                "Canvas",
                DrawSpace.Camera,
                0,
                Backdrop("Textures/Outgame/Gacha/Stage/Still").Named("VideoImage").With(_moviePlayer),
                TapZone = Blocker(Color.Clear).Named("TapZone").Node.AddComponent<Button>(),
                ResultAnim = Node.Create<GachaUnitResultAnimation>(),
                TapObject = GoldText("タップしてまわそう！").At(Anchor.Center, 0, -480).With(new Animator(Motion.Pulse)),
                Pill(_textProgress = Outlined()).At(Anchor.TopLeft, Theme.Margin, -32).Hidden(),
                SkipButton = SmallButton("スキップ", Tone.Violet).At(Anchor.TopRight, -Theme.Margin, -Theme.Margin),
                Block(Theme.Ink).Filling().With(new Animator(FromDark)))
            .With(new CanvasSortOrder(CanvasType.OutgameMainContents)));
}
