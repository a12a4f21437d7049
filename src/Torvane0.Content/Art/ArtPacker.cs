/*
 * Packs imported art into textures and entries that say which frame lies in which texture. Pack
 * first goes through the art in sequence: AddSheet, AddAlone and AddAtlas record entries and queue
 * a function for each texture, without drawing anything. It then runs the queued functions in
 * parallel, splits large pictures into bands and writes the PackFile. An entry refers to its
 * texture by position in _textures, so the two lists must grow in step. They are never cleared, so
 * an instance serves one Pack call, and IsWhole is final only after that call.
 */
using SkiaSharp;

namespace Torvane0.Content;

/// <summary>Makes one pack of pictures: small sprites share atlases, a large sprite or a sheet has a texture of its own.</summary>
internal sealed class ArtPacker(BuildCache cache)
{
    private const int AtlasSide = 1024;
    private const int SheetSide = 4096;
    /// <summary>
    /// The longer side decides: a sprite of 640 texels may share an atlas, one of 641 may not.
    /// </summary>
    private const int LargestShared = 640;
    private const int TexelsPerBand = 512 * 512;

    private readonly List<PackEntry> _entries = [];
    private readonly List<Func<byte[]>> _textures = [];

    /// <summary>Whether every drawing could be rendered and placed.</summary>
    public bool IsWhole { get; private set; } = true;

    public static bool IsLarge(ImportedArt art) =>
        !art.IsSheet && Math.Max(art.Drawings[0].Frame.Width, art.Drawings[0].Frame.Height) > LargestShared;

    public byte[] Pack(IReadOnlyList<ImportedArt> assets)
    {
        var shared = new List<ImportedArt>();
        foreach (var art in assets)
        {
            // Sheets must be tested first, since IsLarge is false for them. A sprite that is the
            // pack's only asset skips the atlas.
            if (art.IsSheet)
                AddSheet(art);
            else if (assets.Count == 1 || IsLarge(art))
                AddAlone(art);
            else
                shared.Add(art);
        }

        // This ends only because each pass places at least one sprite. LargestShared must
        // therefore stay far enough below AtlasSide for any shared sprite to fit an empty atlas
        // with its padding.
        while (shared.Count > 0)
            shared = AddAtlas(shared);
        // AsOrdered keeps each texture at the position that its entries name, whichever finishes
        // first.
        return new PackFile(_entries, [.. _textures.AsParallel().AsOrdered().Select(make => InBands(make()))]).ToBytes();
    }

    private void AddAlone(ImportedArt art)
    {
        // The count is read before the texture is added, so it is the index that the texture is
        // about to get. AddSheet and AddAtlas depend on the same order.
        _entries.Add(new PackEntry(art.Path, AssetKind.Sprite, _textures.Count, [art.Drawings[0].Frame]));
        _textures.Add(() => Render(art.Source, art.Drawings[0]));
    }

    private void AddSheet(ImportedArt art)
    {
        var layout = new AtlasLayout([.. art.Drawings.Select(drawing => drawing.Frame)], SheetSide);
        // A sheet cannot spill into a second texture, so it is packed entirely or not at all.
        // Returning before either list grows keeps the later texture numbers right.
        if (layout.Placed.Count < art.Drawings.Count)
        {
            IsWhole = false;
            art.Source.Error(1, 1, $"the frames of {art.Path} do not fit a texture of {SheetSide} texels a side");
            return;
        }

        _entries.Add(new PackEntry(art.Path, AssetKind.Sheet, _textures.Count, [.. layout.Placed.Values]));
        _textures.Add(() => Paint(layout, index => (art.Source, art.Drawings[index])));
    }

