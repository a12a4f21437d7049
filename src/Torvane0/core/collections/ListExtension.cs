namespace Torvane0.Extension.CommonExtension;

/// <summary>Checks over lists of texts.</summary>
public static class ListExtension
{
    /// <summary>Each text that occurs more than once, in the order of first occurrence.</summary>
    public static List<string> FindDuplication(this IEnumerable<string> list) =>
        [.. list.GroupBy(text => text).Where(group => group.Count() > 1).Select(group => group.Key)];
}
