using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>
/// What drawing a frame costs in the real window: in time, and in the CPU time of all threads, which counts with no GPU. And the memory
/// that the whole process, its backend included, then holds.
/// </summary>
internal static class DrawBenchmark
{
    private const int WarmUpFrames = 20;
    private const int MeasuredFrames = 100;
    private const int FramesPerDraw = 3;

    [Benchmark("draw")]
    public static object Run()
    {
        using var data = new TempFolder();
        using var run = new ScriptRun(new ScriptJob("draw", data.Path));
        using var window = GameClient.OpenWindow(hidden: true);
        run.Do("wait PopupBeginning");
        var dialog = Measure(run, window);
        PlayFirstMinutes(run, window);
        var match = Measure(run, window);
        return new { dialog, match, rss_mb = Environment.WorkingSet >> 20 };
    }

    /// <summary>From the dialog to the home screen, through the free ten of the gacha and into a match, with every third frame drawn.</summary>
    private static void PlayFirstMinutes(ScriptRun run, GameWindow window)
    {
        run.EachFrame = () =>
        {
            if (Time.Frame % FramesPerDraw == 0)
                window.Draw();
        };
        Bench.Play(run, "quiet-home");
        run.Do("tap Footer/Gacha");
        run.Do("tap DrawTen");
        Bench.Play(run, "gacha-result");
        run.Do("match Vs100 1");
        run.EachFrame = null;
    }

    private static object Measure(ScriptRun run, GameWindow window)
    {
        void Play(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                run.Step();
                window.Draw();
            }
        }

        Play(WarmUpFrames);
        var (clock, cpu) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
        Play(MeasuredFrames);
        return new
        {
            ms = Math.Round(clock.Elapsed.TotalMilliseconds / MeasuredFrames, 2),
            cpu_ms = Math.Round((Environment.CpuUsage.TotalTime - cpu).TotalMilliseconds / MeasuredFrames, 2),
            draw_calls = window.DrawCalls,
        };
    }
}
