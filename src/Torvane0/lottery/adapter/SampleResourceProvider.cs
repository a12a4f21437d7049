/*
 * Passes the lottery's asset requests to MWResourceLoad. All the loading methods end in Load, and
 * the two release methods throw, so callers must not try to free an asset here.
 */
using Fenmoor.Shared.Resource.Provider;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>Gives the lottery its assets through the game's loader, which keeps and releases them by itself.</summary>
public sealed class SampleResourceProvider : IResourceProvider
{
    public T? Load<T>(string assetPath) where T : class => MWResourceLoad.Load<T>(assetPath);

    /// <summary>
    /// The scene name is ignored here and in the other scene variants, so the asset is not bound to
    /// that scene.
    /// </summary>
    public T? LoadOnScene<T>(string assetPath, string? bindSceneName) where T : class => Load<T>(assetPath);

    public async Task<T?> LoadAsync<T>(string assetPath) where T : class
    {
        // The load itself is synchronous; waiting a frame first only moves its cost out of the
        // caller's frame.
        await Wait.NextFrame();
        return Load<T>(assetPath);
    }

    public Task<T?> LoadOnSceneAsync<T>(string assetPath, string? bindSceneName) where T : class => LoadAsync<T>(assetPath);

    /// <summary>
    /// Asks for the array as one asset of type T[], so the path names a whole sheet, not a folder.
    /// </summary>
    public T[]? LoadAll<T>(string assetPath) where T : class => Load<T[]>(assetPath);

    public T[]? LoadAllOnScene<T>(string assetPath, string? bindSceneName) where T : class => LoadAll<T>(assetPath);

    public void UnLoadResource(string assetPath) => UnLoadAllResource();

    public void UnLoadAllResource() => throw new NotSupportedException("The game's loader releases its own assets.");
}
