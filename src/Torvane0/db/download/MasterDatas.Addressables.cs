/*
 * Sets up the Addressables hooks so that placeholder locations resolve to a content address built
 * from environment, resource version and platform.
 */
namespace Torvane0.Database;

partial class MasterDatas
{
    /// <summary>Points the addressable-asset loader at the content server.</summary>
    public static void InitRemoteLoadPath()
    {
        Addressables.Transport = SharedHttp.DownloadAsync;
        // The address is rebuilt for each location passed in, so a resource version that changes
        // after this call is still picked up.
        Addressables.LocationTransform = location => location.Replace(Addressables.PlaceholderPrefix, AddressablesUrl());
        AddressableAssetsExtension.HasInited = true;
    }

    private static string AddressablesUrl()
    {
        var environment = ApplicationExtension.IsPrd || DebugService.IsPrdResource ? "prd" : "dev";
        var version = MWResourceCommon.GetDownloadableResourceVersionWithDebug();
        return $"{RemotePath}/{environment}/res/{version}/{AssetBundleUtil.GetPlatformDirectoryName()}/{Addressables.FolderName}";
    }
}
