namespace Torvane0.AssetBundle.Runtime.Service;

/// <summary>Opens and stores the files of the bundle folder.</summary>
public static class AssetBundleUtil
{
    private const string DummyVersionKey = "DummyVersionKey";

    /// <summary>Whether <see cref="DummyDownloadVersion"/> may stand in for the released resource version.</summary>
    public static bool DebugAssetBundle => ApplicationExtension.CanShowDebugTools;

    /// <summary>The pending download in whole megabytes.</summary>
    public static float DownloadSize { get; set; }

    public static bool IsDummyDownloadMode => DummyDownloadVersion.Length > 0;

    /// <summary>The resource version chosen in the debug menu; empty for none.</summary>
    public static string DummyDownloadVersion
    {
        get => Preferences.GetString(DummyVersionKey, "");
        set
        {
            Preferences.SetString(DummyVersionKey, value);
            Preferences.Save();
        }
    }

    public static string GetPlatformDirectoryName() => ApplicationExtension.Is_iOS ? "iOS" : "Android";

    public static byte[] Decrypt(byte[] source) => HogeUtil.DeHoge(source);

    /// <summary>Null when the bytes are not a bundle.</summary>
    public static AssetPack? ExtractDecryptedAssetBundle(byte[] bytes) => AssetPack.Open(Decrypt(bytes));

    /// <summary>Null when the file is missing, unreadable or not a bundle.</summary>
    public static AssetPack? LoadAssetBundleFromStorage(string name)
    {
        try
        {
            return AssetBundleDefine.StoragePathOf(name) is { } path ? ExtractDecryptedAssetBundle(File.ReadAllBytes(path)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Exception(error);
            return null;
        }
    }

    /// <summary>Stores the manifest bundle as it was received. False, and logged, when that fails.</summary>
    public static bool SaveLocalManifest(byte[] manifestFile)
    {
        try
        {
            CreateDirectoryFromFilePath(AssetBundleDefine.LocalManifestPath);
            AtomicFile.WriteAllBytes(AssetBundleDefine.LocalManifestPath, manifestFile);
            Debug.AssetBundleLog("Manifest save success!!");
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Manifest save error!{error.Message}");
            return false;
        }
    }

    public static void CreateDirectoryFromFilePath(string filePath) => Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);

    /// <summary>Forgets the installed resources, so that the title asks for a full download.</summary>
    public static void DeleteLocalCache()
    {
        if (Directory.Exists(AssetBundleDefine.StorageRootPath))
            Directory.Delete(AssetBundleDefine.StorageRootPath, recursive: true);
    }
}
