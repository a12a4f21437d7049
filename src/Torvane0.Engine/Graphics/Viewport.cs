namespace Torvane0.Engine;

/// <summary>The size of the picture in screen units, whatever the window's. The origin is bottom left.</summary>
public static class Viewport
{
    public const int Width = 640;
    public const int Height = 1136;
    public const float Aspect = (float)Width / Height;

    public static Vector2 Size => new(Width, Height);
    public static Rect Bounds => new(0, 0, Width, Height);

    /// <summary>From screen units to clip space. Depth is flattened, so that nothing on a canvas is cut off by its z.</summary>
    public static Matrix4x4 Projection { get; } =
        Matrix4x4.CreateScale(2f / Width, 2f / Height, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);
}
