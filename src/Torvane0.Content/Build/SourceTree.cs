/*
 * Lists a folder's files once, skipping names that start with a dot, and gives them all one shared
 * problem list.
 */
namespace Torvane0.Content;

/// <summary>Every source file, in path order, and the mistakes found in them.</summary>
internal sealed class SourceTree
{
    public SourceTree(string folder)
    {
        // A missing folder counts as an empty one.
        var files = Directory.Exists(folder) ? new DirectoryInfo(folder).GetFiles("*", SearchOption.AllDirectories) : [];
        Files =
        [
            .. files
                .Where(file => !file.Name.StartsWith('.'))
                .Select(file => new SourceFile(file, Path.GetRelativePath(folder, file.FullName).Replace('\\', '/'), Problems))
                .OrderBy(source => source.Path, StringComparer.Ordinal),
        ];
    }

    /// <summary>
    /// Initialized before the constructor body runs, which hands it to each SourceFile.
    /// </summary>
    public ProblemList Problems { get; } = new();

    public IReadOnlyList<SourceFile> Files { get; }
}
