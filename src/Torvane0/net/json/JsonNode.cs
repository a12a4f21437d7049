using System.Collections;

namespace Torvane0.Json;

/// <summary>A node of a tree made by <see cref="JsonTree"/>. Nothing is repaired or defaulted: a wrong kind of value is an error.</summary>
public sealed class JsonNode(object? obj) : IEnumerable<JsonNode>, IDisposable
{
    private object? obj = obj;

    /// <summary>Elements of an array or members of an object; 0 for anything else.</summary>
    public int Count => obj is ICollection collection ? collection.Count : 0;

    public JsonNode this[int i] => obj is IList list ? new(list[i]) : throw WrongKind("Object is not IList :");

    /// <summary>An absent member gives a node of null.</summary>
    public JsonNode this[string key] => obj is IDictionary map ? new(map[key]) : throw WrongKind("Object is not IDictionary :");

    public static JsonNode Parse(string json) => new(JsonTree.Parse(json));

    /// <summary>The value as exactly its own type: string, long, double, bool or <c>Dictionary&lt;string, object?&gt;</c>.</summary>
    public T Get<T>() => (T)obj!;

    /// <summary>The elements of an array, or the key-and-value pairs of an object.</summary>
    public IEnumerator<JsonNode> GetEnumerator()
    {
        var children = obj is IList or IDictionary ? ((IEnumerable)obj).Cast<object?>() : [];
        return children.Select(child => new JsonNode(child)).GetEnumerator();
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose() => obj = null;

    private InvalidOperationException WrongKind(string complaint)
    {
        var message = complaint + (obj?.GetType().Name ?? "null");
        Debug.LogError(message);
        return new InvalidOperationException(message);
    }
}
