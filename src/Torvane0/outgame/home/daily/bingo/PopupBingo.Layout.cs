/*
 * Builds the card's dialog and fills the fields that OnStart and Refresh use in the other half of
 * the class.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupBingo
{
    private Label _textTerm = null!;
    private ImageRefresher _imageGatherLogo = null!;
    /// <summary>
    /// Covers the grid as a child of the cell manager, and stays hidden until Refresh finds all
    /// lines paid.
    /// </summary>
    private Node _imageMaskComplete = null!;
    private Button _buttonBanner = null!;
    private Button _buttonShop = null!;
    /// <summary>
    /// Sits on the shop button. Refresh shows it when CanShowShopBadge is true.
    /// </summary>
    private Image _imageBadge = null!;
    private BingoCellManager _bingoCellManager = null!;

    protected override Node Layout() => Dialog(
        body: Column(
            _imageGatherLogo = Node.Create<ImageRefresher>().Sized(440, 120),
            _textTerm = Caption(),
            _bingoCellManager = Node.Create<BingoCellManager>().Wide(528).Holding(
                _imageMaskComplete = Box(528, 528, Cover(GoldText("コンプリート！")), Sparkles(400)).At(Anchor.Top).Hidden())).Gap(8),
        buttons:
        [
            _buttonBanner = QuietButton("あそびかた"),
            _buttonShop = SecondButton("ショップ").Holding(_imageBadge = Badge().Hidden()),
        ],
        close: _NoButton = CloseButton(),
        width: 608);
}
