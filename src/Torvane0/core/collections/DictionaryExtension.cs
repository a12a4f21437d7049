namespace Torvane0.Extension.CommonExtension;

/// <summary>Adding to a dictionary where the first value of a key wins.</summary>
public static class DictionaryExtension
{
    /// <summary>False, with nothing changed, when the key is taken or the key or the value is missing.</summary>
    public static bool AddIfEnable<T, K>(this IDictionary<T, K> dic, T? key, K? value) where T : notnull =>
        key is not null && value is not null && dic.TryAdd(key, value);
}
