namespace Fenmoor.Shared.Extension;

public static class StringExtensions
{
    /// <summary>0 for no text; any other text must hold an integer.</summary>
    public static int ToInt(this string? str) => string.IsNullOrEmpty(str) ? 0 : int.Parse(str);
}
