namespace Torvane0.Outgame.SkinShop;

/// <summary>One entry of the skin shop: an item or an egg.</summary>
public sealed class SkinShopDetailData
{
    private const int EggSortOrder = 9999;

    public SkinShopDetailData(EggType eggType) => EggType = eggType;

    public SkinShopDetailData(SkinShopDetailEntity entity) => Entity = entity;

    public EggType EggType { get; } = EggType.None;
    public SkinShopDetailEntity? Entity { get; }

    /// <summary>Highest first: the eggs that the player can have lead the list, and the others end it.</summary>
    public int SortOrder =>
        Entity?.GetSortOrder() ?? (EggType.IsAffordable() && EggType.IsInStock() ? EggSortOrder + (int)EggType : -EggSortOrder);

    /// <summary>What the shop of a type sells now, in order.</summary>
    public static List<SkinShopDetailData> List(SkinShopType type)
    {
        var shop = MasterDatas.GetActiveSkinShop(type);
        var groupIds = shop.GroupIds == "" ? [shop.id] : shop.GroupIds.IntArray();
        var items = MasterDatas.List<SkinShopDetailEntity>()
            .Where(item => groupIds.Contains(item.GroupId) && MasterDatas.IsUnlock(item))
            .Select(item => new SkinShopDetailData(item));
        SkinShopDetailData[] eggs = type == SkinShopType.Normal ? [new(EggType.GoldFragment), new(EggType.Normal)] : [];
        return [.. items.Concat(eggs).OrderByDescending(entry => entry.SortOrder)];
    }
}
