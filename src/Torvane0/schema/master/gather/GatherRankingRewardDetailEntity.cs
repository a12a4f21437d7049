namespace Torvane0.Database;

/// <summary>One ranking reward.</summary>
public sealed class GatherRankingRewardDetailEntity : CommonMasterEntity
{
    public int item_type { get; set; }

    /// <summary>Comma list of reward parameters.</summary>
    public string item_params { get; set; } = "";
}
