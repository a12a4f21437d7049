/*
 * Builds the popup's node tree: the portrait with its effects, the stars and extra word, the area
 * for changing the look, and the logo. Layout assigns the fields that the refresh code later reads
 * and switches. Parts that depend on the skin or the mode start hidden and wait for the first
 * refresh.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupMaskList
{
    /// <summary>
    /// The sparkle and colour switches are not shown together, so at most two switches share the
    /// row: 228 + 12 + 228 = 468, within the portrait's width of 504.
    /// </summary>
    private const float SwitchWidth = 228;

    private SkinPicture _thumbnail = null!;
    private RarityStars _stars = null!;
    private Label _textEmotionWord = null!;
    private Label _textNextStep = null!;
    private SkinGauge _skinGauge = null!;
    /// <summary>
    /// Holds the next-step text, the gauge and the switches, so hiding it removes all that concerns
    /// changing the look.
    /// </summary>
    private Node _changeArea = null!;
    private Node _switches = null!;
    private Node _changeLock = null!;
    private Node _evolveLock = null!;
    private Image _evolveBadge = null!;
    private ButtonIpLogo _buttonIpLogo = null!;
    private GatherBonusAppeal _bonusAppeal = null!;

    /// <summary>
    /// This toggle and the next one stand for the same saved setting. Which of them appears depends
    /// on whether the skin has another colour.
    /// </summary>
    public Toggle ToggleSelectKirakira { get; private set; } = null!;
    public Toggle ToggleSelectChange { get; private set; } = null!;
    /// <summary>
    /// The labels and check marks of the two toggles are created with the object, so they exist
    /// before Layout places them.
    /// </summary>
    public Label TextSelectKirakira { get; } = Outlined("キラキラ");
    public Label TextSelectSkin { get; } = Outlined("色ちがい");
    public Image KiraKiraCheckmark { get; } = Icon("Check", 40);
    public Image ChangeCheckmark { get; } = Icon("Check", 40);
    public Toggle ToggleFavorite { get; private set; } = null!;
    public Toggle ToggleVoiceHuman { get; private set; } = null!;
    public Button ButtonEvolution { get; private set; } = null!;
    public Image EvolveCheckMark { get; private set; } = null!;
    public Node ParticleSkinChangeS { get; private set; } = null!;
    public Node ParticleSkinChangeM { get; private set; } = null!;
    public Node ParticleSkinChangeL { get; private set; } = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Portrait(),
            _stars = Node.Create(new RarityStars(44)),
            _textEmotionWord = Line().Tinted(Theme.Muted),
            _changeArea = Well(_textNextStep = Line(), _skinGauge = Node.Create<SkinGauge>(), _switches = Switches()).Gap(12).Hidden(),
            _buttonIpLogo = Node.Create<ButtonIpLogo>().Hidden()).Gap(12),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton("使う").Hidden()]);

    /// <summary>
    /// The callback blends by a number, not a yes or no: 0 gives a faded heart at 0.85 of its size,
    /// 1 a white-tinted one at 1.1, and 0.5 a scale of 0.975.
    /// </summary>
    private static Toggle Heart()
    {
        var heart = Icon("Icons/Menu/Heart", 56).At(Anchor.Center);
        return ToggleOf(Box(Theme.TouchSize, Theme.TouchSize, heart).Named("Favorite"), on =>
        {
            heart.Color = Color.Lerp(Theme.Rim.WithAlpha(0.7f), Color.White, on);
            heart.Node.LocalScale = new Vector3(new Vector2(float.Lerp(0.85f, 1.1f, on)), 1);
        });
    }

    private static Node Switch(string icon, Label text, Image checkMark) => ListRow(
        Icon(icon, 44), text.Growing(), Sliced("UI/Kit/Field").Sized(40).Holding(checkMark))
        .Gap(4).Padded(12, 0).Wide(SwitchWidth);

    /// <summary>
    /// The check mark is scaled by the same number, so at 0 it shrinks to nothing while its box
    /// stays.
    /// </summary>
    private static Toggle LookToggle(string icon, Label text, Image checkMark) => ToggleOf(Switch(icon, text, checkMark), on =>
        (text.Color, checkMark.Node.LocalScale) = (Color.Lerp(Theme.Muted, Theme.Cream, on), new Vector3(on, on, 1)));

    /// <summary>
    /// Shows only that a step is locked. The click handlers do their own check and answer a locked
    /// step with a message.
    /// </summary>
    private static Node Padlock() =>
        Cover(Icon("Lock", 36).At(Anchor.Right, -12)).Tinted(Theme.Ink.WithAlpha(0.55f));

    private Node Portrait() => Box(
        504, 280,
        Glow(Theme.Amber.WithAlpha(0.35f), 340),
        Rays(320),
        Picture("Backgrounds/Layers/Stage", 300, 96).At(Anchor.Bottom, 0, -14),
        _thumbnail = Node.Create<SkinPicture>().Sized(248).At(Anchor.Center, 0, 14),
        ParticleSkinChangeS = Sparkles(220).Hidden(),
        ParticleSkinChangeM = Sparkles(280).Hidden(),
        ParticleSkinChangeL = Sparkles(320).Hidden(),
        ToggleVoiceHuman = SkinVoiceToggle.Create(),
        ToggleFavorite = Heart().At(Anchor.TopRight, -8).Hidden(),
        _bonusAppeal = Node.Create<GatherBonusAppeal>().At(Anchor.BottomRight).Hidden());

    /// <summary>
    /// Evolution is a button, not a toggle, because a tap may open a popup or a message instead of
    /// flipping the setting. Its check mark is therefore set by the refresh and not by the tap.
    /// </summary>
    private Node Switches() => Row(
        ToggleSelectKirakira = LookToggle("UI/Kit/Sparkle", TextSelectKirakira, KiraKiraCheckmark).Named("Kirakira"),
        ToggleSelectChange = LookToggle("UI/Marks/Rainbow", TextSelectSkin, ChangeCheckmark)
            .Named("Change").Holding(_changeLock = Padlock()),
        ButtonEvolution = Tappable(Switch("Icons/Reward/EvolveBook", Outlined("進化"), EvolveCheckMark = Icon("Check", 40)))
            .Named("Evolution").Holding(_evolveLock = Padlock(), _evolveBadge = Badge())).Gap(12);
}
