namespace Torvane0.Database;

/// <summary>One score reward.</summary>
public sealed class JumpRewardEntity : CommonMasterEntity
{
    public int reward_group_id { get; set; }

    /// <summary>A <see cref="JumpRewardRuleType"/>.</summary>
    public int rule_type_int { get; set; }

    /// <summary>Score to reach; a reward is granted when the old value is below <c>score</c> and the new value is at or above it.</summary>
    public int score { get; set; }

    public int reward_type_int { get; set; }
    public string reward_params { get; set; } = "";
}
