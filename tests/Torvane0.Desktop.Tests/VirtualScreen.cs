/*
 * Starts an Xvfb server for as long as the object lives and drives its pointer and keyboard
 * through xdotool. The constructor must have the display number before Do can address the server.
 */
using System.Diagnostics;

namespace Torvane0.Desktop.Tests;

/// <summary>A laptop-sized X screen, with a real pointer and keyboard.</summary>
public sealed class VirtualScreen : IDisposable
{
    public const int Height = 768;

    /// <summary>
    /// With -displayfd 1 the server picks a free display and prints its number to standard output
    /// once it is ready, so reading that line also waits for the start.
    /// </summary>
    private readonly Process _server = Process.Start(
        new ProcessStartInfo("Xvfb", $"-displayfd 1 -noreset -screen 0 1366x{Height}x24") { RedirectStandardOutput = true })!;

    public VirtualScreen() => Display = ":" + _server.StandardOutput.ReadLine();

    public string Display { get; }

    /// <summary>Runs xdotool and gives what it printed.</summary>
    public string Do(string command)
    {
        using var tool = Process.Start(
            new ProcessStartInfo("xdotool", command) { RedirectStandardOutput = true, Environment = { ["DISPLAY"] = Display } })!;
        return tool.StandardOutput.ReadToEnd().Trim();
    }

    public void Dispose()
    {
        _server.Kill();
        _server.Dispose();
    }
}
