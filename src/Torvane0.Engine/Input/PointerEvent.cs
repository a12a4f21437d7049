namespace Torvane0.Engine;

/// <summary>What a pointer is doing, in screen units. The object is reused: copy what you need to keep.</summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the previous event; when a drag begins, since the press.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Wheel notches, positive away from the player.</summary>
    public float Scroll { get; internal set; }
}
