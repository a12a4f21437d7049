namespace Torvane0.Ingame;

/// <summary>Sets how long a change of camera takes: in the first person a turn has to keep up with the feet.</summary>
public sealed class CameraBlendController : Component
{
    private const float BlendTimeTPS = 0.6f;
    private const float BlendTimeFPS = 0.3f;

    protected override void OnStart()
    {
        var blender = GetComponent<CameraBlender>()!;
        this.EveryFrames(60, () => blender.BlendSeconds = Mode3DService.Instance.Mode == Mode3DType.FPS ? BlendTimeFPS : BlendTimeTPS);
    }
}
