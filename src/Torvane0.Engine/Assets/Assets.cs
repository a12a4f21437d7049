namespace Torvane0.Engine;

/// <summary>Everything that can be loaded at once: the package's own assets, then whatever has been mounted.</summary>
public static class Assets
{
    private static readonly List<IAssetSource> Mounted = [];
    private static readonly HashSet<string> Reported = [];
    private static (string PackagePath, PackFolder Packs)? _builtin;

    public static IAssetSource Builtin
    {
        get
        {
            if (_builtin?.PackagePath != App.PackagePath)
                _builtin = (App.PackagePath, new PackFolder(Path.Combine(App.PackagePath, PackFolder.BuiltinFolderName)));
            return _builtin!.Value.Packs;
        }
    }

    public static IEnumerable<string> Paths =>
        Mounted.Prepend(Builtin).SelectMany(source => source.Paths).Distinct().Order(StringComparer.Ordinal);

    public static void Mount(IAssetSource source)
    {
        if (!Mounted.Contains(source))
            Mounted.Add(source);
    }

    /// <summary>Makes every bundled and addressable asset of a content build available with no download, for tools and tests.</summary>
    public static void MountServed(string servedFolder) => Mount(new PackFolder(Path.Combine(servedFolder, Addressables.FolderName)));

    public static bool Contains(string path) => SourceOf(path) != null;

    /// <inheritdoc cref="AssetPack.Load{T}"/>
    public static T? Load<T>(string path) where T : class => SourceOf(path)?.Load<T>(path);

    /// <summary>Logs an error, once for each path.</summary>
    public static void ReportMissing(string path)
    {
        if (Reported.Add(path))
            Log.Error($"Missing asset: {path}");
    }

    /// <summary>Without a window no frame is waiting, and the pack is left to be opened on the spot.</summary>
    internal static Task OpenAheadAsync(string path) =>
        Texture.WillBeDrawn && SourceOf(path) is PackFolder packs ? packs.OpenAheadAsync(path) : Task.CompletedTask;

    internal static void Reset()
    {
        Mounted.Clear();
        Reported.Clear();
        Addressables.Reset();
    }

    private static IAssetSource? SourceOf(string path)
    {
        if (Builtin.Contains(path))
            return Builtin;
        foreach (var source in Mounted)
        {
            if (source.Contains(path))
                return source;
        }

        return null;
    }
}
