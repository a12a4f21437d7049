namespace Torvane0.Engine;

/// <summary>Plays one main clip and any number of one-shots over it, in unscaled time. Switching it off stops them.</summary>
public sealed class AudioSource : Component
{
    private static readonly ActiveList<AudioSource> Sounding = new();

    private List<Voice> _voices = [];
    private Voice? _main;
    private int _startSample;

    /// <summary>Setting another clip stops the old one.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            StopMain();
            (field, _startSample) = (value, 0);
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set => field = Maths.Clamp01(value); } = 1;

    public bool Loop { get; set; }

    public AudioMixerGroup? Group { get; set; }

    /// <summary>True while the main clip or a one-shot sounds.</summary>
    public bool IsPlaying => _voices.Count > 0;

    /// <summary>The position in the main clip. Set before <see cref="Play"/>, it is where the clip starts.</summary>
    public int TimeSamples
    {
        get => _main is null ? _startSample : (int)_main.Position;
        set
        {
            _startSample = Math.Clamp(value, 0, (Clip?.Samples ?? 1) - 1);
            if (_main is not null)
                Play();
        }
    }

    public void Play()
    {
        StopMain();
        _main = Start(Clip, _startSample, 1, Loop);
        _startSample = 0;
    }

    public void PlayOneShot(AudioClip? clip, float volumeScale = 1) => Start(clip, 0, volumeScale, loop: false);

    /// <summary>Stops the one-shots too.</summary>
    public void Stop()
    {
        foreach (var voice in _voices)
            voice.IsStopped = true;
        _voices.Clear();
        (_main, _startSample) = (null, 0);
        Sounding.Remove(this);
    }

    internal static void StepAll()
    {
        foreach (var source in Sounding)
            source.Step();
    }

    // A clone must not share the voices of its original.
    protected override void OnCreate() => (_voices, _main) = ([], null);

    protected override void OnDisable() => Stop();

    private Voice? Start(AudioClip? clip, int sample, float scale, bool loop)
    {
        if (clip is null || !IsActiveAndEnabled)
            return null;
        var voice = new Voice(clip, sample, scale) { Loop = loop };
        voice.Gain = GainOf(voice);
        _voices.Add(voice);
        Sounding.Add(this);
        AudioSystem.Start(voice);
        return voice;
    }

    private float GainOf(Voice voice) => Volume * voice.Scale * (Group?.Gain ?? 1);

    private void StopMain()
    {
        if (_main is null)
            return;
        _main.IsStopped = true;
        _voices.Remove(_main);
        _main = null;
    }

    private void Step()
    {
        _main?.Loop = Loop;
        foreach (var voice in _voices)
        {
            voice.Gain = GainOf(voice);
            voice.Advance();
        }

        // An ended voice is dropped but not stopped: the device lags a little and still has its tail to play.
        _voices.RemoveAll(static voice => voice.HasEnded);
        if (_main is { HasEnded: true })
            _main = null;
        if (_voices.Count == 0)
            Sounding.Remove(this);
    }
}
