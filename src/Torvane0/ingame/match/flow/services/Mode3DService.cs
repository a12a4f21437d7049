namespace Torvane0.Service;

/// <summary>The view mode in force, and the map's camera parameters.</summary>
public sealed class Mode3DService : Component
{
    private static readonly SceneRef<Mode3DService> Live = new();

    public TPSCameraParameters TPSCameraParameters;

    /// <summary>The match scene's own; elsewhere one is made on first use.</summary>
    public static Mode3DService Instance { get => Live.Value ??= Node.Create<Mode3DService>(); private set => Live.Value = value; }

    public Mode3DType Mode { get; set; }

    public bool IsNow => TPSCameraParameters.IsValid && Mode != Mode3DType.None;

    /// <summary>Whether something there stands between the camera and the player.</summary>
    public bool CanTransparent(Vector3 transformPosition) => Mode != Mode3DType.None
        && CommonService.CameraMain is { } camera
        && TPSCameraParameters.TransparentDistance > transformPosition.Y - camera.Node.Position.Y;

    protected override void OnCreate() => Instance = this;
}

/// <summary>How a map looks in the third- and first-person views. Angles are in degrees.</summary>
public struct TPSCameraParameters
{
    public float Tilt;
    public float VerticalFovForTPS;
    public float ObjectRotationY;
    public float ObjectScaleY_Up;
    public float ObjectScaleY_Left_Right;
    public float ObjectScaleY_Down;
    public float TransparentDistance;

    /// <summary>A mode that holds wherever the player stands, unless it is <see cref="Mode3DType.None"/>.</summary>
    public Mode3DType AlwaysModeType;

    public float VerticalFovFor2D;
    public bool IsValid;
}

public static class Mode3DTypeExtension
{
    public static Mode3DType GetNext(this Mode3DType mode) => mode == Mode3DType.FPS ? Mode3DType.None : mode + 1;

    /// <summary>In the 3D views a sprite stands on its bottom edge.</summary>
    public static Vector2 Pivot(this Mode3DType mode) => mode == Mode3DType.None ? Anchor.Center : Anchor.Bottom;
}
