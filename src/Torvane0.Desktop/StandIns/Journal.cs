/*
 * Serializes an entry with its time and kind, then, under a lock, moves an overgrown file aside
 * and appends the line. File errors end as a log warning, so callers carry on without the entry.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>A file of one JSON object per line. When it grows large it replaces its ".old" copy and starts again.</summary>
internal sealed class Journal(string path)
{
    private const int LargestBytes = 1 << 20;

    /// <summary>
    /// Line breaks inside strings are still escaped, which keeps an entry on one line.
    /// </summary>
    private static readonly JsonSerializerOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly Lock _writing = new();

    public void Append(string kind, object entry)
    {
        // Outside the try, so an entry that cannot be serialized throws to the caller.
        var line = JsonSerializer.Serialize(new { time = WallClock.UtcNow, kind, entry }, Readable);
        try
        {
            lock (_writing)
            {
                // Measured before the append, so the last line may carry the file past the limit.
                if (new FileInfo(path) is { Exists: true, Length: > LargestBytes })
                    File.Move(path, path + ".old", overwrite: true);
                File.AppendAllLines(path, [line]);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} could not be written: {error.Message}");
        }
    }
}
