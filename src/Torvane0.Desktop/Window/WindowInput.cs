/*
 * Pumps the window's events once per poll and compares the new state with what the last poll left
 * in the fields, so that changes become queued input. The click witness must be armed before the
 * events are pumped and asked afterwards. Loss of focus is queued first, then pointer, text and
 * keys.
 */
using System.Numerics;
using Raylib_cs;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Reads the window's events and queues them as the engine's raw input.</summary>
internal sealed class WindowInput
{
    /// <summary>
    /// Several native keys may share one engine key, as both Enter keys do; each still has its own
    /// held state.
    /// </summary>
    private static readonly (KeyboardKey Native, Key Key)[] Keys =
    [
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down), (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.W, Key.W), (KeyboardKey.A, Key.A), (KeyboardKey.S, Key.S), (KeyboardKey.D, Key.D), (KeyboardKey.V, Key.V),
        (KeyboardKey.Space, Key.Space), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Tab, Key.Tab), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.LeftControl, Key.Control), (KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.LeftSuper, Key.Control), (KeyboardKey.RightSuper, Key.Control),
    ];

    /// <summary>
    /// Runs parallel to Keys: the same index means the same native key.
    /// </summary>
    private readonly bool[] _isHeld = new bool[Keys.Length];
    private Vector2 _pointer;
    private bool _isPressed;
    private bool _wasInside;
    private bool _wasFocused;

    public void Poll()
    {
        ClickWitness.Arm();
        Raylib.PollInputEvents();
        ReadFocus();
        ReadPointer();
        ReadText();
        ReadKeys();
    }

    private static void ReadText()
    {
        // Zero means the queue is empty. A code point above U+FFFF becomes a pair of chars.
        while (Raylib.GetCharPressed() is > 0 and var character)
            Input.Queue.Text(char.ConvertFromUtf32(character));
    }

    private void ReadFocus()
    {
        bool isFocused = Raylib.IsWindowFocused();
        // Only the change queues a release, not every poll without focus.
        if (_wasFocused && !isFocused)
            Input.Queue.ReleaseAll();
        _wasFocused = isFocused;
    }

    private void ReadPointer()
    {
        // The y axis turns over: in a 640 x 1136 window the top left corner becomes (0, 1136).
        var position = Letterbox.ToScreen(Raylib.GetMousePosition(), Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        bool isInside = Raylib.IsCursorOnScreen();
        bool isPressed = Raylib.IsMouseButtonDown(MouseButton.Left);
        // Compared in screen units, so resizing the window can count as a move.
        if (position != _pointer)
            Input.Queue.PointerMove(position);

        // Tested before the click witness, so that the end of a press already seen is not taken
        // for a new click.
        if (_isPressed && !isPressed)
        {
            Input.Queue.PointerUp(position);
        }
        else if (!_isPressed && (isPressed || ClickWitness.SawClick) && Screen.SafeArea.Contains(position))
        {
            Input.Queue.PointerDown(position);
            // The click was over before this poll, so its release follows at once; _isPressed
            // stays false and no second release comes later.
            if (!isPressed)
                Input.Queue.PointerUp(position);
        }

        if (_wasInside && !isInside && !isPressed)
            Input.Queue.PointerLeave();
        if (Raylib.GetMouseWheelMoveV().Y is not 0 and var notches)
            Input.Queue.Wheel(notches);
        (_pointer, _isPressed, _wasInside) = (position, isPressed, isInside);
    }

    private void ReadKeys()
    {
        // Presses come from the queue, which keeps their order and also has those that were over before this poll.
        while (Raylib.GetKeyPressed() is > 0 and var pressed)
        {
            for (int i = 0; i < Keys.Length; i++)
            {
                if (Keys[i].Native != (KeyboardKey)pressed)
                    continue;
                // A key tapped between polls is marked here and found up in the loop below, so
                // both its down and its up are queued in this poll.
                _isHeld[i] = true;
                Input.Queue.KeyDown(Keys[i].Key);
            }
        }

        for (int i = 0; i < Keys.Length; i++)
        {
            var (native, key) = Keys[i];
            if (_isHeld[i] && Raylib.IsKeyPressedRepeat(native))
                Input.Queue.KeyDown(key);
            if (_isHeld[i] && Raylib.IsKeyUp(native))
            {
                _isHeld[i] = false;
                Input.Queue.KeyUp(key);
            }
        }
    }
}
