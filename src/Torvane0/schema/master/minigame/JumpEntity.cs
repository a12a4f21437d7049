namespace Torvane0.Database;

/// <summary>A reward term of the jumping game.</summary>
public sealed class JumpEntity : CommonUnlockEntity
{
    /// <summary>Comma list of the <c>JumpRewardEntity</c> groups in force during the term.</summary>
    public string reward_group_ids { get; set; } = "";
}
