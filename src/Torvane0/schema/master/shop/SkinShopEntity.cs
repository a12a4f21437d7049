namespace Torvane0.Database;

/// <summary>One shop period.</summary>
[Table("skin_shop")]
public sealed class SkinShopEntity : CommonUnlockEntity
{
    [Column("shop_type")] public int ShopTypeInt { get; init; }

    /// <summary>Comma list of item groups on sale; when empty the shop's own id is the only group.</summary>
    [Column("group_ids")] public string GroupIds { get; init; } = "";
}
