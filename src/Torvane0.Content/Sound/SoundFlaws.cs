/*
 * Checks a clip's decoded samples and returns the first flaw as a phrase, or null. Find tests the
 * level before the length and the loop's join, so one flaw can hide another. Clicks judges the
 * join against the steps that LargestStep finds near both ends of the clip.
 */
namespace Torvane0.Content;

/// <summary>Measures a finished sound, as the game will decode it, for what a listener would notice.</summary>
public static class SoundFlaws
{
    private const int FaintestPeak = short.MaxValue / 50;
    private const int HighestPeak = short.MaxValue * 97 / 100;
    private const float ShortestMusicLoopSeconds = 20;

    /// <summary>The join is compared with the steps between this many samples on either side of it.</summary>
    private const int JoinNeighbours = 256;

    public static string? Find(AudioClip clip, bool isLoop, bool isMusic)
    {
        var samples = clip.Read();
        int peak = 0;
        // Widening to int lets Math.Abs take -32768, on which it would throw as a short.
        foreach (int sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));

        // An empty clip has a peak of 0 and leaves here, so Clicks has samples to slice.
        if (peak < FaintestPeak)
            return "is silent";
        if (peak > HighestPeak)
            return "clips";
        if (isLoop && isMusic && clip.Length < ShortestMusicLoopSeconds)
            return $"loops after {clip.Length:0.0} s; music needs {ShortestMusicLoopSeconds} s or more";
        return isLoop && Clicks(samples, clip.Channels) ? "clicks where it loops" : null;
    }

    private static bool Clicks(ReadOnlySpan<short> samples, int channels)
    {
        int span = Math.Min(JoinNeighbours * channels, samples.Length);
        int usual = Math.Max(LargestStep(samples[..span], channels), LargestStep(samples[^span..], channels));
        // The last frame followed by the first gives one step per channel. With a usual step of
        // 300 the limit is 2 * 300 + 163 = 763.
        return LargestStep([.. samples[^channels..], .. samples[..channels]], channels) > 2 * usual + FaintestPeak / 4;
    }

    private static int LargestStep(ReadOnlySpan<short> samples, int channels)
    {
        int largest = 0;
        for (int i = channels; i < samples.Length; i++)
            largest = Math.Max(largest, Math.Abs(samples[i] - samples[i - channels]));
        return largest;
    }
}
