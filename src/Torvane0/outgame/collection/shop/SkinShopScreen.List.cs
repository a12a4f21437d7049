/*
 * Feeds the shop's list with the rows of the open tab. RefreshList turns the offers into pairs of
 * a height and a cell factory, then reloads the scroller, which calls back for counts, heights and
 * cells. Skins and eggs come from SkinRows, gem offers from GemRows, and the cards get their
 * purchase callbacks here. After a purchase or a change of tab the rows are stale until
 * RefreshList runs again.
 */
namespace Torvane0.Outgame.SkinShop;

partial class SkinShopScreen : IListSource
{
    /// <summary>
    /// A factory runs only when the list wants that row on screen, so a long shop does not build
    /// all its cards at once.
    /// </summary>
    private List<(float Height, Func<ListCell> Cell)> _rows = [];

    /// <summary>Lists the open tab anew, and keeps the place in the list.</summary>
    public void RefreshList()
    {
        // Guards against a call that arrives when the screen is gone and its nodes can no longer
        // be used.
        if (!this.IsAlive)
            return;

        var offset = _scroller.Offset;
        // The spread runs the iterator to its end here, so sorting and looking up player rows
        // happen once per refresh and not while scrolling.
        _rows = [.. _mode == SkinShopMode.GemShop ? GemRows() : SkinRows()];
        _scroller.Source = this;
        _scroller.ReloadData();
        _scroller.JumpTo(offset);
        _btnTabSkinShop.Node.Find("Line")!.Active = _mode == SkinShopMode.SkinShop;
        _btnTabGemShop.Node.Find("Line")!.Active = _mode == SkinShopMode.GemShop;
        _iconNewSkinShop.SetActive(SkinShopService.HasBadgeSkinShopTab());
        _textCoins.Text = $"{PlayerDatas.PlayerEntity.Coin}";
        _textGreeting.Text = _mode == SkinShopMode.GemShop ? "とっておきの品だよ！" : "毎週月曜に入荷するよ！";
    }

    public int GetNumberOfCells(RecyclingList list) => _rows.Count;

    public float GetCellViewSize(RecyclingList list, int dataIndex) => _rows[dataIndex].Height;

    public ListCell GetCellView(RecyclingList list, int dataIndex) => _rows[dataIndex].Cell();

    private IEnumerable<(float, Func<ListCell>)> SkinRows()
    {
        foreach (var entry in SkinShopDetailData.List(SkinShopService.StartShopType))
        {
            // An entry without an item is an egg, which needs no player row of this kind.
            if (entry.Entity is not { } item)
            {
                yield return (SkinShopBaseContent.Height, () => GenerateEggContent(entry.EggType));
                continue;
            }

            var mine = PlayerDatas.List<PlayerSkinShopDetailEntity>().Get(item.id);
            // The card later writes its progress and purchase count into this same object, so
            // PlayerDatas is given it before a card can use it.
            PlayerDatas.AddIfEnable(mine);
            // The list places rows by this height, so it must agree with what the card shows: the
            // video gauge needs 304, the others 184.
            var height = item.CostTypeRaw == SkinShopContent.kVideo ? SkinShopContent.VideoHeight : SkinShopBaseContent.Height;
            yield return (height, () => GenerateContent(new(item, mine)));
        }
    }

    private IEnumerable<(float, Func<ListCell>)> GemRows()
    {
        var items = GemShopService.GetActiveRewards();
        // The tower's daily offer joins before the filter and the sort, and so follows the same
        // rules as the rest.
        if (MasterDatas.IsUnlock("tower_daily"))
            items.Add(new GemShopEntity(TowerService.GetCurrentTowerDailyDetail()));
        foreach (var item in items.Where(item => RewardService.IsValid(item.ItemType)).OrderByDescending(item => item.SortOrder))
            yield return (SkinShopBaseContent.Height, () => GenerateGemContent(item));
    }

    private SkinShopContent GenerateContent(SkinShopContentData data) => _scroller.GetCellView<SkinShopContent>(content =>
    {
        content.Delegate = this;
        // Redraws the card at once through its own subscription to Data.
        content.Data.OnNext(data);
    });

    private SkinShopEggContent GenerateEggContent(EggType type) =>
        _scroller.GetCellView<SkinShopEggContent>(content => content.Named($"Egg{type}").Refresh(type, BuyEgg));

    /// <summary>
    /// The player's count is looked up when the cell is made, so a reload after a purchase shows
    /// the new number.
    /// </summary>
    private GemShopContent GenerateGemContent(GemShopEntity item) => _scroller.GetCellView<GemShopContent>(content =>
        content.Named($"{item.ItemType}").Init(item, GemShopService.GetPlayerData(item.id), () => BuyWithGems(item)));
}
