namespace Torvane0.Backend;

/// <summary>Files that only their owner may read, and that appear whole or not at all.</summary>
internal static class PrivateFile
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void Replace(string path, byte[] bytes) => Write(path, bytes, overwrite: true);

    /// <summary>When two processes create the file at once, both get the content of the one that won.</summary>
    public static byte[] ReadOrCreate(string path, Func<byte[]> create)
    {
        if (!File.Exists(path))
        {
            try
            {
                Write(path, create(), overwrite: false);
            }
            catch (IOException) when (File.Exists(path))
            {
                // The other process won.
            }
        }

        return File.ReadAllBytes(path);
    }

    private static void Write(string path, byte[] bytes, bool overwrite)
    {
        string folder = Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!).FullName;
        string draft = Path.Combine(folder, $".{Guid.NewGuid():N}.draft");
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = OwnerOnly;
        }

        try
        {
            using (var stream = new FileStream(draft, options))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }

            File.Move(draft, path, overwrite);
        }
        finally
        {
            File.Delete(draft);
        }
    }
}
