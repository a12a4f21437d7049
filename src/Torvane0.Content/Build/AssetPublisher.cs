/*
 * Writes imported assets to two places: a package for built-in ones and a served folder for the
 * rest. Publish groups assets into packs, splits those with many large pictures, and runs the
 * packs and served files as parallel jobs. The jobs fill three indexes and the bundle hashes,
 * which they share under one lock. Only when all jobs have ended are the indexes written, stale
 * files removed and the version computed from what was collected.
 */
using System.Collections.Concurrent;
using System.Text;
using System.Text.Json.Nodes;

namespace Torvane0.Content;

/// <summary>Packs the imported assets and writes the package, the bundles and the addressables with their indexes.</summary>
internal sealed class AssetPublisher(ContentOptions options)
{
    private const string BundleSuffix = "__mwd";
    private const int VersionLength = 12;
    private const int LargePicturesPerPack = 6;
    private static readonly string[] BundledScenes = ["outgame", "ingame", "gacha", "run", "jump"];

    private readonly BuildCache _cache = new(options.CacheFolder);
    private readonly OutputFolder _package = new(Path.Combine(options.PackageFolder, PackFolder.BuiltinFolderName));
    private readonly OutputFolder _served = new(options.ServedFolder);
    private readonly AssetIndex _builtin = new();
    private readonly AssetIndex _manifest = new();
    private readonly AssetIndex _catalogue = new();
    /// <summary>
    /// Ordinal order keeps the written map, and so the version, independent of the order in which
    /// jobs finish.
    /// </summary>
    private readonly SortedDictionary<string, string> _bundleHashes = new(StringComparer.Ordinal);
    private readonly Lock _lock = new();

