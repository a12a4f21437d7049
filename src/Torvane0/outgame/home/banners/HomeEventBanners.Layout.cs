namespace Torvane0.Outgame;

partial class HomeEventBanners
{
    private const float BannerWidth = 304;
    private const float BannerHeight = 72;
    private const float GachaBannerRoom = 112;

    private Button _btnRace = null!;
    private Button _btnRaceYosen = null!;
    private Button _btnRaceGp = null!;
    private Button _btnIp = null!;
    private Button _btnIp2 = null!;
    private ImageRefresher _imageRace = null!;
    private Label _btnRaceTermText = null!;
    private Label _textRaceYosen = null!;
    private Label _textRaceGp = null!;

    protected override Node Layout() => Column(
        Row(
            _btnRace = Banner(_imageRace = Node.Create<ImageRefresher>().Sized(48), "レース", out _btnRaceTermText).Named("Race"),
            _btnRaceYosen = Banner(Icon("Icons/Mode/RaceGPYosen"), "グランプリ予選", out _textRaceYosen).Named("RaceYosen"),
            _btnRaceGp = Banner(Icon("Icons/Mode/RaceGP").With(new Animator(Motion.Pulse)), "グランプリ", out _textRaceGp)
                .Named("RaceGp")).Gap(8).Tall(BannerHeight),
        Row(
            _btnIp = SmallButton("コラボ開催中", Tone.Teal).Hidden(),
            Spring(),
            _btnIp2 = SmallButton("コラボミッション", Tone.Teal).Wide(192).Hidden()).Wide(392))
        .Gap(GachaBannerRoom + Theme.Gap);

    private static Button Banner(Node icon, string title, out Label hours) => Tappable(Box(
        BannerWidth, BannerHeight,
        Picture("Outgame/HomeCards/Race", BannerWidth, BannerHeight).At(Anchor.Center),
        icon.At(Anchor.Left, 14),
        Outlined(title).Aligned(Anchor.Left).Sized(224, 32).At(Anchor.TopLeft, 68, -7),
        hours = Caption().Aligned(Anchor.Left).Sized(220, 24).At(Anchor.BottomLeft, 68, 9))).Hidden();
}
