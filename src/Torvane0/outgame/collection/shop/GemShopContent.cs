/*
 * Fills a shop card with a reward, its price in gems and the number of purchases left, and decides
 * whether its button can be pressed. Init does all of this for one offer and leaves its local
 * functions behind as the button's handler. A tap either passes control to onComplete, which does
 * the purchase, or, if gems are short, to ShowShortageAsync. The card itself never changes the
 * player's gems or purchase count.
 */
namespace Torvane0.Outgame.SkinShop;

/// <summary>An item that gems buy. A player who is short of them is offered a video.</summary>
[Prefab(PrefabsType.GemShopContent)]
public sealed class GemShopContent : SkinShopBaseContent
{
    private RewardThumbnail _thumbnail = null!;
    private Label _textTitle = null!, _textLimit = null!, _textDescription = null!;
    private Label _textAozeni = null!, _textShadow = null!, _textBtnShadowUpper = null!;
    private Button _btnPurchase = null!, _btnAppearRateTable = null!;

    /// <param name="onComplete">Runs when the player can pay; it grants the item and takes the gems.</param>
    public void Init(GemShopEntity gemShopContent, PlayerGemShopEntity playerData, Action onComplete)
    {
        var (type, value) = (RewardService.ConvertToRewardType((int)gemShopContent.ItemType), gemShopContent.ItemValue);
        // A limit of 5 with 3 bought leaves 2; a count above the limit gives 0, not a negative
        // number.
        var remaining = Math.Max(gemShopContent.PurchaseLimit - playerData.GotCount, 0);
        _thumbnail.InitWithMode(type, value, RewardThumbMode.ShowDetail);
        (_textTitle.Text, _textLimit.Text) = (RewardSentenceUtil.Title(type, value), $"{remaining}回");
        _textLimit.Node.Parent!.Active = gemShopContent.PurchaseLimit != 0;
        // Only a skin has a colour change, so the value is not looked up as a skin id for other
        // rewards.
        _textBtnShadowUpper.Node.Parent!.Active = type == RewardType.Skin && SkinService.CanSkinChange(value);
        _textAozeni.Text = $"{gemShopContent.Cost}";
        RefreshEndDate(gemShopContent.EndDate);

        // None for a reward that is not an egg; this also hides the odds button below.
        var egg = type.TypeEgg();
        // The rainbow egg has its own line in place of the one that the fallback takes from the
        // egg type. A reward without a text gets "", and its label is then hidden.
        _textDescription.Text = type switch
        {
            RewardType.TowerTicket => TowerService.TicketTerm,
            RewardType.ExpressTowerTicket => TowerService.ExpressDescription,
            RewardType.RainbowEgg => "レアなペットが生まれやすい！",
            _ => egg == EggType.None ? "" : egg.GetDescription(),
        };
        _textDescription.SetActive(_textDescription.Text.Length > 0);
        _btnAppearRateTable.SetActive(egg != EggType.None);
        _btnAppearRateTable.OnClick.RefreshListenerWithSE(() => PopupGachaPercentage.Show(egg));

        // A null reason becomes "", which hides the notice over the price and leaves the button to
        // the other conditions.
        _textShadow.Text = RewardService.UselessNow(type, value) ?? "";
        var isUseless = _textShadow.Node.Parent!.Active = _textShadow.Text.Length > 0;
        // Being short of gems does not disable the button if the video offer is unlocked, because
        // the tap then leads to that offer.
        _btnPurchase.Interactable = remaining > 0 && !isUseless && (CanPay() || MasterDatas.IsUnlock("not_enough_token_video"));
        _btnPurchase.OnClick.RefreshListenerWithSE(OnTapPurchase);

        // Worked out anew at each call, so a tap is judged by the gems held then and not by those
        // held at Init.
        bool CanPay() => PlayerDatas.PlayerEntity.Gem >= gemShopContent.Cost;

        void OnTapPurchase()
        {
            if (!CanPay())
            {
                ShowShortageAsync().Forget();
                return;
            }

            // Disabled before the purchase starts, so a second tap cannot start another; the next
            // Init decides the state again.
            _btnPurchase.Interactable = false;
            onComplete();
        }
    }

    protected override Node Layout() => Offer(
        _thumbnail = Node.Create<RewardThumbnail>().Sized(PictureSize),
        Row(
            Details(
                _textTitle = NameText(),
                _textDescription = DescriptionText(),
                LimitLine(_textLimit = Line(size: Theme.TextSmall)),
                Chip(_textBtnShadowUpper = Outlined("スキンチェンジ解放済み", Theme.TextSmall), Theme.Teal)),
            Column(
                _btnPurchase = PriceButton("Icons/Reward/Gem", _textAozeni = Outlined()).Holding(Notice(_textShadow = Outlined())),
                _btnAppearRateTable = OddsButton()).Gap(0).Snug()).Gap(8));

    private async Task ShowShortageAsync()
    {
        // The popup is the fallback for when the offer reports false; a video id missing from the
        // master data is passed as 0.
        if (!await ShortageVideoOffer.TryShowAsync((int)MasterDatas.GetParam("gem_shop_not_enough_video_id", 0), Lifetime))
            await PopupCommon.ShowAsync("ジェムが足りません", "必要数を手に入れて再チャレンジしよう！", "OK");
    }
}
