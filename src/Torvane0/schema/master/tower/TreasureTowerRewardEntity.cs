namespace Torvane0.Database;

/// <summary>A floor reward.</summary>
public sealed class TreasureTowerRewardEntity : CommonMasterEntity
{
    public int item_type { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";
}
