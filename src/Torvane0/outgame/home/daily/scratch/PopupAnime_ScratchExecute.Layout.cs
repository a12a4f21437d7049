/*
 * Builds the scratching scene and the two clips that play in it. The card holds the rank picture,
 * the foil over it and the coin on top, and the outcome effects lie behind the card. Both clips
 * come from Rubbing and differ in length and in how large the rank ends up. The clips find their
 * nodes by paths such as Card/Foil, so a node's name and its path must change together.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupAnime_ScratchExecute
{
    /// <summary>
    /// Seconds at which the rubbing starts and ends. Foil, coin, rank and effects take their times
    /// from these two, so moving one shifts the tracks together; the clip lengths given in Layout
    /// do not follow.
    /// </summary>
    private const float RubFrom = 0.5f;
    private const float RubTo = 1.9f;

    /// <summary>The corners of the stroke that the foil's frames wear away, from its middle.</summary>
    private static readonly Vector2[] Stroke =
        [new(-180, -90), new(-130, 90), new(-80, -90), new(-30, 90), new(20, -90), new(70, 90), new(120, -90), new(170, 90)];

    private BaseAnimator _baseAnimator = null!;
    private Node[] _effects = [];
    private ImageRefresher _imageRefresher = null!;
    private Button _buttonSkip = null!;

    protected override Node Layout()
    {
        // The order must match ScratchEffectType, because Refresh compares the index with the
        // enum's number: 0 is Epic, 1 Normal and 2 Poo.
        _effects =
        [
            Outcome("大当たり！", Glow(Theme.Rose, 900), Rays(1200), Sparkles(620), Sparkles(760)),
            Outcome("当たり！", Glow(Theme.Amber.WithAlpha(0.7f), 860), Rays(1000), Sparkles(680)),
            Box(0, 0, Glow(Theme.Flame.WithAlpha(0.4f), 800),
                    Outlined("はずれ…", Theme.TextHuge).Tinted(Theme.Muted).At(Anchor.Center, 0, 280))
                .At(Anchor.Center),
        ];
        return PopupFrame(
            FullScreen(
                    Box(0, 0, [.. _effects]).Named("Effects").At(Anchor.Center),
                    Picture("Outgame/Daily/ScratchCard", 520, 400).Named("Card").At(Anchor.Center).Holding(
                        _imageRefresher = Node.Create<ImageRefresher>().Named("Rank").Sized(208).At(Anchor.Center),
                        Picture(null, 420, 260).Named("Foil").At(Anchor.Center),
                        Icon("Icons/Reward/Coin", 104).Named("Coin").At(Anchor.Center)),
                    _buttonSkip = QuietButton("スキップ").At(Anchor.Bottom, 0, 160))
                .With(new Animator(Rubbing(AnimKeyAtari, 3.1f, 1.25f), Rubbing(AnimKeyHazure, 2.7f, 0.9f)))
                .With(_baseAnimator = new BaseAnimator()),
            Theme.Ink.WithAlpha(0.94f));
    }

    /// <summary>
    /// Sets the lights first and the text after them; the text's own animator pulses apart from the
    /// card's clip.
    /// </summary>
    private static Node Outcome(string text, params Node[] lights) =>
        Box(0, 0, [.. lights, GoldText(text).At(Anchor.Center, 0, 280).With(new Animator(Motion.Pulse))]).At(Anchor.Center);

    /// <summary>
    /// The last track ends 0.35 s after the rubbing, at 2.25 s. A clip of 3.1 s thus leaves the
    /// result standing for 0.85 s, and one of 2.7 s for 0.45 s.
    /// </summary>
    private static Clip Rubbing(string name, float seconds, float rankScale)
    {
        // The foil track runs from 0 to the last index of this sheet and is rounded to a whole
        // frame, so it stays within the array.
        var foil = Art.Sheet("Outgame/Daily/Foil");
        // Spreads the eight corners evenly over the rubbing, 0.2 s apart: the first at 0.5 s, the
        // second at 0.7 s, the last at 1.9 s. The 1f keeps the division in floats; in integers
        // every corner but the last would fall on the start.
        var path = Stroke.Select((corner, i) => new Keyframe<Vector2>(float.Lerp(RubFrom, RubTo, i / (Stroke.Length - 1f)), corner));
        return new Clip(name, seconds)
            .Scale("Card", (0f, 0.4f), (0.35f, 1f, Ease.OutBack))
            .Angle("Card", (0f, -14f), (0.35f, 0f, Ease.OutBack))
            .Float<Image>(
                "Card/Foil", (image, frame) => image.Sprite = foil[(int)MathF.Round(frame)], (RubFrom, 0f), (RubTo, foil.Length - 1f))
            .Alpha("Card/Foil", (RubTo, 1f), (RubTo + 0.2f, 0f))
            .Position("Card/Coin", [.. path])
            .Angle("Card/Coin", (RubFrom, 20f), (RubTo, -40f))
            .Alpha("Card/Coin", (0.3f, 0f), (RubFrom, 1f), (RubTo, 1f), (RubTo + 0.1f, 0f))
            .Scale("Card/Rank", (RubTo, 1f), (RubTo + 0.35f, rankScale, Ease.OutBack))
            .Alpha("Effects", (RubTo, 0f), (RubTo + 0.2f, 1f));
    }
}
