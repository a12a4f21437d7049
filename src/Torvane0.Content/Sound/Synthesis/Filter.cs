/*
 * Splits a signal into low and high parts, one sample at a time, with Tune setting the
 * coefficients and Next advancing the two state values, which a copy of the struct would not
 * share.
 */
namespace Torvane0.Content;

/// <summary>A two-pole filter that stays stable while its cut-off moves.</summary>
internal struct Filter
{
    private const float HighestCutOff = 0.45f * Synthesiser.SampleRate;

    private float _tangent;
    private float _damping;
    private float _band;
    private float _low;

    public Filter(float hertz, float resonance = 0.7f) => Tune(hertz, resonance);

    public void Tune(float hertz, float resonance)
    {
        // The tangent grows without bound towards half the sample rate, so the cut-off stops at
        // 14400 Hz. At 0 Hz it is 0, and a fresh filter then returns its input unchanged as High.
        // The state is left alone, so retuning does not interrupt the sound.
        _tangent = MathF.Tan(MathF.PI * MathF.Min(hertz, HighestCutOff) / Synthesiser.SampleRate);
        _damping = 1 / resonance;
    }

    public (float Low, float High) Next(float input)
    {
        var high = (input - (_damping + _tangent) * _band - _low) / (1 + _tangent * (_damping + _tangent));
        var band = _band + _tangent * high;
        var low = _low + _tangent * band;
        _band = band + _tangent * high;
        _low = low + _tangent * band;
        return (low, high);
    }
}
