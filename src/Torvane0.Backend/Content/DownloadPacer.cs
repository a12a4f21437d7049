/*
 * Holds back the files of a download so that they end evenly spread over Duration. The hash map's
 * keys, read at the first call, are the names still to come.
 */
using System.Diagnostics;

namespace Torvane0.Backend;

/// <summary>Spreads one full download over real time; on loopback it would end before the practice match began.</summary>
internal sealed class DownloadPacer(string hashMapPath)
{
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(10);

    private readonly Lock _lock = new();
    private readonly Stopwatch _elapsed = new();
    private HashSet<string>? _unsent;
    private int _total;

    public Task WaitForTurnAsync(string name, CancellationToken cancellation)
    {
        lock (_lock)
        {
            if (_unsent is null)
            {
                _unsent = [.. JsonNode.Parse(File.ReadAllBytes(hashMapPath))!.AsObject().Select(member => member.Key)];
                _total = _unsent.Count;
            }

            // A repeated or unlisted name goes out at once.
            if (!_unsent.Remove(name))
            {
                return Task.CompletedTask;
            }

            _elapsed.Start();
            // With 50 of 200 names taken, this one included, its turn is at 2.5 s; after 1 s it
            // waits 1.5 s more.
            var wait = Duration * (_total - _unsent.Count) / _total - _elapsed.Elapsed;
            return wait > TimeSpan.Zero ? Task.Delay(wait, cancellation) : Task.CompletedTask;
        }
    }
}
