using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>What the idle battle costs when it is left to train, and whether anything piles up meanwhile.</summary>
internal static class BattleBenchmark
{
    private const int WarmUpMinutes = 5;
    private const int FramesPerMinute = 60 * Time.StepsPerSecond;

    [Benchmark("battle")]
    private static object Measure(int minutes = 60)
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "into-attack");
        run.Do("wait AttackGameOver 300");
        run.Do("tap \"閉じる\"");
        run.Seconds(WarmUpMinutes * 60);

        var before = Count(run);
        var (allocated, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
        int frames = minutes * FramesPerMinute;
        for (int frame = 0; frame < frames; frame++)
            run.Step();
        return new
        {
            logic_ms_mean = Math.Round(Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames, 3),
            alloc_kb_per_frame = Math.Round((GC.GetAllocatedBytesForCurrentThread() - allocated) / 1024.0 / frames, 2),
            before,
            after = Count(run),
        };
    }

    // Walls and effects come and go, so objects are counted at their fewest within a minute.
    private static object Count(ScriptRun run) => new
    {
        objects = Enumerable.Range(0, FramesPerMinute).Min(_ =>
        {
            run.Step();
            return Scene.Nodes(includeInactive: true).Count();
        }),
        waits = GameValue.Read("Scheduler.Count"),
        heap_kb = GC.GetTotalMemory(forceFullCollection: true) >> 10,
    };
}
