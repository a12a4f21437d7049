namespace Torvane0.Extension.CommonExtension;

/// <summary>Takes from lists, and checks them.</summary>
public static class ListExtension
{
    /// <summary>Each text that occurs more than once, in the order of first occurrence.</summary>
    public static List<string> FindDuplication(this IEnumerable<string> list) =>
        [.. list.GroupBy(text => text).Where(group => group.Count() > 1).Select(group => group.Key)];

    public static T GetAndRemove<T>(this List<T> list, int targetNo)
    {
        if (targetNo < 0 || targetNo >= list.Count)
            Log.Error($"リストの範囲を超えています！(ListCount : {list.Count}, No : {targetNo})");
        var item = list[targetNo];
        list.RemoveAt(targetNo);
        return item;
    }

    public static T Pop<T>(this List<T> list) => list.GetAndRemove(list.Count - 1);

    public static T GetAtRandom<T>(this IReadOnlyList<T> list) => list[Rng.Range(0, list.Count)];

    public static void Replace<T>(this List<T> list, T oldValue, T newValue)
    {
        if (list.IndexOf(oldValue) is >= 0 and var index)
            list[index] = newValue;
    }
}
