namespace Torvane0.Database;

/// <summary>A pass whose premium track the player owns.</summary>
public abstract class PlayerPassDataEntity : CommonPlayerEntity
{
    [Column("price_id", Reserved = true)] public int _PriceId;

    /// <summary>Pass (pass term master row).</summary>
    [Column("battle_pass_id"), Key] public int PassId;

    [Column("purchase_time", Reserved = true)] public long _PurchasedAt;
}
