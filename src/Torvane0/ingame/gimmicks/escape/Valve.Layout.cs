/*
 * Draws the valve as a body with a wheel in six poses, plus a completed picture. Turn raises the
 * handle's Rotation, and HandleAnimator shows the pose it falls on: at 130, 130 / 360 * 6 gives
 * pose 2.
 */
namespace Torvane0.Ingame.Gimmick;

partial class Valve
{
    private const int WheelPoses = 6;
    private const float SpokeAngle = 90;
    private const float DegreesPerFrame = 12;

    private SpriteRenderer _spriteDefault = null!;
    private SpriteRenderer _spriteCompleted = null!;
    private HandleAnimator _handle = null!;

    protected override Node Layout()
    {
        Node[] poses = [.. Enumerable.Range(0, WheelPoses).Select(Wheel)];
        return new Node("",
            _spriteDefault = GimmickArt.Upright("gimmick_valve").Holding(poses).With(_handle = new HandleAnimator(poses)),
            _spriteCompleted = GimmickArt.Upright("gimmick_valve_completed").Hidden());
    }

    private static Node Wheel(int pose)
    {
        var wheel = GimmickArt.Piece("gimmick_valve_wheel", 0, 1.46f, lift: 1).Node;
        // Six poses split a quarter turn into steps of 15 degrees, so pose 2 lies at -30. At 12
        // degrees a call, Turn reaches the next pose after 5 calls.
        wheel.LocalAngle = -SpokeAngle * pose / WheelPoses;
        return wheel;
    }
}
