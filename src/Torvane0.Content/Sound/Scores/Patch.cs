namespace Torvane0.Content;

/// <summary>An instrument of the synthesiser. Times are in seconds, intervals in semitones and filters in hertz.</summary>
public sealed record Patch
{
    public Wave Wave { get; init; }

    /// <summary>Frequency ratios and their strengths. With a decay, the higher ones die sooner, as on a struck bar.</summary>
    public (float Ratio, float Gain)[] Partials { get; init; } = [(1, 1)];

    /// <summary>Spreads two copies of the oscillator this far above and below the pitch.</summary>
    public float Detune { get; init; }

    public float Attack { get; init; } = 0.003f;

    /// <summary>The time to fall about two thirds of the way to <see cref="Sustain"/>; 0 for none.</summary>
    public float Decay { get; init; }

    public float Sustain { get; init; }

    public float Release { get; init; } = 0.05f;

    /// <summary>The note starts this far off its pitch and settles within the time.</summary>
    public (float Interval, float Time) Sweep { get; init; }

    public (float Interval, float Rate) Vibrato { get; init; }

    public (float Depth, float Rate) Tremolo { get; init; }

    public (float Ratio, float Index) Fm { get; init; }

    public float LowPass { get; init; }

    /// <summary>The low-pass filter starts this many octaves off and settles within the time.</summary>
    public (float Octaves, float Time) Wah { get; init; }

    public float Resonance { get; init; } = 0.7f;

    public float HighPass { get; init; }

    /// <summary>The pitch of a drum hit.</summary>
    public float Pitch { get; init; } = Notation.MiddleC;
}

public enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,
    Pulse,
    Noise,
}
