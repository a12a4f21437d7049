namespace Torvane0.Content;

/// <summary>Results of slow work, stored under the hash of what went into them.</summary>
internal sealed class BuildCache(string folder)
{
    /// <summary>Raise this when the renderer or the pack format changes.</summary>
    private const string Format = "1";

    /// <summary>What <paramref name="make"/> gives is kept unless <paramref name="isWhole"/> then denies that it is sound.</summary>
    public byte[] Get(IEnumerable<string> key, Func<byte[]> make, Func<bool>? isWhole = null)
    {
        var file = Path.Combine(folder, Hash.Of(key.Prepend(Format)));
        if (File.Exists(file))
            return File.ReadAllBytes(file);

        var bytes = make();
        if (isWhole?.Invoke() != false)
            OutputFolder.Replace(file, bytes);
        return bytes;
    }
}
