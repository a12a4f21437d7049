using System.Security.Cryptography;
using System.Text;

namespace Torvane0.Engine;

/// <summary>
/// The catalogue of addressables and their disk cache. A pack is named by its hash, so a cached one is never out of date.
/// </summary>
internal sealed class AddressableStore
{
    private readonly Dictionary<string, Task> _downloads = [];
    private (string Url, Task<AssetIndex> Index)? _catalogue;

    private static string CacheFolder => Path.Combine(App.DataPath, Addressables.FolderName);

    public static void DeleteCache()
    {
        if (Directory.Exists(CacheFolder))
            Directory.Delete(CacheFolder, recursive: true);
    }

    /// <summary>A damaged file is deleted, so that the next load fetches it again.</summary>
    public static AssetPack Read(string file)
    {
        if (AssetPack.Open(File.ReadAllBytes(file)) is { } pack)
            return pack;
        File.Delete(file);
        throw new InvalidDataException($"The cached pack {file} is damaged.");
    }

    /// <summary>The name of the pack that holds an address; null when the catalogue has none.</summary>
    public async Task<string?> FindAsync(string address)
    {
        // The URL carries the resource version, so a new version brings a new catalogue.
        var url = UrlOf(AssetIndex.FileName);
        if (_catalogue?.Url != url || _catalogue.Value.Index is { IsCompleted: true, IsCompletedSuccessfully: false })
            _catalogue = (url, Background.Run(() => FetchCatalogueAsync(url)));
        return (await _catalogue!.Value.Index).FileOf(address);
    }

    /// <summary>Returns the cached file of the pack that holds an address.</summary>
    public async Task<string> DownloadAsync(string address)
    {
        try
        {
            return await DownloadListedAsync(address);
        }
        catch (HttpRequestException error) when (error.StatusCode == System.Net.HttpStatusCode.NotFound)
        {
            // The server has newer content than our catalogue knows of.
            _catalogue = null;
            return await DownloadListedAsync(address);
        }
    }

    private async Task<string> DownloadListedAsync(string address)
    {
        var name = await FindAsync(address) ?? throw new KeyNotFoundException($"No asset has the address {address}.");
        if (!name.All(char.IsAsciiHexDigit))
            throw new InvalidDataException($"The catalogue's entry for {address} is damaged.");

        var file = Path.Combine(CacheFolder, name);
        if (_downloads.TryGetValue(name, out var running) && !running.IsCompleted)
        {
            await running;
        }
        else if (!File.Exists(file))
        {
            var url = UrlOf(name);
            await (_downloads[name] = Background.Run(() => FetchPackAsync(url, file)));
        }

        return file;
    }

    private static string UrlOf(string name)
    {
        var location = $"{Addressables.PlaceholderPrefix}/{name}";
        return Addressables.LocationTransform?.Invoke(location) ?? location;
    }

    private static Task<byte[]> FetchAsync(string url) =>
        Addressables.Transport is { } transport && !url.StartsWith(Addressables.PlaceholderPrefix, StringComparison.Ordinal)
            ? transport(url)
            : throw new HttpRequestException("No content server is configured.");

    /// <summary>Without a connection the last catalogue serves, and with it every pack that is already cached.</summary>
    private static async Task<AssetIndex> FetchCatalogueAsync(string url)
    {
        var file = Path.Combine(CacheFolder, AssetIndex.FileName);
        try
        {
            var bytes = await FetchAsync(url);
            var index = AssetIndex.Parse(Encoding.UTF8.GetString(bytes));
            if (bytes.Length > 0 && !index.Paths.Any())
                throw new InvalidDataException($"{url} is no catalogue.");
            AtomicFile.WriteAllBytes(file, bytes);
            return index;
        }
        catch (Exception error)
            when (error is HttpRequestException or OperationCanceledException or InvalidDataException && File.Exists(file))
        {
            return AssetIndex.Parse(await File.ReadAllTextAsync(file));
        }
    }

    private static async Task FetchPackAsync(string url, string file)
    {
        var bytes = await FetchAsync(url);
        if (Convert.ToHexStringLower(MD5.HashData(bytes)) != Path.GetFileName(file))
            throw new InvalidDataException($"{url} arrived damaged.");
        AtomicFile.WriteAllBytes(file, bytes);
    }
}
