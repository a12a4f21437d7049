/*
 * Builds the standard list row and holds the nodes that the rest of the class fills in. A derived
 * row can lay itself out differently, but slider1, its text and the debug buttons are private and
 * used without a null check, so its Layout has to call ProgressBar and DebugButtons.
 */
namespace Torvane0.Outgame;

partial class ChallengeContent
{
    protected Button btnGet = null!;
    protected Button btnTransition = null!;
    protected Label textTitle = null!;
    protected RewardThumbnail _thumbnail = null!;
    private Slider slider1 = null!;
    private Label textProgress1 = null!;
    /// <summary>
    /// The nullable nodes are optional: Refresh and its helpers skip those that a layout leaves
    /// out. slider2 and textProgress2 go together, since only the slider is checked.
    /// </summary>
    private Slider? slider2;
    private Label? textProgress2;
    private Label? textSub;
    private Node? shadowDisableAll;
    private Node? shadowDisableBtn;
    private Button _buttonDebugPlusSingle = null!;
    private Button _buttonDebugPlusAll = null!;
    private AttackAdSkipIcon? _attackAdSkipIcon;

    private Label? textBtn => btnGet.Label;

    /// <summary>
    /// btnGet has to be assigned before AttackAdSkipIcon is created, because the icon takes it as
    /// an argument.
    /// </summary>
    protected override Node Layout() => ListRow(
        _thumbnail = Node.Create<RewardThumbnail>().Sized(72),
        Column(
            textTitle = Line().Aligned(Anchor.Left).Stretched(),
            textSub = Caption().Aligned(Anchor.Left).Stretched(),
            ProgressBar(),
            slider2 = Gauge(height: 36).Holding(textProgress2 = Outlined().Filling()).Hidden()).Gap(2).Growing(),
        btnGet = SmallButton("受け取る").Named("Button_Get").Holding(shadowDisableBtn = Cover().Tinted(Theme.Ink.WithAlpha(0.3f))),
        btnTransition = SmallButton("挑戦する", Tone.Teal).Hidden(),
        _attackAdSkipIcon = Node.Create(new AttackAdSkipIcon(btnGet)),
        shadowDisableAll = Cover().Tinted(Theme.Ink.WithAlpha(0.45f)).Hidden(),
        DebugButtons()).Padded(16, 8);

    protected Slider ProgressBar() => slider1 = Gauge().Holding(textProgress1 = Outlined(size: Theme.TextSmall).Filling());

    protected Node DebugButtons() => Row(
        _buttonDebugPlusSingle = IconButton("Plus", size: 40).Hidden(),
        _buttonDebugPlusAll = IconButton("Check", size: 40).Hidden()).Gap(0).At(Anchor.TopLeft);
}
