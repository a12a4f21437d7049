/*
 * Looks for leaks by playing many matches in one process and measuring after each, back on the
 * home screen. PlayAndCount plays a match and has Watch enter what it sees in weak tables, which
 * do not keep it alive. Count then forces a collection and reports what is left. Measure compares
 * the last figures with those of the fifth match, when caches have had time to fill.
 */
using System.Runtime.CompilerServices;

namespace Torvane0.Playtest;

/// <summary>Plays match after match from the home screen in one process, and compares what is alive after the last and the fifth.</summary>
internal sealed class SoakTrial
{
    private const int WarmUpMatches = 5;
    private const int SecondsPerMatch = 30;
    private const double MostGrowth = 1.1;

    // Whatever has once been in a scene or a frame. An entry goes only when nothing holds its object any more.
    private readonly ConditionalWeakTable<object, string> _objects = [];
    private readonly ConditionalWeakTable<object, string> _textures = [];
    private readonly ScenePainter _painter = new();

    [Benchmark("soak", IsLong = true)]
    private static object Measure(int matches = 50)
    {
        ObservableTracker.EnableTracking = true;
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "home");
        var soak = new SoakTrial();
        var counts = Enumerable.Range(1, matches).Select(match => soak.PlayAndCount(run, match)).ToList();
        // With five matches or fewer both are the same entry, so nothing can fail; at least one
        // match is needed. A figure of 200 may grow to 220, but one that was 0 fails at 1.
        var (fifth, last) = (counts[Math.Min(WarmUpMatches, matches) - 1], counts[^1]);
        return new { matches, fifth, last, failed = last.Count(figure => figure.Value > fifth[figure.Key] * MostGrowth) };
    }

    private Dictionary<string, long> PlayAndCount(ScriptRun run, int match)
    {
        MainRoad.ReachMatch(run);
        run.Seconds(SecondsPerMatch);
        // Watched in the match, at its result and at home, since an object that is never seen is
        // never counted.
        Watch();
        if (!IngameService.IsResultShown)
            run.Do(match % 2 == 0 ? "call MainController.KillMeOnDebug()" : "call MainController.Instance.OnTapWinDebug()");
        run.Seconds(3);
        Watch();
        MainRoad.ReachHome(run);
        Watch();

        var counts = Count();
        Console.Error.WriteLine($"match {match}: {string.Join(", ", counts.Select(figure => $"{figure.Key} {figure.Value}"))}");
        return counts;
    }

    private void Watch()
    {
        foreach (var node in Scene.Nodes(includeInactive: true))
            _objects.TryAdd(node, "");
        foreach (var texture in Bench.TexturesOf(_painter.Paint()))
            _textures.TryAdd(texture, "");
    }

    private Dictionary<string, long> Count()
    {
        // The second collection takes what the finalizers of the first have let go, so the figures
        // show only what is still held.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        int subscriptions = 0;
        ObservableTracker.ForEachActiveTask(_ => subscriptions++);
        return new()
        {
            ["rss_mb"] = Environment.WorkingSet >> 20,
            ["heap_mb"] = GC.GetTotalMemory(forceFullCollection: false) >> 20,
            ["objects"] = _objects.Count(),
            ["subscriptions"] = subscriptions,
            ["waits"] = (int)GameValue.Read("Scheduler.Count")!,
            ["textures"] = _textures.Count(),
        };
    }
}
