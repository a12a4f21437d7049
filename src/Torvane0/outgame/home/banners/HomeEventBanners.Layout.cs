namespace Torvane0.Outgame;

partial class HomeEventBanners
{
    private const float BannerWidth = 292;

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
                .Named("RaceGp")).Gap(8),
        Row(_btnIp = SmallButton("コラボ開催中", Tone.Teal).Hidden(), _btnIp2 = SmallButton("コラボミッション", Tone.Teal).Hidden()).Gap(8)).Gap(8);

    private static Button Banner(Node icon, string title, out Label hours) => Tappable(
        Card(Row(icon, Outlined(title)).Gap(8), hours = Caption().Sized(BannerWidth - Theme.Margin, 24))
            .Gap(0).Padded(8, 8).Wide(BannerWidth)).Hidden();
}
