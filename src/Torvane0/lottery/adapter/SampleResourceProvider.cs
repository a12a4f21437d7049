namespace Torvane0.Lottery;

/// <summary>Gives the lottery its assets through the game's loader, which keeps and releases them by itself.</summary>
public sealed class SampleResourceProvider : IResourceProvider
{
    public T? Load<T>(string path) where T : class => MWResourceLoad.Load<T>(path);

    public T? LoadOnScene<T>(string path, string? bindSceneName) where T : class => Load<T>(path);

    public async Task<T?> LoadAsync<T>(string path) where T : class
    {
        await Wait.NextFrame();
        return Load<T>(path);
    }

    public Task<T?> LoadOnSceneAsync<T>(string path, string? bindSceneName) where T : class => LoadAsync<T>(path);

    public T[]? LoadAll<T>(string path) where T : class => Load<T[]>(path);

    public T[]? LoadAllOnScene<T>(string path, string? bindSceneName) where T : class => LoadAll<T>(path);

    public void UnLoadResource(string path) => UnLoadAllResource();

    public void UnLoadAllResource() => throw new NotSupportedException("The game's loader releases its own assets.");
}
