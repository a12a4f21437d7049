namespace Torvane0.Engine;

/// <summary>A change over time that starts in the next animation step and ends by itself.</summary>
public abstract partial class Tween
{
    public const int Forever = -1;

    private static readonly ActiveList<Tween> Running = new();

    private double _elapsed;
    private float _delay;
    private int _cycles = 1;
    private bool _isUnscaled;
    private SceneObject? _owner;
    private Action? _onComplete;

    private protected Tween() => Running.Add(this);

    /// <summary>The seconds of one cycle.</summary>
    public float Duration { get; private protected set; }

    /// <summary>Neither complete nor killed.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPaused { get; set; }

    public bool IsPlaying => IsActive && !IsPaused;

    internal float TotalSeconds => _cycles == Forever ? float.PositiveInfinity : _delay + Duration * _cycles;

    private protected Ease Ease { get; private set; } = Ease.OutQuad;

    private protected bool IsYoyo { get; private set; }

    public Tween WithEase(Ease ease)
    {
        Ease = ease;
        return this;
    }

    public Tween Delayed(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <param name="yoyo">Every other cycle runs backwards. A sequence always runs forwards.</param>
    public Tween Looping(int cycles = Forever, bool yoyo = false)
    {
        (_cycles, IsYoyo) = (cycles < 0 ? Forever : Math.Max(1, cycles), yoyo);
        return this;
    }

    public Tween Unscaled()
    {
        _isUnscaled = true;
        return this;
    }

    /// <summary>Is killed when the owner is destroyed.</summary>
    public Tween BoundTo(SceneObject owner)
    {
        _owner = owner;
        return this;
    }

    public Tween OnComplete(Action? action)
    {
        _onComplete += action;
        return this;
    }

    /// <summary>Stops where it is, without calling back.</summary>
    public void Kill()
    {
        IsActive = false;
        Running.Remove(this);
    }

    /// <summary>Jumps to the end and calls back. One that loops for ever has no end, and goes on.</summary>
    public void Complete()
    {
        if (_cycles != Forever)
            AdvanceTo(TotalSeconds);
    }

    /// <summary>Puts back the value from which it started.</summary>
    public abstract void Rewind();

    /// <summary>Ends when it has completed or been killed.</summary>
    public Task WaitAsync(CancellationToken token = default) => Wait.While(() => IsActive, token);

    internal static void StepAll()
    {
        foreach (var tween in Running)
            tween.Step();
    }

    internal static void KillAll()
    {
        foreach (var tween in Running)
            tween.Kill();
    }

    /// <summary>Leaves the clock, to be driven by a sequence; also readies it for that sequence's next cycle.</summary>
    internal void ResetAsPart()
    {
        Running.Remove(this);
        IsActive = true;
    }

    internal void AdvanceTo(double elapsed)
    {
        if (_owner is { IsDestroyed: true })
            Kill();
        if (!IsActive || elapsed < _delay - Clip.Tolerance)
            return;

        double time = Math.Max(0, elapsed - _delay);
        if (elapsed < TotalSeconds - Clip.Tolerance)
        {
            int cycle = Duration > 0 ? (int)(time / Duration) : 0;
            Sample(cycle == 0 ? time : time % Duration, cycle);
            return;
        }

        Sample(Duration, _cycles - 1);
        if (IsActive)
        {
            Kill();
            Log.Guard(_onComplete);
        }
    }

    private protected abstract void Sample(double seconds, int cycle);

    private void Step()
    {
        try
        {
            if (!IsPaused)
                AdvanceTo(_elapsed += _isUnscaled ? Time.UnscaledDelta : Time.Delta);
            else if (_owner is { IsDestroyed: true })
                Kill();
        }
        catch (Exception exception)
        {
            Kill();
            Log.Exception(exception);
        }
    }
}
