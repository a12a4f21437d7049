using System.Collections.Immutable;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Torvane0.Content;

/// <summary>The values of $names at one place in a drawing. A colour takes a shade: $hood-20 is darker, $hood+20 lighter.</summary>
internal sealed partial record Palette(ImmutableDictionary<string, string> Values)
{
    public static Palette Empty { get; } = new(ImmutableDictionary<string, string>.Empty);

    /// <summary>Adds the element's data-palette, a list of name=value.</summary>
    public Palette With(XElement element) => Extend(element, overrides: true);

    /// <summary>Adds only the names that have no value yet: a part's own colours give way to those of its user.</summary>
    public Palette WithDefaults(XElement element) => Extend(element, overrides: false);

    public string Apply(string text, XObject at) => !text.Contains('$') ? text : Reference().Replace(text, match =>
    {
        if (!Values.TryGetValue(match.Groups["name"].Value, out var value))
            throw SvgError.At(at, $"${match.Groups["name"]} is in no palette");

        var shade = match.Groups["shade"].Value;
        return shade.Length > 0 && value.StartsWith('#') && SKColor.TryParse(value, out var color)
            ? Shade(color, int.Parse(shade) / 100f)
            : value + shade;
    });

    private Palette Extend(XElement element, bool overrides)
    {
        if (element.Attribute("data-palette") is not { } attribute)
            return this;

        var palette = this;
        foreach (var pair in attribute.Value.Split([' ', '\n', ';'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (pair.Split('=', 2) is not [var name, var value])
                throw SvgError.At(attribute, $"'{pair}' is not name=value");
            if (overrides || !Values.ContainsKey(name))
                palette = new Palette(palette.Values.SetItem(name, palette.Apply(value, attribute)));
        }

        return palette;
    }

    private static string Shade(SKColor color, float amount)
    {
        var target = amount < 0 ? 0 : byte.MaxValue;
        int Mix(byte channel) => (int)MathF.Round(float.Lerp(channel, target, MathF.Min(1, MathF.Abs(amount))));
        return $"#{Mix(color.Red):x2}{Mix(color.Green):x2}{Mix(color.Blue):x2}";
    }

    [GeneratedRegex(@"\$(?<name>[A-Za-z]\w*)(?<shade>[+-]\d+)?")]
    private static partial Regex Reference();
}
