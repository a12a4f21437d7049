/*
 * Gathers what importers declare from several threads at once, under paths that ignore case.
 */
using System.Collections.Concurrent;

namespace Torvane0.Content;

/// <summary>Everything that the importers of one build have declared.</summary>
internal sealed class Imports(IReadOnlyList<SourceFile> sources)
{
    private readonly ConcurrentDictionary<string, ImportedAsset> _assets = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyList<SourceFile> Sources => sources;

    public SvgLibrary Library { get; } = new(sources);

    public ConcurrentBag<ImportedData> ServedFiles { get; } = [];

    /// <summary>
    /// Sorted anew on each read, because the dictionary has no dependable order.
    /// </summary>
    public IEnumerable<ImportedAsset> Assets => _assets.Values.OrderBy(asset => asset.Path, StringComparer.Ordinal);

    public ImportedAsset? Find(string path) => _assets.GetValueOrDefault(path);

    public void Add(ImportedAsset asset)
    {
        // The first asset keeps the path; with parallel importers either source may come second
        // and receive the error.
        if (!_assets.TryAdd(asset.Path, asset))
            asset.Source.Error(1, 1, $"{asset.Path} is also supplied by content/{_assets[asset.Path].Source.Path}");
    }
}
