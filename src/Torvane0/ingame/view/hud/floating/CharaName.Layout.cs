/*
 * Lays out the name plate as a single row and keeps the nodes that the refresh methods of the
 * class switch and fill. The marks, frames and kills start hidden, and stay so until a refresh
 * finds a reason to show them.
 */
namespace Torvane0.Ingame;

partial class CharaName
{
    private const float MarkSize = 26;

    /// <summary>
    /// Covers the whole row, so one alpha fades name, frame and marks together.
    /// </summary>
    private readonly CanvasGroup _group = new();
    private Label _textCharaName = null!;
    private Label _textKill = null!;
    private Image _iconOfficial = null!;
    private Image _iconFriend = null!;
    private Image _iconKill = null!;
    private Image _iconRed = null!;
    private Image _iconBlue = null!;
    /// <summary>
    /// RefreshFrames shows at most one of the three, by rank.
    /// </summary>
    private Node _frameRainbow = null!;
    private Node _frameGold = null!;
    private Node _frameSilver = null!;
    private BlueKeyIcon _blueKeyIcon = null!;

    /// <summary>
    /// The frames come first so that they are drawn behind the name. The skull and kill count need
    /// their own inner row, because RefreshKills hides the skull's parent.
    /// </summary>
    protected override Node Layout() => Box(0, 0, Row(
        _frameRainbow = Frame("UI/Hud/FrameRainbow"),
        _frameGold = Frame("UI/Hud/FrameGold"),
        _frameSilver = Frame("UI/Hud/FrameSilver"),
        _iconRed = Icon("UI/Hud/FlagRed", MarkSize).Named("Red").Hidden(),
        _iconBlue = Icon("UI/Hud/FlagBlue", MarkSize).Named("Blue").Hidden(),
        _iconOfficial = Icon("UI/Hud/Official", MarkSize).Named("Official").Hidden(),
        _iconFriend = Icon("UI/Hud/Friend", MarkSize).Named("Friend").Hidden(),
        _textCharaName = PlayerText(size: Theme.TextSmall),
        Row(_iconKill = Icon("Icons/Menu/Skull", 22), _textKill = Outlined(size: Theme.TextSmall).Tinted(Theme.Amber))
            .Gap(0).Named("Kills").Hidden(),
        Row(_blueKeyIcon = Node.Create<BlueKeyIcon>()).Named("Keys")).Gap(2).Tall(28).At(Anchor.Bottom, 0, 4)).With(_group);

    /// <summary>
    /// Negative insets let the frame reach out past the row's edges.
    /// </summary>
    private static Node Frame(string art) => Sliced(art).Named("Frame").Filling(new Insets(-16, -2)).Hidden();
}
