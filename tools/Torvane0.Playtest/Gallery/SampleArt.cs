/*
 * Paints square sprites, 128 pixels a side, without reading any file. Each property is painted
 * once, when the class is initialised, by handing Paint a drawing. Paint runs it on a transparent
 * bitmap and makes the pixels into a texture and a sprite one unit wide.
 */
using SkiaSharp;

namespace Torvane0.Playtest;

/// <summary>A few pictures drawn in code, so that the engine can be shown and measured without any content.</summary>
internal static class SampleArt
{
    private const int Side = 128;

    public static Sprite Floor { get; } = Paint("Floor", canvas =>
    {
        canvas.Clear(0xff4f4680);
        // Each stone sits in a 64 pixel quarter with 3 pixels free on every side. Stones 0 and 3,
        // on the diagonal, get the lighter colour.
        for (int stone = 0; stone < 4; stone++)
            canvas.DrawRoundRect(stone % 2 * 64 + 3, stone / 2 * 64 + 3, 58, 58, 8, 8, Fill(stone % 3 == 0 ? 0xff6b5f9e : 0xff655a97));
    });

    public static Sprite Bricks { get; } = Paint("Bricks", canvas =>
    {
        canvas.Clear(0xff5a3049);
        // Odd rows shift left by half a brick. Brick 5 starts at 128 - 32 + 2 = 98 and is cut off
        // at 128, and brick 3, starting at -30, continues it, so the picture tiles sideways.
        for (int brick = 0; brick < 12; brick++)
            canvas.DrawRoundRect(brick % 3 * 64 - brick / 3 % 2 * 32 + 2, brick / 3 * 32 + 2, 60, 28, 3, 3, Fill(0xff9a5468));
    });

    public static Sprite WallTop { get; } = Paint("WallTop", canvas => canvas.Clear(0xff2e2a5c));

    /// <summary>Pale, to be tinted; it stands on its pivot.</summary>
    public static Sprite Figure { get; } = Paint("Figure", pivot: new Vector2(0.5f, 0.1f), draw: canvas =>
    {
        // The dark shape goes first and the pale one, 5 pixels smaller all round, covers its
        // middle, which leaves an outline.
        canvas.DrawRoundRect(34, 62, 60, 60, 20, 20, Fill(0xff15122b));
        canvas.DrawRoundRect(39, 67, 50, 50, 16, 16, Fill(0xffdddddd));
        canvas.DrawCircle(64, 46, 42, Fill(0xff15122b));
        canvas.DrawCircle(64, 46, 37, Fill(0xffffffff));
        canvas.DrawOval(51, 50, 5, 8, Fill(0xff15122b));
        canvas.DrawOval(77, 50, 5, 8, Fill(0xff15122b));
    });

    private static SKPaint Fill(SKColor color) => new() { Color = color, IsAntialias = true };

    private static Sprite Paint(string name, Action<SKCanvas> draw, Vector2? pivot = null)
    {
        using var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        draw(canvas);
        var texture = Texture.FromPixels(name, Side, Side, bitmap.Bytes);
        texture.Mipmaps = true;
        return Sprite.Whole(texture, pivot, pixelsPerUnit: Side);
    }
}
