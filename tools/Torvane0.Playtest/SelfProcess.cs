using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>The game's state is static, so every client is another process of this tool.</summary>
internal static class SelfProcess
{
    /// <summary>Runs to the end, copying both of its streams to <paramref name="output"/>, and returns the exit code.</summary>
    public static int Run(TextWriter output, params string[] arguments)
    {
        string host = Environment.ProcessPath!;
        bool isSharedHost = Path.GetFileNameWithoutExtension(host) == "dotnet";
        var start = new ProcessStartInfo(host, isSharedHost ? [typeof(SelfProcess).Assembly.Location, .. arguments] : arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var process = Process.Start(start)!;
        process.OutputDataReceived += Copy;
        process.ErrorDataReceived += Copy;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        process.WaitForExit();
        return process.ExitCode;

        void Copy(object sender, DataReceivedEventArgs line)
        {
            if (line.Data is null)
                return;
            lock (output)
                output.WriteLine(line.Data);
        }
    }
}
