namespace Torvane0.Database;

/// <summary>The extra draw that a result screen may offer in exchange for a rewarded video.</summary>
public sealed class AdditionalVideoGachaParamEntity : CommonMasterEntity
{
    /// <summary>An <c>AdditionalVideoGachaType</c>: <c>NotVideo</c> 0, <c>AddPlusOne</c> 1 (one more draw), <c>Redraw</c> 2.</summary>
    public int gacha_type { get; set; }

    /// <summary>Chance in percent that the offer is shown.</summary>
    public int appear_rate { get; set; }

    /// <summary>How many times the offer may be taken; the offer is hidden when it is 0 or less.</summary>
    public int limit_count { get; set; }

    /// <summary>The <c>GachaPriceEntity</c> row that the extra draw executes.</summary>
    public int gacha_price_id { get; set; }
}
