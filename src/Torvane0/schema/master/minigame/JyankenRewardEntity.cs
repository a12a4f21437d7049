namespace Torvane0.Database;

/// <summary>One win reward of an event.</summary>
public sealed class JyankenRewardEntity : CommonMasterEntity
{
    public int jyanken_id { get; set; }

    /// <summary>Number of wins at which the reward is earned.</summary>
    public int score { get; set; }

    public int item_type { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";
}
