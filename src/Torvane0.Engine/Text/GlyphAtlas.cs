using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>Pages of glyphs as distance fields, filled shelf by shelf.</summary>
internal static class GlyphAtlas
{
    /// <summary>The change of the field's value over one em.</summary>
    public const float ValuePerEm = Em / (2f * Spread);

    private const int PageSize = 2048;
    private const int Em = 48;
    private const int Spread = 10;
    private const int Oversampling = 2;

    private static readonly DistanceField Field = new();
    private static Texture? _page;
    private static int _x;
    private static int _y;
    private static int _shelfHeight;

    public static GlyphImage Add(SKTypeface face, ushort id)
    {
        using var font = new SKFont(face, Em * Oversampling) { Hinting = SKFontHinting.None };
        using var path = font.GetGlyphPath(id);
        if (path is null || path.IsEmpty)
            return new GlyphImage(null, default, default);

        var ink = path.Bounds;
        var box = SKRectI.Ceiling(SKMatrix.CreateScale(1f / Oversampling, 1f / Oversampling).MapRect(ink), outwards: true);
        box.Inflate(Spread, Spread);
        Rasterise(path, box);
        var page = Reserve(box.Width, box.Height);
        Store(page, box.Width, box.Height);
        var uv = UvRect.OfPixels(page, new Rect(_x, _y, box.Width, box.Height));
        _x += box.Width + 1;
        const float perPixel = 1f / Em;
        return new GlyphImage(page, uv, new Rect(box.Left * perPixel, -box.Bottom * perPixel, box.Width * perPixel, box.Height * perPixel));
    }

    private static void Rasterise(SKPath path, SKRectI box)
    {
        using var bitmap = new SKBitmap(box.Width * Oversampling, box.Height * Oversampling, SKColorType.Alpha8, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Clear();
        canvas.Translate(-box.Left * Oversampling, -box.Top * Oversampling);
        canvas.DrawPath(path, paint);
        Field.Compute(bitmap.GetPixelSpan(), bitmap.Width, bitmap.Height, bitmap.RowBytes);
    }

    private static Texture Reserve(int width, int height)
    {
        if (_x + width > PageSize)
            (_x, _y, _shelfHeight) = (0, _y + _shelfHeight + 1, 0);

        if (_page is null || _y + height > PageSize)
        {
            _page = new Texture("Glyphs", PageSize, PageSize, TextureFormat.Alpha);
            (_x, _y, _shelfHeight) = (0, 0, 0);
        }

        _shelfHeight = Math.Max(_shelfHeight, height);
        return _page;
    }

    private static void Store(Texture page, int width, int height)
    {
        var pixels = page.Pixels;
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var value = 0.5f + DistanceAt(x, y) / (2 * Spread);
                pixels[(_y + y) * PageSize + _x + x] = (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
            }
        }

        page.MarkDirty(_y, height);
    }

    private static float DistanceAt(int x, int y)
    {
        var sum = 0f;
        for (var i = 0; i < Oversampling * Oversampling; i++)
        {
            sum += Field[x * Oversampling + i % Oversampling, y * Oversampling + i / Oversampling];
        }

        return sum / (Oversampling * Oversampling * Oversampling);
    }
}
