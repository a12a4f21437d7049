namespace Torvane0.Database;

/// <summary>A prize of a scratch card.</summary>
public sealed class ScratchRewardEntity : CommonMasterEntity
{
    public int reward_group_id { get; set; }
    public int reward_type_int { get; set; }
    public string reward_params { get; set; } = "";

    /// <summary>How many times the prize can be won.</summary>
    public int max_win { get; set; }
}
