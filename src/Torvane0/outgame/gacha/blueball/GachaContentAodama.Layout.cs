/*
 * Builds the blue-ball page and keeps the nodes that ApplyContext fills. The poster with its
 * summary band comes first, then the level beside its gauge, then the draw button. Most texts
 * start empty, so the page is complete once ApplyContext has run.
 */
namespace Torvane0.Outgame;

partial class GachaContentAodama
{
    private GachaPoster _imageHeader = null!;
    private Label _textSummary = null!;
    /// <summary>
    /// Holds the rays and the sparkles together, so that one switch shows both at the top level.
    /// </summary>
    private Node _effectLvMax = null!;
    private Label _textCircleLv = null!;
    private Slider _sliderExp = null!;
    /// <summary>
    /// Lies inside the gauge and shows balls held against the level's capacity.
    /// </summary>
    private Label _textAodama = null!;
    private Button _buttonDraw = null!;
    private Label _textTitleDrawButton = null!;
    private Label _textDescriptionDrawButton = null!;
    private Image _imageNew = null!;

    protected override Node Layout() => GachaPoster.Page(
        (_imageHeader = Node.Create<GachaPoster>()).Holding(GachaPoster.Obi(_textSummary = Outlined())),
        [
            Row(
                Box(
                    96, 96,
                    _effectLvMax = Box(0, 0, Rays(200), Sparkles(140)).At(Anchor.Center).Hidden(),
                    Icon("Icons/Reward/Ball", 96),
                    Outlined("Lv", Theme.TextSmall).At(Anchor.Center, 0, 22),
                    _textCircleLv = Outlined("", Theme.TextTitle).At(Anchor.Center, 0, -8)),
                Column(_sliderExp = Gauge(Theme.Flame, 40).Holding(_textAodama = Outlined().Filling()), Caption("青玉を集めるほどレベルアップ！"))
                    .Gap(4).Wide(400)),
            _buttonDraw = FaceButton(
                    Tone.Amber,
                    Column(_textTitleDrawButton = Outlined("", Theme.TextTitle), _textDescriptionDrawButton = Outlined()).Gap(0))
                .Sized(384, 120).Named("DrawBall").Holding(_imageNew = Badge()),
        ]);
}
