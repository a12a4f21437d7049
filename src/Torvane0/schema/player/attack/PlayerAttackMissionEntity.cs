namespace Torvane0.Database;

/// <summary>A mission of the mode: counted progress and when its reward was taken.</summary>
public sealed class PlayerAttackMissionEntity : CommonPlayerEntity
{
    [Key] public int AttackMissionId;
    public int Progress;
    public long ReceivedAt;
}
