/*
 * Builds the result screens as node trees, in four prefabs that differ by two flags: won or lost,
 * match or boss stage. Layout picks MatchScreen or BossScreen and adds the skip button, and both
 * screens include the offers of VideoOffers. Building the tree also assigns the fields that the
 * rest of the class writes to, so they can be used only after Layout has run. Nullable fields
 * belong to pieces that some of the four screens lack; the others are set on each of them.
 */
namespace Torvane0.Ingame.Result;

partial class ResultController
{
    private const float TitleSize = 64;
    private const float VideoButtonWidth = 440;

    private Image _bg = null!;
    /// <summary>
    /// The first exists only on match screens, the second only on a lost boss stage.
    /// </summary>
    private Node? _labelParent, _bossFailure;
    /// <summary>
    /// Missing on a won boss stage, where a spring takes its place to keep the field in view.
    /// </summary>
    private ResultHero? _hero;
    private Confetti? _confetti;
    /// <summary>
    /// The first two belong to match screens and the last three to boss screens. Won and lost boss
    /// screens style their headers differently but use the same fields, so InitHeaderBoss serves
    /// both.
    /// </summary>
    private Label? _verdict, _dotModeLine, _bossVerdict, _headerEx, _headerExEx;
    private Button _buttonSkip = null!;
    /// <summary>
    /// It sits in the _bossFailure card, which is built hidden, so it cannot be pressed until that
    /// card is shown.
    /// </summary>
    private Button? _buttonReturn;

    private Button _buttonReward = null!, _buttonFive = null!, _buttonTower = null!, _buttonTowerExpress = null!;
    private Button _buttonRun = null!, _buttonRunExpress = null!;
    private Label _retriesLeft = null!, _expressTimeLeft = null!, _passTimeLeft = null!;
    private Node _balloon = null!, _balloonExRunTicket = null!;

    /// <summary>
    /// The flags are settled here, before any entity is known. The prefab opened must therefore
    /// agree with the entity's IsWin: InitWinText looks for titles that only a won match screen
    /// builds.
    /// </summary>
    [Prefab(PrefabsType.GameWin)]
    public static Node GameWin() => Node.Create(new ResultController(isWin: true, isBossStage: false)).Node;

    [Prefab(PrefabsType.GameOver)]
    public static Node GameOver() => Node.Create(new ResultController(isWin: false, isBossStage: false)).Node;

    [Prefab(PrefabsType.GameWinEx)]
    public static Node GameWinEx() => Node.Create(new ResultController(isWin: true, isBossStage: true)).Node;

    [Prefab(PrefabsType.GameOverEx)]
    public static Node GameOverEx() => Node.Create(new ResultController(isWin: false, isBossStage: true)).Node;

    /// <summary>
    /// The button spans the full screen and the caption is just its hint, so a tap need not hit the
    /// text.
    /// </summary>
    protected override Node Layout() => (isBossStage ? BossScreen() : MatchScreen()).Holding(
        _buttonSkip = Tappable(FullScreen(Caption("タップでスキップ").At(Anchor.BottomRight, -Theme.Margin, 4))).Named("ButtonSkip"));

    /// <summary>
    /// A null child stands for a piece that this screen leaves out, such as confetti after a loss
    /// or the run buttons outside a won run. The animator is handed ShowState, so the motion, not
    /// this method, decides when the states are shown.
    /// </summary>
    private Node MatchScreen() => FullScreen(
        _bg = Blocker(Color.Clear).Named("Bg").Holding(Backdrop(isWin ? "Backgrounds/Win" : "Backgrounds/Lose")),
        isWin ? _confetti = Node.Create<Confetti>() : null,
        Column(
            Box(640, 128, isWin ? WinTitleText.All() : OnRibbon(LostTitle("GAME OVER"))).Named("WinText"),
            Box(640, 40,
                _verdict = Outlined(size: Theme.TextLarge).Sized(592, 40).At(Anchor.Center),
                _dotModeLine = Outlined(isWin ? "ドットの世界を生きのびた！" : "ドットの世界で力つきた…", Theme.TextLarge).At(Anchor.Center))
                .Named("Verdict"),
            _hero = Node.Create<ResultHero>().Growing(),
            _labelParent = Column().Wide(Theme.DialogWidth).Named("LabelTitleParent"),
            Column(
                VideoOffers(),
                isWin && ThisMatch.IsRun ? RunSceneButton.All() : null,
                Row(Node.Create<ButtonResultWatch>(), Node.Create<ButtonResultRegame>(), Node.Create<ButtonResultHome>()).Gap(8))
                .Gap(8).Named("Buttons"))
            .Gap(4).Padded(new Insets(0, 36, 0, 28)).Filling().Named("Wrapper"))
        .With(new Animator(isWin ? ResultMotion.Triumph(ShowState) : ResultMotion.Defeat(ShowState)));

