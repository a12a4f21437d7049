namespace Torvane0.Database;

/// <summary>One reward of an event's reward track.</summary>
public class GatherRewardEntity : CommonMasterEntity
{
    public int gather_id { get; set; }

    /// <summary>Event progress at which the reward is earned.</summary>
    public int score { get; set; }

    /// <summary>Above 0: featured in the event's main popup.</summary>
    public int is_pick_up { get; set; }

    public int item_type { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";
}
