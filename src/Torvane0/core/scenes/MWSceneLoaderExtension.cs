namespace Torvane0.Core;

/// <summary>The one way to change scenes: it closes the popups and opens the scene's bundle first.</summary>
public static class MWSceneLoaderExtension
{
    /// <summary>Stops the game clock for the match or game that runs, so that what it earns belongs to the day on which it began.</summary>
    private static IDisposable? _clockHold;

    /// <summary>Set while a request waits for the popups to close, which takes time only off the main thread.</summary>
    public static bool IsLoading { get; private set; }

    /// <param name="isContinued">A retry or a further stage of what runs, which keeps the moment at which that began.</param>
    public static void Load(this SceneType sceneType, bool isContinued = false) => sceneType.LoadAsync(isContinued).Forget();

    /// <summary>True when the load was started. A missing bundle keeps the current scene and tells the player.</summary>
    public static async Task<bool> LoadAsync(
        this SceneType sceneType, bool isContinued = false, CancellationToken cancellationToken = default)
    {
        if (IsLoading)
        {
            return false;
        }

        // The way into a match has been paid for just now, and the popups take a while to close.
        using var entryHold = _clockHold is null ? MWUtil.Time.Hold() : null;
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
        if (sceneType.LoadSceneIfCan(isContinued))
        {
            return true;
        }

        GlobalEventDispatcher.Invoke(DispatchEventType.ShowPopupDownloadFailed);
        return false;
    }

    public static bool IsNow(this SceneType sceneType) => Scene.Name == sceneType.ToString();

    public static bool LoadSceneIfCan(this SceneType sceneType, bool isContinued = false)
    {
        var needsBundle = AssetBundleResources.UseAssetBundle && !AssetIsBuiltin.IsBuiltin(sceneType);
        if (needsBundle && !AssetBundleResources.LoadSceneAssetBundleIfCan(sceneType))
        {
            return false;
        }

        if (!isContinued)
        {
            _clockHold?.Dispose();
            _clockHold = sceneType is SceneType.Ingame or SceneType.Run or SceneType.Jump ? MWUtil.Time.Hold() : null;
        }

        Scene.Load(sceneType.ToString());
        return true;
    }
}
