/*
 * Lays out the escape result: the figures, the experience bar and the video offer. The fields are
 * filled by Init and by the experience count in the other half of the class, so they must exist
 * before Init runs.
 */
namespace Torvane0.Ingame;

partial class PopupDravikFiveResultWin
{
    private Label _textEscaped = null!;
    private Label _textRescued = null!;
    private Label _textScore = null!;
    private Label _textGem = null!;
    private Label _textLv = null!;
    private Label _textExp = null!;
    private Slider _sliderNew = null!;
    /// <summary>
    /// Takes its place in the column whether or not there is an offer; OfferVideo shows or hides
    /// it.
    /// </summary>
    private Button _btnVideo = null!;
    private Button _btnClose = null!;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Showcase(Icon("Icons/Mode/DravikFive", 128), 176),
            Figure("Icons/Menu/Exit", "脱出した人数", _textEscaped = Outlined()),
            Figure("Icons/Menu/Heart", "救助した人数", _textRescued = Outlined()),
            Figure("Icons/Menu/Ranking", "ランクポイント", _textScore = GoldText(size: Theme.TextTitle)),
            Figure("Icons/Reward/Gem", "青ジェム", _textGem = GoldText(size: Theme.TextTitle)),
            Row(_textLv = Outlined().Wide(96), _sliderNew = Gauge().Growing(), _textExp = Caption().Wide(112)).Stretched(),
            _btnVideo = VideoButton()).Gap(8),
        buttons: [_btnClose = PrimaryButton("ホームへ")]);

    /// <summary>
    /// The spring between caption and value pushes the number to the far end of the row.
    /// </summary>
    private static Node Figure(string icon, string caption, Label value) => ListRow(Icon(icon), Line(caption), Spring(), value).Tall(72);
}
