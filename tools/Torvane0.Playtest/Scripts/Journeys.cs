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

        // Parties take longest, so they go first.
        int held = PlaySideBySide([.. parties, .. solo], shots);
        Console.WriteLine($"journeys: {held} held, {solo.Length + parties.Length - held} did not");
        return held == solo.Length + parties.Length;
    }

    /// <summary>Keeps to about a client a core: on a starved machine the game's real time-outs would fail a sound journey.</summary>
    private static int PlaySideBySide(string[] journeys, string? shots)
    {
        int cores = Environment.ProcessorCount;
        using var free = new Semaphore(cores, cores);
        var playing = new List<Task<bool>>();
        foreach (string journey in journeys)
        {
            // A party's clients spend part of their time waiting for each other.
            int needed = journey.EndsWith(PartySuffix) ? Math.Clamp(Party.ScriptsOf(journey).Length - 1, 1, cores) : 1;
            for (int taken = 0; taken < needed; taken++)
                free.WaitOne();
            playing.Add(Task.Factory.StartNew(() => PlayAndFree(journey, needed), TaskCreationOptions.LongRunning));
        }
        return Blocking.Run(() => Task.WhenAll(playing)).Count(held => held);

        bool PlayAndFree(string journey, int taken)
        {
            try
            {
                return Play(journey, shots);
            }
            finally
            {
                free.Release(taken);
            }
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
