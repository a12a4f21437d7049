using System.Runtime.InteropServices;

namespace Torvane0.Engine;

/// <summary>Shows the world along its node's z axis. Its conversions need no window.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> Active = [];

    private readonly CameraView _view = new();

    /// <summary>The active camera of the lowest depth.</summary>
    public static Camera? Main => ByDepth() is [var first, ..] ? first : null;

    public Lens Lens { get; set; } = Lens.Perspective();

    public float FieldOfView
    {
        get => Lens.FieldOfView;
        set => Lens = Lens with { FieldOfView = value };
    }

    /// <summary>A camera of greater depth draws over the others.</summary>
    public int Depth { get; set; }

    /// <summary>One bit for each <see cref="Renderer.CullingLayer"/> that it draws.</summary>
    public int CullingMask { get; set; } = ~0;

    /// <summary>The main camera's fills the picture first.</summary>
    public Color Background { get; set; } = Color.Black;

    public CameraView View
    {
        get
        {
            _view.Refresh(Node.LocalToWorld, Lens);
            return _view;
        }
    }

    /// <summary>x and y run from 0 to 1 across the view; z is the distance in front of the camera.</summary>
    public Vector3 WorldToViewport(Vector3 world) => View.ToViewport(world);

    public Vector3 ViewportToWorld(Vector3 viewport) => View.ToWorld(viewport);

    public Vector3 WorldToScreen(Vector3 world) => WorldToViewport(world) * Screen.Size.WithZ(1);

    /// <summary>z is the distance in front of the camera; at 0 a perspective camera gives its own position.</summary>
    public Vector3 ScreenToWorld(Vector3 screen) => ViewportToWorld(screen / Screen.Size.WithZ(1));

    /// <summary>The point of the plane z = 0 under a screen point; none when that is sky.</summary>
    public Vector2? ScreenToGround(Vector2 screen) => Ground.Hit(ScreenToWorld(screen.WithZ(0)), ScreenToWorld(screen.WithZ(1)));

    internal static ReadOnlySpan<Camera> ByDepth()
    {
        // An insertion sort: it keeps equals in order, and there is hardly ever anything to move.
        var cameras = CollectionsMarshal.AsSpan(Active);
        for (int i = 1; i < cameras.Length; i++)
        {
            for (int j = i; j > 0 && cameras[j].Depth < cameras[j - 1].Depth; j--)
                (cameras[j], cameras[j - 1]) = (cameras[j - 1], cameras[j]);
        }
        return cameras;
    }

    internal static bool AnySees(Renderer renderer)
    {
        foreach (var camera in Active)
        {
            if (camera.Draws(renderer) && renderer.IsSeenFrom(camera.View))
                return true;
        }
        return false;
    }

    internal bool Draws(Renderer renderer) => (CullingMask >> renderer.CullingLayer & 1) != 0;

    protected override void OnEnable() => Active.Add(this);

    protected override void OnDisable() => Active.Remove(this);
}
