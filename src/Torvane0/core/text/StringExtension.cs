namespace Torvane0.Extension.CommonExtension;

/// <summary>The colour names that rich text understands.</summary>
public enum RichTextColor
{
    Aqua, Black, Blue, Brown, Cyan, DarkBlue, Green, Grey, Lightblue, Lime,
    Maroon, Navy, Olive, Orange, Purple, Red, Silver, Tea, White, Yellow,
}

/// <summary>Wraps texts in rich-text tags, and reads the integer lists of master rows.</summary>
public static class StringExtension
{
    public static string SetColor(this string? source, string color) => $"<color={color}>{source}</color>";
    public static string SetColor(this string? source, RichTextColor color) => source.SetColor(color.ToString().ToLowerInvariant());

    public static string Blue(this string? source) => source.SetColor(RichTextColor.Blue);
    public static string Yellow(this string? source) => source.SetColor(RichTextColor.Yellow);
    public static string Silver(this string? source) => source.SetColor(RichTextColor.Silver);
    public static string Red(this string? source) => source.SetColor(RichTextColor.Red);
    public static string Orange(this string? source) => source.SetColor(RichTextColor.Orange);
    public static string Green(this string? source) => source.SetColor(RichTextColor.Green);
    public static string Cyan(this string? source) => source.SetColor(RichTextColor.Cyan);
    public static string White(this string? source) => source.SetColor(RichTextColor.White);
    public static string ZurezovBlue(this string? source) => source.SetColor("#00c8ff");
    public static string GachaObiYellow(this string? source) => source.SetColor("#ffde00");

    public static string Size(this string? source, int size) => $"<size={size}>{source}</size>";

    /// <summary>A list of integers. A piece that does not parse is 0, so an empty text gives [0].</summary>
    public static int[] IntArray(this string? text, char separator = ',') =>
        [.. (text ?? "").Split(separator).Select(piece => int.TryParse(piece, out var number) ? number : 0)];
}
