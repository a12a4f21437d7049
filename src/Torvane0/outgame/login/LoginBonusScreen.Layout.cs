/*
 * Builds the login bonus screen and fills the fields that the rest of the class works with. Frame
 * takes the view of the days, and an optional cover that goes in last, and sets them round the
 * title, stage, message and button. Calendar makes a scrolling view that can be passed in as those
 * days.
 */
namespace Torvane0.Outgame;

partial class LoginBonusScreen
{
    private Label _textTitle = null!;
    private Label _textMessage = null!;
    private Label _textTerm = null!;
    private Button _btnNext = null!;
    /// <summary>
    /// Only Calendar sets this, so it stays null on a screen whose days are another view.
    /// </summary>
    private ScrollView? _scrollRect;
    /// <summary>
    /// Both thumbnails start hidden at the same spot, so showing the two together would overlap
    /// them.
    /// </summary>
    private LoginTodayThumbnail _thumbToday = null!;
    private LoginTodayThumbnail _thumbNext = null!;
    private LoginBonusBg _background = null!;
    /// <summary>
    /// Frame must assign this before it creates the LoginBonusBg, which takes it as an argument.
    /// </summary>
    private Node _videoCanvas = null!;
    private MoviePlayer _videoPlayer = null!;

    /// <summary>The whole screen round a view of the days. It lies over the header and the footer.</summary>
    protected Node Frame(Node days, Node? cover = null) => FullScreen(
        Node.Create<FairgroundBackdrop>(),
        Blocker(Theme.Ink.WithAlpha(0.3f)),
        _videoCanvas = FullScreen(Sliced(null).Named("Video Player").Filling().With(_videoPlayer = new MoviePlayer { Loop = true }))
            .Named("VideoCanvas").Hidden(),
        Column(
                Ribbon(_textTitle = Heading()),
                _textTerm = Outlined(),
                Box(
                    592, 340,
                    Picture("Backgrounds/Layers/Stage", 560, 150).At(Anchor.Bottom, 0, -24),
                    _background = Node.Create(new LoginBonusBg(_videoCanvas)).Filling(),
                    _thumbToday = Node.Create(new LoginTodayThumbnail("今日", Theme.Rose)).Named("Today").At(Anchor.Center, 0, 16).Hidden(),
                    _thumbNext = Node.Create(new LoginTodayThumbnail("明日", Theme.Teal)).Named("Next").At(Anchor.Center, 0, 16).Hidden()),
                _textMessage = Outlined(size: Theme.TextLarge).Sized(592, 88),
                days,
                _btnNext = PrimaryButton())
            .Padded(Theme.Margin, Theme.Gap).Filling().With(new Animator(Motion.FadeIn)),
        cover).With(new CanvasSortOrder(CanvasType.LoginBonusContents));

    /// <summary>
    /// The view grows to two thumb rows plus 24, and scrolls beyond that.
    /// </summary>
    protected Node Calendar() => Card(_scrollRect = ScrollColumn().UpTo(2 * LoginThumbRow.Height + 24)).Padded(16, 12);
}
