namespace Torvane0.Engine;

/// <summary>A folder of packs with their index. A pack is opened when one of its assets is first needed, and stays open.</summary>
public sealed class PackFolder : IAssetSource
{
    /// <summary>Where the built-in packs lie in the package.</summary>
    public const string BuiltinFolderName = "assets";

    private readonly Dictionary<string, AssetPack?> _packs = [];
    private readonly Dictionary<string, Task<AssetPack?>> _opening = [];
    private readonly AssetIndex _index;
    private readonly string _folder;

    public PackFolder(string folder)
    {
        var index = Path.Combine(folder, AssetIndex.FileName);
        _folder = folder;
        _index = AssetIndex.Parse(File.Exists(index) ? File.ReadAllText(index) : "");
    }

    public IEnumerable<string> Paths => _index.Paths;

    public bool Contains(string path) => _index.FileOf(path) != null;

    public T? Load<T>(string path) where T : class
    {
        if (_index.FileOf(path) is not { } name)
            return null;
        if (!_packs.TryGetValue(name, out var pack))
            _packs[name] = pack = Open(Path.Combine(_folder, name));
        return pack?.Load<T>(path);
    }

    /// <summary>Reads the asset's pack on a worker, so that loading it afterwards does not hold up a frame.</summary>
    internal async Task OpenAheadAsync(string path)
    {
        if (_index.FileOf(path) is not { } name || _packs.ContainsKey(name))
            return;

        if (!_opening.TryGetValue(name, out var opening))
            _opening[name] = opening = Background.Run(() => Open(Path.Combine(_folder, name)));
        _packs.TryAdd(name, await opening);
        _opening.Remove(name);
    }

    private static AssetPack? Open(string file)
    {
        var pack = File.Exists(file) ? AssetPack.Open(File.ReadAllBytes(file)) : null;
        if (pack == null)
            Log.Error($"The asset pack {file} is missing or damaged.");
        return pack;
    }
}
