/*
 * Builds its world shape afresh on each read, from the node's transformed unit axes and half the
 * size.
 */
namespace Torvane0.Engine;

/// <summary>A rectangle that turns and scales with its node.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;

    internal override Shape Shape
    {
        get
        {
            var (across, up) = (InWorld(Vector2.UnitX), InWorld(Vector2.UnitY));
            // A node scaled to zero has no direction, so the X axis stands in.
            var axis = across.Normalized == Vector2.Zero ? Vector2.UnitX : across.Normalized;
            return new Shape(Center, axis, new Vector2(across.Length(), up.Length()) * Size / 2, Radius: 0);
        }
    }
}
