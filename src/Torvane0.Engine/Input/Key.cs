namespace Torvane0.Engine;

/// <summary>The keys that the game listens to. Typed characters arrive as text instead.</summary>
public enum Key
{
    None,
    Up,
    Down,
    Left,
    Right,
    W,
    A,
    S,
    D,
    Space,
    Enter,
    Escape,
    Tab,
    Backspace,
    Delete,
    Home,
    End,
    Control,
    V,
}
