namespace Fenmoor.Shared.Resource.Provider;

/// <summary>Loads the framework's assets. One that is bound to a scene may be released when that scene goes.</summary>
public interface IResourceProvider
{
    T? Load<T>(string path) where T : class;

    T? LoadOnScene<T>(string path, string? bindSceneName) where T : class;

    Task<T?> LoadAsync<T>(string path) where T : class;

    Task<T?> LoadOnSceneAsync<T>(string path, string? bindSceneName) where T : class;

    T[]? LoadAll<T>(string path) where T : class;

    T[]? LoadAllOnScene<T>(string path, string? bindSceneName) where T : class;

    void LoadBundledScene(string name) => LoadBundledSceneOnScene(name, null);

    void LoadBundledSceneOnScene(string name, string? bindSceneName) => throw new NotSupportedException("Scenes are not bundled.");

    void UnLoadResource(string path);

    void UnLoadAllResource();
}
