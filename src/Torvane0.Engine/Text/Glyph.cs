using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>Where a glyph lies in the atlas. <paramref name="Bounds"/> is in ems from the pen on the baseline.</summary>
internal sealed record GlyphImage(Texture? Page, UvRect Uv, Rect Bounds);

/// <summary>A character of a typeface. It is rasterised when first drawn, so runs without a window only ever measure.</summary>
internal sealed class Glyph(SKTypeface face, ushort id, float advance)
{
    /// <summary>In ems.</summary>
    public float Advance => advance;

    public GlyphImage Image => field ??= GlyphAtlas.Add(face, id);
}
