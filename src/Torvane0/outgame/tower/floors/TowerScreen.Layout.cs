/*
 * Builds the tower screen's node tree: the background, the scroll view between header and footer,
 * and four scroll buttons at the right edge. The fields are assigned while the tree is built, so
 * they are null until Layout has run.
 */
namespace Torvane0.Outgame;

partial class TowerScreen
{
    private ScrollView _scroll = null!;
    private Node _contentScroll = null!;
    private Label _title = null!;
    private Button _btnScrollTop = null!;
    private Button _btnScrollUp = null!;
    private Button _btnScrollDown = null!;
    private Button _btnScrollBottom = null!;

    /// <summary>
    /// The signboard sits beside _contentScroll, not in it, so it survives when RefreshUI clears
    /// the pieces. The bottom inset adds the height of the tower's footer bar to that of the
    /// footer, or the lowest piece would end up behind the bar.
    /// </summary>
    protected override Node Layout() => FullScreen(
        Block(Theme.Night).Filling(),
        _scroll = Scrolling(new ScrollView(), Column(_contentScroll = Column().Gap(0).Stretched(), Signboard()))
            .Filling(new Insets(0, Theme.HeaderHeight, 0, Theme.FooterHeight + OutgameCommonFooterOptionUITower.Height)),
        Column(
            _btnScrollTop = ScrollButton("Top"),
            _btnScrollUp = ScrollButton("Up"),
            Space(8),
            _btnScrollDown = ScrollButton("Down"),
            _btnScrollBottom = ScrollButton("Bottom")).Gap(8).Snug().At(Anchor.Right, -6, 40));

    // It hangs over the door, where it hides no floor.
    private Node Signboard() => Ribbon(_title = Heading()).At(Anchor.Bottom, 0, 108);

    private static Button ScrollButton(string way) => IconButton($"{ResourcesData.OutgameTowerPath}Scroll{way}", size: Theme.TouchSize);
}
