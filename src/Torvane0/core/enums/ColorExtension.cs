namespace Torvane0.Common.Enum;

/// <summary>Colours from HTML codes.</summary>
public static class ColorExtension
{
    /// <summary>Transparent black, with a warning, for a text that is no colour.</summary>
    public static Color ToColor(this string text)
    {
        if (Color.TryParse(text, out var color))
        {
            return color;
        }

        Log.Warning($"Unknown color code: {text}");
        return Color.Clear;
    }
}
