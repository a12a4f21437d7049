/*
 * Checks the index or key before reading, so that a miss gives the caller's default, or default(T)
 * when none is passed.
 */
using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Extension.ArrayExtension;

/// <summary>Element access that falls back to a default instead of failing.</summary>
public static class ArrayExtension
{
    public static void ForEach<T>(this T[] array, Action<T> callback) => Array.ForEach(array, callback);

    /// <summary>
    /// A null array counts as empty here, while the list overload needs a list.
    /// </summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static T? Safe<T>(this T[]? datas, int index, T? defaultValue = default) =>
        datas is not null && index >= 0 && index < datas.Length ? datas[index] : defaultValue;

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static T? Safe<T>(this IReadOnlyList<T> datas, int index, T? defaultValue = default) =>
        index >= 0 && index < datas.Count ? datas[index] : defaultValue;

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static U? Safe<T, U>(this IReadOnlyDictionary<T, U> datas, T key, U? defaultValue = default)
    {
        // Only a missing key falls back to the default; a null dictionary throws.
        ArgumentNullException.ThrowIfNull(datas);
        return datas.TryGetValue(key, out var value) ? value : defaultValue;
    }
}
