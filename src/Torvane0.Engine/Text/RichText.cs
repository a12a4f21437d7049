using System.Globalization;
using System.Text;

namespace Torvane0.Engine;

/// <summary>A character with the size and colour that the tags round it give. <paramref name="SourceEnd"/> indexes the source.</summary>
internal readonly record struct StyledChar(int CodePoint, Glyph Glyph, float Size, Color? Color, int SourceEnd)
{
    public float Advance => Glyph.Advance * Size;
}

/// <summary>Reads <c>&lt;size=N&gt;</c> and <c>&lt;color=name|#hex&gt;</c>. Anything else in angle brackets is plain text.</summary>
public static class RichText
{
    // A word joiner draws nothing, and no tag starts with one.
    private const char Joiner = '\u2060';

    private static readonly Stack<float> Sizes = [];
    private static readonly Stack<Color> Colors = [];

    // Softer than the pure colours, which are hard to read on a dark panel.
    private static readonly Dictionary<string, uint> NamedColors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = 0xffffff,
        ["black"] = 0x000000,
        ["grey"] = 0xa5a1c0,
        ["gray"] = 0xa5a1c0,
        ["red"] = 0xff5d7a,
        ["orange"] = 0xffa12e,
        ["yellow"] = 0xffd84d,
        ["green"] = 0x5fdc7c,
        ["lime"] = 0xb2f05a,
        ["cyan"] = 0x5eead4,
        ["blue"] = 0x4db5ff,
        ["purple"] = 0xb48cff,
        ["magenta"] = 0xff7ae0,
        ["pink"] = 0xffa3c0,
    };

    /// <summary>Makes text from outside, such as a player's name, show as it stands inside a rich text.</summary>
    public static string Escape(string text) => text.Replace("<", $"<{Joiner}");

    internal static void Parse(string text, float size, bool readsTags, List<StyledChar> chars)
    {
        chars.Clear();
        Sizes.Clear();
        Colors.Clear();
        for (var i = 0; i < text.Length;)
        {
            var tagLength = readsTags && text[i] == '<' ? text.AsSpan(i).IndexOf('>') : -1;
            if (tagLength > 0 && ApplyTag(text.AsSpan(i + 1, tagLength - 1), size))
            {
                i += tagLength + 1;
                continue;
            }

            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var length);
            i += length;
            if (rune.Value == '\n' || Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.Control or UnicodeCategory.Format))
            {
                var glyph = Font.GetGlyph(rune.Value == '\n' ? ' ' : rune.Value);
                chars.Add(new(rune.Value, glyph, Sizes.Count > 0 ? Sizes.Peek() : size, Colors.Count > 0 ? Colors.Peek() : null, i));
            }
        }
    }

    private static bool ApplyTag(ReadOnlySpan<char> tag, float baseSize)
    {
        if (Is(tag, "/size") || Is(tag, "/color"))
        {
            _ = Is(tag, "/size") ? Sizes.TryPop(out _) : Colors.TryPop(out _);
            return true;
        }

        var equals = tag.IndexOf('=');
        var name = tag[..Math.Max(equals, 0)];
        var value = tag[(equals + 1)..].Trim(" \"'");
        if (Is(name, "size") && float.TryParse(value.TrimEnd('%'), CultureInfo.InvariantCulture, out var size) && size > 0)
        {
            Sizes.Push(value[^1] == '%' ? baseSize * size / 100 : size);
            return true;
        }

        if (Is(name, "color") && ParseColor(value) is { } color)
        {
            Colors.Push(color);
            return true;
        }

        return false;
    }

    private static bool Is(ReadOnlySpan<char> text, string name) => text.Trim().Equals(name, StringComparison.OrdinalIgnoreCase);

    private static Color? ParseColor(ReadOnlySpan<char> value)
    {
        if (NamedColors.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out var rgb))
            return Color.Hex(rgb);

        return Color.TryParse(value, out var color) ? color : null;
    }
}
