namespace Torvane0.Database;

/// <summary>The player's state for one item of the skin shop.</summary>
[Table("player_skin_shop_detail_entity")]
public sealed class PlayerSkinShopDetailEntity : CommonPlayerEntity
{
    [Column("shop_detail_id"), Key] public int ShopDetailId;
    [Column("got", Reserved = true)] public int GotDeprecated;

    /// <summary>Videos watched towards the item.</summary>
    [Column("progress")] public int Progress;

    /// <summary>Time from which the next video counts.</summary>
    [Column("last_refresh_progress_at")] public long NextEnableProgressAt;

    /// <summary>Times the item was taken; compared with the item's limit.</summary>
    [Column("purchase_count")] public int PurchaseCount;
}
