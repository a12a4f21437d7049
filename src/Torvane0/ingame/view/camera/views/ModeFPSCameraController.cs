/*
 * Holds one virtual camera to a fixed direction by making it look at a point just ahead of its own
 * node. That point moves with the node, so the direction stays the same wherever the parent
 * carries it.
 */
namespace Torvane0.Ingame;

/// <summary>The view from the player's eyes in one direction. It rides on the <see cref="ModeFPSCameraManager"/>.</summary>
public sealed class ModeFPSCameraController(Direction direction) : Component
{
    private const float FieldOfView = 100;
    private const float Droop = 0.3f;

    public Direction Direction => direction;

    protected override Node Layout()
    {
        var forward = direction switch
        {
            Direction.Up => Vector3.UnitY,
            Direction.Down => -Vector3.UnitY,
            Direction.Left => -Vector3.UnitX,
            _ => Vector3.UnitX,
        };
        // Z grows towards the floor, so 0.3 down for 1 ahead tilts the view down by about 17
        // degrees.
        var eye = new Node();
        return eye.With(new VirtualCamera
        {
            Lens = Lens.Perspective(FieldOfView) with { Near = 0.1f },
            LookAt = eye,
            LookAtOffset = forward with { Z = Droop },
        });
    }
}
