/*
 * Caches the axes and view extents of a pose and lens for visibility tests and viewport
 * conversions. Refresh must run before the rest is used, and recomputes only on a change. The half
 * size of the view at distance z is taken as _halfSize + _spread * z, which serves lenses with and
 * without perspective.
 */
namespace Torvane0.Engine;

/// <summary>Where a camera stands and what it can see from there.</summary>
public sealed class CameraView
{
    private Matrix4x4 _pose;
    private Vector2 _halfSize;
    private Vector2 _spread;
    private Vector2 _slant;

    public Lens Lens { get; private set; }
    public Vector3 Position { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector3 Forward { get; private set; }
    public Matrix4x4 ViewProjection { get; private set; }

    /// <summary>How far in front of the camera a point lies.</summary>
    public float DistanceTo(Vector3 point) => Vector3.Dot(point - Position, Forward);

    /// <summary>Whether any of a sphere may be in view.</summary>
    public bool Sees(Vector3 center, float radius)
    {
        var local = ToLocal(center);
        // The sides lean outwards, so a sphere touches one from further off than its radius: with
        // a spread of 0.75 the slant is 1.25, and a radius of 2 reaches 2.5 sideways.
        var reach = _halfSize + _spread * local.Z + _slant * radius;
        return MathF.Abs(local.X) <= reach.X && MathF.Abs(local.Y) <= reach.Y && local.Z + radius >= 0 && local.Z - radius <= Lens.Far;
    }

    internal Vector3 ToViewport(Vector3 world)
    {
        var local = ToLocal(world);
        var half = _halfSize + _spread * local.Z;
        // The view can shrink to a point at the camera itself, where dividing would fail.
        // Otherwise x = 2 with a half width of 4 gives 0.75, which ToWorld turns back into 2.
        return (half.Y == 0 ? Vector2.Zero : local.XY / half / 2 + new Vector2(0.5f)).WithZ(local.Z);
    }

    internal Vector3 ToWorld(Vector3 viewport)
    {
        var offset = (viewport.XY * 2 - Vector2.One) * (_halfSize + _spread * viewport.Z);
        return Position + Right * offset.X + Up * offset.Y + Forward * viewport.Z;
    }

    internal void Refresh(in Matrix4x4 pose, Lens lens)
    {
        if (pose == _pose && lens == Lens)
            return;
        (_pose, Lens, Position) = (pose, lens, pose.Translation);
        Forward = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitZ, pose));
        Up = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitY, pose));
        // The axes have unit length whatever the node's scale, so ToLocal can measure world
        // distances with plain dot products.
        Right = Vector3.Cross(Up, Forward);
        ViewProjection = Matrix4x4.CreateLookToLeftHanded(Position, Forward, Up) * lens.Projection;
        _halfSize = lens.HalfSizeAt(0);
        _spread = lens.HalfSizeAt(1) - _halfSize;
        _slant = Vector2.SquareRoot(Vector2.One + _spread * _spread);
    }

    private Vector3 ToLocal(Vector3 world)
    {
        var offset = world - Position;
        return new Vector3(Vector3.Dot(offset, Right), Vector3.Dot(offset, Up), Vector3.Dot(offset, Forward));
    }
}
