/*
 * Holds a colour as four floats and turns bytes, packed hex numbers and text into one. TryParse
 * sends text that starts with '#' through its own digit arithmetic and the rest to TryParseName,
 * which goes through Hex and FromBytes. Channels are not clamped anywhere here, so values outside
 * 0 to 1 pass through construction and multiplication alike.
 */
using System.Globalization;

namespace Torvane0.Engine;

/// <summary>A colour with straight alpha; every channel runs from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1f)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Gray = new(0.5f, 0.5f, 0.5f);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);
    public static readonly Color Yellow = new(1, 0.92f, 0.016f);
    public static readonly Color Cyan = new(0, 1, 1);

    public static Color FromBytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>An opaque colour from 0xRRGGBB.</summary>
    public static Color Hex(uint rgb) => FromBytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>Reads "#rgb", "#rgba", "#rrggbb", "#rrggbbaa" or a common colour name, in any case.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        if (text is not ['#', .. var digits])
            return TryParseName(text.ToString().ToLowerInvariant(), out color);

        // Set before any digit is checked, so a malformed code leaves white in the out parameter,
        // as an unknown name does.
        color = White;
        if (digits.Length is not (3 or 4 or 6 or 8) || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var value))
            return false;

        // Short codes spend 4 bits on a channel and long ones 8; full is the largest value of a
        // channel, 15 or 255.
        int bits = digits.Length > 4 ? 8 : 4;
        uint full = (1u << bits) - 1;
        // Without alpha digits, an opaque channel is appended on the right, so that red is always
        // the fourth channel from the right. "#f80" becomes 0xf80f, which reads as 1, 8/15, 0 and
        // 1.
        if (digits.Length is 3 or 6)
            value = value << bits | full;
        float Channel(int fromRight) => (value >> fromRight * bits & full) / (float)full;
        color = new Color(Channel(3), Channel(2), Channel(1), Channel(0));
        return true;
    }

    public static Color Lerp(Color from, Color to, float t) => new(
        Maths.Lerp(from.R, to.R, t), Maths.Lerp(from.G, to.G, t), Maths.Lerp(from.B, to.B, t), Maths.Lerp(from.A, to.A, t));

    /// <summary>
    /// Alpha is multiplied too, so tinting with a half-transparent colour also halves the opacity.
    /// </summary>
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    private static bool TryParseName(string name, out Color color)
    {
        // These names do not match the fields above in every case: "green" is 0x008000 here, while
        // Green has its channel at full.
        uint? rgb = name switch
        {
            "white" => 0xffffff,
            "black" => 0x000000,
            "red" => 0xff0000,
            "green" => 0x008000,
            "lime" => 0x00ff00,
            "blue" => 0x0000ff,
            "yellow" => 0xffff00,
            "cyan" or "aqua" => 0x00ffff,
            "magenta" or "fuchsia" => 0xff00ff,
            "orange" => 0xffa500,
            "purple" => 0x800080,
            "brown" => 0xa52a2a,
            "gray" or "grey" => 0x808080,
            "silver" => 0xc0c0c0,
            "lightblue" => 0xadd8e6,
            _ => null,
        };
        color = Hex(rgb ?? 0xffffff);
        return rgb is not null;
    }
}
