/*
 * Decides whether the installed asset bundles match the version that the master data names for
 * this app version, and takes them into use. OpenInstalled either opens the bundles or drops them,
 * and OnFinishedTopDownload records the new version in the player row. The wanted version is
 * looked up in the ReleasedResourceEntity rows, so those have to be loaded before the answers
 * count.
 */
namespace Torvane0.Database;

/// <summary>Which resource version this application should have, and whether it is installed.</summary>
public static class MWResourceCommon
{
    private const string FirstVersion = "1";

    /// <summary>Set once the bundles are in use in this process.</summary>
    public static bool HasDownloadCompleted { get; set; }

    /// <summary>
    /// Once the flag is set, the file check and version comparison are skipped, so a version that
    /// changes later in the process does not turn this false.
    /// </summary>
    public static bool DownloadCompleted => HasDownloadCompleted || !ShouldDownloadOnTop();

    /// <summary>
    /// Versions are compared for inequality, not order: with "5" installed and "4" released, a
    /// download is due.
    /// </summary>
    public static bool ShouldDownloadOnTop() =>
        AssetBundleResources.UseAssetBundle
        && (!File.Exists(AssetBundleDefine.LocalManifestPath)
            || PlayerDatas.PlayerEntity.CurrentResourceVersion != GetDownloadableResourceVersionWithDebug());

    /// <summary>Takes the installed bundles into use. Damaged ones are dropped, so that a download is due.</summary>
    public static bool OpenInstalled()
    {
        if (ShouldDownloadOnTop())
            return HasDownloadCompleted = false;

        // The order matters: the bundles are checked and the Outgame scene bundle loaded only
        // after Initialize has succeeded, and only when bundles are in use.
        var opens = AssetBundleResources.Initialize() && (!AssetBundleResources.UseAssetBundle
            || (VersionBasedAssetBundleDownloader.AreBundlesWhole() && AssetBundleResources.LoadSceneAssetBundleIfCan(SceneType.Outgame)));
        if (!opens)
        {
            Log.Error("The installed resources are damaged, so they are downloaded again. The save is not affected.");
            AssetBundleUtil.DeleteLocalCache();
        }

        return HasDownloadCompleted = opens;
    }

    public static string GetDownloadableResourceVersion()
    {
        // The app version must match exactly. Without a matching row, or with an empty version in
        // it, the result falls back to "1".
        var row = MasterDatas.List<ReleasedResourceEntity>().Find(row => row.AppVersion == App.Version);
        var version = ApplicationExtension.IsAndroid ? row?.AndroidResVersion : row?.IOsResVersion;
        return string.IsNullOrEmpty(version) ? FirstVersion : version;
    }

    public static string GetDownloadableResourceVersionWithDebug() =>
        AssetBundleUtil.DebugAssetBundle && AssetBundleUtil.IsDummyDownloadMode
            ? AssetBundleUtil.DummyDownloadVersion
            : GetDownloadableResourceVersion();

    /// <summary>Whether the resource can be loaded now.</summary>
    public static bool IsExistsResources(string path, AssetLoadType loadType = AssetLoadType.AssetBundle) =>
        (MWResourceLoad.IsLocal(path, loadType) || !ShouldDownloadOnTop()) && MWResourceLoad.Load(path, loadType, withError: false) != null;

    public static bool IsExistsMapResource(int mapId) => IsExistsResources(AssetBundleResources.MapResourcePath(mapId));

    public static void OnFinishedTopDownload(string downloadedVersion)
    {
        // Set before SaveAsync is started, because the save is not awaited here.
        PlayerDatas.PlayerEntity.CurrentResourceVersion = downloadedVersion;
        HasDownloadCompleted = true;
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();
        AssetBundleResources.Initialize();
    }
}
