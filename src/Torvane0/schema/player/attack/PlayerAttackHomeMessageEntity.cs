namespace Torvane0.Database;

/// <summary>A home-screen message of the mode and when it was last shown (the field is spelled with three s).</summary>
public sealed class PlayerAttackHomeMessageEntity : CommonPlayerEntity
{
    [Key] public int MesssageId;
    public long LastShownAt;
}
