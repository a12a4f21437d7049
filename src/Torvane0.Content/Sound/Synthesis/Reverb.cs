namespace Torvane0.Content;

/// <summary>A soft hall: delay lines that feed each other through a mixing matrix.</summary>
internal static class Reverb
{
    public const float TailSeconds = 2;

    private const float Feedback = 0.78f;
    private const float Damping = 0.35f;

    /// <summary>In samples; primes, so that the echoes never line up.</summary>
    private static readonly int[] Delays = [809, 1013, 1201, 1439, 1657, 1889, 2113, 2377];

    /// <summary>Adds the hall's answer to <paramref name="send"/> to each channel; the channels hear different lines.</summary>
    public static void Add(float[] send, float[][] channels)
    {
        var lines = Array.ConvertAll(Delays, delay => new float[delay]);
        var positions = new int[Delays.Length];
        var echoes = new float[Delays.Length];
        for (var frame = 0; frame < send.Length; frame++)
        {
            var sum = 0f;
            for (var i = 0; i < lines.Length; i++)
            {
                echoes[i] += (lines[i][positions[i]] - echoes[i]) * (1 - Damping);
                sum += echoes[i];
            }

            for (var i = 0; i < lines.Length; i++)
            {
                var mixed = (echoes[(i + 1) % lines.Length] - sum * 2 / lines.Length) * Feedback;
                lines[i][positions[i]] = mixed + (i % 4 < 2 ? send[frame] : -send[frame]);
                positions[i] = positions[i] + 1 == Delays[i] ? 0 : positions[i] + 1;
                channels[i % channels.Length][frame] += echoes[i] * channels.Length / lines.Length;
            }
        }
    }
}
