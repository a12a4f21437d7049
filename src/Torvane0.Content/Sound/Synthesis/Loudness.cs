namespace Torvane0.Content;

/// <summary>Measures of level, as shares of full scale.</summary>
internal static class Loudness
{
    private const int WindowFrames = Synthesiser.SampleRate / 10;

    /// <summary>The ear, and a small speaker, make little of what lies below this.</summary>
    private const float BassHertz = 90;

    public static float Peak(float[] samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
        {
            peak = MathF.Max(peak, MathF.Abs(sample));
        }

        return peak;
    }

    public static float Average(float[] samples) => MathF.Sqrt(WindowPowers(samples).Average());

    public static float Loudest(float[] samples) => MathF.Sqrt(WindowPowers(samples).Max());

    private static float[] WindowPowers(float[] samples)
    {
        var filter = new Filter(BassHertz);
        var powers = new float[samples.Length / WindowFrames + 1];
        for (var i = 0; i < samples.Length; i++)
        {
            var heard = filter.Next(samples[i]).High;
            powers[i / WindowFrames] += heard * heard / WindowFrames;
        }

        return powers;
    }
}
