namespace Torvane0.Realtime;

/// <summary>The custom properties of a room or a player. A value is a bool, int, float, double or string, and keeps its type.</summary>
public sealed class PropertyTable : Dictionary<string, object?>
{
    /// <summary>An upper bound of the bytes that the table takes on the wire.</summary>
    internal int Size => this.Sum(entry => SizeOf(entry.Key, entry.Value));

    /// <summary>The type's default when the key is absent or holds another type.</summary>
    public T? Get<T>(string key) => TryGetValue(key, out var value) && value is T typed ? typed : default;

    internal static int SizeOf(string key, object? value) => 12 + 3 * (key.Length + (value is string text ? text.Length : 0));

    /// <summary>Null removes the key.</summary>
    internal void Put(string key, object? value)
    {
        if (value is null)
            Remove(key);
        else
            this[key] = value;
    }
}
