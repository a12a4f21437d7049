namespace Torvane0.Engine;

/// <summary>A circle, scaled by the larger of its node's axes.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    internal override Shape Shape =>
        new(Center, Vector2.UnitX, Vector2.Zero, Radius * MathF.Max(InWorld(Vector2.UnitX).Length(), InWorld(Vector2.UnitY).Length()));
}
