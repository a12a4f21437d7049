namespace Torvane0.Core;

/// <summary>The one way to change scenes: it closes the popups and opens the scene's bundle first.</summary>
public static class MWSceneLoaderExtension
{
    /// <summary>Set while a request waits for the popups to close, which takes time only off the main thread.</summary>
    public static bool IsLoading { get; private set; }

    public static void Load(this SceneType sceneType) => sceneType.LoadAsync().Forget();

    /// <summary>True when the load was started. A missing bundle keeps the current scene and tells the player.</summary>
    public static async Task<bool> LoadAsync(this SceneType sceneType, CancellationToken cancellationToken = default)
    {
        if (IsLoading)
        {
            return false;
        }

        IsLoading = true;
        try
        {
            await MainThread.Switch(cancellationToken);
            await PM.I.HideAllAsync(cancellationToken);
        }
        finally
        {
            IsLoading = false;
        }

        cancellationToken.ThrowIfCancellationRequested();
        if (sceneType.LoadSceneIfCan())
        {
            return true;
        }

        GlobalEventDispatcher.Invoke(DispatchEventType.ShowPopupDownloadFailed);
        return false;
    }

    public static bool IsNow(this SceneType sceneType) => Scene.Name == sceneType.ToString();

    public static bool LoadSceneIfCan(this SceneType sceneType)
    {
        var needsBundle = AssetBundleResources.UseAssetBundle && !AssetIsBuiltin.IsBuiltin(sceneType);
        if (needsBundle && !AssetBundleResources.LoadSceneAssetBundleIfCan(sceneType))
        {
            return false;
        }

        Scene.Load(sceneType.ToString());
        return true;
    }
}
