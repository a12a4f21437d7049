/*
 * Builds the node tree of one challenge row and keeps the parts that get filled in later. Layout
 * runs ProgressBar and DebugButtons as it goes, and these set their own fields, so the labels,
 * buttons and slider are null until Layout has run.
 */
namespace Torvane0.Outgame;

partial class ChallengeContent
{
    protected Button _btnGet = null!;
    protected Button _btnTransition = null!;
    protected Label _textTitle = null!;
    protected RewardThumbnail _thumbnail = null!;
    private Slider _slider = null!;
    private Label _textProgress = null!;
    private Label? _textSub;
    private Node? _shadowDisableAll;
    private Button _buttonDebugPlusSingle = null!;
    private Button _buttonDebugPlusAll = null!;
    private AttackAdSkipIcon? _attackAdSkipIcon;

    /// <summary>
    /// The arguments are evaluated from top to bottom, so _btnGet is already set when
    /// AttackAdSkipIcon takes it; placed above that button, the icon would be given null. The
    /// transition button, the cover and both debug buttons start hidden.
    /// </summary>
    protected override Node Layout() => ListRow(
        _thumbnail = Node.Create<RewardThumbnail>().Sized(72),
        Column(
            _textTitle = Line().Aligned(Anchor.Left).Stretched(),
            _textSub = Caption().Aligned(Anchor.Left).Stretched(),
            ProgressBar()).Gap(2).Growing(),
        _btnGet = SmallButton("受け取る").Named("Button_Get"),
        _btnTransition = SmallButton("挑戦する", Tone.Teal).Hidden(),
        _attackAdSkipIcon = Node.Create(new AttackAdSkipIcon(_btnGet)),
        _shadowDisableAll = Cover().Hidden(),
        DebugButtons()).Padded(16, 8);

    /// <summary>The figures lie on the bar, so that one bar suits goals of any length.</summary>
    protected Slider ProgressBar() => _slider = Gauge().Holding(_textProgress = Outlined(size: Theme.TextSmall).Filling());

    protected Node DebugButtons() => Row(
        _buttonDebugPlusSingle = IconButton("Plus", size: 40).Hidden(),
        _buttonDebugPlusAll = IconButton("Check", size: 40).Hidden()).Gap(0).At(Anchor.TopLeft);
}
