/*
 * Each step picks the active virtual camera of the highest priority, advances it and writes its
 * pose to the node and the camera. With none active, or no camera on the node, everything stays as
 * it was.
 */
namespace Torvane0.Engine;

/// <summary>Moves the camera on its node to the live virtual camera, easing over from where it was whenever that changes.</summary>
public sealed class CameraBlender : Component
{
    private static readonly ActiveList<CameraBlender> All = new();

    private CameraPose _shown;
    private CameraPose _from;
    private float _elapsed;
    private float _duration;

    public float BlendSeconds { get; set; } = 0.5f;
    public VirtualCamera? Live { get; private set; }
    public bool IsBlending => _elapsed < _duration;

    internal static void StepAll()
    {
        foreach (var blender in All)
            blender.Step();
    }

    protected override void OnEnable() => All.Add(this);

    protected override void OnDisable() => All.Remove(this);

    private static VirtualCamera? Choose()
    {
        VirtualCamera? best = null;
        foreach (var candidate in VirtualCamera.Active)
        {
            // On equal priority the later one in the active list wins.
            if (best is null || candidate.Priority >= best.Priority)
                best = candidate;
        }
        return best;
    }

    private void Step()
    {
        if (Choose() is not { } chosen || GetComponent<Camera>() is not { } camera)
            return;
        // Starting from the pose last shown, even one in mid-blend, avoids a jump. The first live
        // camera gets a duration of 0 and so cuts in, as there is no earlier pose to leave.
        if (chosen != Live)
            (_from, _elapsed, _duration, Live) = (_shown, 0, Live is null ? 0 : BlendSeconds, chosen);

        _elapsed += Time.Delta;
        _shown = chosen.Advance();
        if (IsBlending)
            _shown = CameraPose.Lerp(_from, _shown, Noise.Ease(_elapsed / _duration));
        (Node.Position, Node.LocalRotation, camera.Lens) = (_shown.Position, _shown.Angles, _shown.Lens);
    }
}
