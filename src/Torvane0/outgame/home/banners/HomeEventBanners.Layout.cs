/*
 * Builds the three race banners and the two collaboration tiles, and keeps their buttons, labels
 * and race picture in the fields that Refresh fills. The race banners stand in the row that Layout
 * returns; the tiles do not, so the owner has to place them through Campaigns. All five start
 * hidden until a refresh decides which of them show.
 */
namespace Torvane0.Outgame;

partial class HomeEventBanners
{
    private const float BannerWidth = 304;
    private const float BannerHeight = 72;

    private Button _btnRace = null!;
    private Button _btnRaceYosen = null!;
    private Button _btnRaceGp = null!;
    private Button _btnIp = null!;
    private Button _btnIp2 = null!;
    private ImageRefresher _imageRace = null!;
    private Label _btnRaceTermText = null!;
    private Label _textRaceYosen = null!;
    private Label _textRaceGp = null!;
    private Label _textIp = null!;
    private Label _textIp2 = null!;

    /// <summary>The collaborations' tiles, for the column of the daily games. At most one shows.</summary>
    public Button[] Campaigns => [_btnIp, _btnIp2];

    protected override Node Layout()
    {
        // Built here although they are not in the row, because Campaigns hands them out and would
        // give nulls before Layout has run.
        _btnIp = Campaign("Textures/Outgame/Race/VorgelRacebtQuellin", 120, out _textIp);
        _btnIp2 = Campaign("Textures/ip/all", 104, out _textIp2);
        return Row(
            _btnRace = Banner(_imageRace = Node.Create<ImageRefresher>().Sized(48), "レース", out _btnRaceTermText).Named("Race"),
            _btnRaceYosen = Banner(Icon("Icons/Mode/RaceGPYosen"), "グランプリ予選", out _textRaceYosen).Named("RaceYosen"),
            _btnRaceGp = Banner(Icon("Icons/Mode/RaceGP").With(new Animator(Motion.Pulse)), "グランプリ", out _textRaceGp)
                .Named("RaceGp")).Gap(8).Tall(BannerHeight);
    }

    private static Button Campaign(string picture, float nameWidth, out Label name)
    {
        var tile = PictureTile.Of(Icon(picture), name = PictureTile.Text()).Hidden();
        name.Wraps = true;
        // Has to follow PictureTile.Of, which sizes captions for a single line of 28; a campaign's
        // title may wrap and needs 52.
        name.Aligned(Anchor.Top).Sized(nameWidth, 52).At(Anchor.Bottom, 0, -36);
        return tile;
    }

    /// <summary>
    /// The texts start at 68: a picture of 48 placed at 14 ends at 62, which leaves a gap of 6.
    /// </summary>
    private static Button Banner(Node icon, string title, out Label hours) => Tappable(Box(
        BannerWidth, BannerHeight,
        Picture("Outgame/HomeCards/Race", BannerWidth, BannerHeight).At(Anchor.Center),
        icon.At(Anchor.Left, 14),
        Outlined(title).Aligned(Anchor.Left).Sized(224, 32).At(Anchor.TopLeft, 68, -7),
        hours = Caption().Aligned(Anchor.Left).Sized(220, 24).At(Anchor.BottomLeft, 68, 9))).Hidden();
}
