namespace Torvane0.Engine;

partial class DrawList
{
    /// <summary>The sprite with its border kept at its own size, or shrunk evenly where the rectangle is too small for it.</summary>
    public void Sliced(Sprite sprite, Rect rect, Color color, float unitsPerPixel, Shading shading = default)
    {
        var border = sprite.Border;
        var fit = MathF.Min(
            rect.Width / LeastLength(border.Left + border.Right, sprite.Rect.Width),
            rect.Height / LeastLength(border.Bottom + border.Top, sprite.Rect.Height));
        var scale = MathF.Min(unitsPerPixel, fit);
        ReadOnlySpan<float> xs = [0, border.Left * scale, rect.Width - border.Right * scale, rect.Width];
        ReadOnlySpan<float> ys = [0, border.Bottom * scale, rect.Height - border.Top * scale, rect.Height];
        ReadOnlySpan<float> us = [0, border.Left / sprite.Rect.Width, 1 - border.Right / sprite.Rect.Width, 1];
        ReadOnlySpan<float> vs = [0, border.Bottom / sprite.Rect.Height, 1 - border.Top / sprite.Rect.Height, 1];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var patch = new Rect(rect.X + xs[column], rect.Y + ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]);
                if (patch.Width > 0 && patch.Height > 0)
                    Quad(sprite.Texture, patch, sprite.Uv.Part(us[column], vs[row], us[column + 1], vs[row + 1]), color, shading);
            }
        }
    }

    /// <summary>The sprite repeated from the bottom left corner and cut off at the far edges.</summary>
    public void Tiled(Sprite sprite, Rect rect, Color color, Vector2 tileSize, Shading shading = default)
    {
        if (tileSize.X <= 0 || tileSize.Y <= 0)
            return;
        for (var y = 0f; y < rect.Height; y += tileSize.Y)
        {
            for (var x = 0f; x < rect.Width; x += tileSize.X)
            {
                var size = Vector2.Min(tileSize, new Vector2(rect.Width - x, rect.Height - y));
                var uv = sprite.SeamlessUv.Part(0, 0, size.X / tileSize.X, size.Y / tileSize.Y);
                Quad(sprite.Texture, new Rect(rect.X + x, rect.Y + y, size.X, size.Y), uv, color, shading);
            }
        }
    }

    // A middle slice squeezed to a sliver would be sampled from a coarse mipmap, and show as a notch in the outline.
    private static float LeastLength(float borders, float whole) => MathF.Max(borders + MathF.Min((whole - borders) / 2, 32), 1);
}
