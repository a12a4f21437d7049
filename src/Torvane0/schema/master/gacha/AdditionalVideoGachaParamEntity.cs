namespace Torvane0.Database;

/// <summary>The extra draw that a result screen may offer in exchange for a rewarded video.</summary>
public sealed class AdditionalVideoGachaParamEntity : CommonMasterEntity
{
    /// <summary>An <see cref="AdditionalVideoGachaType"/>.</summary>
    public int gacha_type { get; set; }

    /// <summary>Chance in percent that the offer is shown.</summary>
    public int appear_rate { get; set; }

    /// <summary>How many times the offer may be taken; the offer is hidden when it is 0 or less.</summary>
    public int limit_count { get; set; }

    /// <summary>The <c>GachaPriceEntity</c> row that the extra draw executes.</summary>
    public int gacha_price_id { get; set; }
}
