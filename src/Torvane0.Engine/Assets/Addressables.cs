namespace Torvane0.Engine;

/// <summary>Assets that are fetched when first asked for and kept on disk. What <see cref="Assets"/> has needs no fetch.</summary>
public static class Addressables
{
    /// <summary>The folder of the addressable build on the content server, and of its cache in the profile.</summary>
    public const string FolderName = "addressables";

    /// <summary>What every remote location starts with until <see cref="LocationTransform"/> replaces it.</summary>
    public const string PlaceholderPrefix = "https://addressables.invalid";

    private static readonly Dictionary<string, OpenPack> Open = [];
    private static AddressableStore _store = new();

    /// <summary>Turns a location into the URL to fetch; it is asked anew for each one.</summary>
    public static Func<string, string>? LocationTransform { get; set; }

    /// <summary>Fetches a URL, or throws. It is called on a worker thread.</summary>
    public static Func<string, Task<byte[]>>? Transport { get; set; }

    public static async Task<bool> ExistsAsync(string address) => Assets.Contains(address) || await _store.FindAsync(address) != null;

    /// <summary>Brings the asset's pack to the disk cache; throws when there is no such address or the fetch fails.</summary>
    public static async Task DownloadDependenciesAsync(string address)
    {
        if (!Assets.Contains(address))
            await _store.DownloadAsync(address);
    }

    /// <summary>Throws when the asset cannot be had or is not a T.</summary>
    public static async Task<(T Asset, AssetHandle Handle)> LoadAsync<T>(string address) where T : class
    {
        if (Assets.Contains(address))
        {
            await Assets.OpenAheadAsync(address);
            return (Assets.Load<T>(address) ?? throw WrongType<T>(address), new AssetHandle());
        }

        var file = await _store.DownloadAsync(address);
        if (!Open.TryGetValue(file, out var open))
        {
            var pack = await Background.Run(() => AddressableStore.Read(file));
            Open.TryAdd(file, new OpenPack(pack));
            open = Open[file];
        }

        var asset = open.Pack.Load<T>(address) ?? throw WrongType<T>(address);
        open.Users++;
        return (asset, new AssetHandle(() => Release(file, open)));
    }

    /// <summary>Empties the disk cache. What is loaded stays loaded.</summary>
    public static void ClearCache()
    {
        AddressableStore.DeleteCache();
        _store = new AddressableStore();
    }

    internal static void Reset()
    {
        Open.Clear();
        (_store, LocationTransform) = (new AddressableStore(), null);
    }

    private static void Release(string file, OpenPack open)
    {
        if (--open.Users == 0)
            Open.Remove(file);
    }

    private static InvalidCastException WrongType<T>(string address) => new($"{address} is not a {typeof(T).Name}.");

    private sealed record OpenPack(AssetPack Pack)
    {
        public int Users { get; set; }
    }
}
