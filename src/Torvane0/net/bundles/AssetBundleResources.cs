namespace Torvane0.AssetBundle.Runtime.Service;

/// <summary>The installed bundles: their manifest, and each bundle from its first use on. A bundle depends on no other.</summary>
public static class AssetBundleResources
{
    private static readonly BundleSource Source = new();

    /// <summary>Says which bundle holds each resource path; null until initialised.</summary>
    public static AssetIndex? Manifest { get; private set; }

    public static AssetPack? ManifestBundle { get; private set; }

    public static Dictionary<string, AssetPack> LoadedCacheDic { get; } = [];

    public static bool Initialized { get; set; }

    /// <summary>False where a content build is mounted whole, as in tools and tests: nothing then waits for a download.</summary>
    public static bool UseAssetBundle { get; set; } = true;

    public static bool IsDownloadingAssetBundle { get; set; }

    public static string MapDirectoryPath() => $"{DirectoryType.Prefabs}/{DirectoryType.Common}/{DirectoryType.Map}/";

    public static string MapResourceName(int mapId) => $"Map_{mapId:000}";

    public static string MapResourcePath(int mapId) => MapDirectoryPath() + MapResourceName(mapId);

    /// <summary>Reads the stored manifest. From then on <see cref="Art"/> finds bundled pictures too.</summary>
    public static bool Initialize()
    {
        if (!UseAssetBundle)
            return true;

        UnloadAllLoadedCache();
        UnloadManifestBundle();
        ManifestBundle = GetLocalManifestBundle();
        Manifest = ReadManifest(ManifestBundle);
        if (Manifest is null)
        {
            Log.Error("マニフェストファイルが存在しません。ファイルの依存関係が解決できないため、アセットバンドルは使用できません");
            return false;
        }

        Assets.Mount(Source);
        return Initialized = true;
    }

    public static AssetPack? GetLocalManifestBundle()
    {
        if (!File.Exists(AssetBundleDefine.LocalManifestPath))
            return null;

        var bundle = AssetBundleUtil.LoadAssetBundleFromStorage(AssetBundleDefine.ManifestFileName);
        if (bundle is null)
            Log.Error("Failed to load local manifest bundle.Manifestファイルのロードに失敗しました");
        return bundle;
    }

    /// <summary>Null when the bundle is no manifest bundle.</summary>
    public static AssetIndex? ReadManifest(AssetPack? bundle) =>
        bundle?.Load<DataAsset>(AssetBundleDefine.ManifestAssetName) is { } data ? AssetIndex.Parse(data.Text) : null;

    /// <summary>A bundled asset, or a template whose art is bundled. Null when there is none, or the bundles are not there yet.</summary>
    public static T? Load<T>(string name) where T : class
    {
        if (!RequireInitialized(name))
            return null;
        if (Templates.Find(name) is T template)
            return template;
        if (Manifest?.FileOf(name) is not { } bundleName || Open(bundleName) is not { } bundle)
        {
            Debug.AssetBundleLog("アセットバンドルには存在しない");
            return null;
        }

        var asset = bundle.Load<T>(name);
        if (asset is null)
            Log.Error($"LoadFailed:{bundleName}");
        return asset;
    }

    public static bool LoadSceneAssetBundleIfCan(SceneType sceneType) =>
        RequireInitialized($"{sceneType}") && Open(AssetBundleDefine.AssetBundleScenePrefix + $"{sceneType}".ToLowerInvariant()) != null;

    public static void UnloadAllLoadedCache() => LoadedCacheDic.Clear();

    public static void UnloadManifestBundle() => (ManifestBundle, Initialized) = (null, false);

    private static bool RequireInitialized(string what)
    {
        if (!Initialized)
            Log.Error($"AssetBundleResource is not initialized!! So,failed to load {what}");
        return Initialized;
    }

    private static AssetPack? Open(string bundleName)
    {
        if (LoadedCacheDic.TryGetValue(bundleName, out var bundle))
            return bundle;
        if (AssetBundleUtil.LoadAssetBundleFromStorage(bundleName) is { } opened)
            return LoadedCacheDic[bundleName] = opened;

        Log.Error($"dependencyName:{bundleName} is null");
        return null;
    }

    private sealed class BundleSource : IAssetSource
    {
        public IEnumerable<string> Paths => Initialized ? Manifest?.Paths ?? [] : [];

        public bool Contains(string path) => Initialized && Manifest?.FileOf(path) != null;

        public T? Load<T>(string path) where T : class => Manifest?.FileOf(path) is { } name ? Open(name)?.Load<T>(path) : null;
    }
}
