namespace Torvane0.Content;

/// <summary>One file under content/.</summary>
public sealed class SourceFile(FileInfo file, string path, ProblemList problems)
{
    private string? _text;

    /// <summary>Relative to content/, with forward slashes: "art/UI/Button.svg".</summary>
    public string Path => path;

    public string Folder => ResourcePath.Folder(path);

    /// <summary>The file's name without its extension.</summary>
    public string Name => System.IO.Path.GetFileNameWithoutExtension(path);

    /// <summary>With its dot: ".svg".</summary>
    public string Extension => file.Extension;

    public string Text => _text ??= File.ReadAllText(file.FullName);

    internal string Signature => $"{path} {file.Length} {file.LastWriteTimeUtc.Ticks}";

    /// <summary>Whether this is a file of the given type anywhere beneath a folder of content/.</summary>
    public bool Is(string folder, string extension) => Extension == extension && path.StartsWith(folder + "/", StringComparison.Ordinal);

    /// <summary>Reports a mistake; lines and columns count from 1.</summary>
    public void Error(int line, int column, string message) => problems.Add(new Problem("content/" + path, line, column, message));
}