    /// <summary>Fills one atlas and returns the sprites that are left over.</summary>
    private List<ImportedArt> AddAtlas(List<ImportedArt> sprites)
    {
        var layout = new AtlasLayout([.. sprites.Select(art => art.Drawings[0].Frame)], AtlasSide);
        foreach (var (index, frame) in layout.Placed)
            _entries.Add(new PackEntry(sprites[index].Path, AssetKind.Sprite, _textures.Count, [frame]));
        // The indices belong to this call's list. Pack goes on with a new list and leaves this one
        // unchanged, so the delayed function still finds the right drawings.
        _textures.Add(() => Paint(layout, index => (sprites[index].Source, sprites[index].Drawings[0])));
        return [.. sprites.Where((_, index) => !layout.Placed.ContainsKey(index))];
    }

    private byte[] Paint(AtlasLayout layout, Func<int, (SourceFile Source, Drawing Drawing)> drawingAt)
    {
        // The drawings are rendered even when the page is cached, because their hashes are part of
        // its key. A failing drawing is thus met before the page cache is asked.
        var pictures = layout.Placed.AsParallel().AsOrdered()
            .Select(placed => (Frame: placed.Value, Png: Render(drawingAt(placed.Key).Source, drawingAt(placed.Key).Drawing)))
            .ToList();

        return cache.Get(pictures.Select(picture => $"{picture.Frame.X} {picture.Frame.Y} {Hash.Of(picture.Png)}"), () =>
        {
            using var page = SvgRasterizer.CreateBitmap(layout.Width, layout.Height);
            using var canvas = new SKCanvas(page);
            foreach (var (frame, png) in pictures)
                PaintPadded(canvas, frame, png);
            return SvgRasterizer.EncodePage(page);
        });
    }

    /// <summary>The game decodes the bands of a large picture on several cores at once.</summary>
    private byte[] InBands(byte[] png)
    {
        var size = SKBitmap.DecodeBounds(png);
        // The division rounds down: 1000 by 1000 texels make 3 bands, while 700 by 700 make 1 and
        // stay as they are.
        int count = size.Width * size.Height / TexelsPerBand;
        return count < 2 ? png : cache.Get([$"{count} bands", Hash.Of(png)], () =>
        {
            // Unpremultiplied alpha keeps the colours of translucent texels from being rounded on
            // the way through.
            using var picture = SKBitmap.Decode(png, size.WithAlphaType(SKAlphaType.Unpremul));
            return EncodedPicture.Join(Enumerable.Range(0, count).Select(index =>
            {
                using var band = new SKBitmap();
                // Multiplying before dividing spreads the remainder and leaves no gap: a height of
                // 1000 in 3 bands is cut at 0, 333, 666 and 1000.
                picture.ExtractSubset(band, new SKRectI(0, size.Height * index / count, size.Width, size.Height * (index + 1) / count));
                return SvgRasterizer.EncodePage(band);
            }));
        });
    }

    private static void PaintPadded(SKCanvas canvas, PackFrame frame, byte[] png)
    {
        using var picture = SKBitmap.Decode(png);
        // Clamping repeats the edge texels into the padding, so that filtering at a sprite's
        // border does not pick up a neighbour. The Src mode writes the texels as they are instead
        // of blending them.
        using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKMatrix.CreateTranslation(frame.X, frame.Y));
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Src };
        var area = SKRect.Create(frame.X, frame.Y, frame.Width, frame.Height);
        canvas.DrawRect(SKRect.Inflate(area, AtlasLayout.Padding, AtlasLayout.Padding), paint);
    }

    /// <summary>A drawing that fails is reported and left blank, so that the rest of its atlas is still built.</summary>
    private byte[] Render(SourceFile source, Drawing drawing)
    {
        byte[] png = [];
        if (SourceException.Guard(source, () => png = cache.Get([drawing.Svg], () => SvgRasterizer.RenderPng(drawing))))
            return png;

        // Several threads may get here at once, but they all write false, so the order does not
        // matter.
        IsWhole = false;
        using var blank = SvgRasterizer.CreateBitmap(drawing.Frame.Width, drawing.Frame.Height);
        return SvgRasterizer.EncodePng(blank);
    }
}
