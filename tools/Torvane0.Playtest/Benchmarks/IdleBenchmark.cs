using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Torvane0.Playtest;

/// <summary>The share of one core that the real window uses while nobody touches it, shown and minimised. It needs Linux and X11.</summary>
internal static class IdleBenchmark
{
    private const string X11 = "libX11.so.6";

    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(14);
    private static readonly TimeSpan Watching = TimeSpan.FromSeconds(5);

    [Benchmark("idle")]
    private static object Measure()
    {
        using var data = new TempFolder();
        using var game = Process.Start("dotnet", [Repository.Game, "--data", data.Path]);
        try
        {
            var shown = Watch(game);
            Minimise(game);
            return new { idle_loop_cores = shown.Loop, idle_all_cores = shown.All, minimised_cores = Watch(game).All };
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
        }
    }

    /// <summary>The frame loop's thread is given apart, since without a GPU the other threads do the drawing.</summary>
    private static (double Loop, double All) Watch(Process game)
    {
        Thread.Sleep(Settling);
        var before = Used();
        Thread.Sleep(Watching);
        var after = Used();
        return (Math.Round((after.Loop - before.Loop) / Watching, 3), Math.Round((after.All - before.All) / Watching, 3));

        (TimeSpan Loop, TimeSpan All) Used()
        {
            game.Refresh();
            return (game.Threads.Cast<ProcessThread>().First(thread => thread.Id == game.Id).TotalProcessorTime, game.TotalProcessorTime);
        }
    }

    /// <summary>Marks the window as a window manager would, since a virtual screen has none.</summary>
    private static void Minimise(Process game)
    {
        const int Iconic = 3;
        var xdotool = new ProcessStartInfo("xdotool", ["search", "--pid", $"{game.Id}"]) { RedirectStandardOutput = true };
        using var search = Process.Start(xdotool)!;
        nint window = nint.Parse(search.StandardOutput.ReadLine() ?? throw new ScriptException("The game has no window."));
        nint display = XOpenDisplay(0);
        nint state = XInternAtom(display, "WM_STATE", false);
        XChangeProperty(display, window, state, state, format: 32, mode: 0, [Iconic, 0], count: 2);
        XCloseDisplay(display);
    }

    [DllImport(X11)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11)]
    private static extern int XCloseDisplay(nint display);

    [DllImport(X11)]
    private static extern nint XInternAtom(nint display, string name, bool onlyIfExists);

    [DllImport(X11)]
    private static extern int XChangeProperty(
        nint display, nint window, nint property, nint type, int format, int mode, nint[] data, int count);
}
