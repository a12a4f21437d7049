/*
 * Turns one SVG document into imported pictures and sheets, whose frames hold a size and a
 * function that composes the drawing later. The static Read folds folder rules and the root's
 * attributes into settings, then reads the root once, or once per variant. The instance Read calls
 * itself down through data-split elements, adding each child's settings, until it meets a picture
 * or a sheet. Both kinds of sheet and the single picture end in Draw, which checks sizes before
 * anything is composed.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Torvane0.Content;

/// <summary>Reads which sprites and sheets one SVG document declares.</summary>
internal sealed partial class SvgAssetReader(SourceFile source, SvgLibrary library, string folder, string cacheKey)
{
    private const int MaxSide = 4096;

    public static IReadOnlyList<ImportedArt> Read(SourceFile source, string path, string svg, SvgLibrary library)
    {
        var folder = ResourcePath.Folder(path);
        var root = SvgLibrary.Parse(BareFlag().Replace(svg, "$0=\"\""));
        // Rules come outermost first and the root last, so the setting nearest the drawing wins.
        var settings = library.RulesFor(folder).Append(root).Aggregate(new SvgSettings(), (outer, element) => outer.With(element));
        // The folder belongs in the key because it decides which shared part an id finds, so equal
        // text in two folders can draw differently.
        var reader = new SvgAssetReader(source, library, folder, Hash.Of(library.Fingerprint, folder, svg));
        var variants = root.Elements().Where(element => element.Name.LocalName == "variant").ToList();
        return variants.Count == 0
            ? [.. reader.Read(root, path, settings)]
            : [.. variants.SelectMany(variant => reader.Read(root, ResourcePath.Combine(folder, IdOf(variant)), settings.With(variant)))];
    }

    private static string IdOf(XElement element) =>
        element.Attribute("id")?.Value ?? throw SvgError.At(element, $"this <{element.Name.LocalName}> needs an id to name its picture");

    /// <summary>
    /// For path ui/icons and id star, folder mode gives ui/star and the default gives
    /// ui/icons/star. In paths mode the id is itself the whole path, so {}_on becomes icons_on.
    /// </summary>
    private static string SplitPath(string mode, string path, string id) => mode switch
    {
        "folder" => ResourcePath.Combine(ResourcePath.Folder(path), id),
        "paths" => id.Replace("{}", ResourcePath.Name(path), StringComparison.Ordinal),
        _ => ResourcePath.Combine(path, id),
    };

    private IEnumerable<ImportedArt> Read(XElement element, string path, SvgSettings settings)
    {
        if (element.Attribute("data-split") is { } split)
        {
            return SvgComposer.DrawnChildren(element)
                .SelectMany(child => Read(child, SplitPath(split.Value, path, IdOf(child)), settings.With(child)));
        }

        var name = ResourcePath.Name(path);
        var frames = element.Attribute("data-frames") != null ? ReadFrames(element, name, settings)
            : element.Attribute("data-grid") is { } grid ? ReadGrid(element, grid, name, settings)
            : null;
        // Null stands for a single picture, while an empty list is a sheet that yielded nothing.
        if (frames is [])
            throw SvgError.At(element, "this sheet has no frame");
        return [new ImportedArt(source, path, settings.Delivery, IsSheet: frames != null, frames ?? [Draw(element, name, settings)], cacheKey)];
    }

    private List<Drawing> ReadFrames(XElement sheet, string name, SvgSettings settings) =>
    [
        .. SvgComposer.DrawnChildren(sheet)
            .Select((frame, index) => Draw(frame, frame.Attribute("data-name")?.Value ?? $"{name}_{index}", settings.With(frame))),
    ];

    private List<Drawing> ReadGrid(XElement sheet, XAttribute grid, string name, SvgSettings settings)
    {
        var numbers = SvgSettings.Numbers(grid, 2, 3);
        var (columns, rows) = ((int)numbers[0], (int)numbers[1]);
        var names = sheet.Attribute("data-names")?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Names decide the count if given, then the third grid number, then the full grid.
        var count = names?.Length ?? (numbers.Length == 3 ? (int)numbers[2] : columns * rows);
        var (width, height) = (settings.View.Z / columns, settings.View.W / rows);
        // Cells run row by row: with a view of 0 0 400 200 and a 4 by 2 grid, index 5 is column 1,
        // row 1, so its cell starts at 100, 100.
        return
        [
            .. from index in Enumerable.Range(0, count)
               let cell = new Vector4(settings.View.X + index % columns * width, settings.View.Y + index / columns * height, width, height)
               select Draw(sheet, names?[index] ?? $"{name}_{index}", settings with { View = cell }),
        ];
    }

    private Drawing Draw(XElement element, string name, SvgSettings settings)
    {
        var (view, border) = (settings.View, settings.Border);
        var (width, height) = ((int)MathF.Round(view.Z * settings.Scale), (int)MathF.Round(view.W * settings.Scale));
        if (width is < 1 or > MaxSide || height is < 1 or > MaxSide)
            throw SvgError.At(element, $"the viewBox times data-scale must be 1 to {MaxSide} texels a side");
        // Both sides are in viewBox units, so the scale plays no part in this check.
        if (border.X + border.Z > view.Z || border.Y + border.W > view.W)
            throw SvgError.At(element, "data-slice is larger than the picture");

        var frame = new PackFrame(name, 0, 0, width, height, settings.Scale, settings.PixelsPerUnit, settings.Pivot, border);
        // Every drawing gets its own composer, because the collected definitions and their ids
        // belong to one output document.
        return new Drawing(frame, () => new SvgComposer(library, folder).Compose(element, settings.Palette, view, width, height));
    }

    /// <summary>XML wants a value for every attribute; these two read better without.</summary>
    [GeneratedRegex(@"(?<=\s)data-(split|frames)(?=[\s/>])")]
    private static partial Regex BareFlag();
}
