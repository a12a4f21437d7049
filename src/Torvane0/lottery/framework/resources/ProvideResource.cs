namespace Torvane0.Lottery;

/// <summary>A cached asset, or sheet of assets, and the scenes that use it. The scene null never goes.</summary>
public sealed class ProvideResource(string path, object content)
{
    private readonly HashSet<string?> _bindSceneNames = [];

    public string Path => path;

    public object Content => content;

    public IReadOnlyCollection<string?> BindSceneNames => _bindSceneNames;

    public void AddBindScene(string? sceneName) => _bindSceneNames.Add(sceneName);

    public void RemoveBindScene(string? sceneName) => _bindSceneNames.Remove(sceneName);

    public bool IsUseScene(string? sceneName) => _bindSceneNames.Contains(sceneName);

    public bool IsUseAnyScene() => _bindSceneNames.Count > 0;
}
