namespace Torvane0.Database;

/// <summary>The price of the premium battle pass, looked up by id.</summary>
[Table("battle_pass_price")]
public sealed class BattlePassPriceEntity : CommonMasterEntity
{
    /// <summary>0: paid in coins (price text "青銭{0} {1}" with the amount and the coin counter word).</summary>
    [Column("consume_type")] public int ConsumeType { get; init; }

    [Column("cost_value")] public int CostValue { get; init; }
}
