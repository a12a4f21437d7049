/*
 * Builds two bodies, a plain white one and one with a picture, and the clips that pop them in and
 * out. Both start hidden, and Show turns on the one that suits the word.
 */
namespace Torvane0.Ingame;

partial class SpeakBalloon
{
    /// <summary>
    /// Ease.OutBack overshoots, so the balloon swells a little past full size before it settles at
    /// 1.
    /// </summary>
    private static readonly Clip PopIn = new Clip("Show", 0.16f, Ease.OutBack).Scale("", 0.3f, 1);
    private static readonly Clip PopOut = new Clip("Hide", 0.12f, Ease.InQuad).Scale("", 1, 0);

    private readonly BaseAnimator _animator = new();
    private Node _bodyWhite = null!;
    private Image _bodyImage = null!;
    private Label _textWhite = null!;
    private Label _textImage = null!;

    protected override Node Layout() => Box(0, 0,
        _bodyWhite = Row(_textWhite = Line(size: 20), Picture("UI/Hud/BalloonTail", 24, 16).Named("Tick").At(Anchor.Bottom, 0, -11))
            .Padded(16, 0).Tall(44).At(Anchor.Bottom, 0, 44).Hidden()
            .With(new Image { Sprite = Art.Sprite("UI/Hud/Balloon"), RaycastTarget = false }),
        _bodyImage = Sliced(null).Hidden().Holding(_textImage = Line(size: 20).Filling(new Insets(26, 14, 26, 22))))
        .With(new Animator(PopIn, PopOut)).With(_animator);
}
