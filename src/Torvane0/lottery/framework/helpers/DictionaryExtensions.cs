namespace Fenmoor.Shared.Extension;

public static class DictionaryExtensions
{
    /// <summary>The map nested under the key, which is made if the key is absent; null when something else is there.</summary>
    public static Dictionary<string, object>? TryGetValueEx(this Dictionary<string, object> dictionary, string key)
    {
        dictionary.TryAdd(key, new Dictionary<string, object>());
        return dictionary[key] as Dictionary<string, object>;
    }

    public static TValue AddOrUpdate<TKey, TValue>(this IDictionary<TKey, TValue> dict, TKey key, TValue addValue, TValue updateValue) =>
        dict[key] = dict.ContainsKey(key) ? updateValue : addValue;

    public static TValue AddOrUpdate<TKey, TValue>(
        this IDictionary<TKey, TValue> dict, TKey key, TValue addValue, Func<TKey, TValue, TValue> updateValueFactory) =>
        dict[key] = dict.TryGetValue(key, out var current) ? updateValueFactory(key, current) : addValue;
}
