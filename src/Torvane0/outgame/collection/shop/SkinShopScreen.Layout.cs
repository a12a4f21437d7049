/*
 * Builds the shop's frame: two tab buttons, one list, a legal link, a greeting and the coin pill.
 * The parts that change are kept in fields, which RefreshList fills after the layout has run.
 */
namespace Torvane0.Outgame.SkinShop;

partial class SkinShopScreen
{
    private Button _btnLaw = null!;
    private Button _btnTabSkinShop = null!;
    private Button _btnTabGemShop = null!;
    /// <summary>
    /// The badge on the skin tab, which RefreshList shows or hides whichever tab is open.
    /// </summary>
    private Image _iconNewSkinShop = null!;
    private Image _iconAttack = null!;
    private Label _textGreeting = null!;
    private Node _coins = null!;
    private Label _textCoins = null!;
    /// <summary>
    /// Serves both tabs; a change of tab swaps its rows and not the list.
    /// </summary>
    private RecyclingList _scroller = null!;

    protected override Node Layout() => StallFrame(
        "Outgame/Stalls/Shop",
        Column(
            TabButtons(
                _btnTabSkinShop = TabButton("Icons/Reward/Skin", "スキンショップ").Holding(_iconNewSkinShop = Badge()),
                _btnTabGemShop = TabButton("Icons/Reward/Gem", "ジェムショップ")),
            _scroller = ScrollList(spacing: 4),
            Row(Spring(), _btnLaw = Tappable(Row(Caption("特定商取引法に基づく表記"), Icon("Right", 16)).Gap(4).Snug().Tall(28)))),
        _textGreeting = Line().Tinted(Theme.Ink).Sized(272, 40).At(Anchor.TopLeft, 216, -68),
        _iconAttack = Icon("Icons/Mode/Attack", 72).At(Anchor.TopLeft, 8, -8),
        _coins = CurrencyPill(Icon("Icons/Reward/Coin", 44), _textCoins = Outlined()).At(Anchor.BottomRight, -Theme.Margin, 4));
}
