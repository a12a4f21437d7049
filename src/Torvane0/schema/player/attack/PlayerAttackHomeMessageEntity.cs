namespace Torvane0.Database;

/// <summary>When a hint of the attack home screen was shown.</summary>
public sealed class PlayerAttackHomeMessageEntity : CommonPlayerEntity
{
    [Key] public int MesssageId;
    public long LastShownAt;
}
