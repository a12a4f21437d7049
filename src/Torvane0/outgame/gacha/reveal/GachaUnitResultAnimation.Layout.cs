/*
 * Builds the node tree of the prize reveal and the clips that animate it. Layout fills the fields
 * that Refresh and the play methods write to, so none of them may run before it. The clip Show is
 * static and finds its nodes by name, whereas the star clips hold the nodes of one instance and
 * are built with it.
 */
namespace Torvane0.Outgame;

partial class GachaUnitResultAnimation
{
    /// <summary>
    /// Has to match the name StarClip gives to rarity 0, the clip that lights no star.
    /// </summary>
    private const string NoStars = "star0";
    private const int MostStars = 5;
    private const float StarPitch = 76;
    /// <summary>
    /// Five stars give a clip of 0.17 * 5 + 0.5 = 1.35 seconds, which fits into the 1.5 between the
    /// start of the stars and the settled state.
    /// </summary>
    private const float StarBeat = 0.17f;

    /// <summary>The movies go up to three stars; a rarer prize breaks into a rainbow as its stars land.</summary>
    private const int RainbowFrom = 4;

    /// <summary>
    /// The keys address nodes by the names set in Layout, so a rename there has to be repeated
    /// here. The prize jumps 90 up, lands at 0.6, hops 18 and rests at 0.84.
    /// </summary>
    private static readonly Clip Show = new Clip("Show", 0.9f, Ease.OutQuad)
        .Alpha("Flash", (0.1f, 1f), (0.5f, 0f))
        .Scale("Wave", (0.05f, 0.3f), (0.8f, 3.2f)).Alpha("Wave", (0.2f, 1f), (0.8f, 0f))
        .Scale("Prize", (0.05f, 0.2f), (0.5f, 1f, Ease.OutBack))
        .MoveY("Prize", (0.05f, 0f), (0.35f, 90f), (0.6f, 0f, Ease.InQuad), (0.72f, 18f), (0.84f, 0f, Ease.InQuad))
        .MoveY("Details", (0.25f, -80f), (0.6f, 0f, Ease.OutBack)).Alpha("Details", (0.25f, 0f), (0.45f, 1f))
        .Scale("New", (0.6f, 0f), (0.9f, 1f, Ease.OutBack));

    private readonly MoviePlayer _moviePlayer = new() { FallbackSeconds = 0.3f };
    private Animator CharaAnimator = null!;
    private Animator StarAnimator = null!;
    private Image CharaImage = null!;
    private Node CharaDetail = null!;
    private Label CharaName = null!;
    private Label AdditiveWord = null!;
    private Node _isNew = null!;
    private Node _coin = null!;
    private Node CoinDetail = null!;
    private Label _coinText = null!;
    private RewardThumbnail _rewardThumb = null!;
    private Node _word = null!;
    private Node _wordDetail = null!;
    private Label _wordText = null!;
    private Button NextButton = null!;

    protected override Node Layout()
    {
        var rainbow = Rainbow();
        Node[] stars = [.. Enumerable.Range(0, MostStars).Select(_ => Icon("Star", 84).At(Anchor.Center).Node)];
        // Rainbow and stars are made ahead of the tree because these clips, star0 to star5, take
        // the nodes themselves.
        StarAnimator = new Animator([.. Enumerable.Range(0, MostStars + 1).Select(rarity => StarClip(rarity, stars, rainbow))]);
        return FullScreen(
            Sliced(null).Named("Movie").Filling().With(_moviePlayer),
            FullScreen(
                    rainbow,
                    Picture("Textures/Outgame/Gacha/Stage/Wave", 320, 320).Named("Wave").At(Anchor.Center, 0, 90),
                    Prize().Named("Prize").At(Anchor.Center, 0, 90),
                    Details().Named("Details").At(Anchor.Center, 0, -356),
                    Box(0, 0, stars).Named("Stars").At(Anchor.Center, 0, -228).With(StarAnimator),
                    _isNew = Picture("Textures/Outgame/Gacha/Stage/Burst", 168, 168).Named("New").At(Anchor.Center, -200, 300)
                        .Holding(Outlined("NEW!", Theme.TextTitle).At(Anchor.Center)),
                    Block(Color.White).Named("Flash").Filling())
                .Named("Chara").Hidden().With(CharaAnimator = new Animator(Show)),
            NextButton = PrimaryButton("次へ").At(Anchor.Bottom, 0, 24).Hidden());
    }

