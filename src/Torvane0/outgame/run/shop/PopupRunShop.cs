namespace Torvane0.Run.Outgame;

/// <summary>The shop that takes the coins of the running game.</summary>
public sealed class PopupRunShop : BasePopup, IPopupRun
{
    private const float CellHeight = 136;

    private Label _textTerm = null!, _textMyCoin = null!;
    private RecyclingList _scroller = null!;

    protected override Node Layout() => Dialog(
        title: Heading("ランショップ"),
        body: Column(
            CurrencyPill(RunImage.Of(RunImageType.Token, 48), _textMyCoin = Outlined("0"), 236),
            _scroller = ScrollList().Fixed(660),
            _textTerm = Caption()),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        Refresh();
    }

    private void Refresh()
    {
        if (!this.IsAlive || MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(run.StartDateTime, run.EndDateTime);
        _textMyCoin.Text = $"{PlayerDatas.List<PlayerRunEntity>().Get(run.id).Coin}";
        _scroller.Show<RunShopCell, RunShopDetailData>(RunShopDetailData.List(run), CellHeight, (cell, item) =>
            (cell.OnTapCB, cell.OnCoinsGained, cell.Data) = (Purchase, Refresh, item));
    }

    private void Purchase(RunShopDetailData data)
    {
        var (item, isPaid) = (data.RunShopDetail, false);
        var type = RewardService.ConvertToRewardType(item.item_type);
        CommonLoading.I.HideAsync().Forget();

        // A skin is saved some popups before it is reported, so its price is taken now, to be saved with it.
        if (type == RewardType.Skin)
            Pay();
        RewardApplyService.ApplyAndShowResultIfEnableWithEggAnimator(type, [item.item_value], OnApplied, EggAnimator.Get(item.item_type))
            .Forget();

        // The reward may ask a question first, and a no must leave the button usable.
        _scroller.RefreshActiveCellViews();

        void OnApplied()
        {
            Pay();
            RewardService.SaveData();
            Refresh();
        }

        void Pay()
        {
            if (isPaid)
                return;
            isPaid = true;
            PlayerDatas.GetOrAdd<PlayerRunShopDetailEntity>(data.Run.id, item.id).GotCount++;
            var wallet = PlayerDatas.GetOrAdd<PlayerRunEntity>(data.Run.id);
            wallet.Coin = Math.Max(wallet.Coin - item.cost, 0);
        }
    }
}
