/*
 * Keeps a file named lock open without sharing, so that a second taker of the same folder waits
 * until the first disposes the stream it was given.
 */
namespace Torvane0.Content;

/// <summary>Makes two processes that start together build one after the other.</summary>
internal static class BuildLock
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan RetryInterval = TimeSpan.FromMilliseconds(50);

    public static IDisposable Take(string folder)
    {
        Directory.CreateDirectory(folder);
        var deadline = DateTime.UtcNow + Patience;
        var file = Path.Combine(folder, "lock");
        while (true)
        {
            try
            {
                return File.Open(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(file) && DateTime.UtcNow < deadline)
            {
                // Reached only while the lock file exists and the deadline has not passed;
                // otherwise the exception goes to the caller.
                Thread.Sleep(RetryInterval);
            }
        }
    }
}
