namespace Torvane0.Engine;

/// <summary>Says which pack file holds each resource path. Stored as lines of path, tab, file; paths ignore case.</summary>
public sealed class AssetIndex
{
    /// <summary>The name of the index beside the packs that it lists.</summary>
    public const string FileName = "index.tsv";

    private readonly Dictionary<string, string> _files = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> Paths => _files.Keys;

    public static AssetIndex Parse(string text)
    {
        var index = new AssetIndex();
        foreach (var line in text.Split('\n'))
        {
            if (line.Split('\t') is [var path, var file])
                index.Add(path, file);
        }

        return index;
    }

    public void Add(string path, string file) => _files[path] = file;

    public string? FileOf(string path) => _files.GetValueOrDefault(path);

    public override string ToString() =>
        string.Concat(_files.OrderBy(pair => pair.Key, StringComparer.Ordinal).Select(pair => $"{pair.Key}\t{pair.Value}\n"));
}
