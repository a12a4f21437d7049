/*
 * Checks sound content from both ends: the flaw finder is fed synthetic loops with one defect at a
 * time, and a small score goes through parser, synthesiser and clip until its pitch can be counted
 * in the samples.
 */
using Torvane0.Engine;

namespace Torvane0.Content.Tests;

public class SoundTests
{
    private const int Rate = Synthesiser.SampleRate;

    /// <summary>
    /// A 100 Hz tone has a period of Rate / 100 samples, so Rate / 400 more end the loop at a peak
    /// while it starts at zero, and that jump is the click.
    /// </summary>
    [Theory]
    [InlineData(0.5, 21, 0, null)]
    [InlineData(0.001, 21, 0, "is silent")]
    [InlineData(1.0, 21, 0, "clips")]
    [InlineData(0.5, 5, 0, "loops after")]
    [InlineData(0.5, 21, Rate / 400, "clicks")]
    public void FlawsOfALoopAreFound(double level, int seconds, int extraSamples, string? flaw)
    {
        short[] tone = [.. Enumerable.Range(0, seconds * Rate + extraSamples)
            .Select(i => (short)(Math.Sin(Math.Tau * 100 * i / Rate) * level * short.MaxValue))];

        string? found = SoundFlaws.Find(new AudioClip("tone", SoundCodec.Encode(tone, 1, Rate)), isLoop: true, isMusic: true);

        if (flaw is null)
            Assert.Null(found);
        else
            Assert.StartsWith(flaw, found);
    }

    [Fact]
    public void AScoreIsRenderedAtItsPitchAndLengthAndMistakesAreGivenByLine()
    {
        List<int> wrongLines = [];
        var scores = new ScoreParser().Parse("""
            patch tone
            folder Sounds
            music a bar=1 loop=2
            tone gate=1 | a4
            tone | h9
            kazoo | a4
            """, (line, _) => wrongLines.Add(line));

        var clip = new AudioClip("a", Synthesiser.Render(scores.Single()));
        // Samples alternate left and right, so even indexes are the left channel; the half second
        // is taken after the attack.
        short[] left = [.. clip.Read().ToArray().Where((_, i) => i % 2 == 0).Skip(Rate / 4).Take(Rate / 2)];

        Assert.Equal([5, 6], wrongLines);
        Assert.Equal(2, clip.Length);
        // Upward zero crossings count periods: a4 is 440 Hz, so half a second holds about 220.
        Assert.InRange(left.Zip(left.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0), 219, 221);
    }
}
