namespace Torvane0.Database.ResourceLoad;

/// <summary>The one loader of templates, pictures, sheets and data, from the application or from the bundles.</summary>
public static class MWResourceLoad
{
    /// <summary>A <see cref="Template"/>, or anything that <see cref="AssetPack.Load{T}"/> makes; null when there is none.</summary>
    public static T? Load<T>(string path, AssetLoadType loadType = AssetLoadType.AssetBundle, bool withError = true) where T : class
    {
        var asset = IsLocal(path, loadType) ? Templates.Find(path) as T ?? Assets.Load<T>(path) : AssetBundleResources.Load<T>(path);
        if (asset is null && withError)
            Report(path, loadType);
        return asset;
    }

    public static object? Load(string path, AssetLoadType loadType = AssetLoadType.AssetBundle, bool withError = true) =>
        Load<object>(path, loadType, withError);

    /// <summary>Whether a load needs no bundle.</summary>
    internal static bool IsLocal(string path, AssetLoadType loadType) =>
        loadType == AssetLoadType.Builtin || !AssetBundleResources.UseAssetBundle || AssetIsBuiltin.IsBuiltin(path);

    private static void Report(string path, AssetLoadType loadType)
    {
        Log.Error($"Failed to load type:{loadType}, path:{path}");
        if (!ApplicationExtension.IsPrd && !DebugService.CanSkipShowResourceLoadErrorAlert)
            DebugService.ShowDebugPop("ロードに失敗しました", $"{path}がありません\n({loadType})");
    }
}
