/*
 * Builds the samples of one note, including its release, from a patch. Render first computes a
 * coarse pitch curve, then adds up one or two oscillators per partial, and finally filters and
 * shapes the sum in place. Settle supplies the decaying offset for both the pitch sweep and the
 * moving low-pass filter. The same arguments give the same samples, noise included, so Synthesiser
 * can reuse a result for repeated notes.
 */
namespace Torvane0.Content;

/// <summary>Plays one note on a patch.</summary>
internal static class NoteRenderer
{
    private const int Rate = Synthesiser.SampleRate;

    /// <summary>Pitch and filter follow their curves once in this many samples.</summary>
    private const int ControlFrames = 16;

    private const float VibratoOnset = 0.15f;

    public static float[] Render(Patch patch, float pitch, float glide, float heldSeconds)
    {
        var samples = new float[(int)((heldSeconds + patch.Release) * Rate)];
        var steps = PitchCurve(patch, pitch, glide, heldSeconds, samples.Length);
        float[] spreads = patch.Detune == 0 ? [0] : [-patch.Detune, patch.Detune];
        foreach (var (ratio, gain) in patch.Partials)
        {
            foreach (var spread in spreads)
            {
                AddPartial(samples, steps, patch, ratio * MathF.Pow(2, spread / 12), gain);
            }
        }

        ApplyFilters(samples, patch);
        ApplyGate(samples, patch);
        return samples;
    }

    private static float[] PitchCurve(Patch patch, float pitch, float glide, float heldSeconds, int frames)
    {
        // The extra entry covers a last, incomplete block: 40 frames give 3 entries, and frame 39
        // reads entry 2.
        var steps = new float[frames / ControlFrames + 1];
        for (var i = 0; i < steps.Length; i++)
        {
            var time = i * ControlFrames / (float)Rate;
            var vibrato = patch.Vibrato.Interval * MathF.Sin(MathF.Tau * patch.Vibrato.Rate * time) * MathF.Min(1, time / VibratoOnset);
            // The glide is complete when the held time ends and stays there through the release.
            var slide = glide * MathF.Min(1, time / heldSeconds) + Settle(patch.Sweep, time);
            steps[i] = (float)(Notation.Hertz(pitch + slide + vibrato) / Rate);
        }

        return steps;
    }

    private static void AddPartial(float[] samples, float[] steps, Patch patch, float ratio, float gain)
    {
        // Seeding from the partial's starting frequency gives different partials different noise,
        // yet repeats exactly on the next render.
        var oscillator = new Oscillator(patch.Wave, patch.Fm, seed: BitConverter.SingleToUInt32Bits(ratio * steps[0]));
        // The part above the sustain level falls to 1/e in Decay seconds at ratio 1, and in half
        // that time at ratio 4, so higher partials die away sooner. Without a decay the level
        // stays at 1, whatever Sustain says.
        var fall = patch.Decay > 0 ? MathF.Exp(-MathF.Sqrt(ratio) / (patch.Decay * Rate)) : 1;
        var excess = 1 - patch.Sustain;
        for (var i = 0; i < samples.Length && patch.Sustain + excess > 1e-4f; i++)
        {
            var step = steps[i / ControlFrames] * ratio;
            var level = patch.Sustain + excess;
            // A partial at or above half the sample rate cannot be represented and would fold back
            // as a false tone, so it adds nothing while it is there.
            samples[i] += step < 0.5f ? oscillator.Next(step, level) * level * gain : 0;
            excess = excess > 1e-6f ? excess * fall : 0;
        }
    }

    private static void ApplyFilters(float[] samples, Patch patch)
    {
        var lowPass = default(Filter);
        var highPass = new Filter(patch.HighPass);
        for (var i = 0; i < samples.Length && (patch.LowPass > 0 || patch.HighPass > 0); i++)
        {
            if (i % ControlFrames == 0)
            {
                // Runs at sample 0 too, so the filter is tuned before its first use. Wah counts in
                // octaves: an amount of 2 starts at four times the cut-off and settles down to it.
                lowPass.Tune(patch.LowPass * MathF.Pow(2, Settle(patch.Wah, i / (float)Rate)), patch.Resonance);
            }

            var sample = patch.LowPass > 0 ? lowPass.Next(samples[i]).Low : samples[i];
            samples[i] = highPass.Next(sample).High;
        }
    }

    private static void ApplyGate(float[] samples, Patch patch)
    {
        var (depth, rate) = patch.Tremolo;
        for (var i = 0; i < samples.Length; i++)
        {
            var attack = MathF.Min(1, i / (patch.Attack * Rate));
            // Counts back from the end, so the fade fills the Release seconds that Render added
            // after the held time.
            var release = MathF.Min(1, (samples.Length - i) / (patch.Release * Rate));
            // Swings between 1 and 1 - depth, starting at 1; a depth of 0.4 dips to 0.6.
            var tremolo = depth == 0 ? 1 : 1 - depth * (1 - MathF.Cos(MathF.Tau * rate * i / Rate)) / 2;
            samples[i] *= attack * release * release * tremolo;
        }
    }

    private static float Settle((float Amount, float Time) curve, float time) =>
        curve.Time > 0 ? curve.Amount * MathF.Exp(-time / curve.Time) : 0;
}
