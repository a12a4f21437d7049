/*
 * Builds the node tree of the home screen and fills the fields through which its nodes are reached
 * later. Layout sets the backdrop, the stage with the character, the skin's progress and an empty
 * _furniture node; Offers and WaysToPlay build the banners and buttons as separate full-screen
 * nodes. The fields hold null until then, and _bannerGather is set by WaysToPlay, not by Layout.
 */
namespace Torvane0.Outgame;

partial class HomeScreen
{
    /// <summary>Brings the backdrop's ground up under the stage; the footer hides the gap.</summary>
    private const float GroundLift = 44;
    private const float SideGap = 44;
    /// <summary>
    /// One side tile of 88 and the gap after it: 88 + 44 = 132. The right column starts this much
    /// lower than the left.
    /// </summary>
    private const float SideTileRoom = 88 + SideGap;
    /// <summary>
    /// Base line of the lower buttons, 20 above the footer; the event row stands 124 higher, at the
    /// footer's height plus 144.
    /// </summary>
    private const float PlayBottom = Theme.FooterHeight + 20;

    private ImagesHolder _chara = null!;
    private Button _charaButton = null!;
    private Node _sparkles = null!;
    private PetGroup _pet = null!;
    private Egg _egg = null!;
    private HomeEggAnimator _eggAnimator = null!;
    private SkinInfoComponents _skinInfoComponents = null!;
    private HomeBannerGather _bannerGather = null!;
    private Node _furniture = null!;

    protected override Node Layout() => FullScreen(
        Node.Create<FairgroundBackdrop>().Filling(new Insets(0, -GroundLift, 0, GroundLift)),
        Node.Create<HomeCharaBg>().Filling(),
        Stage().At(Anchor.Center, 0, -56),
        _skinInfoComponents = Node.Create<SkinInfoComponents>().At(Anchor.Center, 0, -132),
        _furniture = FullScreen(),
        _eggAnimator = Node.Create<HomeEggAnimator>().Hidden());

    // Banners across the top, the daily games down the sides, the events in a row and the ways to play beneath: the middle is the stage's.
    private static Node Offers()
    {
        // Created ahead of the tree because it is used twice: it is placed at the top itself, and
        // its Campaigns go into the left column.
        var events = Node.Create<HomeEventBanners>();
        return FullScreen(
            events.At(Anchor.Top, 0, -Theme.HeaderHeight - 8),
            Node.Create(new HomeBanners(HomeBannersType.Home, 336)).At(Anchor.Top, 0, -Theme.SideButtonsTop + 2),
            Column([Node.Create(new InfoNewsButton(88)), Node.Create<BingoHomeBanner>(), Node.Create<ButtonHomeScratch>(), .. events.Campaigns])
                .Gap(SideGap).At(Anchor.TopLeft, Theme.Margin, -Theme.SideButtonsTop),
            // The header's video button heads this side.
            Column(Node.Create<ButtonHomeJump>(), Node.Create<JyankenButton>())
                .Gap(SideGap).At(Anchor.TopRight, -Theme.Margin, -Theme.SideButtonsTop - SideTileRoom));
    }

    private Node WaysToPlay() => FullScreen(
        Row(
                _bannerGather = Node.Create<HomeBannerGather>(),
                Node.Create<HomeBannerRun>(),
                Node.Create<HomeBannerTreasureTower>(),
                Node.Create<ButtonHomeQuiz>(),
                Node.Create<ButtonHomeLottery>())
            .Gap(4).At(Anchor.Bottom, 0, PlayBottom + 124),
        Node.Create<BeginnerMissionButton>().At(Anchor.BottomLeft, Theme.Margin, PlayBottom + 20),
        Node.Create<ButtonGameSelect>().Named("Play").At(Anchor.Bottom, 0, PlayBottom),
        Node.Create<HomeAttackButton>().At(Anchor.BottomRight, -Theme.Margin, PlayBottom + 20));

    /// <summary>
    /// The box has no size, so its children are placed from a single point. Layout puts that point
    /// 56 below the centre and the character stands 24 above it, so 32 below the centre.
    /// </summary>
    private Node Stage() => Box(
        0, 0,
        Picture("Backgrounds/Layers/Stage", 396, 132).At(Anchor.Center, 0, -20),
        _charaButton = Node.Create<Button>().Named("Chara").With(new Image { IsBlankWithoutSprite = true }).Holding(
            _chara = Node.Create(new ImagesHolder(216, 240, stepSeconds: 0.4f)).At(Anchor.Center)).Sized(216, 240).At(Anchor.Center, 0, 24),
        _sparkles = Sparkles(360).At(Anchor.Center, 0, 140),
        _pet = Node.Create<PetGroup>().At(Anchor.Center, -152, 16),
        _egg = Node.Create<Egg>().At(Anchor.Center, 228, -24).Hidden());
}
