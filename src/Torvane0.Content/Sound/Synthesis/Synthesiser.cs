/*
 * Mixes the tracks of a score, sets the final level and encodes the result. Mix renders each track
 * through Arranger and NoteRenderer, balances it and adds the reverb. A looping score then has its
 * tail folded over its start, before GainFor measures it, so the level is that of the sound as it
 * repeats. Other scores keep their tail until TrimSilence cuts it after scaling.
 */
namespace Torvane0.Content;

/// <summary>Renders a score to a packed sound at the game's standard level.</summary>
public static class Synthesiser
{
    public const int SampleRate = 32000;

    private const float MusicDecibels = -21;
    private const float EffectDecibels = -16;
    private const float Ceiling = 0.8f;
    private const float Silence = 0.002f;
    private const int FadeOutFrames = SampleRate / 100;

    public static byte[] Render(Score score)
    {
        var channels = Mix(score);
        if (score.LoopBars > 0)
        {
            var frames = (int)Math.Round(score.LoopBars * score.BarSeconds * SampleRate);
            channels = Array.ConvertAll(channels, channel => FoldTail(channel, frames));
        }

        var samples = Interleave(channels, GainFor(score, channels));
        // A loop is not trimmed, since its length must stay a whole number of bars.
        return SoundCodec.Encode(score.LoopBars > 0 ? samples : TrimSilence(samples, channels.Length), channels.Length, SampleRate);
    }

    private static float[][] Mix(Score score)
    {
        var parts = score.Tracks.Select(track => (Track: track, Notes: Arranger.Arrange(score, track))).ToList();
        var lastEnd = parts.SelectMany(part => part.Notes.Select(note => note.Start + note.Seconds + part.Track.Patch.Release));
        // Room for the last release and the reverb's tail. RenderTrack relies on it, as AddScaled
        // does no bounds check of its own and would throw past the end.
        var frames = (int)((lastEnd.DefaultIfEmpty().Max() + Reverb.TailSeconds) * SampleRate);
        float[][] channels = score.IsMusic ? [new float[frames], new float[frames]] : [new float[frames]];
        var send = new float[frames];
        var samples = new float[frames];
        foreach (var (track, notes) in parts)
        {
            RenderTrack(track.Patch, notes, samples);
            // Each track is first brought to a common level by its loudest window, so Volume means
            // the same for any patch. The floor avoids dividing by zero when a track has no notes.
            var gain = Notation.Gain(track.Volume) / MathF.Max(Loudness.Loudest(samples), Silence);
            // In stereo the last factor is 1, and the squares of the two pan gains add up to 2
            // wherever the track sits. In mono both lines write to the same channel at half gain,
            // so a centred track gets 0.5 + 0.5 = 1.
            AddScaled(channels[0], samples, gain * MathF.Sqrt(1 - track.Pan) * channels.Length / 2);
            AddScaled(channels[^1], samples, gain * MathF.Sqrt(1 + track.Pan) * channels.Length / 2);
            AddScaled(send, samples, gain * track.Wet * score.Reverb);
        }

        if (score.Reverb > 0)
        {
            Reverb.Add(send, channels);
        }

        return channels;
    }

    private static void RenderTrack(Patch patch, List<Note> notes, float[] samples)
    {
        // Mix passes the same buffer for each track, so the previous track must be wiped.
        Array.Clear(samples);
        // Equal notes are rendered once and added at each start. Velocity is left out of the key
        // because it only scales the copy, and the length is narrowed to float so that tiny
        // rounding differences do not split a group.
        foreach (var same in notes.GroupBy(note => (note.Pitch, note.Glide, Seconds: (float)note.Seconds)))
        {
            var rendered = NoteRenderer.Render(patch, same.Key.Pitch, same.Key.Glide, same.Key.Seconds);
            foreach (var note in same)
            {
                AddScaled(samples.AsSpan((int)(note.Start * SampleRate)), rendered, note.Velocity);
            }
        }
    }

    private static void AddScaled(Span<float> target, ReadOnlySpan<float> source, float gain)
    {
        for (var i = 0; i < source.Length; i++)
        {
            target[i] += source[i] * gain;
        }
    }

    /// <summary>What rings on past the end is heard over the beginning, so the loop joins as if it had always been playing.</summary>
    private static float[] FoldTail(float[] samples, int frames)
    {
        var loop = new float[frames];
        // With 100 frames to the loop and 250 samples, the pieces 0-99, 100-199 and 200-249 are
        // added together. The frame count must be above 0 for this to advance.
        for (var start = 0; start < samples.Length; start += frames)
        {
            AddScaled(loop, samples.AsSpan(start, Math.Min(frames, samples.Length - start)), 1);
        }

        return loop;
    }

    private static float GainFor(Score score, float[][] channels)
    {
        // Music is judged by its average over the whole length, an effect by its loudest tenth of
        // a second.
        var level = score.IsMusic ? channels.Average(Loudness.Average) : channels.Max(Loudness.Loudest);
        var wanted = Notation.Gain((score.IsMusic ? MusicDecibels : EffectDecibels) + score.Level);
        // The peak limit wins over the wanted level: at level 0.1, wanted 0.2 and peak 0.5 the
        // gain is min(2, 1.6) = 1.6. This also keeps the samples within the range of a short in
        // Interleave. Pure silence gets 0 instead of a division by zero.
        return level > 0 ? MathF.Min(wanted / level, Ceiling / channels.Max(Loudness.Peak)) : 0;
    }

    private static short[] Interleave(float[][] channels, float gain)
    {
        var samples = new short[channels[0].Length * channels.Length];
        foreach (var (offset, channel) in channels.Index())
        {
            for (var frame = 0; frame < channel.Length; frame++)
            {
                samples[frame * channels.Length + offset] = (short)(channel[frame] * gain * short.MaxValue);
            }
        }

        return samples;
    }

    private static Span<short> TrimSilence(short[] samples, int channels)
    {
        var lastHeard = Array.FindLastIndex(samples, sample => Math.Abs((int)sample) > Silence * short.MaxValue);
        // Keeps 320 frames counted from the last audible one, so the fade below starts on that
        // frame.
        var kept = samples.AsSpan(0, Math.Min(samples.Length, (lastHeard / channels + FadeOutFrames) * channels));
        for (var i = 1; i <= FadeOutFrames * channels; i++)
        {
            // The last sample is multiplied by 0, so the sound ends without a step.
            kept[^i] = (short)(kept[^i] * (i - 1) / (FadeOutFrames * channels));
        }

        return kept;
    }
}
