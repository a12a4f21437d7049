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

        int held = Count(solo, Environment.ProcessorCount) + Count(parties, Math.Max(1, Environment.ProcessorCount / 4));
        Console.WriteLine($"journeys: {held} held, {solo.Length + parties.Length - held} did not");
        return held == solo.Length + parties.Length;

        int Count(string[] journeys, int atOnce)
        {
            int count = 0;
            Parallel.ForEach(System.Collections.Concurrent.Partitioner.Create(journeys, loadBalance: true),
                new ParallelOptions { MaxDegreeOfParallelism = atOnce },
                journey => Interlocked.Add(ref count, Play(journey, shots) ? 1 : 0));
            return count;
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
