namespace Torvane0.Engine;

// x runs right, y up and z away from the viewer.
partial class Node
{
    private Vector3 _offset;
    private Vector3 _rotation;
    private Vector3 _scale = Vector3.One;
    private Matrix4x4 _localToWorld;
    private bool _isTransformStale = true;

    /// <summary>Where the pivot lies, measured from the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get => _offset + AnchorPoint.WithZ(0);
        set => SetTransform(ref _offset, value - AnchorPoint.WithZ(0));
    }

    /// <summary>Degrees about each axis, applied in the order z, x, y.</summary>
    public Vector3 LocalRotation
    {
        get => _rotation;
        set => SetTransform(ref _rotation, value);
    }

    /// <summary>Degrees anticlockwise in the plane of the screen.</summary>
    public float LocalAngle
    {
        get => _rotation.Z;
        set => LocalRotation = _rotation with { Z = value };
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set => SetTransform(ref _scale, value);
    }

    /// <summary>The world position.</summary>
    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    public ref readonly Matrix4x4 LocalToWorld
    {
        get
        {
            if (_isTransformStale)
            {
                _localToWorld = Parent is null ? LocalToParent() : LocalToParent() * Parent.LocalToWorld;
                _isTransformStale = false;
            }
            return ref _localToWorld;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    /// <summary>A node scaled to nothing maps every point to its origin.</summary>
    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(LocalToWorld, out var inverse) ? Vector3.Transform(world, inverse) : default;

    private Matrix4x4 LocalToParent()
    {
        var matrix = Matrix4x4.CreateScale(_scale);
        if (_rotation != default)
        {
            var radians = _rotation * Maths.DegreesToRadians;
            matrix *= Matrix4x4.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
        }
        matrix.Translation = LocalPosition;
        return matrix;
    }

    private void SetTransform(ref Vector3 field, Vector3 value)
    {
        if (field == value)
            return;
        field = value;
        InvalidateTransform();
    }

    private void InvalidateTransform()
    {
        // A child is only ever worked out after its parent, so everything under a stale node is stale already.
        if (_isTransformStale)
            return;
        _isTransformStale = true;
        foreach (var child in _children)
            child.InvalidateTransform();
    }
}
