/*
 * Builds the title's node tree and, in the same expression, fills the fields that the rest of the
 * class uses. They hold null until Layout has run, so nothing may touch them earlier.
 */
namespace Torvane0.Outgame;

partial class TopScreen
{
    /// <summary>
    /// Alpha goes from 1 to 0.35 and back, so the loop restarts without a jump.
    /// </summary>
    private static readonly Clip Blink = new Clip("Blink", 1.8f, Ease.InOutSine).Alpha("", 1, 0.35f, 1).Looping();

    /// <summary>
    /// An empty holder, under which PlayVideo puts the chosen movie.
    /// </summary>
    private Node _videoPlayer = null!;
    private Button _btnStart = null!;
    private Button _btnMenu = null!;
    private Button _btnBanner = null!;
    /// <summary>
    /// Sits inside _btnBanner: the texture is set here, but showing and hiding goes through the
    /// button.
    /// </summary>
    private Image _bannerImage = null!;
    private Button _btnVorgel1 = null!;
    private Button _btnVorgel2 = null!;
    private Button _btnVorgel3 = null!;
    private Label _labelPlayerId = null!;
    private Label _labelVersion = null!;
    private Label _labelStart = null!;
    private Label _labelCopyRight = null!;

    protected override Node Layout() => FullScreen(
        Backdrop("Backgrounds/Title"),
        FullScreen(_videoPlayer = FullScreen().Named("Video Player")).Named("VideoCanvas"),
        _btnStart = Blocker(Color.Clear).Named("Start").Node.AddComponent<Button>(),
        _labelStart = Outlined("タップしてスタート", Theme.TextTitle).At(Anchor.Bottom, 0, 280).With(new Animator(Blink)),
        _btnMenu = IconButton("Icons/Menu/Settings").Named("Menu").At(Anchor.TopRight, -Theme.Gap, -Theme.Gap),
        _btnBanner = Tappable(_bannerImage = Picture(null, 384, 96)).Named("Banner").At(Anchor.Bottom, 0, 180).Hidden(),
        Row(
            _btnVorgel1 = TileButton("Icons/Menu/News", "公式サイト"),
            _btnVorgel2 = TileButton("Icons/Menu/Help", "あそびかた"),
            _btnVorgel3 = TileButton("Icons/Menu/Mail", "サポート")).Gap(48).At(Anchor.Bottom, 0, 80),
        _labelCopyRight = Caption().At(Anchor.Bottom, 0, 36),
        _labelPlayerId = Caption().At(Anchor.BottomLeft, Theme.Gap, 8),
        _labelVersion = Caption().At(Anchor.BottomRight, -Theme.Gap, 8));
}
