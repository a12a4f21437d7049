namespace Torvane0.Outgame.SkinShop;

public readonly record struct SkinShopContentData(SkinShopDetailEntity Detail, PlayerSkinShopDetailEntity PlayerData);

/// <summary>An item of the skin shop, which is had for coins, for a video a day, or for an event's exchange ticket.</summary>
[Prefab(PrefabsType.SkinShopContent)]
public sealed partial class SkinShopContent : SkinShopBaseContent, IShopVideoButtonDelegate
{
    public const string kCoin = "coin";
    public const string kVideo = "video";
    public const string kSkinExchangeTicket = "skin_exchange_ticket";

    public ISkinShopContentDelegate? Delegate { get; set; }

    public ReactiveProperty<SkinShopContentData> Data { get; } = new();

    private SkinShopDetailEntity Detail => Data.Value.Detail;

    /// <summary>The player's state in the running event, if that holds a ticket.</summary>
    private static PlayerGatherEntity? TicketHolder =>
        MasterDatas.FirstUnlocked<GatherEntity>() is { } gather
        && PlayerDatas.List<PlayerGatherEntity>().Get(gather.id) is { ExchangeTicketGotAt: > 0 } holder ? holder : null;

    public void ShopVideoButtonTapped(ShopVideoButtonData data)
    {
        // The card may show another item by the time the video ends.
        var (detail, mine) = Data.Value;
        if (mine.Progress >= detail.Cost)
        {
            Buy(() => mine.Progress = 0);
            return;
        }

        Delegate?.OnPreExecute();
        AnaLogType.EVW_SkinShop.ShowRewardVideoAdToEnd(CountVideo, () => OnGet(0, 0), mine.ShopDetailId);

        void CountVideo()
        {
            if (++mine.Progress < detail.Cost)
                mine.NextEnableProgressAt = (long)SkinShopService.NextVideoDayAt;
            else if (MWUtil.Time.HasPassedMeanwhile(detail.EndDateTime))
            {
                // The offer goes with its week, so there is no later tap to fetch it.
                OnGet(detail.RewardTypeInt, detail.RewardValue, () => mine.Progress = 0);
                return;
            }

            PlayerDatas.SaveAsync<PlayerSkinShopDetailEntity>().Forget();
            OnGet(0, 0);
        }
    }

    /// <summary>Reports to the shop, which runs <paramref name="pay"/> and counts the purchase when it grants the reward.</summary>
    public void OnGet(int rewardType, int rewardValue, Action? pay = null)
    {
        var mine = Data.Value.PlayerData;
        Delegate?.OnComplete(rewardType, rewardValue, pay + (() => mine.PurchaseCount++));
    }

    protected override void OnCreate()
    {
        _btnCoin.OnClick.RefreshListenerWithSE(BuyWithCoins);
        _btnSkinExchangeTicket.OnClick.RefreshListenerWithSE(BuyWithTicket);
        _shopVideoButton.Delegate = this;
        Data.Subscribe(_ => RefreshCellView()).AddTo(this);
        Observable.Interval(TimeSpan.FromSeconds(1)).Where(_ => Node.ActiveInHierarchy).Subscribe(_ => RefreshCellView()).AddTo(this);
    }

    private void BuyWithCoins()
    {
        var cost = Detail.Cost;
        if (PlayerDatas.PlayerEntity.Coin >= cost)
            Buy(() => PlayerDatas.PlayerEntity.Coin -= cost);
    }

    private void BuyWithTicket()
    {
        if (TicketHolder is { } holder)
            Buy(() => holder.ExchangeTicketGotAt = 0);
    }

    private void Buy(Action pay)
    {
        Delegate?.OnPreExecute();
        OnGet(Detail.RewardTypeInt, Detail.RewardValue, pay);
    }
}
