namespace Torvane0.Database;

/// <summary>How often each gem-shop reward was taken.</summary>
[Table("player_gem_shop_entity")]
public sealed class PlayerGemShopEntity : CommonPlayerEntity
{
    [Column("gem_shop_id"), Key] public int GemShopRewardId;
    [Column("got_count")] public int GotCount;
}
