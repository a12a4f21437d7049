namespace Torvane0.AssetBundle.Runtime.Service;

/// <summary>One entry of the hash map, "hash,size", with the size in kilobytes.</summary>
public readonly record struct FileHash(string Hash, int Size)
{
    public FileHash(string dictValue) : this("", 0)
    {
        if (dictValue.Split(',') is not [var hash, var sizeText])
        {
            Log.Error("failed to parse hash:file hash");
            return;
        }

        if (!int.TryParse(sizeText, out var size))
            Log.Error("failed to parse size:file hash");
        (Hash, Size) = (hash, size);
    }

    public override string ToString() => $"{Hash},{Size}";
}
