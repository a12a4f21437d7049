namespace Torvane0.Engine;

/// <summary>A collider in the world: a turned box with no radius, or a circle with no half size.</summary>
/// <param name="Axis">The unit direction of the box's own x.</param>
internal readonly record struct Shape(Vector2 Center, Vector2 Axis, Vector2 HalfSize, float Radius)
{
    public Rect Bounds
    {
        get
        {
            var reach = new Vector2(ReachAlong(Vector2.UnitX), ReachAlong(Vector2.UnitY));
            return new Rect(Center - reach, reach * 2);
        }
    }

    public Vector2 CrossAxis => new(-Axis.Y, Axis.X);

    public bool Overlaps(in Shape other)
    {
        if (other.Radius > 0)
            return DistanceTo(other.Center) <= other.Radius;
        if (Radius > 0)
            return other.DistanceTo(Center) <= Radius;
        return MeetsAlong(Axis, other) && MeetsAlong(CrossAxis, other)
            && MeetsAlong(other.Axis, other) && MeetsAlong(other.CrossAxis, other);
    }

    /// <summary>How far a ray with a unit direction goes before it is inside; none when it misses.</summary>
    public float? Cast(Vector2 origin, Vector2 direction)
    {
        var (from, along) = (ToLocal(origin - Center), ToLocal(direction));
        float enter, leave;
        if (Radius > 0)
        {
            float nearest = -Vector2.Dot(from, along);
            float halfChord = MathF.Sqrt(Radius * Radius - (from + along * nearest).LengthSquared());
            (enter, leave) = (nearest - halfChord, nearest + halfChord);
        }
        else
        {
            var (low, high) = ((-HalfSize - from) / along, (HalfSize - from) / along);
            var (first, last) = (Vector2.Min(low, high), Vector2.Max(low, high));
            (enter, leave) = (MathF.Max(first.X, first.Y), MathF.Min(last.X, last.Y));
        }
        return enter <= leave && leave >= 0 ? MathF.Max(enter, 0) : null;
    }

    private Vector2 ToLocal(Vector2 offset) => new(Vector2.Dot(offset, Axis), Vector2.Dot(offset, CrossAxis));

    private float DistanceTo(Vector2 point) => Vector2.Max(Vector2.Abs(ToLocal(point - Center)) - HalfSize, Vector2.Zero).Length() - Radius;

    private float ReachAlong(Vector2 direction) => Vector2.Dot(Vector2.Abs(ToLocal(direction)), HalfSize) + Radius;

    private bool MeetsAlong(Vector2 direction, in Shape other) =>
        MathF.Abs(Vector2.Dot(other.Center - Center, direction)) <= ReachAlong(direction) + other.ReachAlong(direction);
}
