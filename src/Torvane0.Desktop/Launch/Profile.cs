/*
 * Claims one player's folder for as long as the object lives. The constructor checks the name,
 * shows that the folder and its log can be written, takes an exclusive lock file and only then
 * subscribes to Log.Written, so a launch that fails leaves no handler behind. Each logged error
 * then goes through Write into errors.log. Dispose unsubscribes before it releases the lock.
 */
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>One player's folder, locked against a second copy of the game, with the log that errors always reach.</summary>
public sealed class Profile : IDisposable
{
    public const string DefaultName = "default";

    private const long MaxLogBytes = 1 << 20;

    private readonly FileStream _lock;
    private readonly Lock _logGate = new();

    /// <exception cref="LaunchException">The name is not a plain one, the folder cannot be written, or the profile is in use.</exception>
    public Profile(string parentFolder, string name)
    {
        // Without separators or dots in the name, the combined path stays directly below the
        // parent folder.
        if (name.Length is 0 or > 64 || !name.All(letter => char.IsLetterOrDigit(letter) || letter is '-' or '_'))
            throw new LaunchException($"\"{name}\" cannot name a profile: use letters, digits, \"-\" and \"_\".");

        Folder = Path.GetFullPath(Path.Combine(parentFolder, name));
        try
        {
            Directory.CreateDirectory(Folder);
            // Appending nothing creates a missing log and keeps an existing one, yet fails here if
            // the file cannot be written.
            File.AppendAllText(LogPath, "");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"Cannot write to the profile folder {Folder}: {error.Message}", error);
        }
        _lock = TakeLock(name);
        Log.Written += Write;
    }

    public string Folder { get; }

    private string LogPath => Path.Combine(Folder, "errors.log");

    public void Dispose()
    {
        Log.Written -= Write;
        _lock.Dispose();
    }

    private FileStream TakeLock(string name)
    {
        try
        {
            // Beside the folder, since deleting the account empties the folder itself.
            return new FileStream(Folder + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"The profile \"{name}\" is in use. Close the other game, or choose another with --profile.", error);
        }
    }

    private void Write(LogLevel level, string message)
    {
        if (level != LogLevel.Error)
            return;
        // Keeps the size check, the move and the append together when errors arrive on several
        // threads.
        lock (_logGate)
        {
            try
            {
                // Past 1,048,576 bytes the log replaces the previous .old file, and the append
                // below starts a new one.
                if (new FileInfo(LogPath) is { Exists: true, Length: > MaxLogBytes })
                    File.Move(LogPath, LogPath + ".old", overwrite: true);
                File.AppendAllText(LogPath, $"{DateTimeOffset.Now:O} {message}\n");
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine(message);
            }
        }
    }
}
