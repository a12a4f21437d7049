using System.Collections.Concurrent;
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>
/// Plays tests/journeys side by side. A script there is one player's journey. A folder named "*.party" is a
/// <see cref="Party"/>. Other folders hold pieces to include.
/// </summary>
internal static class Journeys
{
    private const string PartySuffix = ".party";

    public static bool PlayAll(string filter, string? shots)
    {
        string[] Matching(IEnumerable<string> paths) => [.. paths.Where(path => Path.GetFileName(path).Contains(filter)).Order()];
        string[] solo = Matching(Directory.GetFiles(Repository.Journeys, "*.play"));
        string[] parties = Matching(Directory.GetDirectories(Repository.Journeys, "*" + PartySuffix));

        // A build raises the master's versions, which would send the clients of a running party back to the title.
        foreach (int roomSize in parties.Select(party => Party.ScriptsOf(party).Length).Distinct())
            Repository.BuildContent(roomSize: roomSize);

        // Parties take longest and spend much of that time waiting for each other, so they go first.
        var waiting = new ConcurrentQueue<string>([.. parties, .. solo]);
        int held = 0;
        Thread[] players = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new Thread(PlayWaiting))];
        Array.ForEach(players, player => player.Start());
        Array.ForEach(players, player => player.Join());

        Console.WriteLine($"journeys: {held} held, {solo.Length + parties.Length - held} did not");
        return held == solo.Length + parties.Length;

        void PlayWaiting()
        {
            while (waiting.TryDequeue(out string? journey))
                Interlocked.Add(ref held, Play(journey, shots) ? 1 : 0);
        }
    }

    private static bool Play(string journey, string? shots)
    {
        string name = Path.GetFileNameWithoutExtension(journey);
        var watch = Stopwatch.StartNew();
        var output = new StringWriter();
        using var data = new TempFolder();
        var job = new ScriptJob(journey, data.Path) { Shots = shots is null ? null : Path.Combine(shots, name) };
        bool held = false;
        try
        {
            held = journey.EndsWith(PartySuffix) ? Party.Play(job, output) : job.Play(output);
        }
        catch (ScriptException error)
        {
            output.WriteLine(error.Message);
        }
        Console.Write($"{(held ? "held  " : "FAILED")} {name} ({watch.Elapsed.TotalSeconds:0.0} s)\n{output}");
        return held;
    }
}
