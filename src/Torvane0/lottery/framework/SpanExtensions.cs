/*
 * Tests a span for elements; the predicate overload stops at the first match, and a null predicate
 * throws even when the span is empty.
 */
namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>LINQ's <c>Any</c> for spans.</summary>
public static class SpanExtensions
{
    public static bool Any<T>(this ReadOnlySpan<T> source) => !source.IsEmpty;

    public static bool Any<T>(this ReadOnlySpan<T> source, Predicate<T> predicate)
    {
        ArgumentNullException.ThrowIfNull(predicate);
        foreach (var item in source)
        {
            if (predicate(item))
                return true;
        }

        return false;
    }
}
