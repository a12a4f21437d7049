/*
 * Plays a real clip, the same clip without a decoder, and a file that is no movie, and checks that
 * `Finished` comes in each case. The temporary file is made per test and deleted in `Dispose`.
 */
using System.Diagnostics;

namespace Torvane0.Engine.Tests;

public class MovieTests : EngineTest
{
    private readonly string _path = Path.GetTempFileName();

    public override void Dispose()
    {
        File.Delete(_path);
        base.Dispose();
    }

    [Theory]
    [InlineData(true, true, 0.5, true)]
    [InlineData(true, false, 0.5, false)]
    [InlineData(false, true, 2, false)]
    public void AMovieEndsOnTimeWhetherOrNotItCanBeShown(bool isMovie, bool hasDecoder, double seconds, bool showsFrames)
    {
        if (isMovie)
            Process.Start("ffmpeg", ["-v", "error", "-y", "-f", "lavfi", "-i", "color=red:s=32x48:d=0.5", "-f", "mp4", _path])
                .WaitForExit();
        else
            File.WriteAllText(_path, "<html>not found</html>");
        var player = new Node().AddComponent(new MoviePlayer { Path = _path });
        bool hasFinished = false;
        player.Finished += () => hasFinished = true;

        // The search path belongs to the whole process, so it is emptied only around `Play`, which
        // then finds no decoder, and is put back at once.
        var searchPath = Environment.GetEnvironmentVariable("PATH");
        Environment.SetEnvironmentVariable("PATH", hasDecoder ? searchPath : "");
        player.Play();
        Environment.SetEnvironmentVariable("PATH", searchPath);

        Assert.True(player.IsPrepared);
        Assert.True(GameLoop.StepUntil(() => hasFinished, 5));
        // Without a decoder the clip still lasts its own 0.5 seconds; the unreadable file ends
        // after 2.
        Assert.Equal(seconds, Time.Now, 0.04);
        Assert.Equal(showsFrames, player.Texture is { Width: 32, Height: 48, Pixels: [> 240, < 16, < 16, ..] });
    }
}
