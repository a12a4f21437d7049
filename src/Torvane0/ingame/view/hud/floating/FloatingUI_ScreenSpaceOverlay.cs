namespace Torvane0.Ingame;

/// <summary>A HUD element that hangs over an object of the field and goes with it. Overrides of its hooks call the base.</summary>
public abstract class FloatingUI_ScreenSpaceOverlay : BaseRefresher
{
    private const float CellCentre = 0.5f;
    private const float LiftIn3D = 0.2f;
    private const float NearestIn3D = 1;
    private const float FarthestIn3D = 13;
    private static readonly Vector3 OffScreen = new(-4 * Screen.Width, 0, 0);

    /// <summary>From the followed object, in world units.</summary>
    public Vector3 Offset { get; set; }

    public Component? Followed { get; set; }

    public bool IsInited => Followed.IsAlive;

    public abstract bool IsActive();

    public override void Refresh()
    {
        if (IsInited)
            SetActive(IsActive());
        else
            Node.Destroy();
    }

    protected override void OnUpdate()
    {
        if (!IsInited)
            Node.Destroy();
    }

    // Any earlier in the step, it would trail behind its object while the view scrolls.
    protected override void OnCamerasMoved()
    {
        if (Followed.IsAlive && CommonService.CameraMain is { } camera)
            Node.Position = Mode3DService.Instance.IsNow ? PlaceIn3D(camera, Followed.Node) : PlaceIn2D(camera, Followed.Node);
    }

    private Vector3 PlaceIn2D(Camera camera, Node target) => camera.WorldToScreen(target.Position + Offset) with { Z = 0 };

    // Things stand upright there, so the height is measured up the screen instead of along the floor.
    private Vector3 PlaceIn3D(Camera camera, Node target)
    {
        var point = camera.WorldToScreen(target.Position + Offset with { Y = CellCentre } + camera.View.Up * (Offset.Y + LiftIn3D));
        return point.Z is > NearestIn3D and < FarthestIn3D ? point with { Z = 0 } : OffScreen;
    }
}
