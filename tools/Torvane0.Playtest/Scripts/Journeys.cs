using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>
/// Plays tests/journeys side by side. A script there is one player's journey, and a folder named "*.party" is a <see cref="Party"/>.
/// The folder "steps" holds pieces to include; other folders group journeys by theme.
/// </summary>
internal static class Journeys
{
    private const string PartySuffix = ".party";
    private const string StepsFolder = "steps";

    public static bool PlayAll(string filter, string? shots, int seed)
    {
        var chosen = Under(Repository.Journeys)
            .Where(path => Path.GetRelativePath(Repository.Journeys, path).Replace('\\', '/').Contains(filter)).ToList();
        if (chosen.Count == 0)
        {
            Console.Error.WriteLine($"No journey has \"{filter}\" in its path.");
            return false;
        }

        string[] solo = [.. chosen.Where(path => !IsParty(path)).Order()];
        string[] parties = [.. chosen.Where(IsParty).Order()];

        // A build raises the master's versions, which would send the clients of a running party back to the title.
        foreach (int roomSize in parties.Select(party => Party.ScriptsOf(party).Length).Distinct())
            Repository.BuildContent(variant: $"room-{roomSize}");

        // Parties take longest, so they go first.
        int held = PlaySideBySide([.. parties, .. solo], shots, seed);
        Console.WriteLine($"journeys: {held} held, {solo.Length + parties.Length - held} did not");
        return held == solo.Length + parties.Length;
    }

    private static bool IsParty(string path) => path.EndsWith(PartySuffix);

    private static IEnumerable<string> Under(string folder) => Directory.GetDirectories(folder)
        .Where(path => Path.GetFileName(path) != StepsFolder)
        .SelectMany(path => IsParty(path) ? [path] : Under(path))
        .Concat(Directory.GetFiles(folder, "*.play"));

    /// <summary>Keeps to about a client a core: on a starved machine the game's real time-outs would fail a sound journey.</summary>
    private static int PlaySideBySide(string[] journeys, string? shots, int seed)
    {
        int cores = Environment.ProcessorCount;
        using var free = new Semaphore(cores, cores);
        var playing = new List<Task<bool>>();
        foreach (string journey in journeys)
        {
            // A party's clients spend part of their time waiting for each other.
            int needed = IsParty(journey) ? Math.Clamp(Party.ScriptsOf(journey).Length - 1, 1, cores) : 1;
            for (int taken = 0; taken < needed; taken++)
                free.WaitOne();
            playing.Add(Task.Factory.StartNew(() => PlayAndFree(journey, needed), TaskCreationOptions.LongRunning));
        }
        return Blocking.Run(() => Task.WhenAll(playing)).Count(held => held);

        bool PlayAndFree(string journey, int taken)
        {
            try
            {
                return Play(journey, shots, seed);
            }
            finally
            {
                free.Release(taken);
            }
        }
    }

    private static bool Play(string journey, string? shots, int seed)
    {
        string name = Path.GetFileNameWithoutExtension(journey);
        var watch = Stopwatch.StartNew();
        var output = new StringWriter();
        using var data = new TempFolder();
        var job = new ScriptJob(journey, data.Path) { Seed = seed, Shots = shots is null ? null : Path.Combine(shots, name) };
        bool held = false;
        try
        {
            held = IsParty(journey) ? Party.Play(job, output) : job.Play(output);
        }
        catch (ScriptException error)
        {
            output.WriteLine(error.Message);
        }
        Console.Write($"{(held ? "held  " : "FAILED")} {name} ({watch.Elapsed.TotalSeconds:0.0} s)\n{output}");
        return held;
    }
}
