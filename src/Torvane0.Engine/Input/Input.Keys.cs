/*
 * Tracks held and newly pressed keys, and passes text and key presses to the focused handler. Each
 * step clears the new presses before ApplyKeyboard updates both lists from queued input. The lists
 * keep filling while a handler has focus, but the queries then answer false or zero.
 */
namespace Torvane0.Engine;

public static partial class Input
{
    // In the order pressed: the newest steering key wins.
    private static readonly List<Key> HeldKeys = [];
    private static readonly List<Key> PressedKeys = [];
    private static IKeyboardHandler? _focus;

    /// <summary>Who takes the keyboard. While somebody does, no key reads as held.</summary>
    public static IKeyboardHandler? Focus
    {
        get => _focus;
        set
        {
            // The new value is stored first, so OnFocusLost already sees it through Focus. Setting
            // the same handler again notifies nobody.
            var previous = _focus;
            _focus = value;
            if (previous != value)
                previous?.OnFocusLost();
        }
    }

    /// <summary>The unit vector of the steering key pressed last, or zero.</summary>
    public static Vector2 Steering
    {
        get
        {
            var direction = Vector2.Zero;
            // Keys without a direction are skipped: with W and then Space held, the result is
            // still W's (0, 1).
            for (var i = HeldKeys.Count - 1; i >= 0 && direction == Vector2.Zero && Focus is null; i--)
                direction = DirectionOf(HeldKeys[i]);

            return direction;
        }
    }

    public static bool IsKeyHeld(Key key) => Focus is null && HeldKeys.Contains(key);

    public static bool KeyWentDown(Key key) => Focus is null && PressedKeys.Contains(key);

    private static void BeginKeyStep() => PressedKeys.Clear();

    private static Vector2 DirectionOf(Key key) => key switch
    {
        Key.Up or Key.W => Vector2.UnitY,
        Key.Down or Key.S => -Vector2.UnitY,
        Key.Left or Key.A => -Vector2.UnitX,
        Key.Right or Key.D => Vector2.UnitX,
        _ => Vector2.Zero,
    };

    private static void ApplyKeyboard(RawInput input)
    {
        switch (input.Kind)
        {
            case RawInputKind.Text:
                Focus?.OnText(input.Text);
                break;
            case RawInputKind.KeyUp:
                HeldKeys.Remove(input.Key);
                break;
            // Paste must stand before the general case: this V reaches neither the lists nor
            // OnKey.
            case RawInputKind.KeyDown when input.Key == Key.V && HeldKeys.Contains(Key.Control):
                Focus?.OnText(Device.Clipboard.Text);
                break;
            case RawInputKind.KeyDown:
                Hold(input.Key);
                Focus?.OnKey(input.Key);
                break;
        }
    }

    private static void Hold(Key key)
    {
        // A repeat of a held key changes neither list, though ApplyKeyboard still passes it to
        // OnKey.
        if (!HeldKeys.Contains(key))
        {
            HeldKeys.Add(key);
            PressedKeys.Add(key);
        }
    }
}
