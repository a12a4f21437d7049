using System.Collections.Concurrent;

namespace Torvane0.Engine;

/// <summary>Sums the playing voices for a sound device, which calls <see cref="Fill"/> from its own thread.</summary>
public sealed class OutputMix(int sampleRate)
{
    private const int MaxVoices = 48;

    /// <summary>A change of volume, and a stop, take this long, so that neither clicks.</summary>
    private const float RampSeconds = 0.008f;

    /// <summary>Louder sums are bent towards full scale instead of being cut off.</summary>
    private const float Knee = 0.8f;

    private readonly ConcurrentQueue<Cursor> _arrivals = new();
    private readonly List<Cursor> _cursors = [];

    /// <summary>Overwrites the buffer with the next left and right samples.</summary>
    public void Fill(Span<float> stereo)
    {
        stereo.Clear();
        while (_arrivals.TryDequeue(out var cursor))
        {
            if (_cursors.Count < MaxVoices || cursor.Voice.Loop)
                _cursors.Add(cursor);
        }
        if (App.IsPaused)
            return;

        for (int i = _cursors.Count - 1; i >= 0; i--)
        {
            if (!Mix(_cursors[i], stereo))
                _cursors.RemoveAt(i);
        }
        foreach (ref float sample in stereo)
        {
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee)), sample);
        }
    }

    internal void Add(Voice voice) =>
        _arrivals.Enqueue(new Cursor(voice) { Position = voice.Position, Gain = voice.Position == 0 && !voice.Loop ? voice.Gain : 0 });

    /// <summary>False once the voice has nothing more to give.</summary>
    private bool Mix(Cursor cursor, Span<float> stereo)
    {
        var (voice, clip) = (cursor.Voice, cursor.Voice.Clip);
        var (isStopped, loop) = (voice.IsStopped, voice.Loop);
        double step = clip.SampleRate / (double)sampleRate;
        float target = isStopped ? 0 : voice.Gain;
        float ramp = 1 / (RampSeconds * sampleRate);
        var samples = clip.Read((int)(cursor.Position + step * stereo.Length) + 2);
        for (int at = 0; at < stereo.Length; at += 2, cursor.Position += step)
        {
            if (cursor.Position >= clip.Samples && !loop)
                return false;
            cursor.Position %= clip.Samples;
            cursor.Gain += Math.Clamp(target - cursor.Gain, -ramp, ramp);
            int frame = (int)cursor.Position;
            int next = frame + 1 < clip.Samples ? frame + 1 : 0;
            for (int side = 0; side < 2; side++)
            {
                int channel = side % clip.Channels;
                float from = samples[frame * clip.Channels + channel];
                float to = samples[next * clip.Channels + channel];
                stereo[at + side] += float.Lerp(from, to, (float)(cursor.Position - frame)) * cursor.Gain / short.MaxValue;
            }
        }
        return !isStopped || cursor.Gain > 0;
    }

    private sealed class Cursor(Voice voice)
    {
        public double Position;
        public float Gain;

        public Voice Voice => voice;
    }
}
