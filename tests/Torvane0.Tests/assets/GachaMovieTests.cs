/*
 * Breaks off a movie download and then repeats it, to show that a partial file is not left on disk
 * where it could pass for the film.
 */
using static Torvane0.Outgame.GachaMovieResourceDownloader;

namespace Torvane0.Tests;

public sealed class GachaMovieTests : GameTest
{
    private const string Movie = "....ftypisom and the rest of the film";

    [Fact]
    public void AMovieThatBreaksOffIsNotKeptAndIsFetchedAgain()
    {
        using var backend = new TestBackend();
        var path = GetResourceFilePath(ResourceFile.GachaWait);
        backend.Fault = async (context, _) =>
        {
            // The full 37 bytes are announced but 12 are sent, so the body ends short of its
            // declared length.
            context.Response.ContentLength = Movie.Length;
            await context.Response.Body.WriteAsync("....ftypisom"u8.ToArray());
            context.Abort();
        };
        Assert.False(Run(DownloadResourceIfNeeded(ResourceFile.GachaWait)));
        Assert.False(File.Exists(path));

        backend.Answer(Movie);
        Assert.True(Run(DownloadResourceIfNeeded(ResourceFile.GachaWait)));
        Assert.Equal(Movie, File.ReadAllText(path));
    }
}
