/*
 * Finds a typeface for each code point and measures its advance once, keeping the result for later
 * requests. GetGlyph calls Measure for a new code point, which takes its font from FontFor: the
 * main font if that has the character, else one matched by the system. The fonts kept here only
 * measure; a Glyph receives the typeface. The caches are shared and unlocked, so calls must not
 * overlap.
 */
using SkiaSharp;

namespace Torvane0.Engine;

/// <summary>The one typeface of the game: the system's bold Japanese sans, with other faces for the characters that it lacks.</summary>
internal static class Font
{
    /// <summary>How far the baseline lies below the middle of a line, in ems.</summary>
    public const float BaselineDrop = 0.38f;

    private const float MeasureSize = 256;
    private const int Probe = 'あ';

    private static readonly string[] Families = ["Noto Sans CJK JP", "Noto Sans JP", "Hiragino Sans", "Yu Gothic UI", "Meiryo"];
    private static readonly Dictionary<int, Glyph> Glyphs = [];
    private static readonly Dictionary<string, SKFont> Fallbacks = [];
    private static SKFont? _main;

    public static Glyph GetGlyph(int codePoint)
    {
        if (!Glyphs.TryGetValue(codePoint, out var glyph))
            Glyphs[codePoint] = glyph = Measure(codePoint);

        return glyph;
    }

    private static Glyph Measure(int codePoint)
    {
        var font = FontFor(codePoint);
        var id = font.GetGlyph(codePoint);
        // Dividing by the measuring size gives ems: an advance of 128 at size 256 becomes 0.5.
        return new Glyph(font.Typeface, id, font.MeasureText([id]) / MeasureSize);
    }

    private static SKFont FontFor(int codePoint)
    {
        _main ??= Measurer(FindJapaneseFace());
        // With no match either, the main font is used although it lacks the character.
        if (_main.ContainsGlyph(codePoint) || Match(codePoint) is not { } face)
            return _main;

        // Keyed by family, so characters that fall back to the same family share one font.
        if (!Fallbacks.TryGetValue(face.FamilyName, out var font))
            Fallbacks[face.FamilyName] = font = Measurer(face);

        return font;
    }

    private static SKTypeface FindJapaneseFace()
    {
        // The query is lazy, so the search stops at the first family that really holds the probe
        // character; a substitute face without it is passed over.
        var face = Families.Select(family => SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold)).FirstOrDefault(IsJapanese)
            ?? Match(Probe);
        if (face is null)
            Console.Error.WriteLine("No Japanese font was found, so text will show as boxes. Install one (Debian: fonts-noto-cjk).");

        return face ?? SKTypeface.Default;
    }

    private static bool IsJapanese(SKTypeface? face)
    {
        using var font = face is null ? null : new SKFont(face);
        return font?.ContainsGlyph(Probe) == true;
    }

    private static SKTypeface? Match(int codePoint) => SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, ["ja"], codePoint);

    /// <summary>
    /// Without hinting and with linear metrics the advance scales evenly, so one measurement serves
    /// all text sizes.
    /// </summary>
    private static SKFont Measurer(SKTypeface face) => new(face, MeasureSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
}
