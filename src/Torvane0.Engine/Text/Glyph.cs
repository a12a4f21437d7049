using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>Where a glyph lies in the atlas. <paramref name="Bounds"/> is in ems from the pen on the baseline.</summary>
internal sealed record GlyphImage(Texture? Page, UvRect Uv, Rect Bounds);

/// <summary>A character of a typeface. With a window it is rasterised while its screen is being built; else only measured.</summary>
internal sealed class Glyph
{
    private Lazy<GlyphRaster?>? _raster;

    public Glyph(SKTypeface face, ushort id, float advance)
    {
        Advance = advance;
        var raster = _raster = new(() => GlyphRaster.Of(face, id));
        if (Texture.WillBeDrawn)
            _ = Task.Run(() => raster.Value);
    }

    /// <summary>In ems.</summary>
    public float Advance { get; }

    public GlyphImage Image => field ??= GlyphAtlas.Add(Interlocked.Exchange(ref _raster, null)!.Value);
}
