/*
 * Checks that animated SVG text resolves to the right value at a moment, and that a content build
 * turns its variants into movies.
 */
namespace Torvane0.Content.Tests;

public sealed class MovieTests
{
    /// <summary>
    /// With a length of 2, "{0 30 0}" puts its values at 0, 1 and 2, so 1.5 gives 15. The "~"
    /// eases: a quarter of the way to 32 gives 5, not 8.
    /// </summary>
    [Theory]
    [InlineData("{0 30 0}", 1.5f, "15")]
    [InlineData("{.5:-4 1:4}", 0, "-4")]
    [InlineData("{.5:-4 1:4}", 2, "4")]
    [InlineData("{~0 32}", 0.5f, "5")]
    [InlineData("rotate({0 10}) {}", 1, "rotate(5) {}")]
    public void ATrackIsReadAtItsTime(string text, float time, string expected) =>
        Assert.Equal(expected, new AnimatedSvg(text, 2).At(time));

    [Fact]
    public void EachVariantIsServedAsAMovieWhereThereIsAnEncoder()
    {
        using var workspace = new Workspace().Write("art/iso/Dot.svg", """
            <svg viewBox="0 0 16 16" data-seconds=".2">
              <variant id="Red" data-palette="c=red"/><variant id="Blue" data-palette="c=blue"/><circle r="{1 16}" fill="$c"/>
            </svg>
            """);
        workspace.Build();
        // The comparison works both ways: without an encoder the movie must be absent.
        foreach (var name in (string[])["Red", "Blue"])
            Assert.Equal(MovieEncoder.IsInstalled, File.Exists(Path.Combine(workspace.Options.ServedFolder, "iso", name + ".mp4")));
    }
}
