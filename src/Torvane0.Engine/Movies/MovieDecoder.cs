using System.ComponentModel;
using System.Diagnostics;
using System.Threading.Channels;

namespace Torvane0.Engine;

/// <summary>The frames of a movie, from an ffmpeg process that keeps a few ahead of the picture.</summary>
internal sealed class MovieDecoder : IDisposable
{
    public const int FramesPerSecond = 30;

    private const int Buffers = 4;

    private readonly Process _process;
    private readonly Channel<byte[]> _filled = Channel.CreateUnbounded<byte[]>();
    private readonly Channel<byte[]> _free = Channel.CreateUnbounded<byte[]>();
    private readonly CancellationTokenSource _disposal = new();
    private long _framesTaken;

    private MovieDecoder(Process process, int frameBytes)
    {
        _process = process;
        for (int i = 0; i < Buffers; i++)
            _free.Writer.TryWrite(new byte[frameBytes]);
        _ = Task.Run(ReadAsync);
    }

    /// <summary>Null when ffmpeg is not installed.</summary>
    public static MovieDecoder? Start(string path, int width, int height, bool loop)
    {
        // The format is fixed, so that a downloaded file cannot pose as a playlist of other files or addresses.
        string[] arguments =
        [
            "-nostdin", "-v", "quiet", "-stream_loop", loop ? "-1" : "0", "-f", "mp4", "-i", "file:" + Path.GetFullPath(path),
            "-an", "-vf", $"fps={FramesPerSecond},scale={width}:{height}", "-f", "rawvideo", "-pix_fmt", "rgba", "-",
        ];
        try
        {
            var process = Process.Start(new ProcessStartInfo("ffmpeg", arguments) { RedirectStandardOutput = true, CreateNoWindow = true });
            return process is null ? null : new MovieDecoder(process, width * height * 4);
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    /// <summary>Shows the frame due at that time, or the newest before it. False when there is none new.</summary>
    public bool Show(double seconds, Texture texture)
    {
        long before = _framesTaken;
        while (_framesTaken <= seconds * FramesPerSecond && TakeFrame() is { } frame)
        {
            frame.CopyTo(texture.Pixels, 0);
            texture.MarkDirty();
            _free.Writer.TryWrite(frame);
            _framesTaken++;
        }
        return _framesTaken > before;
    }

    public void Dispose()
    {
        _disposal.Cancel();
        _process.Kill();
        _process.Dispose();
    }

    private byte[]? TakeFrame()
    {
        // The virtual clock stands still for real work, so that a run shows the same frames every time.
        if (GameLoop.IsVirtual)
            SpinWait.SpinUntil(() => _filled.Reader.TryPeek(out _) || _filled.Reader.Completion.IsCompleted);
        return _filled.Reader.TryRead(out var frame) ? frame : null;
    }

    private async Task ReadAsync()
    {
        try
        {
            await using var output = _process.StandardOutput.BaseStream;
            await foreach (var frame in _free.Reader.ReadAllAsync(_disposal.Token))
            {
                await output.ReadExactlyAsync(frame, _disposal.Token);
                _filled.Writer.TryWrite(frame);
            }
        }
        catch (Exception error) when (error is IOException or InvalidOperationException or OperationCanceledException)
        {
            // The movie has ended, or the player has let go of it.
        }
        finally
        {
            _filled.Writer.Complete();
        }
    }
}
