/*
 * Shows one shop item and starts its purchase. Setting Data redraws everything through
 * RefreshCellView, which also decides whether the button can be tapped. A tap goes to OnTapCB if
 * the coins suffice, and otherwise to a video offer.
 */
namespace Torvane0.Run.Outgame;

/// <summary>One item of the running game's shop.</summary>
public sealed partial class RunShopCell : ListCell
{
    public Action<RunShopDetailData>? OnTapCB { get; set; }

    /// <summary>Runs after the video for missing coins has been offered.</summary>
    public Action? OnCoinsGained { get; set; }

    public RunShopDetailData Data
    {
        get;
        set
        {
            field = value;
            RefreshCellView();
        }
    }

    private RewardType Reward => RewardService.ConvertToRewardType(Data.RunShopDetail.item_type);

    public override void RefreshCellView()
    {
        // Default data has no item, so a cell that was never filled draws nothing.
        if (Data.RunShopDetail is not { } item)
            return;
        _thumbnail.InitWithMode(Reward, item.item_value, RewardThumbMode.ShowDetail);
        _thumbnail.SetBgRainbow(Data.RunShopDetailGroup.IsMain());
        _textTitle.Text = RewardSentenceUtil.Title(Reward, item.item_value);
        _textLimit.Text = $"{Data.Remaining}回";
        // The parent row holds the caption as well, so an item with limit 0 hides both.
        _textLimit.Node.Parent!.Active = item.purchase_limit != 0;
        _textBtnShadowUpper.Node.Parent!.Active = Reward == RewardType.Skin && SkinService.CanSkinChange(item.item_value);
        _textShadow.Text = RewardService.UselessNow(Reward, item.item_value) ?? "";
        // A reason why the reward is useless now both uncovers the shade and blocks the button.
        var isUseless = _textShadow.Node.Parent!.Active = _textShadow.Text.Length > 0;
        // An item the player cannot afford stays tappable once the video is unlocked, since that
        // tap leads to the offer.
        _btnPurchase.Interactable =
            Data.Remaining > 0 && !isUseless && (Data.IsAffordable || MasterDatas.IsUnlock("not_enough_token_video"));
        _btnAppearRateTable.SetActive(Reward.TypeEgg() != EggType.None);
        _textDescription.SetActive(item.description.Length > 0);
        (_textDescription.Text, _textAozeni.Text) = (item.description, $"{item.cost}");
    }

    protected override void OnCreate()
    {
        _btnPurchase.OnClick.RefreshListenerWithSE(OnTapPurchase);
        _btnAppearRateTable.OnClick.RefreshListenerWithSE(() => PopupGachaPercentage.Show(Reward.TypeEgg()));
    }

    private void OnTapPurchase()
    {
        if (!Data.IsAffordable)
        {
            ShowPopupShortAsync().Forget();
            return;
        }

        // Switched off before the callback so that a second tap cannot buy again; the popup's
        // redraw of the cells sets it anew.
        _btnPurchase.Interactable = false;
        OnTapCB?.Invoke(Data);
    }

    private async Task ShowPopupShortAsync()
    {
        // Only an accepted offer runs OnCoinsGained, which the shop uses to reread the wallet;
        // otherwise a message names the shortage.
        if (await ShortageVideoOffer.TryShowAsync(Data.Run.shop_not_enough_token_video_id))
            OnCoinsGained?.Invoke();
        else
            await PopupCommon.ShowAsync(RewardSentenceUtil.Title(RewardType.RunCoin) + "が足りません", "必要数を手に入れて再チャレンジしよう！", "OK");
    }
}
