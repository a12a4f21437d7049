namespace Torvane0.Engine;

/// <summary>
/// Plays one of its named clips at a time. It enters the first by itself, at every activation of its node; switching
/// <see cref="Component.Enabled"/> off only freezes it. A property that the new state does not animate keeps its value.
/// </summary>
public sealed partial class Animator(params Clip[] clips) : Component
{
    private Clip[] _clips = clips;
    private (Clip Clip, double Seconds)? _request;
    private double _seconds;
    private bool _isStopped;

    public Animator() : this([]) { }

    public IReadOnlyList<Clip> Clips => _clips;

    /// <summary>0 freezes it.</summary>
    public float Speed { get; set; } = 1;

    public bool UsesUnscaledTime { get; set; }

    /// <summary>The state being shown. A requested one takes over in the next animation step.</summary>
    public Clip? State { get; private set; }

    public string StateName => State?.Name ?? "";

    /// <summary>The requested state if there is one, else the one being shown.</summary>
    public Clip? UpcomingState => Request?.Clip ?? State;

    /// <summary>1 at the end of the clip. It keeps growing, in a loop and in a finished state alike.</summary>
    public float NormalizedTime => State is null ? 0 : State.Length > 0 ? (float)(_seconds / State.Length) : 1;

    /// <summary>True once the state has played through, and nothing else is requested.</summary>
    public bool IsFinished => Request is null && (State is null || NormalizedTime >= 1);

    private (Clip Clip, double Seconds)? Request => _request ?? (State is null && !_isStopped && _clips.Length > 0 ? (_clips[0], 0) : null);

    /// <summary>Adds states, or replaces those of the same name.</summary>
    public Animator With(params ReadOnlySpan<Clip> more)
    {
        foreach (var clip in more)
            _clips = Has(clip.Name) ? Array.ConvertAll(_clips, old => old.Name == clip.Name ? clip : old) : [.. _clips, clip];
        return this;
    }

    public bool Has(string state) => Find(state) is not null;

    public Clip? Find(string state)
    {
        foreach (var clip in _clips)
        {
            if (clip.Name == state)
                return clip;
        }
        return null;
    }

    /// <summary>Asks for a state. The current one is left as it is, even when finished: give a time to play it again.</summary>
    public void Play(string state)
    {
        if (UpcomingState?.Name != state)
            Play(state, 0);
    }

    /// <summary>
    /// Asks for a state from a point of it: 0 restarts, 1 skips to the end. A missing state logs an error and ends at once.
    /// </summary>
    public void Play(string state, float normalizedTime)
    {
        var clip = Find(state);
        if (clip is null)
            Log.Error($"{this} has no state \"{state}\".");
        clip ??= new Clip(state);
        _request = (clip, Math.Max(0, normalizedTime) * (double)clip.Length);
    }

    /// <summary>Plays a state from its start, and ends as <see cref="WaitAsync"/> does.</summary>
    public Task PlayAsync(string state, CancellationToken token = default)
    {
        Play(state, 0);
        return WaitAsync(token);
    }

    /// <summary>Ends when the upcoming state has played through once or been left, or this animator no longer runs.</summary>
    public Task WaitAsync(CancellationToken token = default)
    {
        var state = UpcomingState;
        return Wait.While(() => IsPlaying(state), token);
    }

    /// <summary>Whether that state is requested, or on its first pass, on an animator that runs.</summary>
    public bool IsPlaying(Clip? state) => IsActiveAndEnabled && UpcomingState == state && !IsFinished;

    /// <summary>Leaves the state, and the pose as it is.</summary>
    public void Stop() => (State, _request, _isStopped) = (null, null, true);

    protected override void OnEnable()
    {
        Running.Add(this);
        Newcomers.Enqueue(this);
    }

    protected override void OnDisable()
    {
        Running.Remove(this);
        if (!Node.ActiveInHierarchy)
            (State, _request, _isStopped) = (null, null, false);
    }
}
