namespace Torvane0.Engine;

/// <summary>
/// A body of unit mass that falls, and that solid colliders stop. It never turns, slides without friction and does not bounce.
/// Moving its node puts it there at once.
/// </summary>
public sealed class RigidBody : Body
{
    public const float Gravity = -9.81f;

    internal static readonly List<RigidBody> Active = [];

    private Vector2 _force;

    public Vector2 Velocity { get; set; }

    public float GravityScale { get; set; } = 1;

    /// <summary>It keeps its velocity, whatever pushes it or is in its way.</summary>
    public bool IsKinematic { get; set; }

    /// <summary>It stays where it is and loses its velocity.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Bodies that share a group above 0 pass through each other. Set it before the first step.</summary>
    public short Group { get; init; }

    internal bool IsDynamic => !IsKinematic && !IsFrozen;

    public void AddImpulse(Vector2 impulse) => Velocity += IsDynamic ? impulse : Vector2.Zero;

    /// <summary>Acts during the next step.</summary>
    public void AddForce(Vector2 force) => _force += force;

    internal void Accelerate(float seconds)
    {
        AddImpulse((_force + new Vector2(0, Gravity * GravityScale)) * seconds);
        _force = Vector2.Zero;
        if (IsFrozen)
            Velocity = Vector2.Zero;
    }

    protected override void OnEnable() => Active.Add(this);

    protected override void OnDisable() => Active.Remove(this);
}
