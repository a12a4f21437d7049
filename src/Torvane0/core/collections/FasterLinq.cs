/*
 * Replaces LINQ's Select and Count for lists and arrays with versions bound to the concrete types.
 * Select only wraps the source and the selector in a struct; the work happens in ToArray or
 * ToList, which pass both to one shared loop. The selector therefore runs again for each result
 * asked for, and sees the source as it is then.
 */
using System.Collections;

namespace Torvane0.Plugins;

/// <summary>Projections for per-frame code: nothing is allocated but the result. Import this namespace where that matters.</summary>
public static class FasterLinq
{
    public static SelectList<TSource, TResult> Select<TSource, TResult>(this List<TSource> source, Func<TSource, TResult> selector) =>
        new(source, selector);

    public static SelectArray<TSource, TResult> Select<TSource, TResult>(this TSource[] source, Func<TSource, TResult> selector) =>
        new(source, selector);

    public static int Count<TSource>(this List<TSource> source) => source.Count;

    public static int Count<TSource>(this TSource[] source) => source.Length;

    /// <summary>
    /// Lists and arrays both implement IReadOnlyList, so one loop serves both, and the result is
    /// allocated once at its final size.
    /// </summary>
    private static TResult[] ToArray<TSource, TResult>(IReadOnlyList<TSource> source, Func<TSource, TResult> selector)
    {
        var result = new TResult[source.Count];
        for (var i = 0; i < result.Length; i++)
        {
            result[i] = selector(source[i]);
        }

        return result;
    }

    private static List<TResult> ToList<TSource, TResult>(IReadOnlyList<TSource> source, Func<TSource, TResult> selector)
    {
        // The count is read once: it sets the capacity, so the result never regrows, and items
        // that the selector adds to the source are not visited.
        var count = source.Count;
        var result = new List<TResult>(count);
        for (var i = 0; i < count; i++)
        {
            result.Add(selector(source[i]));
        }

        return result;
    }

    /// <summary>A list seen through a selector, read when a result is asked for.</summary>
    public readonly struct SelectList<TSource, TResult>(List<TSource> source, Func<TSource, TResult> selector) : IEnumerable<TResult>
    {
        public TResult[] ToArray() => FasterLinq.ToArray(source, selector);

        public List<TResult> ToList() => FasterLinq.ToList(source, selector);

        /// <summary>
        /// Enumerable is named outright because source.Select would bind to the method above, whose
        /// struct would call this GetEnumerator again without end. Unlike ToArray and ToList, this
        /// path allocates LINQ's iterator.
        /// </summary>
        public IEnumerator<TResult> GetEnumerator() => Enumerable.Select(source, selector).GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    /// <summary>An array seen through a selector, read when a result is asked for.</summary>
    public readonly struct SelectArray<TSource, TResult>(TSource[] source, Func<TSource, TResult> selector) : IEnumerable<TResult>
    {
        public TResult[] ToArray() => FasterLinq.ToArray(source, selector);

        public List<TResult> ToList() => FasterLinq.ToList(source, selector);

        public IEnumerator<TResult> GetEnumerator() => Enumerable.Select(source, selector).GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
