/*
 * Lays captioned pictures out in grids and writes them as numbered PNG pages into a "sheets"
 * folder. Both entry methods group their input and hand each group to Save as a lazy sequence of
 * captions and images, with a cell size and a grid. Save takes one page from the sequence at a
 * time and disposes each image once it is drawn, so a large group is not held in memory whole.
 */
using SkiaSharp;

namespace Torvane0.Playtest;

/// <summary>Many captioned pictures on one page.</summary>
internal static class ContactSheet
{
    private const int Caption = 20;
    private const int Margin = 8;

    private static readonly SKColor Paper = new(0x3a, 0x35, 0x70);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Sheets of the named pictures of a folder, by their groups.</summary>
    public static void OfPictures(string folder, IEnumerable<string> names)
    {
        // The part before the first slash is the group: "hud/go" goes onto the "hud" sheets with
        // the caption "go".
        foreach (var group in names.GroupBy(name => name.Split('/')[0]))
        {
            var cells = group.Select(name => (Path.GetFileName(name), SKImage.FromEncodedData(Path.Combine(folder, name + ".png"))));
            Save(folder, group.Key, cells, new SKSizeI(Screen.Width * 3 / 5, Screen.Height * 3 / 5), columns: 5, rows: 2);
        }
    }

    /// <summary>Sheets of the sprites at these paths, by their folders. Returns how many there were.</summary>
    public static int OfArt(string folder, IEnumerable<string> paths)
    {
        int count = 0;
        foreach (var group in paths.Order().GroupBy(ResourcePath.Folder))
        {
            // Paths that load as null are dropped by OfType. A folder left without sprites is
            // skipped before Average, which throws on an empty array.
            Sprite[][] sheets = [.. group.Select(Assets.Load<Sprite[]>).OfType<Sprite[]>()];
            Sprite[] sprites = [.. sheets.SelectMany(sheet => sheet)];
            if (sprites.Length == 0)
                continue;
            // One grid serves the whole folder: longer sides of 600 and 400 average 500, so both
            // sprites get 380 pixel cells, 15 a page instead of 104.
            bool isLarge = sprites.Average(sprite => Math.Max(sprite.Rect.Width, sprite.Rect.Height)) > 480;
            var cells = sprites.Select(sprite => (sprite.Name, Cut(sprite)));
            Save(folder, "art-" + group.Key.Replace('/', '-'), cells, isLarge ? new SKSizeI(380, 380) : new SKSizeI(140, 140),
                columns: isLarge ? 5 : 13, rows: isLarge ? 3 : 8);
            count += sprites.Length;
        }
        return count;
    }

    private static SKImage Cut(Sprite sprite)
    {
        var (texture, rect) = (sprite.Texture, sprite.Rect);
        var info = new SKImageInfo((int)rect.Width, (int)rect.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // Starts at the rectangle's first pixel and steps by whole texture rows: in a texture 256
        // wide, a rectangle at x 16, y 2 begins at byte (2 * 256 + 16) * 4 = 2112.
        return SKImage.FromPixelCopy(info, texture.ReadPixels().AsSpan(((int)rect.Y * texture.Width + (int)rect.X) * 4), texture.Width * 4);
    }

    private static void Save(
        string folder, string name, IEnumerable<(string Caption, SKImage Image)> cells, SKSizeI size, int columns, int rows)
    {
        using var font = new SKFont(SKFontManager.Default.MatchCharacter('あ'), 13);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var pitch = size + new SKSizeI(Margin, Margin + Caption);
        foreach (var (number, page) in cells.Chunk(columns * rows).Index())
        {
            // Rounds up: 7 cells in 5 columns take (7 + 4) / 5 = 2 rows.
            int usedRows = (page.Length + columns - 1) / columns;
            using var surface = SKSurface.Create(
                new SKImageInfo(Math.Min(page.Length, columns) * pitch.Width + Margin, usedRows * pitch.Height + Margin));
            surface.Canvas.Clear(Paper);
            foreach (var (i, (caption, image)) in page.Index())
            {
                var cell = SKRect.Create(new SKPoint(Margin + i % columns * pitch.Width, Margin + i / columns * pitch.Height), size);
                surface.Canvas.DrawImage(image, cell.AspectFit(new SKSize(image.Width, image.Height)), Smooth);
                // Long captions keep their end: a cell 140 wide has room for 140 / 7 = 20
                // characters, so a caption of 26 loses its first 6.
                surface.Canvas.DrawText(
                    caption[Math.Max(0, caption.Length - size.Width / 7)..], cell.MidX, cell.Bottom + 15, SKTextAlign.Center, font, ink);
                image.Dispose();
            }
            using var png = surface.Snapshot().Encode();
            string sheets = Directory.CreateDirectory(Path.Combine(folder, "sheets")).FullName;
            File.WriteAllBytes(Path.Combine(sheets, $"{name}-{number + 1}.png"), png.ToArray());
        }
    }
}
