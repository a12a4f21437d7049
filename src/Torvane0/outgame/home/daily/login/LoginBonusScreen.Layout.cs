/*
 * Builds the view that the login bonus screens share and assigns the controls that the flow fills
 * later. A subclass hands Frame its view of the days, either the scrolled Calendar or one of its
 * own, as ContinuousLoginBonusScreen does. Today's and tomorrow's thumbnails share one spot and
 * start hidden, because the flow shows them one after the other.
 */
namespace Torvane0.Outgame;

partial class LoginBonusScreen
{
    private Label textTitle = null!;
    private Label textMessage = null!;
    private Label textTerm = null!;
    private Button btnNext = null!;
    /// <summary>
    /// Set only by Calendar. A screen that does not call it has to override InitCells, whose base
    /// version adds its rows here.
    /// </summary>
    private ScrollView? scrollRect;
    private LoginTodayThumbnail thumbToday = null!;
    private LoginTodayThumbnail thumbNext = null!;
    private LoginBonusBg _background = null!;
    private Node _videoCanvas = null!;
    private MoviePlayer _videoPlayer = null!;

    /// <summary>The whole screen round a view of the days. It lies over the header and the footer.</summary>
    protected Node Frame(Node days, Node? cover = null) => FullScreen(
        Node.Create<FairgroundBackdrop>(),
        Blocker(Theme.Ink.WithAlpha(0.3f)),
        _videoCanvas = FullScreen(Sliced(null).Named("Video Player").Filling().With(_videoPlayer = new MoviePlayer { Loop = true }))
            .Named("VideoCanvas").Hidden(),
        Column(
                Ribbon(textTitle = Heading()),
                textTerm = Outlined(),
                Box(
                    592, 340,
                    Picture("Backgrounds/Layers/Stage", 560, 150).At(Anchor.Bottom, 0, -24),
                    _background = Node.Create(new LoginBonusBg(_videoCanvas)).Filling(),
                    thumbToday = Node.Create(new LoginTodayThumbnail("今日", Theme.Rose)).Named("Today").At(Anchor.Center, 0, 16).Hidden(),
                    thumbNext = Node.Create(new LoginTodayThumbnail("明日", Theme.Teal)).Named("Next").At(Anchor.Center, 0, 16).Hidden()),
                textMessage = Outlined(size: Theme.TextLarge).Sized(592, 88),
                days,
                btnNext = PrimaryButton())
            .Padded(Theme.Margin, Theme.Gap).Filling().With(new Animator(Motion.FadeIn)),
        cover).With(new CanvasSortOrder(CanvasType.LoginBonusContents));

    /// <summary>
    /// The list grows with its rows up to the height of two rows plus 24, and scrolls beyond that.
    /// </summary>
    protected Node Calendar() => Card(scrollRect = ScrollColumn().UpTo(2 * LoginThumbRow.Height + 24)).Padded(16, 12);
}
