/*
 * Lists the season's items and sells them for its coins. A tap in a cell calls Purchase, which
 * leaves the sale to RewardApplyService and gives it Pay to take the price and Refresh to redraw
 * afterwards. Refresh also runs after a cell's video offer, and it reads wallet and list anew each
 * time.
 */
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
            _textTerm = Caption(),
            Caption("コインとチケットは期間中だけ使えます")),
        close: _NoButton = CloseButton());

    protected override void OnStart()
    {
        base.OnStart();
        Refresh();
    }

    private void Refresh()
    {
        // Refresh is also a callback of sales and videos, which can finish after the popup has
        // closed.
        if (!this.IsAlive || MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;
        _textTerm.Text = TimeFormatType.YearMonthDayHourMinute.Convert(run.StartDateTime, run.EndDateTime);
        _textMyCoin.Text = $"{PlayerDatas.List<PlayerRunEntity>().Get(run.id).Coin}";
        // Data comes last because its setter redraws the cell at once.
        _scroller.Show<RunShopCell, RunShopDetailData>(RunShopDetailData.List(run), CellHeight, (cell, item) =>
            (cell.OnTapCB, cell.OnCoinsGained, cell.Data) = (Purchase, Refresh, item));
    }

    private void Purchase(RunShopDetailData data)
    {
        var item = data.RunShopDetail;
        CommonLoading.I.HideAsync().Forget();
        RewardApplyService.Sell(RewardService.ConvertToRewardType(item.item_type), item.item_value, Pay, onSold: Refresh);

        // The reward may ask a question first, and a no must leave the button usable.
        _scroller.RefreshActiveCellViews();

        // Counts the purchase and takes the coins in one step. GetOrAdd makes the record on a
        // first purchase, and the balance stops at 0.
        void Pay()
        {
            PlayerDatas.GetOrAdd<PlayerRunShopDetailEntity>(data.Run.id, item.id).GotCount++;
            var wallet = PlayerDatas.GetOrAdd<PlayerRunEntity>(data.Run.id);
            wallet.Coin = Math.Max(wallet.Coin - item.cost, 0);
        }
    }
}
