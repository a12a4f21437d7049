/*
 * Plays a job's script in this process and leaves in the job file what the next process needs to
 * go on. Play feeds the lines to a ScriptRun until they end or a command sets Restart. Only a
 * restart rewrites the file, and ScriptJob.Play takes an unchanged NextLine as the end, so a
 * failure must leave the file alone.
 */
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>The process that plays a script from where its job says up to its end or its next restart.</summary>
internal static class ScriptClient
{
    public static bool Play(string jobFile)
    {
        var job = ScriptJob.Read(jobFile);
        var lines = ScriptLine.Read(job.Script);
        var run = new ScriptRun(job);
        int next = job.NextLine;
        try
        {
            // The index moves on before the command runs, so the line that failed is at next - 1
            // when the catch below reports it.
            while (next < lines.Count && run.Restart is null)
                run.Do(lines[next++]);
            var carriedOn = job with
            {
                NextLine = next,
                Clock = TimeZoneInfo.ConvertTime(WallClock.UtcNow, WallClock.Zone),
                Zone = WallClock.Zone.HasIanaId ? WallClock.Zone.Id : null,
                Flavour = ApplicationExtension.Flavour,
            };
            // The job is written first, since nothing after the kill runs. Finish is skipped too,
            // so the game is not disposed.
            if (run.Restart is (var profile, Kill: true))
            {
                (carriedOn with { Profile = profile }).Write(jobFile);
                (run.Pace as Lockstep)?.PrepareToBeKilled();
                Process.GetCurrentProcess().Kill();
            }
            // Finishing comes before the write: if it throws, NextLine in the file stays as it was
            // and no further process is started.
            Finish(run);
            if (run.Restart is { } restart)
                (carriedOn with { Profile = restart.Profile }).Write(jobFile);
            return true;
        }
        catch (OperationCanceledException) when (run.Pace is Lockstep { HasPartyFailed: true })
        {
            // The client that failed tells why.
            return false;
        }
        catch (Exception error)
        {
            Report(job, lines[Math.Max(next - 1, 0)], error);
            return false;
        }
    }

    private static void Finish(ScriptRun run)
    {
        // Disposed first, so that errors logged while the game closes still reach the check at the
        // end.
        run.Dispose();
        // The failure of a task that nobody awaited is only reported when the task is collected.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        run.ThrowOnLoggedError();
    }

    private static void Report(ScriptJob job, ScriptLine line, Exception error)
    {
        Console.WriteLine($"FAILED {line}");
        Console.WriteLine(error is ScriptException or LaunchException or Backend.BackendException ? error.Message : error.ToString());
        Console.WriteLine($"scene {Scene.Name}, frame {Time.Frame}, {WallClock.Now:yyyy-MM-dd HH:mm:ss}");
        Console.Write(SceneView.Describe());
        string picture = Path.Combine(job.Shots ?? Repository.Failures, $"failed-{Path.GetFileNameWithoutExtension(job.Script)}.png");
        try
        {
            Pictures.Save(picture);
            Console.WriteLine($"picture: {picture}");
        }
        catch (LaunchException noDisplay)
        {
            Console.WriteLine($"no picture: {noDisplay.Message}");
        }
    }
}
