namespace Torvane0.Engine;

internal enum RawInputKind
{
    PointerMove,
    PointerDown,
    PointerUp,
    PointerLeave,
    Wheel,
    KeyDown,
    KeyUp,
    Text,
    ReleaseAll,
}

internal readonly record struct RawInput(RawInputKind Kind, Vector2 Value = default, Key Key = Key.None, string Text = "");

/// <summary>Where the window and the script player put raw input. Positions are screen units from the bottom left corner.</summary>
public sealed class InputQueue
{
    internal Queue<RawInput> Pending { get; } = [];

    public bool IsEmpty => Pending.Count == 0;

    public void PointerMove(Vector2 position) => Pending.Enqueue(new(RawInputKind.PointerMove, position));

    public void PointerDown(Vector2 position) => Pending.Enqueue(new(RawInputKind.PointerDown, position));

    public void PointerUp(Vector2 position) => Pending.Enqueue(new(RawInputKind.PointerUp, position));

    public void PointerLeave() => Pending.Enqueue(new(RawInputKind.PointerLeave));

    /// <summary>Positive notches roll away from the player.</summary>
    public void Wheel(float notches) => Pending.Enqueue(new(RawInputKind.Wheel, new Vector2(0, notches)));

    /// <summary>Send it again for each repeat of a held key.</summary>
    public void KeyDown(Key key) => Pending.Enqueue(new(RawInputKind.KeyDown, Key: key));

    public void KeyUp(Key key) => Pending.Enqueue(new(RawInputKind.KeyUp, Key: key));

    /// <summary>Typed characters, or text committed by the input method.</summary>
    public void Text(string text) => Pending.Enqueue(new(RawInputKind.Text, Text: text));

    /// <summary>The window lost focus: everything held is let go without a click.</summary>
    public void ReleaseAll() => Pending.Enqueue(new(RawInputKind.ReleaseAll));
}
