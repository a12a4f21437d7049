using System.Collections.Concurrent;
using System.Text;

namespace Torvane0.Content;

/// <summary>A folder that a running backend or game may be reading: files are swapped in whole, and only when they differ.</summary>
internal sealed class OutputFolder(string root)
{
    private readonly ConcurrentDictionary<string, bool> _written = [];

    public static void Replace(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var temporary = $"{file}.{Guid.NewGuid():N}.tmp";
        try
        {
            File.WriteAllBytes(temporary, bytes);
            File.Move(temporary, file, overwrite: true);
        }
        finally
        {
            File.Delete(temporary);
        }
    }

    public void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    public void Write(string name, byte[] bytes)
    {
        var file = new FileInfo(Path.Combine(root, name));
        _written[file.FullName] = true;
        if (!file.Exists || file.Length != bytes.Length || !Holds(file, bytes))
            Replace(file.FullName, bytes);
    }

    /// <summary>Deletes what an earlier build left in a sub-folder and this one has not written.</summary>
    public void RemoveStale(string subFolder = "")
    {
        var folder = Directory.CreateDirectory(Path.Combine(root, subFolder));
        foreach (var file in folder.GetFiles("*", SearchOption.AllDirectories).Where(file => !_written.ContainsKey(file.FullName)))
            file.Delete();
    }

    /// <summary>Compares piece by piece, which spares a second copy of every pack.</summary>
    private static bool Holds(FileInfo file, byte[] bytes)
    {
        using var stream = file.OpenRead();
        Span<byte> buffer = stackalloc byte[64 * 1024];
        var rest = bytes.AsSpan();
        for (int read; (read = stream.Read(buffer)) > 0; rest = rest[read..])
        {
            if (!rest.StartsWith(buffer[..read]))
                return false;
        }
        return rest.IsEmpty;
    }
}
