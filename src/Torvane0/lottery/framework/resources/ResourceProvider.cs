/*
 * Finds assets under a primary and then a secondary root, and caches each by full path and type
 * together with the scenes bound to it. Every load runs through LoadOnScene, which calls Fetch for
 * the roots in turn and then records the scene. When a scene unloads, its name is taken off all
 * entries, and those left with none are released. Setup must come before any load, as it supplies
 * the view, the context and the unload handler.
 */
using Fenmoor.Shared.Resource.Provider.Core;
using Fenmoor.Shared.Utility;

namespace Fenmoor.Shared.Resource.Provider;

/// <summary>Loads from the application's own assets under two roots, and holds each until the last scene that uses it goes.</summary>
public sealed class ResourceProvider : Singleton<ResourceProvider>, IResourceProvider
{
    /// <summary>
    /// The type is part of the key, so one path can hold a T and a T[] side by side, and the cast
    /// in Fetch holds.
    /// </summary>
    private readonly Dictionary<(string Path, Type Type), ProvideResource> _assetCache = [];
    private IResourceProviderView? _view;
    private IResourceContext _context = null!;

    public IReadOnlyCollection<ProvideResource> Held => _assetCache.Values;

    public void Setup(IResourceProviderView view, IResourceContext context)
    {
        (_view, _context) = (view, context);
        // Removing the handler first keeps a repeated Setup from subscribing twice.
        Scene.Unloaded -= UnLoadSceneAsset;
        Scene.Unloaded += UnLoadSceneAsset;
    }

    public bool IsInvalidInstance()
    {
        if (_view is null)
            new DebugLogResourceProviderView().ShowViewInvalidAccess();
        return _view is null;
    }

    public T? Load<T>(string path) where T : class => LoadOnScene<T>(path, null);

    public T? LoadOnScene<T>(string path, string? bindSceneName) where T : class
    {
        if (IsInvalidInstance())
            return null;
        var secondary = Key(_context.SecondaryAlias, path);
        var entry = Fetch<T>(Key(_context.PrimaryAlias, path)) ?? Fetch<T>(secondary);
        if (entry is null)
            _view!.ShowViewFailResourceLoad(secondary);
        entry?.AddBindScene(bindSceneName);
        return entry?.Content;
    }

    public Task<T?> LoadAsync<T>(string path) where T : class => LoadOnSceneAsync<T>(path, null);

    public async Task<T?> LoadOnSceneAsync<T>(string path, string? bindSceneName) where T : class
    {
        // Only the start is put off by a frame; the load itself then runs in one go.
        await Wait.NextFrame();
        return LoadOnScene<T>(path, bindSceneName);
    }

    public T[]? LoadAll<T>(string path) where T : class => LoadAllOnScene<T>(path, null);

    public T[]? LoadAllOnScene<T>(string path, string? bindSceneName) where T : class =>
        IsInvalidInstance() ? null : LoadOnScene<T[]>(path, bindSceneName) ?? [];

    public T? Instantiate<T>(string path, bool isActiveSceneBindResource) where T : class =>
        Instantiate<T>(path, null, isActiveSceneBindResource);

    public T? Instantiate<T>(string path, Node? parent, bool isActiveSceneBindResource) where T : class
    {
        var original = LoadOnScene<Template>(path, isActiveSceneBindResource ? Scene.Name : null);
        if (original is null)
            Log.Error($"original is null,path : {path}");
        return original?.Instantiate(parent).GetComponent<T>();
    }

    /// <summary>Reaches only what was found under the primary root.</summary>
    public void UnLoadResource(string path) => Release(entry => entry.Path == Key(_context.PrimaryAlias, path));

    public void UnLoadAllResource() => Release(_ => true);

    /// <summary>
    /// A path with a leading slash is taken as complete, so both roots then give the same key.
    /// </summary>
    private static string Key(string root, string path) => path.StartsWith('/') ? path : ResourcePath.Combine(root.TrimEnd('/'), path);

    private ProvideAsset<T>? Fetch<T>(string key) where T : class
    {
        if (_assetCache.TryGetValue((key, typeof(T)), out var entry))
            return (ProvideAsset<T>)entry;
        // A miss is not cached, so a later call looks again.
        if (MWResourceLoad.Load<T>(key, AssetLoadType.Builtin, withError: false) is not { } asset)
            return null;
        var loaded = new ProvideBuildInAsset<T>(key, asset);
        _assetCache[(key, typeof(T))] = loaded;
        return loaded;
    }

    private void UnLoadSceneAsset(string sceneName)
    {
        // An asset bound to scenes A and B outlives A and goes with B; one bound to null stays
        // until it is unloaded explicitly.
        foreach (var entry in Held)
            entry.RemoveBindScene(sceneName);
        Release(entry => !entry.IsUseAnyScene());
    }

    private void Release(Func<ProvideResource, bool> isDone)
    {
        // The copy lets entries be removed while the loop runs.
        foreach (var (key, entry) in _assetCache.Where(pair => isDone(pair.Value)).ToList())
        {
            entry.UnLoad();
            _assetCache.Remove(key);
        }
    }
}
