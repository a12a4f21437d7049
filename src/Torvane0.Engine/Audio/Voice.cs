namespace Torvane0.Engine;

/// <summary>One playing of a clip. The game follows it on the frame clock, and a device, if there is one, on its own.</summary>
internal sealed class Voice(AudioClip clip, int startSample, float scale)
{
    public volatile float Gain;
    public volatile bool Loop;
    public volatile bool IsStopped;

    public AudioClip Clip => clip;

    public float Scale => scale;

    /// <summary>In samples, by the frame clock.</summary>
    public double Position { get; private set; } = startSample;

    public bool HasEnded => Position >= clip.Samples;

    public void Advance()
    {
        Position += clip.SampleRate / (double)Time.StepsPerSecond;
        if (Loop)
            Position %= clip.Samples;
    }
}
