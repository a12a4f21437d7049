using System.Text.Json.Nodes;
using Torvane0.AssetBundle.Runtime.Service;
using Torvane0.Core;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>The client's key file beside each save. It may be the last copy of the only keys that open that save.</summary>
internal static class SaveKeys
{
    private const string DatabaseKeyTag = "DBKey";

    /// <summary>The key file of a folder that has a save; null for any other.</summary>
    public static string? Find(string folder) =>
        HasSave(folder) && Open(folder) is var keys && keys.Has(DatabaseKeyTag) ? File.ReadAllText(keys.Path) : null;

    public static bool HasSave(string folder) => File.Exists(SaveIn(folder));

    /// <summary>Gives a folder the keys of the backend that it is played on.</summary>
    /// <param name="source">Where those keys come from, for the message.</param>
    /// <exception cref="LaunchException">The folder's save is empty or needs other keys. Nothing was changed.</exception>
    public static void Write(string folder, string keyFile, string source)
    {
        // A first launch that was cut short leaves an empty save too, but nothing has been downloaded by then.
        bool hasPlayed = Directory.Exists(Path.Combine(folder, AssetBundleDefine.AssetStorageDirectory));
        if (hasPlayed && HasSave(folder) && new FileInfo(SaveIn(folder)).Length == 0)
            throw new LaunchException($"The save {SaveIn(folder)} is empty. Restore it from a backup, or delete it to begin a new one.");

        if (Find(folder) is { } known && DatabaseKeyOf(known) != DatabaseKeyOf(keyFile))
        {
            throw new LaunchException(
                $"The save in {folder} was not made with {source}. Restore the one that it was made with, or copy the save to a --data folder of its own.");
        }

        AtomicFile.WriteAllText(Open(folder).Path, keyFile);
    }

    private static string? DatabaseKeyOf(string keyFile) => (string?)JsonNode.Parse(keyFile)?[DatabaseKeyTag];

    private static KeyValueFile Open(string folder) => KeyValueFile.Open(Path.Combine(folder, EasySaveUtility.KeyFileName));

    private static string SaveIn(string folder) => Path.Combine(folder, AbstractDAODefine.DB_NAME);
}
