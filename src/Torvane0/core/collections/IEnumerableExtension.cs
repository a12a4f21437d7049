namespace Torvane0.Extension.CommonExtension;

/// <summary>
/// Every element tied at the best key, in source order. These are called by class name, because <c>source.MaxBy(key)</c> is the
/// base library's operation, which gives only the first of them.
/// </summary>
public static class IEnumerableExtension
{
    public static IEnumerable<T> MaxBy<T, U>(IEnumerable<T> source, Func<T, U> selector) =>
        SelectBy(source, selector, (candidate, best) => Comparer<U>.Default.Compare(candidate, best) > 0);

    public static IEnumerable<T> MinBy<T, U>(IEnumerable<T> source, Func<T, U> selector) =>
        SelectBy(source, selector, (candidate, best) => Comparer<U>.Default.Compare(candidate, best) < 0);

    private static List<T> SelectBy<T, U>(IEnumerable<T> source, Func<T, U> selector, Func<U, U, bool> comparer)
    {
        List<T> result = [];
        U best = default!;
        foreach (var element in source)
        {
            var key = selector(element);
            if (result.Count == 0 || comparer(key, best))
            {
                result.Clear();
                result.Add(element);
                best = key;
            }
            else if (Comparer<U>.Default.Compare(key, best) == 0)
            {
                result.Add(element);
            }
        }

        return result;
    }
}
