namespace Torvane0.Content;

/// <summary>One repeating wave, or noise whose grain follows the pitch.</summary>
internal struct Oscillator(Wave wave, (float Ratio, float Index) fm, uint seed)
{
    private const float PulseWidth = 0.25f;
    private const float NoiseGrainsPerCycle = 128;

    private float _phase;
    private float _modulatorPhase;
    private float _noise;
    private uint _seed = seed;

    /// <param name="step">The frequency, in cycles per sample.</param>
    /// <param name="brightness">Scales the frequency modulation, so that a fading note also mellows.</param>
    public float Next(float step, float brightness)
    {
        var value = wave switch
        {
            Wave.Sine => MathF.Sin(MathF.Tau * _phase + Modulation(step, brightness)),
            Wave.Triangle => 1 - 4 * MathF.Abs(Wrap(_phase + 0.25f) - 0.5f),
            Wave.Saw => Saw(_phase, step),
            Wave.Square => Saw(Wrap(_phase + 0.5f), step) - Saw(_phase, step),
            Wave.Pulse => Saw(Wrap(_phase + PulseWidth), step) - Saw(_phase, step),
            _ => Noise(step),
        };
        _phase = Wrap(_phase + step);
        return value;
    }

    private static float Wrap(float phase) => phase - MathF.Floor(phase);

    /// <summary>The jump is rounded over two samples; a sharp one would fold back as a whistle.</summary>
    private static float Saw(float phase, float step)
    {
        var after = MathF.Max(0, 1 - phase / step);
        var before = MathF.Max(0, 1 - (1 - phase) / step);
        return 2 * phase - 1 + after * after - before * before;
    }

    private float Modulation(float step, float brightness)
    {
        if (fm.Index == 0)
        {
            return 0;
        }

        _modulatorPhase = Wrap(_modulatorPhase + step * fm.Ratio);
        return fm.Index * brightness * MathF.Sin(MathF.Tau * _modulatorPhase);
    }

    private float Noise(float step)
    {
        _modulatorPhase += step * NoiseGrainsPerCycle;
        if (_modulatorPhase >= 1)
        {
            _modulatorPhase = Wrap(_modulatorPhase);
            _seed = _seed * 1664525 + 1013904223;
            _noise = (int)_seed / (float)int.MaxValue;
        }

        return _noise;
    }
}
