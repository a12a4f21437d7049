/*
 * Finds out how the game bears a bad network by playing the same road once for each fault. Measure
 * has Survey play it undisturbed and list its requests, then makes one script line of each request
 * and way of failing, and Try plays each line in a data folder of its own. In the game's process,
 * the spoil command sets the fault and watches the screen for an error dialog. What it saw comes
 * back through the notes in that folder.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Playtest;

/// <summary>
/// Spoils each request of the main road in turn, in each way. The player must never be left with nothing to tap, and the launch after
/// the trouble must come home without an error: nothing that arrived spoilt may have been kept.
/// </summary>
internal static partial class NetworkTrial
{
    private const string RequestsNote = "requests";
    private const string ToldNote = "told";
    private const string Complaint = ".*(?:失敗|エラー).*";

    private static readonly Fault[] Ways = [Fault.Drop, Fault.Rubbish, Fault.Silence];
    private static readonly int[] Latencies = [2, 15];

    /// <param name="filter">Only the cases whose names hold this text, such as "rubbish" or "/api/ast".</param>
    [Benchmark("network", IsLong = true)]
    private static object Measure(string filter = "")
    {
        var requests = Survey();
        // Each name is itself the script line that makes the trouble, so the filter searches that
        // text: the second profile request dropped is "spoil profile 2 drop". The latency cases
        // spoil nothing, so they never count under error_shown.
        var cases = Latencies.Select(seconds => $"latency {seconds}")
            .Concat(from way in Ways from request in requests select $"spoil {request} {way}".ToLowerInvariant());
        var results = Trial.RunEach(cases.Where(name => name.Contains(filter, StringComparison.OrdinalIgnoreCase)), Try);
        return new
        {
            requests = requests.Length,
            cases = results.Count,
            error_shown = results.Count(result => result.WasTold),
            failed = results.Count(result => !result.Held),
        };
    }

    /// <summary>The requests of an undisturbed road, as "kind turn". The first bundle, pack and movie stand for the others.</summary>
    private static string[] Survey()
    {
        using var trial = new Trial();
        if (!trial.Play(seed: 1, "main-road", "note-requests"))
            throw new ScriptException(trial.Output);
        return [.. trial.Note(RequestsNote).Split('\n').GroupBy(kind => kind)
            .SelectMany(same => Enumerable.Range(1, same.Key is "bundle" or "pack" or "movie" ? 1 : same.Count())
                .Select(turn => $"{same.Key} {turn}"))];
    }

    private static (bool Held, bool WasTold) Try(string trouble)
    {
        using var trial = new Trial();
        bool held = trial.Play(seed: 1, "tolerate \"\"", trouble, "main-road", "restart", "reach-home", "open-bundles");
        string told = trial.Note(ToldNote);
        Console.Error.Write($"{(held ? "held  " : "FAILED")} {trouble}: {(told.Length > 0 ? told : "(no dialog)")}\n{trial.Output}");
        return (held, told.Length > 0);
    }

    [ScriptCommand("open-bundles", "opens every installed bundle")]
    private static void OpenBundles(ScriptRun run)
    {
        run.Do("check App.IsQuitRequested == false 0");
        foreach (string path in AssetBundleResources.Manifest!.Paths)
            Assets.Load<object>(path);
    }

    [ScriptCommand("note-requests", "keeps the kind of each request of this launch as $requests")]
    private static void NoteRequests(ScriptRun run) => run.Notes.Set(RequestsNote, string.Join('\n', run.Faults.Requests.Select(KindOf)));

    [ScriptCommand("spoil", "spoils one request of a kind; a drop lasts until the player is told, in words that are kept as $told")]
    private static void Spoil(ScriptRun run, string kind, int turn, Fault fault)
    {
        var (seen, wasTold) = (0, false);
        run.Faults.Choose = path =>
        {
            // The kind is compared first, so requests of other kinds do not move the count. With
            // turn 2 the third of the kind arrives whole, unless a drop still lasts: that takes
            // requests of every kind with it.
            bool isTheOne = KindOf(path) == kind && Interlocked.Increment(ref seen) == turn;
            return isTheOne || fault == Fault.Drop && seen >= turn && !wasTold ? fault : Fault.None;
        };
        run.EachFrame = () =>
        {
            // The search of the screen comes last, so it runs only on each tenth frame between the
            // spoiling and the first complaint. Setting wasTold also ends a drop.
            if (wasTold || seen < turn || Time.Frame % 10 != 0 || SceneView.Match(Complaint) is not { } words)
                return;
            wasTold = true;
            run.Notes.Set(ToldNote, words);
        };
    }

    /// <summary>
    /// The first arm that fits decides. The path is lowered because the patterns and the case names
    /// are in lower case.
    /// </summary>
    private static string KindOf(string path) => path.ToLowerInvariant() switch
    {
        var file when file.EndsWith("__mwd") || file.Contains("/scene__") => "bundle",
        var file when Hashed().IsMatch(file) => "pack",
        var file when file.EndsWith(".mp4") => "movie",
        var file when file.Contains("/params/") => "profile",
        var file when file.StartsWith("/api/") => file,
        var file => Path.GetFileName(file),
    };

    [GeneratedRegex("/addressables/[0-9a-f]+$")]
    private static partial Regex Hashed();
}
