/*
 * Builds the boss cut-ins of the attack mode as five templates that share one class. Each template
 * hands its own layout function to a new AttackBossCutin, and Layout runs it. Band draws a strip
 * with picture, rank and title, Giant a single large figure; both set _imageSkin, but only Band
 * sets _textTitle. The clips find their nodes by name.
 */
namespace Torvane0.Outgame;

partial class AttackBossCutin(Func<AttackBossCutin, Node> layout)
{
    /// <summary>
    /// Names the node and is also the target of the tracks, so both have to use this constant.
    /// </summary>
    private const string Figure = "Figure";

    protected override Node Layout() => layout(this).With(new BaseAnimator());

    /// <summary>
    /// Tracks give a start value and then pairs of seconds and value. In the appearance the figure
    /// waits at 760 until 1.2, lands at 1.5, is squashed to 0.8 at 1.6 and is back to 1 at 2, the
    /// clip's full length.
    /// </summary>
    private static IEnumerable<Template> Kinds() =>
    [
        Kind(PrefabsType.AttackBossCutin, cutin => cutin.Band("BOSS", Theme.Rose)),
        Kind(PrefabsType.AttackBigBossCutin, cutin => cutin.Band("BIG BOSS", Theme.Amber)),
        Kind(PrefabsType.AttackBigBossAppear, cutin => cutin.Giant(Playing(2)
            .MoveY(Figure, 760, (1.2f, 760f), (1.5f, 0f, Ease.InQuad))
            .ScaleY(Figure, 1, (1.5f, 1f), (1.6f, 0.8f), (2, 1f, Ease.OutBack)))),
        Kind(PrefabsType.AttackBigBossNow, cutin => cutin.Giant(Playing(0.1f), Motion.Bob)),
        Kind(PrefabsType.AttackBigBossDisappear, cutin => cutin.Giant(Playing(1.8f)
            .MoveX(Figure, 0, (0.15f, -14f), (0.3f, 14f), (0.45f, -14f), (0.6f, 14f), (0.75f, 0f), (1.6f, 90f))
            .MoveY(Figure, 0, (0.75f, 0f), (1.6f, 300f, Ease.OutQuad))
            .Angle(Figure, 0, (0.75f, 0f), (1.6f, -900f))
            .Scale(Figure, 1, (0.75f, 1f), (1.6f, 0f)))),
    ];

    private static Template Kind(PrefabsType type, Func<AttackBossCutin, Node> layout) =>
        new(type.ObtainPath(), () => Node.Create(new AttackBossCutin(layout)).Node);

    private static Clip Playing(float seconds) => new(nameof(AnimationName.Egganimation), seconds);

    /// <summary>
    /// Figure lies inside Band here, hence the path "Band/Figure" in its track. It is gone to -640
    /// at 1.45, just before the strip has closed at 1.5.
    /// </summary>
    private Node Band(string rank, Color color) => FullScreen(
            Box(Screen.Width, 144,
                Picture("Textures/Attack/Battle/CutinBand", Screen.Width, 144).Tinted(color).At(Anchor.Center),
                Row(
                        _imageSkin = Node.Create<ImageRefresher>().Sized(184),
                        Column(GoldText(rank, 56), _textTitle = Outlined(size: Theme.TextLarge)).Gap(0).Wide(320))
                    .Named(Figure).At(Anchor.Center))
                .Named("Band").At(Anchor.Top, 0, -360))
        .With(new CanvasSortOrder(CanvasType.AttackHome))
        .With(new Animator(Playing(1.5f)
            .ScaleY("Band", 0, (0.15f, 1f, Ease.OutBack), (1.35f, 1f), (1.5f, 0f))
            .MoveX("Band/" + Figure, 640, (0.3f, 16f, Ease.OutCubic), (1.2f, -16f), (1.45f, -640f, Ease.InCubic))));

    private Node Giant(Clip clip, Clip? idle = null)
    {
        _imageSkin = Node.Create<ImageRefresher>().Sized(306, 340).At(Anchor.Center);
        // The idle clip runs on the picture and the main clip moves the box around it, so the two
        // motions add up instead of overwriting each other.
        if (idle is not null)
            _imageSkin.With(new Animator(idle));
        var figure = Box(306, 340, Glow(Theme.Rose.WithAlpha(0.5f), 420).At(Anchor.Center), _imageSkin).Named(Figure);
        return FullScreen(figure.At(Anchor.TopRight, 40, -244)).With(new Animator(clip));
    }
}
