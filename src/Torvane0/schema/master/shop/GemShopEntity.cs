namespace Torvane0.Database;

/// <summary>One item sold for gems.</summary>
[Table("gem_shop")]
public sealed class GemShopEntity : CommonUnlockEntity
{
    private const int DailyIdOffset = 9999;
    private const int DailySortOrder = 99999;

    public GemShopEntity() { }

    /// <summary>The daily tower's ticket offer, on sale for today only.</summary>
    public GemShopEntity(TowerDailyDetailEntity towerDailyDetail)
    {
        id = towerDailyDetail.id + DailyIdOffset;
        ItemType = RewardType.TowerDailyTicket;
        ItemValue = (int)MasterDatas.GetParam("gem_shop_tower_daily_ticket_volume", 2);
        Cost = (int)MasterDatas.GetParam("gem_shop_tower_daily_ticket_cost", 2);
        PurchaseLimit = (int)MasterDatas.GetParam("gem_shop_tower_daily_ticket_purchase_limit", 3);
        SortOrder = DailySortOrder;

        var today = MWUtil.Time.GetNowDateTime().Date;
        RefreshDateTimes(today.ToDateString(), today.AddDays(1).AddSeconds(-1).ToDateString());
    }

    /// <summary>Banner image number of the item.</summary>
    [Column("banner_id")] public int BannerId { get; set; }

    [Column("item_type")] public RewardType ItemType { get; set; }

    /// <summary>Amount or item id.</summary>
    [Column("item_value")] public int ItemValue { get; set; }

    [Column("cost")] public int Cost { get; set; }

    /// <summary>Purchases allowed per player.</summary>
    [Column("purchase_limit")] public int PurchaseLimit { get; set; }

    [Column("sort_order")] public int SortOrder { get; set; }
}