    /// <summary>Leaves the field in sight, since the winner walks on to choose a box.</summary>
    private Node BossScreen() => FullScreen(
        _bg = Blocker(Color.Clear).Named("Bg").Holding(isWin ? null : Backdrop("Backgrounds/Lose")),
        isWin ? _confetti = Node.Create(new Confetti { KeepsFalling = false }) : null,
        Column(
            Box(640, 128, isWin
                ? [_headerEx = BossTitle("裏ステージ制覇"), _headerExEx = BossTitle("裏裏ステージ制覇")]
                : OnRibbon(_headerEx = LostTitle("裏ステージ"), _headerExEx = LostTitle("裏裏ステージ"))).Named("WinText"),
            _bossVerdict = Outlined(size: isWin ? Theme.TextLarge : Theme.TextHuge).Named("Verdict"),
            isWin ? Spring() : _hero = Node.Create<ResultHero>().Growing(),
            Column(
                VideoOffers(),
                isWin ? null : _bossFailure = Card(
                    Line(" 再度ドラヴィクしてチャレンジしよう "),
                    _buttonReturn = PrimaryButton("ホーム").Named("ButtonReturn")).Wide(Theme.DialogWidth).Hidden()).Named("Buttons"))
            .Padded(new Insets(0, Theme.HeaderHeight, 0, isWin ? 28 : Theme.FooterHeight)).Filling().Named("Wrapper"))
        .With(new Animator(ResultMotion.BossStage(ShowState)));

    /// <summary>
    /// Builds the offers of all modes together, whatever the match. Unlike the boss failure card,
    /// none is hidden here, so which of them apply has to be settled after Layout. Tower and run
    /// each have a video retry and an express one, with separate buttons.
    /// </summary>
    private Node VideoOffers() => Column(
        _balloon = Balloon("動画視聴で").Named("Balloon"),
        _balloonExRunTicket = Balloon("EXパスで動画なし！").Named("BalloonExRunTicket"),
        _buttonReward = VideoButton().Wide(VideoButtonWidth).Named("Button_Reward"),
        _buttonFive = VideoButton().Wide(VideoButtonWidth).Named("Button_Reward_DravikFive"),
        _buttonTower = RetryButton("Video", _retriesLeft = Line()).Named("Button_Reward_Tower"),
        _buttonTowerExpress = RetryButton("Icons/Reward/ExpressTowerTicket", _expressTimeLeft = Line(size: Theme.TextSmall))
            .Named("Button_Reward_Tower_expass"),
        _buttonRun = VideoButton("リトライ").Wide(VideoButtonWidth).Named("Button_Reward_Run"),
        _buttonRunExpress = RetryButton("Icons/Reward/RunExTicketGold", _passTimeLeft = Line(size: Theme.TextSmall))
            .Named("Button_Reward_Run_expass")).Gap(0);

    /// <summary>
    /// The caller creates the limit label and keeps it in a field; the pill holds that same label,
    /// so writing to the field changes the button's text. The extra 40 makes these buttons 480
    /// wide.
    /// </summary>
    private static Button RetryButton(string icon, Label limit) =>
        FaceButton(Tone.Teal, Icon(icon), Outlined("リトライ", Theme.TextLarge), Pill(limit).Tall(40)).Wide(VideoButtonWidth + 40);

    /// <summary>
    /// The negative offset hangs the tail below the balloon's lower edge, towards the buttons that
    /// follow it in the column.
    /// </summary>
    private static Node Balloon(string text) =>
        Row(Sliced("UI/Result/Balloon").Filling(), Picture("UI/Result/BalloonTail", 20, 14).At(Anchor.Bottom, 0, -10),
            Line(text, Theme.TextSmall).Tinted(Theme.Ink)).Padded(20, 0).Snug().Tall(36);

    /// <summary>
    /// Takes one title for a match or two for a boss stage. The two lie on the same spot, and
    /// InitHeaderBoss leaves just one of them active.
    /// </summary>
    private static Node?[] OnRibbon(params Node?[] titles) =>
        [Picture("UI/Result/BannerLost", 624, 128).At(Anchor.Center, 0, -6), Icon("Icons/Menu/Skull", 52).At(Anchor.Top, 0, 26), .. titles];

    private static Label LostTitle(string text) => Outlined(text, TitleSize).Tinted(Theme.Flame).At(Anchor.Center, 0, -4);

    /// <summary>
    /// Both boss titles are centred in one box and overlap until InitHeaderBoss has chosen between
    /// them.
    /// </summary>
    private static Label BossTitle(string text) => GoldText(text, TitleSize).At(Anchor.Center);
}
