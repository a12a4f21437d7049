using Raylib_cs;

namespace Torvane0.Desktop;

/// <summary>
/// Notices a click that begins and ends between two polls, such as a tap on a touch pad. The window library keeps only a button's last
/// state, but every button event also overwrites its current gesture; so a gesture that no mouse can make is planted there first.
/// </summary>
internal static class ClickWitness
{
    private const Gesture Planted = Gesture.PinchIn;
    private const uint SetGestureEvent = 17;

    /// <summary>A button was let go during the poll, and it was none that had been seen held.</summary>
    public static bool SawClick =>
        Raylib.GetGestureDetected() is not (Planted or Gesture.Tap or Gesture.DoubleTap or Gesture.Hold or Gesture.Drag)
        && !Raylib.IsMouseButtonReleased(MouseButton.Right)
        && !Raylib.IsMouseButtonReleased(MouseButton.Middle);

    public static unsafe void Arm()
    {
        var plant = new AutomationEvent { Type = SetGestureEvent };
        plant.Params[0] = (int)Planted;
        Raylib.PlayAutomationEvent(plant);
    }
}
