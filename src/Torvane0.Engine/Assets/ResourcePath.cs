namespace Torvane0.Engine;

/// <summary>Resource paths use forward slashes on every system.</summary>
public static class ResourcePath
{
    public static string Name(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>Empty for a path with no folder.</summary>
    public static string Folder(string path) => path[..Math.Max(0, path.LastIndexOf('/'))];

    public static string Combine(string folder, string name) => folder.Length == 0 ? name : $"{folder}/{name}";
}
