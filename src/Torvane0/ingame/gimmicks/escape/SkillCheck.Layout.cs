/*
 * Lays out the bar, its middle band and the arrow that swings over them. The arrow moves in its
 * own units from -70 to 70 around the centre, the scale in which Finish compares it with
 * BandHalfWidth. Zoom enlarges the drawing alone, so the bar and the band multiply by it to match.
 */
namespace Torvane0.Ingame;

partial class SkillCheck
{
    /// <summary>Screen units to one of the arrow's.</summary>
    private const float Zoom = 2.4f;

    /// <summary>
    /// Finish also runs when this clip ends, with the arrow at 70 and so outside the default band
    /// of 28.
    /// </summary>
    private static readonly Clip Swing = new Clip("Move", 1.5f).Position("", new Vector2(-ArrowMaxRange, 0), new Vector2(ArrowMaxRange, 0));

    private BaseAnimator _arrowAnimator = null!;
    private Label _title = null!;
    private Label _description = null!;

    protected override Node Layout() => Box(0, 0, Card(
        _title = Outlined(size: Theme.TextTitle),
        Box(ArrowMaxRange * 2 * Zoom + 24, 64,
            Sliced("UI/Kit/Pill").Across(Anchor.Bottom, 32),
            Sliced("UI/Kit/Capsule").Tinted(Theme.Teal).Sized(BandHalfWidth * 2 * Zoom, 22).At(Anchor.Bottom, 0, 5),
            new Node("Travel", Arrow()) { LocalScale = new(Zoom, Zoom, 1) }),
        _description = Line()).Gap(8).Wide(408).At(Anchor.Center, 0, -400)).Untouchable();

    private Node Arrow() => Picture("UI/Gimmick/Arrow", 16, 24).Named("Arrow").At(Anchor.Center, -ArrowMaxRange)
        .With(new Animator(Swing)).With(_arrowAnimator = new BaseAnimator()).Node;
}
