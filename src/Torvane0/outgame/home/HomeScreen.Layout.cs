namespace Torvane0.Outgame;

partial class HomeScreen
{
    private const float VideoButtonRoom = 144;
    private const float SideGap = 28;

    private ImagesHolder _chara = null!;
    private Button _charaButton = null!;
    private Node _sparkles = null!;
    private PetGroup _pet = null!;
    private Egg _egg = null!;
    private HomeEggAnimator _eggAnimator = null!;
    private SkinInfoComponents _skinInfoComponents = null!;
    private HomeBannerGather _bannerGather = null!;

    // Banners and side buttons stand in groups, which close up round the hidden ones, so that none can cover another.
    protected override Node Layout() => FullScreen(
        Node.Create<FairgroundBackdrop>(),
        Node.Create<HomeCharaBg>().Filling(),
        Stage().At(Anchor.Center, 0, -112),
        Column(
                Node.Create<HomeEventBanners>(),
                Node.Create(new HomeBanners(HomeBannersType.Home, 328)),
                Row(Node.Create<BeginnerMissionButton>(), Node.Create<ButtonHomeQuiz>()).Gap(8).Snug())
            .Gap(8).At(Anchor.Top, 0, -Theme.HeaderHeight - Theme.Gap),
        Column(
                Node.Create(new InfoNewsButton(88)),
                Node.Create<BingoHomeBanner>(),
                _bannerGather = Node.Create<HomeBannerGather>().Holding(Node.Create<HomeGatherAppeal>().At(Anchor.TopLeft, 104)),
                Node.Create<HomeBannerRun>(),
                Node.Create<HomeBannerTreasureTower>())
            .Gap(SideGap).At(Anchor.TopLeft, Theme.Gap, -Theme.SideButtonsTop),
        Column(
                Node.Create<ButtonHomeScratch>(),
                Node.Create<JyankenButton>(),
                Node.Create<ButtonHomeJump>(),
                Node.Create<ButtonHomeLottery>())
            .Gap(SideGap).At(Anchor.TopRight, -Theme.Margin, -Theme.SideButtonsTop - VideoButtonRoom),
        _skinInfoComponents = Node.Create<SkinInfoComponents>().At(Anchor.Bottom, 0, Theme.FooterHeight + 168),
        Node.Create<ButtonGameSelect>().Named("Play").At(Anchor.Bottom, 0, Theme.FooterHeight + 40),
        Node.Create<HomeAttackButton>().At(Anchor.BottomRight, -Theme.Margin, Theme.FooterHeight + 52),
        _eggAnimator = Node.Create<HomeEggAnimator>().Hidden());

    private Node Stage() => Box(
        0, 0,
        Picture("Backgrounds/Layers/Stage", 396, 132).At(Anchor.Center, 0, -20),
        _charaButton = Node.Create<Button>().Named("Chara").Holding(
            _chara = Node.Create(new ImagesHolder(216, 240, stepSeconds: 0.4f)).At(Anchor.Center)).Sized(0).At(Anchor.Center, 0, 24),
        _sparkles = Sparkles(360).At(Anchor.Center, 0, 140),
        _pet = Node.Create<PetGroup>().At(Anchor.Center, -168, 8),
        _egg = Node.Create<Egg>().At(Anchor.Center, 120, -24).Hidden());
}
