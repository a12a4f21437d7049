/*
 * Keeps the character's tuning and changing state in one immutable value, which the player
 * replaces by a modified copy.
 */
namespace Torvane0.Jump;

public enum DirectionType
{
    None,
    Left,
    Right,
}

/// <summary>The state of the jumping character.</summary>
public readonly record struct JumpPlayerData(float JumpForceScale, float MoveSpeedScale, float GravityScale)
{
    public DirectionType DirectionType { get; init; }

    public float MaxReachY { get; init; }

    public bool IsDead { get; init; }

    /// <summary>
    /// Breaking floors compare this collider's node with their own to know when they were bounced
    /// on.
    /// </summary>
    public Collider? LastJumpCollider { get; init; }

    public float InvincibleRemainTime { get; init; }

    public bool CanDecreaseInvincibleRemainTime { get; init; }
}
