/*
 * Times the game's logic one step at a time in two benchmarks: a whole match with its allocations
 * and draw calls, and matches of 100 and 200 characters that show how the cost grows. Both launch
 * a run, begin through StartMatch and take their times from TimeOneStep. Painting stays outside
 * the timed step, so the times cover logic alone.
 */
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>What a survival match costs, played offline by the real game from the count-down on.</summary>
internal static class MatchBenchmarks
{
    /// <summary>
    /// Ten minutes of game time, which ends the loop even if no result is shown.
    /// </summary>
    private const int LongestMatchFrames = 10 * 60 * Time.StepsPerSecond;
    private const int DrawEveryFrames = 120;
    private const int GrowthRounds = 20;
    private const int GrowthFrames = 20 * Time.StepsPerSecond;

    [Benchmark("survival")]
    private static object Survival()
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");
        StartMatch(run);
        // The list gets its full capacity up front, because growing it would fall between the two
        // byte counts and be charged to the game.
        var (times, allocated, drawCalls, painter) = (new List<double>(LongestMatchFrames), 0L, 0, new ScenePainter());
        while (!IngameService.IsResultShown && times.Count < LongestMatchFrames)
        {
            KeepPlayerInTheThickOfIt();
            long before = GC.GetAllocatedBytesForCurrentThread();
            times.Add(TimeOneStep(run));
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            if (times.Count % DrawEveryFrames == 0)
                drawCalls = Math.Max(drawCalls, painter.Paint().DrawCalls);
        }

        // The percentile needs ascending order: of 1000 steps it reads index 990. At least one
        // step must have run, or the average throws.
        times.Sort();
        return new
        {
            logic_ms_mean = Math.Round(times.Average(), 3),
            logic_ms_p99 = Math.Round(times[(int)(times.Count * 0.99)], 3),
            alloc_kb_per_frame = Math.Round(allocated / 1024.0 / times.Count, 2),
            draw_calls = drawCalls,
            rss_mb = Environment.WorkingSet >> 20,
            match_s = times.Count / Time.StepsPerSecond,
        };
    }

    [Benchmark("growth")]
    private static object Growth()
    {
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "outgame");

        // The two sizes take turns and each keeps its best round, so neither pays alone for the compiler or a busy machine.
        var (hundred, twoHundred) = (double.MaxValue, double.MaxValue);
        for (int round = 0; round < GrowthRounds; round++)
        {
            hundred = Math.Min(hundred, MeanLogicTime(run, characters: 100));
            twoHundred = Math.Min(twoHundred, MeanLogicTime(run, characters: 200));
        }

        // A ratio near 2 means that the cost grows in line with the characters, near 4 with their
        // square.
        return new
        {
            logic_ms_100 = Math.Round(hundred, 3),
            logic_ms_200 = Math.Round(twoHundred, 3),
            ratio = Math.Round(twoHundred / hundred, 2),
        };
    }

    private static void StartMatch(ScriptRun run)
    {
        run.Do("match Vs100");
        run.Until(() => IngameService.HasCompletedCountDown, "the match has not begun", 60);
    }

    private static double MeanLogicTime(ScriptRun run, int characters)
    {
        StartMatch(run);
        var casting = new NpcCasting(false);
        // Fills up from the humans already present. The index wraps at 100, so number 150 is cast
        // as 50.
        for (int index = Field.Humans.Count; index < characters; index++)
        {
            var npc = Templates.Find(CharaPrefabExtension.ObtainPath(PlayerChara.HumanTemplateId))!.Instantiate<PlayerChara>();
            casting.Cast(npc, index % 100, joined => GlobalEventDispatcher.Invoke(DispatchEventType.JoinPlayer, joined));
        }

        Field.MyChara!.SpeedState = SpeedState.Win;
        run.Seconds(2);
        // A death or a failed join would make the mean belong to another size, so the benchmark
        // stops instead.
        if (Field.Humans.Count != characters)
            throw new ScriptException($"The match has {Field.Humans.Count} humans instead of {characters}.");
        return Enumerable.Range(0, GrowthFrames).Average(_ => TimeOneStep(run));
    }

    /// <summary>The player stays by a survivor, so the screen is never empty; as a winner it cannot die and end the match.</summary>
    private static void KeepPlayerInTheThickOfIt()
    {
        var me = Field.MyChara!;
        // He moves once in five seconds of game time, and stays put when no other survivor is
        // left.
        if (Time.Frame % (5 * Time.StepsPerSecond) == 0 && Field.Survivors.Find(other => other != me && other.IsAlive) is { } survivor)
            me.PlaceAt(survivor.CurGrid);
        me.SpeedState = SpeedState.Win;
    }

    private static double TimeOneStep(ScriptRun run)
    {
        long start = Stopwatch.GetTimestamp();
        run.Step();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