    /// <summary>Returns the resource version, which changes exactly when something served does.</summary>
    public string Publish(Imports imports)
    {
        RunAll(
        [
            .. imports.ServedFiles.Select(file => (Action)(() => PublishServedFile(file))),
            .. imports.Assets.GroupBy(asset => (asset.Delivery, Name: PackName(asset)))
                .SelectMany(folder => Volumes(folder.Key.Name, [.. folder]))
                .Select(pack => (Action)(() => PublishPack(pack.Name, pack.Assets))),
        ]);

        // Scenes are code. Their bundles only mark that the download has happened.
        foreach (var scene in BundledScenes)
        {
            var marker = PackFile.OfData(scene, []).ToBytes();
            WriteBundle("scene__" + scene, marker, Hash.Of(marker));
        }

        var hashMap = new JsonObject(_bundleHashes.Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))).ToJsonString();
        _package.Write(AssetIndex.FileName, _builtin.ToString());
        _served.Write("addressables/" + AssetIndex.FileName, _catalogue.ToString());
        _served.Write("res/Map", PackFile.OfData("AssetBundleManifest", Encoding.UTF8.GetBytes(_manifest.ToString())).ToBytes());
        _served.Write("res/MWMap", hashMap);

        _package.RemoveStale();
        foreach (var folder in (string[])["res", "addressables", "iso", "pages"])
            _served.RemoveStale(folder);
        return Hash.Of(hashMap, _catalogue.ToString())[..VersionLength];
    }

    /// <summary>The pictures of a folder share a pack and its atlases, unless they are fetched one by one.</summary>
    private static string PackName(ImportedAsset asset)
    {
        // Built-in art ui/icons/star goes to ui/icons/_art, while data and addressable art keep a
        // pack under their own path. Lower case brings together folders that differ only in case.
        var isShared = asset is ImportedArt && asset.Delivery != Delivery.Addressable;
        return (isShared ? ResourcePath.Combine(ResourcePath.Folder(asset.Path), "_art") : asset.Path).ToLowerInvariant();
    }

    /// <summary>A pack is read whole and stays in memory, so a folder's many large pictures are dealt into further packs.</summary>
    private static IEnumerable<(string Name, ImportedAsset[] Assets)> Volumes(string name, ImportedAsset[] assets)
    {
        // With 14 large pictures, the first six by path stay in the named pack beside everything
        // small, the next six go to name2 and the last two to name3. Sorting by path makes the
        // deal repeatable, and the first pack is never empty.
        var surplus = assets.OfType<ImportedArt>().Where(ArtPacker.IsLarge).OrderBy(art => art.Path, StringComparer.Ordinal)
            .Skip(LargePicturesPerPack).ToArray<ImportedAsset>();
        return surplus.Chunk(LargePicturesPerPack).Select((volume, index) => ($"{name}{index + 2}", volume))
            .Prepend((name, [.. assets.Except(surplus)]));
    }

    private void RunAll(IReadOnlyList<Action> jobs)
    {
        var done = 0;
        var limit = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        // Without buffering, a worker takes one job at a time, so quick jobs do not wait behind a
        // slow pack in the same batch.
        Parallel.ForEach(Partitioner.Create(jobs, EnumerablePartitionerOptions.NoBuffering), limit, job =>
        {
            job();
            // Runs on the worker threads, so the progress callback can be entered by several at
            // once and may see counts out of order.
            options.Progress?.Invoke(Interlocked.Increment(ref done), jobs.Count);
        });
    }

    private void PublishServedFile(ImportedData file) =>
        SourceException.Guard(file.Source, () => _served.Write(file.Path, Make(file)));

    private byte[] Make(ImportedData data) => _cache.Get([data.Path, data.CacheKey], data.Make);

    private byte[] PackArt(IReadOnlyList<ImportedArt> art)
    {
        var packer = new ArtPacker(_cache);
        // The key lists the path and key of every picture in order, so adding, removing or
        // changing one repacks them all. The packer is created outside because both functions must
        // ask the same instance.
        return _cache.Get(art.SelectMany(picture => (string[])[picture.Path, picture.CacheKey]), () => packer.Pack(art), () => packer.IsWhole);
    }

    /// <summary>
    /// Grouping gives all assets of a pack the same delivery, so the first one speaks for all. An
    /// error is guarded under the first asset's source too.
    /// </summary>
    private void PublishPack(string name, IReadOnlyList<ImportedAsset> assets) => SourceException.Guard(assets[0].Source, () =>
    {
        var bytes = assets[0] is ImportedData data
            ? PackFile.OfData(data.Path, Make(data)).ToBytes()
            : PackArt([.. assets.Cast<ImportedArt>()]);

        if (assets[0].Delivery == Delivery.Builtin)
        {
            _package.Write(name + ".pack", bytes);
            List(_builtin, assets, name + ".pack");
            return;
        }

        // Bundled assets have an address too, so code that loads by address need not know how an asset is delivered.
        var hash = Hash.Of(bytes);
        // The file is named by its content, so a changed pack gets a new address, and the
        // catalogue leads from asset path to hash.
        _served.Write("addressables/" + hash, bytes);
        List(_catalogue, assets, hash);
        if (assets[0].Delivery == Delivery.Bundle)
        {
            // The same bytes are written a second time under a fixed name, with their hash
            // recorded in the bundle map.
            WriteBundle(name + BundleSuffix, bytes, hash);
            List(_manifest, assets, name + BundleSuffix);
        }
    });

    private void WriteBundle(string name, byte[] bytes, string hash)
    {
        _served.Write("res/" + name, bytes);
        // The size is rounded up to whole kibibytes: 1024 bytes give 1 and 1025 give 2.
        var entry = $"{hash},{(bytes.Length + 1023) / 1024}";
        // The file is written outside the lock, which protects just the shared dictionary, so jobs
        // do not wait for each other's disk work.
        lock (_lock)
            _bundleHashes[name] = entry;
    }

    private void List(AssetIndex index, IEnumerable<ImportedAsset> assets, string file)
    {
        // The same lock guards all three indexes, since jobs for different packs add to them at
        // the same time.
        lock (_lock)
        {
            foreach (var asset in assets)
                index.Add(asset.Path, file);
        }
    }
}
