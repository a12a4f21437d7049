namespace Torvane0.Engine;

/// <summary>
/// Lets the keyboard act as a finger on this touch surface: arrows and WASD drag it, Space presses and holds it.
/// Like a finger, the keys do nothing while the surface is hidden or covered.
/// </summary>
public sealed class KeyboardPad : Component
{
    private const float Reach = 96;

    /// <summary>From the rest point to the one that is used while a panel lies over the lower part of the screen.</summary>
    private static readonly Vector2 AbovePanel = new(160, 300);

    private static readonly List<KeyboardPad> Pads = [];
    private static KeyboardPad? _held;
    private static Vector2 _direction;

    /// <summary>Where on the screen the finger goes down. Keep it clear of buttons.</summary>
    public Vector2 RestPoint { get; set; } = new(320, 220);

    protected override void OnEnable() => Pads.Add(this);

    protected override void OnDisable() => Pads.Remove(this);

    internal static void Drive(Pointer finger, Vector2 direction, bool isSpaceHeld, bool spaceWentDown)
    {
        var (pad, point) = direction != Vector2.Zero || isSpaceHeld ? FindUncovered() : default;

        // Each change is a new gesture, so a floating pad starts from its centre and a hold starts afresh.
        if (pad == _held && direction == _direction && !spaceWentDown)
            return;

        (_held, _direction) = (pad, direction);
        finger.Release(null);
        if (pad is not null)
        {
            finger.Press(point, pad.Node);
            finger.Move(point + direction * Reach);
        }
    }

    private static (KeyboardPad? Pad, Vector2 Point) FindUncovered()
    {
        foreach (var pad in Pads)
        {
            if (HitTest.Reaches(pad.Node, pad.RestPoint))
                return (pad, pad.RestPoint);
            if (HitTest.Reaches(pad.Node, pad.RestPoint + AbovePanel))
                return (pad, pad.RestPoint + AbovePanel);
        }

        return default;
    }
}
