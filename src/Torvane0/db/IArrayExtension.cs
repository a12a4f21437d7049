/*
 * Builds combinations recursively: each step fixes one element and chooses the rest from those
 * after it, so no position repeats.
 */
namespace Torvane0.Database;

public static class IArrayExtension
{
    /// <summary>Every choice of <paramref name="n"/> elements, in the order of their positions.</summary>
    public static IEnumerable<T[]> Combination<T>(this IReadOnlyList<T> array, int n)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(n, 1);
        // One more than the count is let through and yields nothing, as the range below is then
        // empty.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(n, array.Count + 1);
        return Choose(array, n, 0);
    }

    /// <summary>
    /// For [a, b, c] and 2, first is 0 or 1, giving ab, ac, bc.
    /// </summary>
    private static IEnumerable<T[]> Choose<T>(IReadOnlyList<T> array, int n, int start) => n == 0
        ? [[]]
        : Enumerable.Range(start, array.Count - start - n + 1)
            .SelectMany(first => Choose(array, n - 1, first + 1), (first, rest) => (T[])[array[first], .. rest]);
}
