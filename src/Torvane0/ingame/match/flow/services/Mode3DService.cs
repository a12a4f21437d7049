namespace Torvane0.Service;

/// <summary>The view mode in force, and the map's camera parameters.</summary>
public sealed class Mode3DService : Component
{
    private const float HidingRows = 2;

    private static readonly SceneRef<Mode3DService> Live = new();

    public TPSCameraParameters TPSCameraParameters;

    /// <summary>The match scene's own; elsewhere one is made on first use.</summary>
    public static Mode3DService Instance { get => Live.Value ??= Node.Create<Mode3DService>(); private set => Live.Value = value; }

    public Mode3DType Mode { get; set; }

    public bool IsNow => TPSCameraParameters.IsValid && Mode != Mode3DType.None;

    /// <summary>Whether something there stands between the camera and the player.</summary>
    public bool CanTransparent(Vector3 transformPosition) => Mode != Mode3DType.None
        && CommonService.CameraMain is { } camera
        && (TPSCameraParameters.TransparentDistance > transformPosition.Y - camera.Node.Position.Y || HidesPlayer(transformPosition));

    protected override void OnCreate() => Instance = this;

    // The camera falls back when the player turns south, so its distance alone would spare the wall right before him.
    private bool HidesPlayer(Vector3 position) => TPSCameraParameters.TransparentDistance > 0
        && ThisMatch.Me is { } me
        && me.Node.Position.Y - position.Y is > 0 and < HidingRows;
}
