/*
 * Places a virtual camera on a slanted line above and south of the player, shifted by a lead for
 * its direction. The angle and lens come from Mode3DService, read on each enabling and whenever
 * CameraManager applies new parameters.
 */
namespace Torvane0.Ingame;

/// <summary>A tilted view from the south that shows more of the way that the player faces.</summary>
public sealed class ModeTPSCameraController(Direction direction) : Component
{
    private const float Distance = 7.5f;

    private readonly VirtualCamera _camera = new() { Damping = 0.4f };

    public Direction Direction => direction;

    private Vector3 Lead => direction switch
    {
        Direction.Up => new(0.5f, 1.5f, 0),
        Direction.Left => new(-0.3f, 1, 0),
        Direction.Right => new(1.3f, 1, 0),
        _ => new(0.5f, 0, 0),
    };

    public void ApplyCameraParams()
    {
        var parameters = Mode3DService.Instance.TPSCameraParameters;
        var (sin, cos) = MathF.SinCos(parameters.Tilt * Maths.DegreesToRadians);
        Node.LocalRotation = new Vector3(-parameters.Tilt, 0, 0);
        _camera.FieldOfView = parameters.VerticalFovForTPS;
        // With a tilt of 49, facing Up, this gives about (0.5, 1.5 - 5.66, -4.92). A tilt of 0
        // would hang it straight above.
        _camera.FollowOffset = Lead - new Vector3(0, sin, cos) * Distance;
    }

    protected override Node Layout() => new Node().With(_camera);

    protected override void OnEnable()
    {
        // Set here because the player may not exist yet when the camera is built.
        _camera.Follow = ThisMatch.Me;
        ApplyCameraParams();
    }
}