    private static Node Rainbow() => FullScreen(
        Block(Theme.Night).Filling(),
        Picture("Textures/Outgame/Gacha/Stage/Rainbow", 1480, 1480).At(Anchor.Center, 0, 90).With(new Animator(Motion.Turn)),
        Glow(Color.White, 900).At(Anchor.Center, 0, 90),
        Picture("Textures/Outgame/Gacha/Stage/Podium", 640, 560).At(Anchor.Bottom),
        Sparkles(620).At(Anchor.Center, 0, 120)).Named("Rainbow");

    /// <summary>
    /// Each clip sets all five stars and the rainbow, even those it leaves dark, since the clips
    /// share these nodes and an earlier prize may have lit more of them.
    /// </summary>
    private Clip StarClip(int rarity, Node[] stars, Node rainbow)
    {
        var clip = new Clip($"star{rarity}", StarBeat * rarity + 0.5f).Alpha(rainbow, (0f, 0f), (0.2f, rarity >= RainbowFrom ? 1f : 0f));
        foreach (var (i, star) in stars.Index())
        {
            // Star i starts at 0.17 * i, and an unlit one keeps alpha 0. The row is centred on the
            // lit stars alone: rarity 4 puts them at -114, -38, 38 and 114.
            var (at, isLit) = (StarBeat * i, i < rarity);
            clip.Position(star, new Vector2((i - (rarity - 1) / 2f) * StarPitch, 0))
                .Alpha(star, (at, 0f), (at + 0.08f, isLit ? 1f : 0f))
                .Scale(star, (at, 3f), (at + 0.25f, 1f, Ease.OutBack))
                .Angle(star, (at, 72f), (at + 0.25f, 0f, Ease.OutQuad));
            if (isLit)
                clip.Event(at + 0.1f, () => GAM.I?.PlaySeAsync("se_gacha_star", false, Lifetime).Forget());
        }

        return rarity < RainbowFrom ? clip : clip.Event(0, () => Celebrate(rainbow));
    }

    /// <summary>
    /// Confetti of an earlier reveal is destroyed first, so that repeated plays do not pile it up
    /// in the same node.
    /// </summary>
    private void Celebrate(Node rainbow)
    {
        GAM.I?.PlaySeAsync("se_gacha_rainbow", false, Lifetime).Forget();
        rainbow.GetComponentsInChildren<Confetti>().ForEach(confetti => confetti.Node.Destroy());
        rainbow.Add(Node.Create<Confetti>());
    }

    /// <summary>
    /// The boxes are nested because two animators work on the prize: Show drives the outer box,
    /// which Layout names, and Bob the inner one.
    /// </summary>
    private Node Prize() => Box(0, 0, Box(
        0, 0,
        CharaImage = Icon(size: 400).At(Anchor.Center),
        _coin = Box(0, 0, _rewardThumb = Node.Create<RewardThumbnail>().Untappable().Sized(256).At(Anchor.Center, 0, -40)),
        _word = Picture("UI/Rewards/WideBalloon", 440, 240).At(Anchor.Center)
            .Holding(_wordText = Line(size: Theme.TextHuge).Tinted(Theme.Ink).Sized(380, 96).At(Anchor.Center, 0, 20)))
        .With(new Animator(Motion.Bob)));

    private Node Details() => Box(
        640, 176,
        CharaDetail = Column(
            Ribbon(CharaName = Heading()),
            Pill(Icon("Icons/Menu/Words", 36), AdditiveWord = Line()).Tall(56)).Gap(4).At(Anchor.Top),
        CoinDetail = Ribbon(_coinText = Heading()).At(Anchor.Top),
        _wordDetail = Ribbon(Heading("ワードを獲得")).At(Anchor.Top));
}
