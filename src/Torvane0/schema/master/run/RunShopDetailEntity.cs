namespace Torvane0.Database;

/// <summary>An item of the running game's shop.</summary>
public sealed class RunShopDetailEntity : CommonMasterEntity
{
    public int group_id { get; set; }

    /// <summary>Reward type (<c>RewardType</c>); a value outside 0..50 counts as none.</summary>
    public int item_type { get; set; }

    /// <summary>Reward value (skin id, count …).</summary>
    public int item_value { get; set; }

    /// <summary>Price in run coins.</summary>
    public int cost { get; set; }

    /// <summary>How many times the item can be bought in the season.</summary>
    public int purchase_limit { get; set; }

    /// <summary>Description text of the item.</summary>
    public string description { get; set; } = "";

    /// <summary>Above 0: the item is listed only after the item right before it (id − 1) is sold out.</summary>
    public int is_dependent { get; set; }
}
