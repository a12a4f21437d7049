/*
 * Fills a shop card for one of two eggs: the normal one, paid in coins, or the golden one, paid in
 * fragments. Both pictures and both price buttons exist on the card, and Refresh shows one of each
 * according to the type. Price, stock and means come from ShopEggPrice. A tap only reports the
 * type to onComplete, so the caller must pay, grant the egg and refresh the card.
 */
namespace Torvane0.Outgame.SkinShop;

/// <summary>An egg in the skin shop.</summary>
[Prefab(PrefabsType.SkinShopEggContent)]
public sealed class SkinShopEggContent : SkinShopBaseContent
{
    private Image _thumbNormal = null!, _thumbGold = null!, _shadow = null!;
    private Label _textTitle = null!, _textLimit = null!, _textDescription = null!;
    private Label _textFragment = null!, _textAozeni = null!, _textShadow = null!;
    private Button _btnFragment = null!, _btnAozeni = null!, _btnAppearRateTable = null!;

    /// <param name="onComplete">Told the egg once the player has chosen to buy it; it takes the price.</param>
    public void Refresh(EggType type, Action<EggType> onComplete)
    {
        // Splits in two only: a type other than Normal is drawn and priced as the golden egg.
        var isNormal = type == EggType.Normal;
        _thumbNormal.SetActive(isNormal);
        _thumbGold.SetActive(!isNormal);
        (_textTitle.Text, _textDescription.Text) = (type.GetTitle(), type.GetDescription());
        // A limit of 3 with 1 bought shows 2; the number does not go below 0.
        _textLimit.Text = $"{Math.Max(type.GetPurchaseLimit() - PetService.GetPlayerEggPurchasedCount(type), 0)}回";
        // A limit of 0 means no limit, as in IsInStock, so there is no count to show.
        _textLimit.Node.Parent!.Active = type.GetPurchaseLimit() != 0;
        _btnAppearRateTable.OnClick.RefreshListenerWithSE(() => PopupGachaPercentage.Show(type));
        // An egg has no end date of its own and takes that of the normal shop, where the eggs are
        // listed.
        RefreshEndDate(MasterDatas.GetActiveSkinShop(SkinShopType.Normal).EndDate);

        // The nest holds one egg, and a second would take the place of the first.
        var isIncubating = _textShadow.Node.Parent!.Active = isNormal && PetService.IsNestTaken;
        // Only the button on show gets its state and handler below; the other is hidden.
        var button = isNormal ? _btnAozeni : _btnFragment;
        _btnAozeni.SetActive(isNormal);
        _btnFragment.SetActive(!isNormal);
        var (aozeniCost, fragmentCost) = (EggType.Normal.Price(), EggType.GoldFragment.Price());
        (_textAozeni.Text, _textFragment.Text) = ($"{aozeniCost}", $"{fragmentCost}");
        var canBuy = type.IsAffordable() && type.IsInStock();
        // A taken nest does not dim the card: it has its own notice over the coin button, and the
        // veil is kept for a lack of stock or means.
        _shadow.SetActive(!canBuy);
        // The nest counts only for the normal egg, so the golden one can be bought while another
        // is being hatched.
        button.Interactable = canBuy && !isIncubating;
        button.OnClick.RefreshListenerWithSE(() => onComplete(type));
    }

    protected override Node Layout() => Offer(
        RewardTile(Layers(_thumbNormal = Egg("Normal"), _thumbGold = Egg("Gold")), size: PictureSize),
        Row(
            Details(
                _textTitle = NameText(),
                _textDescription = DescriptionText(),
                LimitLine(_textLimit = Line(size: Theme.TextSmall))),
            Column(
                _btnAozeni = PriceButton("Icons/Reward/Coin", _textAozeni = Outlined()).Holding(Notice(_textShadow = Outlined("あたため中"))),
                _btnFragment = PriceButton(PlayerDataType.EggCrack.TexturePath(), _textFragment = Outlined()),
                _btnAppearRateTable = OddsButton()).Gap(0).Snug()).Gap(8),
        _shadow = Veil());

    private static Image Egg(string name) => Picture($"Textures/Egg/{name}", 92, 92);
}
