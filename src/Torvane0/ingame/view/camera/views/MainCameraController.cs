namespace Torvane0.Ingame;

/// <summary>The top-down view for a plain camera on the same node, where there is no rig.</summary>
public sealed class MainCameraController : TopDownCamera
{
    public Camera CameraMain => field ??= GetComponent<Camera>()!;

    protected override Lens Lens
    {
        get => CameraMain.Lens;
        set => CameraMain.Lens = value;
    }
}
