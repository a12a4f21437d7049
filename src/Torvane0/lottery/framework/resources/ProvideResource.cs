namespace Fenmoor.Shared.Resource.Provider.Core;

/// <summary>A cached asset, or sheet of assets, and the scenes that use it. The scene null never goes.</summary>
public abstract class ProvideResource(string path)
{
    private readonly HashSet<string?> _bindSceneNames = [];

    public string Path => path;

    public abstract bool IsBuildIn { get; }

    public IReadOnlyCollection<string?> BindSceneNames => _bindSceneNames;

    public void AddBindScene(string? sceneName) => _bindSceneNames.Add(sceneName);

    public void RemoveBindScene(string? sceneName) => _bindSceneNames.Remove(sceneName);

    public bool IsUseScene(string? sceneName) => _bindSceneNames.Contains(sceneName);

    public bool IsUseAnyScene() => _bindSceneNames.Count > 0;

    public abstract void UnLoad();
}

public abstract class ProvideAsset<T>(string path, T content) : ProvideResource(path) where T : class
{
    /// <summary>Null once it has been unloaded.</summary>
    public T? Content { get; protected set; } = content;
}

/// <summary>One of the application's own assets. The engine frees it when nothing refers to it any more.</summary>
public sealed class ProvideBuildInAsset<T>(string path, T content) : ProvideAsset<T>(path, content) where T : class
{
    public override bool IsBuildIn => true;

    public override void UnLoad() => Content = null;
}
