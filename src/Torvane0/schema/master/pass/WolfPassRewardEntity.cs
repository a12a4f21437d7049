namespace Torvane0.Database;

/// <summary>One reward of a track.</summary>
public sealed class WolfPassRewardEntity : CommonMasterEntity
{
    /// <summary>The season's <c>free_reward_table_id</c> or <c>premium_reward_table_id</c>.</summary>
    public int table_id { get; set; }

    /// <summary>0-based index of the level step that grants it.</summary>
    public int reward_order { get; set; }

    public int item_type { get; set; }

    /// <summary>Comma list of reward parameters.</summary>
    public string item_params { get; set; } = "";
}
