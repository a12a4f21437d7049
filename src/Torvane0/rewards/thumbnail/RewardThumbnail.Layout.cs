/*
 * Builds the thumbnail's node tree and keeps references to the parts that the other half of the
 * class fills and switches. Parts are placed by shares of the tile rather than by fixed sizes, so
 * one tree serves any size. The optional marks start hidden, and wait for InitWithParams or
 * RefreshState to show them.
 */
namespace Torvane0.UI;

partial class RewardThumbnail
{
    private const float Side = 128;
    private const float BackgroundAlpha = 0.55f;
    private const float SmallestWord = 7;

    /// <summary>
    /// DrawBackground finds these by background id minus FirstBackgroundId, so id 2 is Teal and id
    /// 6 is Rim. A change of order would recolour existing rewards.
    /// </summary>
    private static readonly Color[] Backgrounds = [Theme.Teal, Theme.Flame, Theme.Amber, Theme.Rose, Theme.Rim];

    private Image _bg = null!;
    private Image _bgMask = null!;
    private Image _bgGather = null!;
    private ImageRefresher _picture = null!;
    private Node _word = null!;
    private Image _wordBgNormal = null!;
    private Image _wordBgDeco = null!;
    private Label _wordText = null!;
    private Label _textCount = null!;
    private Image _iconCheck = null!;
    private Image _iconLock = null!;
    private Image _receiveNoti = null!;
    private Button _button = null!;

    /// <summary>
    /// The numbers given to Spanning are left, bottom, right and top. The picture's 0.11 to 0.89
    /// covers 0.78 of the side, which is about 100 of 128.
    /// </summary>
    protected override Node Layout() => Box(
        Side, Side,
        _bg = Plate("UI/Kit/Tile").Named("Bg").Filling()
            .Holding(_bgMask = Spanning(Plate("UI/Kit/Round"), 0.06f, 0.06f, 0.94f, 0.94f).Named("Mask").Tinted(Color.Clear)),
        _bgGather = Plate("UI/Rewards/RainbowTile").Named("BgGather").Filling().Hidden(),
        _picture = Spanning(Node.Create<ImageRefresher>(), 0.11f, 0.11f, 0.89f, 0.89f),
        _word = Spanning(Box(
            0, 0,
            _wordBgNormal = Sliced("UI/Rewards/Balloon").Named("BgNormal").Filling(),
            _wordBgDeco = Sliced(null).Named("BgDeco").Filling(),
            _wordText = Spanning(WordText(), 0.1f, 0.26f, 0.9f, 0.92f)), 0.07f, 0.1f, 0.93f, 0.88f).Named("Word").Hidden(),
        _textCount = Spanning(Outlined(size: Theme.TextLarge), 0.06f, 0.05f, 0.9f, 0.34f)
            .Aligned(Anchor.Right).Named("TextCount").Hidden(),
        _iconCheck = Plate("UI/Kit/Round").Named("IconCheck").Tinted(Theme.Ink.WithAlpha(0.6f)).Filling(2).Hidden()
            .Holding(Spanning(Icon("Check"), 0.2f, 0.2f, 0.8f, 0.8f)),
        _iconLock = Spanning(Icon("Lock"), -0.05f, 0.68f, 0.32f, 1.05f).Named("IconLock").Hidden(),
        _receiveNoti = Badge().Named("ReceiveNoti").Hidden(),
        _button = Tappable(FullScreen().Named("Button")));

    /// <summary>A small tile keeps the proportions of a large one, so that its frame does not crowd the picture.</summary>
    private static Image Plate(string path)
    {
        var plate = Sliced(path);
        plate.FullBorderHeight = Side;
        return plate;
    }

    private static Label WordText()
    {
        // A long word wraps and may shrink, but not below SmallestWord.
        var label = Line(size: Theme.TextSmall);
        (label.Wraps, label.MinFontSize) = (true, SmallestWord);
        return label;
    }

    /// <summary>Places a part by shares of its parent, so that it follows the thumbnail's size.</summary>
    private static T Spanning<T>(T part, float left, float bottom, float right, float top) where T : SceneObject
    {
        // A component is placed through its node, while any other part must itself be a Node or
        // the cast throws. The step through SceneObject is there because C# allows no direct cast
        // from T to Node.
        var node = part.Filling() is Component component ? component.Node : (Node)(SceneObject)part;
        (node.AnchorMin, node.AnchorMax) = (new Vector2(left, bottom), new Vector2(right, top));
        // With no offsets the edges lie exactly on the anchors, so 0.2 to 0.8 always means 60% of
        // the parent.
        node.SetOffsets(Vector2.Zero, Vector2.Zero);
        return part;
    }
}
