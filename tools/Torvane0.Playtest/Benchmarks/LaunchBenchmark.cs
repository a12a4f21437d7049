using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>Times whole processes that start the backend and the game, reach the open gate and close again. They open no window.</summary>
internal static class LaunchBenchmark
{
    [Benchmark("launch")]
    private static object Measure()
    {
        using var folder = new TempFolder();
        string script = Path.Combine(folder.Path, "launch.play");
        File.WriteAllText(script, "check MasterDatas.IsInited == true");
        var job = new ScriptJob(script, Path.Combine(folder.Path, "data"));
        return new { first_s = Seconds(job), warm_s = Seconds(job) };
    }

    private static double Seconds(ScriptJob job)
    {
        var watch = Stopwatch.StartNew();
        return job.Play(Console.Error) ? Math.Round(watch.Elapsed.TotalSeconds, 2) : throw new ScriptException("The launch failed.");
    }
}
