using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

namespace Torvane0.Engine;

/// <summary>A small file of tagged values, stored as one JSON object. Changes reach the disk on <see cref="Save"/>.</summary>
public sealed class KeyValueFile
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    private readonly Dictionary<string, JsonElement> _values;
    private bool _isChanged;

    private KeyValueFile(string path, Dictionary<string, JsonElement> values)
    {
        Path = path;
        _values = values;
    }

    public string Path { get; }

    /// <summary>Reads the file. A missing one opens empty; so does a damaged one, of which a ".damaged" copy is kept.</summary>
    public static KeyValueFile Open(string path) => new(path, File.Exists(path) ? Read(path) : []);

    public bool Has(string tag) => _values.ContainsKey(tag);

    /// <exception cref="KeyNotFoundException">The file has no value of that type under the tag.</exception>
    public T Get<T>(string tag) =>
        TryGet<T>(tag, out var value) ? value : throw new KeyNotFoundException($"{Path} has no usable value for \"{tag}\".");

    public T Get<T>(string tag, T fallback) => TryGet<T>(tag, out var value) ? value : fallback;

    public bool TryGet<T>(string tag, [NotNullWhen(true)] out T? value)
    {
        value = default;
        if (!_values.TryGetValue(tag, out var element))
        {
            return false;
        }

        try
        {
            value = element.Deserialize<T>();
            return value is not null;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    public void Set<T>(string tag, T value)
    {
        var element = JsonSerializer.SerializeToElement(value);
        _isChanged |= !_values.TryGetValue(tag, out var old) || !JsonElement.DeepEquals(old, element);
        _values[tag] = element;
    }

    public void Clear()
    {
        _isChanged |= _values.Count > 0;
        _values.Clear();
    }

    public void Save()
    {
        if (_isChanged)
        {
            AtomicFile.WriteAllBytes(Path, JsonSerializer.SerializeToUtf8Bytes(_values, Indented));
            _isChanged = false;
        }
    }

    private static Dictionary<string, JsonElement> Read(string path)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(path)) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            var copy = path + ".damaged";
            File.Copy(path, copy, overwrite: true);
            Log.Warning($"{path} is damaged, so its values start afresh. The old file is kept as {copy}.");
            return [];
        }
    }
}
