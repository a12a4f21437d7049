namespace Torvane0.Database;

/// <summary>One prize of the box gacha.</summary>
public sealed class GatherGachaDetailEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>How many of this prize the box holds; rows with 0 or less are not listed.</summary>
    public int count { get; set; }

    /// <summary>Reward type (<c>RewardType</c>; 2 is a skin, the box's headline prize).</summary>
    public int item_type { get; set; }

    /// <summary>Comma list; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";
}
