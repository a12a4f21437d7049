namespace Torvane0.Database;

/// <summary>The reward of one stamp cell.</summary>
public sealed class GachaStampDetailEntity : CommonMasterEntity
{
    /// <summary>Reward type (the <c>RewardType</c> numbering).</summary>
    public int item_type { get; set; }

    /// <summary>Comma list of reward parameters; the first element is the reward value.</summary>
    public string item_params { get; set; } = "";
}
