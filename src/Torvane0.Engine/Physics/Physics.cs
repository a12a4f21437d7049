namespace Torvane0.Engine;

public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);

/// <summary>Questions about the active colliders.</summary>
public static class Physics
{
    /// <summary>The nearest collider along a ray, of the layers whose bits are in the mask.</summary>
    public static RayHit? Raycast(Vector2 origin, Vector2 direction, float maxDistance = float.MaxValue, int layerMask = ~0)
    {
        direction = direction.Normalized;
        if (direction == Vector2.Zero)
            return null;
        RayHit? nearest = null;
        foreach (var collider in Collider.Active)
        {
            if ((layerMask >> collider.Layer & 1) != 0 && collider.Shape.Cast(origin, direction) is { } distance && distance <= maxDistance)
                (nearest, maxDistance) = (new RayHit(collider, origin + direction * distance, distance), distance);
        }
        return nearest;
    }
}
