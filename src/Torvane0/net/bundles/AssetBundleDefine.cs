namespace Torvane0.AssetBundle.Runtime.Service;

/// <summary>The names of bundles and of the files that describe them, and where they are stored.</summary>
public static class AssetBundleDefine
{
    public const string ManifestFileName = "Map";
    public const string MD5ManifestFileName = "MWMap";
    public const string ManifestAssetName = "AssetBundleManifest";
    public const string AssetStorageDirectory = "___data/";
    public const string AssetBundleScenePrefix = "scene__";

    /// <summary>Ends with a separator.</summary>
    public static string StorageRootPath => Path.Combine(ApplicationExtension.PersistentDataPath, AssetStorageDirectory);

    public static string LocalManifestPath => StorageRootPath + ManifestFileName;

    public static string LocalMD5ManifestPath => StorageRootPath + MD5ManifestFileName;

    /// <summary>The file of a bundle. Names come from the server, so one that leads out of the bundle folder has none.</summary>
    public static string? StoragePathOf(string bundleName)
    {
        var root = Path.GetFullPath(StorageRootPath);
        var path = bundleName.Contains('\0') ? root : Path.GetFullPath(root + bundleName);
        return path.Length > root.Length && path.StartsWith(root, StringComparison.Ordinal) ? path : null;
    }
}
