/*
 * Draws a glyph's outline at a multiple of its final size, measures distances on that bitmap and
 * averages them down to one byte per pixel. Of runs these steps through DistancesOf and
 * DistanceAt. The DistanceField belongs to the thread and is overwritten by its next glyph, so Of
 * reads it out fully before returning.
 */
using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>A glyph's distance field, a byte for each pixel of its box. Any thread may make one.</summary>
internal sealed record GlyphRaster(SKRectI Box, byte[] Values)
{
    public const int Em = 48;
    public const int Spread = 10;

    private const int Oversampling = 2;

    private static readonly ThreadLocal<DistanceField> Fields = new(() => new());

    /// <summary>Null for a glyph without ink.</summary>
    public static GlyphRaster? Of(SKTypeface face, ushort id)
    {
        using var font = new SKFont(face, Em * Oversampling) { Hinting = SKFontHinting.None };
        using var path = font.GetGlyphPath(id);
        if (path is null || path.IsEmpty)
            return null;

        // Rounding outwards keeps all the ink, and the margin added next gives the field room to
        // fade out.
        var box = SKRectI.Ceiling(SKMatrix.CreateScale(1f / Oversampling, 1f / Oversampling).MapRect(path.Bounds), outwards: true);
        box.Inflate(Spread, Spread);
        var (distances, width) = (DistancesOf(path, box), box.Width);
        var values = new byte[width * box.Height];
        for (var i = 0; i < values.Length; i++)
        {
            // The edge maps to 0.5, and Spread pixels outside or inside to 0 or 1. Five pixels
            // inside gives 0.75, stored as 191.
            var value = 0.5f + DistanceAt(distances, i % width, i / width) / (2 * Spread);
            values[i] = (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
        }

        return new(box, values);
    }

    private static DistanceField DistancesOf(SKPath path, SKRectI box)
    {
        using var bitmap = new SKBitmap(box.Width * Oversampling, box.Height * Oversampling, SKColorType.Alpha8, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Clear();
        // The box is in final pixels but the path is in oversampled ones, so the offset is scaled
        // to match.
        canvas.Translate(-box.Left * Oversampling, -box.Top * Oversampling);
        canvas.DrawPath(path, paint);
        var distances = Fields.Value!;
        distances.Compute(bitmap.GetPixelSpan(), bitmap.Width, bitmap.Height, bitmap.RowBytes);
        return distances;
    }

    private static float DistanceAt(DistanceField distances, int x, int y)
    {
        var sum = 0f;
        for (var i = 0; i < Oversampling * Oversampling; i++)
            sum += distances[x * Oversampling + i % Oversampling, y * Oversampling + i / Oversampling];

        // Two factors average the four samples and the third turns oversampled pixels into final
        // ones: four distances of 6 sum to 24 and give 3.
        return sum / (Oversampling * Oversampling * Oversampling);
    }
}
