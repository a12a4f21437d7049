/*
 * Turns queued raw input into events and into state that can be polled for one step. Step clears
 * the previous step's edges and pinch, applies input until an edge would repeat, drives the key
 * finger from the resulting keys, and then refreshes hover. Mouse and KeyFinger are separate
 * pointers, of which polling sees one at a time through Finger.
 */
namespace Torvane0.Engine;

/// <summary>
/// The touches and keys of this step. The mouse is a finger, and so are the steering keys (see <see cref="KeyboardPad"/>).
/// </summary>
public static partial class Input
{
    private const float PinchRadius = 120;
    private const float PinchPerNotch = 6;

    private static bool _isMouseInside;
    private static float _pinch;

    public static InputQueue Queue { get; } = new();

    /// <summary>One finger, or two in a step in which the wheel pinches.</summary>
    public static int TouchCount => _pinch != 0 ? 2 : Finger.IsDown || Finger.WentUp ? 1 : 0;

    public static Vector2 PointerPosition => Mouse.Position;

    public static bool IsPointerHeld => Mouse.IsDown;

    private static Pointer Mouse { get; set; } = new();

    private static Pointer KeyFinger { get; set; } = new();

    /// <summary>
    /// The key finger also wins in the step in which it lifts, so that its Ended touch is reported.
    /// </summary>
    private static Pointer Finger => KeyFinger.IsDown || KeyFinger.WentUp ? KeyFinger : Mouse;

    public static Touch GetTouch(int index)
    {
        var outwards = index == 0 ? -Vector2.UnitX : Vector2.UnitX;
        // One notch gives a _pinch of 6: the touches lie 120 left and right of the mouse and each
        // moves 6 outwards. A negative pinch moves them inwards.
        return _pinch == 0 ? Finger.Touch : new Touch(Mouse.Position + outwards * PinchRadius, outwards * _pinch, TouchPhase.Moved);
    }

    /// <summary>Applies the queued input and raises its events.</summary>
    internal static void Step()
    {
        Mouse.BeginStep();
        KeyFinger.BeginStep();
        BeginKeyStep();
        _pinch = 0;

        // A second edge waits for the next step, so that code which polls sees even the briefest tap.
        while (Queue.Pending.TryPeek(out var next) && !RepeatsAnEdge(next))
            Log.Guard(Queue.Pending.Dequeue(), Apply);

        // Focus makes all three inputs zero or false, which lifts the key finger.
        KeyboardPad.Drive(KeyFinger, Steering, IsKeyHeld(Key.Space), KeyWentDown(Key.Space));
        Mouse.Hover(_isMouseInside ? HitTest.At(Mouse.Position) : null);
    }

    internal static void Reset()
    {
        Queue.Pending.Clear();
        ReleaseAll();
        (Mouse, KeyFinger, _isMouseInside) = (new(), new(), false);
    }

    /// <summary>
    /// When a down and an up arrive together, the down is applied and the up stays at the head of
    /// the queue, holding back all that follows, so the order is kept.
    /// </summary>
    private static bool RepeatsAnEdge(RawInput input) => input.Kind switch
    {
        RawInputKind.PointerDown or RawInputKind.PointerUp => Mouse.WentDown || Mouse.WentUp,
        RawInputKind.KeyUp => KeyWentDown(input.Key),
        _ => false,
    };

    private static void Apply(RawInput input)
    {
        switch (input.Kind)
        {
            case RawInputKind.PointerMove:
                _isMouseInside = true;
                Mouse.Move(input.Value);
                break;
            case RawInputKind.PointerDown:
                Press(input.Value);
                break;
            case RawInputKind.PointerUp:
                Mouse.Move(input.Value);
                Mouse.Release(HitTest.At(input.Value));
                break;
            case RawInputKind.PointerLeave:
                _isMouseInside = false;
                break;
            case RawInputKind.Wheel:
                _pinch += Mouse.Scroll(input.Value.Y, HitTest.At(Mouse.Position)) ? 0 : input.Value.Y * PinchPerNotch;
                break;
            case RawInputKind.ReleaseAll:
                ReleaseAll();
                break;
            default:
                ApplyKeyboard(input);
                break;
        }
    }

    private static void Press(Vector2 position)
    {
        // Ends a press whose release never came, without a click.
        Mouse.Release(null);
        var hit = HitTest.At(position);
        // Focus is dropped before the press is sent, so a handler that takes it in OnPointerDown
        // keeps it.
        if (Focus is Component focused && !HitTest.Reaches(focused.Node, position))
            Focus = null;

        Mouse.Press(position, hit);
    }

    private static void ReleaseAll()
    {
        HeldKeys.Clear();
        Focus = null;
        Mouse.Release(null);
    }
}
