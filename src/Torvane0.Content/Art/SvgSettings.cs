/*
 * Gathers the data- attributes, size and palette that decide how a drawing is rendered and
 * delivered. Settings are immutable: With takes an element and returns a copy in which its
 * attributes replace the inherited ones, so siblings never affect each other. Calls are chained
 * from the outermost element inwards.
 */
using System.Xml.Linq;

namespace Torvane0.Content;

/// <summary>The attributes in force for a drawing: those of its folders, then of its root, then its own.</summary>
internal sealed record SvgSettings
{
    public Delivery Delivery { get; init; } = Delivery.Builtin;

    /// <summary>
    /// Texels per viewBox unit: 50 units at scale 2 make 100 texels.
    /// </summary>
    public float Scale { get; init; } = 2;

    public float PixelsPerUnit { get; init; } = 100;

    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Left, top, width, height.</summary>
    public Vector4 View { get; init; }

    public Palette Palette { get; init; } = Palette.Empty;

    /// <summary>
    /// Accepts spaces or commas between numbers and fails unless there are as many as one of the
    /// given counts, so callers may index the result without checking.
    /// </summary>
    public static float[] Numbers(XAttribute attribute, params int[] counts)
    {
        var parts = attribute.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        if (!counts.Contains(parts.Length) || !parts.All(part => float.TryParse(part, out _)))
            throw SvgError.At(attribute, $"{attribute.Name} takes {string.Join(" or ", counts)} number(s)");
        return [.. parts.Select(float.Parse)];
    }

    public SvgSettings With(XElement element)
    {
        var settings = this with { Palette = Palette.With(element) };
        // Width and height give a view only on a root. The viewBox is read after this and replaces
        // it.
        if (element.Parent == null && element.Attribute("width") is { } width && element.Attribute("height") is { } height)
            settings = settings with { View = new Vector4(0, 0, Numbers(width, 1)[0], Numbers(height, 1)[0]) };
        return element.Attributes().Aggregate(settings, (current, attribute) => current.With(attribute));
    }

    /// <summary>
    /// An unknown data- name is an error, so that a misspelt setting is not silently ignored. Those
    /// that return this unchanged are read elsewhere, and ordinary SVG attributes pass.
    /// </summary>
    private SvgSettings With(XAttribute attribute) => attribute.Name.LocalName switch
    {
        "viewBox" => this with { View = new Vector4(Numbers(attribute, 4)) },
        "data-scale" => this with { Scale = Numbers(attribute, 1)[0] },
        "data-ppu" => this with { PixelsPerUnit = Numbers(attribute, 1)[0] },
        "data-pivot" => this with { Pivot = new Vector2(Numbers(attribute, 2)) },
        "data-slice" => this with { Border = ReadBorder(Numbers(attribute, 1, 2, 4)) },
        "data-delivery" => Enum.TryParse<Delivery>(attribute.Value, ignoreCase: true, out var delivery)
            ? this with { Delivery = delivery }
            : throw SvgError.At(attribute, "data-delivery is builtin, bundle or addressable"),
        "data-palette" or "data-split" or "data-frames" or "data-grid" or "data-name" or "data-names" => this,
        var name when name.StartsWith("data-", StringComparison.Ordinal) => throw SvgError.At(attribute, $"{name} is not a setting"),
        _ => this,
    };

    /// <summary>
    /// The remainder repeats short lists: 8 becomes 8 on all sides, and 8 4 becomes left 8, top 4,
    /// right 8, bottom 4.
    /// </summary>
    private static Vector4 ReadBorder(float[] sides) =>
        new(sides[0], sides[1 % sides.Length], sides[2 % sides.Length], sides[3 % sides.Length]);
}
