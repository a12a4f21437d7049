/*
 * Packs glyph rasters into texture pages, left to right along shelves. Add has Reserve place the
 * cursor where the glyph fits, copies the rows there and then moves the cursor past them. The
 * cursor and shelf height belong to the current page only; once a new page starts, earlier ones
 * get no more glyphs.
 */
namespace Torvane0.Engine;

/// <summary>Pages of glyphs as distance fields, filled shelf by shelf.</summary>
internal static class GlyphAtlas
{
    /// <summary>The change of the field's value over one em.</summary>
    public const float ValuePerEm = GlyphRaster.Em / (2f * GlyphRaster.Spread);

    private const int PageSize = 2048;

    private static Texture? _page;
    private static int _x;
    private static int _y;
    private static int _shelfHeight;

    public static GlyphImage Add(GlyphRaster? raster)
    {
        if (raster is not var (box, values))
            return new GlyphImage(null, default, default);

        var page = Reserve(box.Width, box.Height);
        for (var y = 0; y < box.Height; y++)
            Array.Copy(values, y * box.Width, page.Pixels, (_y + y) * PageSize + _x, box.Width);
        page.MarkDirty(_y, box.Height);

        var uv = UvRect.OfPixels(page, new Rect(_x, _y, box.Width, box.Height));
        // Leaves a pixel between neighbours, so that filtering at an edge does not pick up the
        // next glyph.
        _x += box.Width + 1;
        const float perPixel = 1f / GlyphRaster.Em;
        // Raster rows run downwards from the baseline, hence the sign: a bottom of 12 pixels
        // becomes -0.25 em.
        return new GlyphImage(page, uv, new Rect(box.Left * perPixel, -box.Bottom * perPixel, box.Width * perPixel, box.Height * perPixel));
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
}
