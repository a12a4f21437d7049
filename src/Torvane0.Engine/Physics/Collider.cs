namespace Torvane0.Engine;

/// <summary>
/// A flat shape on a node. Two report an overlap when at least one is a trigger and at least one has a <see cref="Body"/>.
/// One that is no trigger is solid to a <see cref="RigidBody"/>.
/// </summary>
public abstract class Collider : Component
{
    internal static readonly List<Collider> Active = [];

    public bool IsTrigger { get; set; } = true;

    /// <summary>The centre, in the node's own space.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>From 0 to 31, for the masks of ray casts.</summary>
    public int Layer { get; set; }

    public string Tag => Node.Tag;

    /// <summary>The body on this node or the nearest above it.</summary>
    public Body? Body => GetComponentInParent<Body>();

    /// <summary>The box round it, in the world.</summary>
    public Rect Bounds => Shape.Bounds;

    internal abstract Shape Shape { get; }

    private protected Vector2 Center => Node.ToWorld(Offset.WithZ(0)).XY;

    private protected Vector2 InWorld(Vector2 direction) => Vector3.TransformNormal(direction.WithZ(0), Node.LocalToWorld).XY;

    protected override void OnEnable() => Active.Add(this);

    protected override void OnDisable() => Active.Remove(this);
}
