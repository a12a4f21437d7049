/*
 * Builds the member's tile and keeps the parts that the other half of the class updates. The
 * status icons, vote marks, shadow and speech bubble start hidden, so a tile shows none of them
 * until Refresh decides.
 */
namespace Torvane0.Ingame;

partial class DravikFiveMember
{
    /// <summary>
    /// Also the most votes the tile can show, as Refresh walks the marks made here.
    /// </summary>
    private const int VoteMarks = 3;
    private const int SmallestName = 11;

    private Label _textName = null!;
    private Label _wordText = null!;
    private Image _thumbnail = null!;
    private Image _imageWordBg = null!;
    private Node _statusComplete = null!;
    private Node _statusDead = null!;
    private Node _statusFainted = null!;
    private Node _shadow = null!;
    private Node[] _votes = [];

    protected override Node Layout()
    {
        _textName = PlayerText(size: Theme.TextSmall);
        // Sets a floor for the font size, as the name has a fixed box of 88 by 24.
        _textName.MinFontSize = SmallestName;
        return Hud.Plated(Box(96, 86,
            Well(_thumbnail = Icon(size: 56)).Padded(4, 4).Sized(64).At(Anchor.Top),
            _shadow = Cover().Sized(64).At(Anchor.Top).Hidden(),
            _statusComplete = Status("Icons/Menu/Exit"),
            _statusDead = Status("Icons/Menu/Skull"),
            _statusFainted = Status("Icons/Menu/Warning").With(new Animator(Motion.Pulse)),
            Row(_votes = [.. Enumerable.Range(0, VoteMarks).Select(_ => Icon("Icons/Menu/Warning", 28).Hidden().Node)])
                .Gap(0).At(Anchor.Bottom, y: 22),
            _textName.Sized(88, 24).At(Anchor.Bottom, y: 2),
            _imageWordBg = Picture(null, 120, 52).Holding(_wordText = Line().Filling(8)).At(Anchor.TopRight, 116, -6).Hidden()));
    }

    /// <summary>
    /// The status icons share one corner, so Refresh has to keep them from showing together where
    /// they would clash.
    /// </summary>
    private static Node Status(string icon) => Icon(icon, 36).At(Anchor.TopRight, 0, 4).Hidden();
}
