namespace Torvane0.Database;

/// <summary>The weight, kind, rarity and display order of a gacha prize.</summary>
public static class GachaDetailEntityExtension
{
    public static int Percent(this GachaDetailEntity item, bool isGuarantee) => isGuarantee ? item.guaranteePercentRaw : item.percentRaw;

    public static RewardType GetItemType(this GachaDetailEntity item) =>
        Enum.TryParse(item._item_type, out RewardType type) ? type : RewardType.None;

    public static int GetRarity(this GachaDetailEntity item) => item.GetItemType() switch
    {
        RewardType.Skin or RewardType.Ball => SkinService.GetSkin(item.item_value).Rarity,
        RewardType.AttackSkin => MasterDatas.List<AttackBlueEntity>().Get(item.item_value).rarity,
        _ => 1,
    };

    /// <summary>Higher is shown first: by rarity, then pick-up prizes, then the table's own order.</summary>
    public static int SortOrderValue(this GachaDetailEntity item) =>
        item.GetRarity() * 1000 + (item.IsPickup() ? 100 : 0) + item.sort_order * 10;

    public static bool IsPickup(this GachaDetailEntity item) => item.is_pick_up > 0;
}
