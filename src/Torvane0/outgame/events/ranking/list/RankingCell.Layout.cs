/*
 * Lays out one row: crown and rank, a portrait, name and level, and the score. The unknown picture
 * and the player's image share one well, and ShowLine has one of them visible at a time. Only the
 * portrait is a button, so a tap elsewhere on the row does not reach the delegate. The row is as
 * tall as Height, which the lists also use to place rows.
 */
namespace Torvane0.Outgame;

partial class RankingCell
{
    /// <summary>
    /// The index is the rank minus 1, so the order has to be first, second, third.
    /// </summary>
    private static readonly string[] Crowns = ["Icons/Menu/Crown", "Icons/Menu/CrownSilver", "Icons/Menu/CrownBronze"];

    private Label _textRank = null!;
    private Label _textName = null!;
    private Label _textLv = null!;
    private Label _textScoreContent = null!;
    private Label _textScoreLabel = null!;
    private Button _buttonChara = null!;
    private ImageRefresher _imageRefresher = null!;
    private Image _unknown = null!;
    private Image _crown = null!;
    private Image _selfFrame = null!;

    protected override Node Layout() => ListRow(
        _selfFrame = Highlight().Hidden(),
        Column(_crown = Icon(size: 36), _textRank = GoldText(size: Theme.TextLarge).Wide(72)).Gap(-4).Wide(72),
        _buttonChara = Tappable(Sliced("UI/Kit/Well").Sized(78).Holding(
            _unknown = Icon("Icons/Menu/Skin", 56).Tinted(Theme.Rim.WithAlpha(0.8f)).At(Anchor.Center),
            _imageRefresher = Node.Create<ImageRefresher>().Filling(3))).Named("Chara"),
        Column(_textName = PlayerText().Aligned(Anchor.Left).Stretched(), _textLv = Caption().Aligned(Anchor.Left).Stretched())
            .Gap(0).Growing(),
        Column(_textScoreLabel = Line(size: Theme.TextSmall), _textScoreContent = Outlined()).Gap(0).Aligned(Anchor.Right).Snug())
        .Gap(12).Padded(new Insets(8, 4, 20, 4)).Tall(Height);
}
