/*
 * Works out what an update needs and asks before fetching it. Initialize sets the address and must
 * precede StartDownloadProcess, which fetches the manifest and then the hash map, lists the
 * bundles whose entries differ from the stored map, and opens the popup. Agreement starts the
 * connections; refusal loads the Loading scene. The two fetched files stay in memory until
 * CloseDownloadProcess stores them after the bundles, so an interrupted run keeps the old map.
 */
using System.Text.Json;

namespace Torvane0.AssetBundle.Runtime;

/// <summary>Compares the server's hash map with the stored one, asks the player, and fetches the bundles that differ.</summary>
public sealed partial class VersionBasedAssetBundleDownloader : Component, IAssetBundleDownloader
{
    /// <summary>
    /// Sizes in the hash map are compared as kilobytes rounded up: a file of 1024 bytes matches 1,
    /// one of 1025 bytes matches 2.
    /// </summary>
    private const int BytesPerKilobyte = 1024;
    private const int KilobytesPerMegabyte = 1024;
    private const string VersionErrorTitle = "DLバージョンエラー";

    private string _remoteUrl = "";
    /// <summary>
    /// Kept as received, still scrambled, because loading from storage decrypts the file again.
    /// </summary>
    private byte[] _downloadedManifest = [];
    private Dictionary<string, string> _remoteMD5Manifest = [];
    /// <summary>
    /// Never set back to false, so after a failure this instance fetches no more bundles.
    /// </summary>
    private bool _occuredError;

    public Action<int, int>? OnWholeDownloadProceeded { get; set; }
    public Action<float>? OnUnitFileDownloadProceeded { get; set; }
    public Action? OnDownloadFinished { get; set; }
    public Action<AssetBundleErrorType>? OnErrorOccured { get; set; }

    /// <summary>The player has agreed to the size.</summary>
    public Action? OnDLStarted { get; set; }

    /// <summary>Whether each stored bundle has its size. One that was cut short would otherwise only be missed where it is shown.</summary>
    public static bool AreBundlesWhole() => SetupLocalMD5Manifest().All(stored =>
        AssetBundleDefine.StoragePathOf(stored.Key) is { } path && new FileInfo(path) is { Exists: true } file
        && (file.Length + BytesPerKilobyte - 1) / BytesPerKilobyte == new FileHash(stored.Value).Size);

    public void Initialize(string resourceVersion, string baseUrl)
    {
        // Nothing separates the base from the version, so baseUrl must end with its own slash. The
        // result ends with one too, and file names are simply appended.
        _remoteUrl = $"{baseUrl}{resourceVersion}/{AssetBundleUtil.GetPlatformDirectoryName()}/";
        // Opened bundles are served from the cache, so without this a replaced file would go on
        // being read in its old state.
        AssetBundleResources.UnloadAllLoadedCache();
    }

    public void StartDownloadProcess() => PrepareAsync().Forget();

    private static Dictionary<string, string>? ParseHashMap(byte[] json)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)
                ?.ToDictionary(pair => pair.Key, pair => $"{pair.Value}");
        }
        // The values are only decoded here, which fails otherwise.
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>
    /// The stored map is plain JSON, written by CloseDownloadProcess, so unlike the server's copy
    /// it is not decrypted. A missing or unreadable map counts as empty, which makes every remote
    /// bundle due.
    /// </summary>
    private static Dictionary<string, string> SetupLocalMD5Manifest() =>
        AssetBundleDefine.LocalMD5ManifestPath is var path && File.Exists(path) ? ParseHashMap(File.ReadAllBytes(path)) ?? [] : [];

    private async Task PrepareAsync()
    {
        if (!await SetupRemoteManifest() || !await SetupRemoteMD5Manifest())
            return;

        var downloadList = CreateDownloadAssetBundleNames(SetupLocalMD5Manifest());
        // Whole-number division drops the remainder: 2560 kilobytes become 2 megabytes, and
        // anything below 1024 becomes 0.
        AssetBundleUtil.DownloadSize = CalcDownloadSize(downloadList) / KilobytesPerMegabyte;
        Confirm(downloadList);
    }

    private async Task<bool> SetupRemoteManifest()
    {
        var (bytes, _) = await DownloadBytes(AssetBundleDefine.ManifestFileName);
        if (bytes is null || AssetBundleResources.ReadManifest(AssetBundleUtil.ExtractDecryptedAssetBundle(bytes)) is null)
        {
            var text = $"バージョンファイルが存在しません: {_remoteUrl}{AssetBundleDefine.ManifestFileName}";
            return Fail(AssetBundleErrorType.FailedToDownloadRemoteManifest, VersionErrorTitle, text);
        }

        // Also clears Initialized, so AssetBundleResources refuses to load until its Initialize
        // has read a manifest again.
        AssetBundleResources.UnloadManifestBundle();
        _downloadedManifest = bytes;
        return true;
    }

    private async Task<bool> SetupRemoteMD5Manifest()
    {
        var (bytes, _) = await DownloadBytes(AssetBundleDefine.MD5ManifestFileName);
        if (bytes is null || ParseHashMap(AssetBundleUtil.Decrypt(bytes)) is not { } hashes)
        {
            var text = $"MD5バージョンファイルが存在しません: {_remoteUrl}{AssetBundleDefine.MD5ManifestFileName}";
            return Fail(AssetBundleErrorType.FailedToDownloadRemoteMD5_Manifest, VersionErrorTitle, text);
        }

        _remoteMD5Manifest = hashes;
        return true;
    }

    /// <summary>
    /// Entries are compared as whole "hash,size" texts, and a name missing locally yields null,
    /// which differs too. With a and b stored, a remote map with the same a, a changed b and a new
    /// c lists b and c. Bundles that only the local map names are left alone.
    /// </summary>
    private List<string> CreateDownloadAssetBundleNames(Dictionary<string, string> localAssetHashDict) =>
        [.. _remoteMD5Manifest.Where(remote => localAssetHashDict.GetValueOrDefault(remote.Key) != remote.Value).Select(pair => pair.Key)];

    /// <summary>
    /// An entry that is not in the form "hash,size" is logged by FileHash and adds 0.
    /// </summary>
    private int CalcDownloadSize(List<string> downloadList) => downloadList.Sum(name => new FileHash(_remoteMD5Manifest[name]).Size);

    private void Confirm(List<string> downloadList) => BasePopup.Open<PopupCheck>()?.Init(
        MasterDatas.GetWord("resource_download_confirm_title_with_size"),
        MasterDatas.GetWord("resource_download_confirm_with_size").Replace("{size}", $"{AssetBundleUtil.DownloadSize:f0}"),
        GlobalWord.Cancel,
        GlobalWord.OK,
        () =>
        {
            StartConnectProcess(downloadList).Forget();
            OnDLStarted?.Invoke();
        },
        () => SceneType.Loading.Load());

    /// <summary>
    /// Returns false so that callers can pass it straight on as their own result. Connections
    /// already under way may still fail after the first error, so OnErrorOccured can be raised more
    /// than once.
    /// </summary>
    private bool Fail(AssetBundleErrorType error, string title, string text)
    {
        _occuredError = true;
        OnErrorOccured?.Invoke(error);
        DebugService.ShowDebugPop(title, text);
        return false;
    }
}
