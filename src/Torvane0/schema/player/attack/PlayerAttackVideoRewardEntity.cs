namespace Torvane0.Database;

/// <summary>A video bonus of the mode: when it was last taken and when its effect was last applied.</summary>
public sealed class PlayerAttackVideoRewardEntity : CommonPlayerEntity
{
    /// <summary>The <see cref="RewardType"/> of the bonus.</summary>
    [Key] public int CellType;

    public long LastGotAt;
    public long LastAppliedAt;
}
