namespace Torvane0.Database;

/// <summary>One item of a shop group; the shop lists the active items whose group is among the shop's groups.</summary>
[Table("skin_shop_detail")]
public sealed class SkinShopDetailEntity : CommonUnlockEntity
{
    [Column("shop_id")] public int GroupId { get; init; }

    /// <summary>Sort key of the item in the list.</summary>
    [Column("list_order")] public int _SortOrder { get; init; }

    /// <summary>Reward type (<c>RewardType</c>); 2 is a skin.</summary>
    [Column("reward_type")] public int RewardTypeInt { get; init; }

    /// <summary>Reward value (for a skin, the skin id).</summary>
    [Column("skin_id")] public int RewardValue { get; init; }

    /// <summary>How the item is paid: "coin" (coins, <c>cost</c> of them), "video" (a rewarded video) or "skin_exchange_ticket".</summary>
    [Column("type")] public string CostTypeRaw { get; init; } = "";

    [Column("cost")] public int Cost { get; init; }

    /// <summary>How often one player may buy it; the purchase-limit text is "購入可能回数:あと {0} 回" with the remaining count.</summary>
    [Column("purchase_limit")] public int PurchaseLimit { get; init; }
}
