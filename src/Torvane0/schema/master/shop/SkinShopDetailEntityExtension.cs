namespace Torvane0.Database;

/// <summary>The reward and list position of a shop item.</summary>
public static class SkinShopDetailEntityExtension
{
    private const int SoldOutPenalty = 9999;

    public static RewardType RewardType(this SkinShopDetailEntity item) => (RewardType)item.RewardTypeInt;

    /// <summary>An item bought up to its limit sinks to the end of the list.</summary>
    public static int GetSortOrder(this SkinShopDetailEntity item)
    {
        var bought = PlayerDatas.List<PlayerSkinShopDetailEntity>().Find(row => row.ShopDetailId == item.id)?.PurchaseCount ?? 0;
        return bought < item.PurchaseLimit ? item._SortOrder : item._SortOrder - SoldOutPenalty;
    }
}
