/*
 * Builds the screen's node tree and fills the fields that the paging code works with: title,
 * arrows, page dots and scroll view. The pages are added later, to the content node made in Pager.
 */
namespace Torvane0.UI;

partial class GachaTopScreen
{
    private const float TitleRoom = 104;
    /// <summary>
    /// The pager's bottom inset is derived from this too, so the pages move along with the dots.
    /// </summary>
    private const float DotsBottom = Theme.FooterHeight + 88;

    private PageControl _pageControl = null!;
    private ScrollSnapRect _scrollSnapRect = null!;

    public ScrollSnapRect ScrollSnapRect => _scrollSnapRect;

    private Label TextGachaTitle { get; set; } = null!;

    private Button BtnLeftArrow { get; set; } = null!;

    private Button BtnRightArrow { get; set; } = null!;

    protected override Node Layout() => FullScreen(
        Backdrop("Backgrounds/Menu"),
        Block(Theme.Night.WithAlpha(0.6f)).Filling(),
        FullScreen(
                Row(
                        BtnLeftArrow = IconButton("Left", size: Theme.TouchSize),
                        Ribbon(TextGachaTitle = Heading()).Wide(424),
                        BtnRightArrow = IconButton("Right", size: Theme.TouchSize))
                    .Gap(8).At(Anchor.Top, 0, -Theme.HeaderHeight - 8),
                FullScreen(Pager()).With(new Mask()).Filling(new Insets(0, Theme.HeaderHeight + TitleRoom, 0, DotsBottom + 32)),
                _pageControl = Node.Create<PageControl>().At(Anchor.Bottom, 0, DotsBottom))
            .With(new Animator(Motion.FadeIn)));

    /// <summary>
    /// Needs both arrow buttons, which exist by now because Layout's arguments are evaluated from
    /// left to right and the title row comes first.
    /// </summary>
    private Node Pager()
    {
        var content = new Node("Content") { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.TopLeft };
        _scrollSnapRect = new() { IsHorizontal = true, Content = content, prevButton = BtnLeftArrow, nextButton = BtnRightArrow };
        // A quarter off each side leaves half the screen: on a width of 1080 the view is 540 and a
        // page, at twice the view, 1080.
        return new Node("Pages", content).Filling(new Insets(Screen.Width / 4f, 0)).With(_scrollSnapRect);
    }
}
