/*
 * Turns the held arrow keys into one grid facing; when several are held, the first of right, left,
 * up, down wins.
 */
namespace Torvane0.Utils.KeyInputUtil;

/// <summary>Steering with the arrow keys.</summary>
public static class KeyInputExtension
{
    public static Direction GetKeyDirection() =>
        Input.IsKeyHeld(Key.Right) ? Direction.Right
        : Input.IsKeyHeld(Key.Left) ? Direction.Left
        : Input.IsKeyHeld(Key.Up) ? Direction.Up
        : Input.IsKeyHeld(Key.Down) ? Direction.Down
        : Direction.None;
}
