namespace Torvane0.Engine;

/// <summary>The picture that the game is told about, whatever the window's size. (0, 0) is its bottom left.</summary>
public static class Screen
{
    public const int Width = 640;
    public const int Height = 1136;

    public static Vector2 Size => new(Width, Height);

    public static Rect SafeArea => new(0, 0, Width, Height);
}
