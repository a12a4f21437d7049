namespace Torvane0.Database;

/// <summary>The settings of a high-low gacha game.</summary>
public sealed class HighLowEntity : CommonMasterEntity
{
    /// <summary>The gacha term of the high-low game.</summary>
    public int gacha_term_id { get; set; }

    /// <summary>Comma list of draw counts by step.</summary>
    public string gacha_counts { get; set; } = "";
}
