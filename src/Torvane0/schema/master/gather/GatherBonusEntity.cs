namespace Torvane0.Database;

/// <summary>The bonus that one skin gives within a group, by how many copies the player owns.</summary>
public sealed class GatherBonusEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>The skin (for the attack mode: the attack-mode monster id).</summary>
    public int skin_id { get; set; }

    /// <summary>Comma list of owned-count thresholds in ascending order.</summary>
    public string owned_counts { get; set; } = "";

    /// <summary>Comma list of bonus rates in percent, one per threshold.</summary>
    public string rate_values { get; set; } = "";
}
