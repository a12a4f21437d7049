namespace Torvane0.Engine;

/// <summary>
/// A point of view that a <see cref="CameraBlender"/> can take: the active one of the highest priority, the latest among equals.
/// </summary>
public sealed class VirtualCamera : Component
{
    internal static readonly List<VirtualCamera> Active = [];

    private Node? _followed;

    public int Priority { get; set; }
    public Lens Lens { get; set; } = Lens.Perspective();

    public float FieldOfView
    {
        get => Lens.FieldOfView;
        set => Lens = Lens with { FieldOfView = value };
    }

    /// <summary>The node keeps to this one's position plus <see cref="FollowOffset"/>.</summary>
    public Node? Follow { get; set; }
    public Vector3 FollowOffset { get; set; } = new(0, 0, -10);

    /// <summary>Seconds in which it all but catches up; 0 follows rigidly.</summary>
    public float Damping { get; set; }

    /// <summary>Turns the view to this node, in place of the own node's rotation.</summary>
    public Node? LookAt { get; set; }
    public Vector3 LookAtOffset { get; set; }

    /// <summary>What is up while looking at something. Things stand on a map towards -z.</summary>
    public Vector3 Up { get; set; } = -Vector3.UnitZ;

    /// <summary>The view of the plane z = 0 is kept inside this collider's bounds.</summary>
    public Collider? Confiner { get; set; }

    internal CameraPose Advance()
    {
        if (Follow.IsAlive)
            KeepUpWith(Follow);
        var position = Node.GetComponent<ICameraExtension>()?.AdjustPosition(Node.Position) ?? Node.Position;
        var pose = new CameraPose(Confine(position), Aim(), Lens);
        return Node.GetComponent<CameraNoise>() is { IsActiveAndEnabled: true } noise ? noise.Disturb(pose) : pose;
    }

    protected override void OnEnable()
    {
        _followed = null;
        Active.Add(this);
    }

    protected override void OnDisable() => Active.Remove(this);

    private void KeepUpWith(Node target)
    {
        const float LeftAfterDamping = 0.01f;
        float lag = Damping > 0 && target == _followed ? MathF.Pow(LeftAfterDamping, Time.Delta / Damping) : 0;
        Node.Position = Vector3.Lerp(target.Position + FollowOffset, Node.Position, lag);
        _followed = target;
    }

    private Vector3 Confine(Vector3 position)
    {
        if (!Confiner.IsAlive)
            return position;
        var area = Confiner.Bounds;
        var slack = Vector2.Max(area.Size / 2 - Lens.HalfSizeAt(-position.Z), Vector2.Zero);
        return Vector2.Clamp(position.XY, area.Center - slack, area.Center + slack).WithZ(position.Z);
    }

    private Quaternion Aim()
    {
        var forward = LookAt.IsAlive ? LookAt.Position + LookAtOffset - Node.Position : default;
        if (Vector3.Cross(forward, Up).LengthSquared() > 1e-8f)
            return Quaternion.CreateFromRotationMatrix(Matrix4x4.CreateWorld(default, -forward, Up));
        return Matrix4x4.Decompose(Node.LocalToWorld, out _, out var rotation, out _) ? rotation : Quaternion.Identity;
    }
}
