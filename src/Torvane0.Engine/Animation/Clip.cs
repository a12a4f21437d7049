namespace Torvane0.Engine;

/// <summary>
/// A named state of an <see cref="Animator"/>: <c>new Clip("Show", 0.2f, Ease.OutBack).Scale("Wrapper", 0.8f, 1).Alpha("", 0, 1)</c>.
/// One that names its targets by path can be kept in a static field and shared by any number of animators.
/// </summary>
/// <param name="ease">Leads up to every key that gives none of its own.</param>
public sealed partial class Clip(string name, float length = 0, Ease ease = Ease.Linear)
{
    /// <summary>Steps of a sixtieth never add up exactly; moments this close count as the same.</summary>
    internal const float Tolerance = 1e-4f;

    private readonly List<ClipEvent> _events = [];

    public string Name => name;

    /// <summary>In seconds.</summary>
    public float Length => length;

    public bool IsLooping { get; private set; }

    /// <summary>The state that follows by itself, if any.</summary>
    public string? Next { get; private set; }

    /// <summary>In order of time.</summary>
    public IReadOnlyList<ClipEvent> Events => _events;

    internal List<ClipTrack> Tracks { get; } = [];

    public Clip Looping()
    {
        IsLooping = length > 0;
        return this;
    }

    public Clip Then(string nextState)
    {
        Next = nextState;
        return this;
    }

    public Clip Event(float time, Action action) => AddEvent(time, _ => action());

    /// <summary>Calls the T on the animator's node, or the nearest above it.</summary>
    public Clip Event<T>(float time, Action<T> action) where T : class => AddEvent(time, animator =>
        action(animator.GetComponentInParent<T>() ?? throw new InvalidOperationException($"{animator} has no {typeof(T).Name} to call.")));

    /// <summary>Animates any property of the target's T.</summary>
    public Clip Animate<T, TValue>(
        ClipTarget target, Action<T, TValue> set, Func<TValue, TValue, float, TValue> blend, params ReadOnlySpan<Keyframe<TValue>> keys)
        where T : class => AddTrack(target, static node => node as T ?? node.GetComponent<T>(), set, blend, keys);

    private Clip AddEvent(float time, Action<Animator> action)
    {
        time = Math.Clamp(time, 0, length);
        _events.Insert(_events.FindLastIndex(other => other.Time <= time) + 1, new ClipEvent(time, action));
        return this;
    }

    private Clip AddTrack<T, TValue>(
        ClipTarget target, Func<Node, T?> bind, Action<T, TValue> set, Func<TValue, TValue, float, TValue> blend,
        ReadOnlySpan<Keyframe<TValue>> keys) where T : class
    {
        ArgumentOutOfRangeException.ThrowIfZero(keys.Length);
        var timed = new (float Time, TValue Value, Ease Ease)[keys.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            timed[i] = (keys[i].Time ?? length * i / Math.Max(1, keys.Length - 1), keys[i].Value, keys[i].Ease ?? ease);
            if (i > 0 && timed[i].Time < timed[i - 1].Time)
                throw new ArgumentException($"The keys of \"{target}\" in clip \"{name}\" are not in order of time.", nameof(keys));
        }
        Tracks.Add(new ClipTrack<T, TValue>(target, bind, set, blend, timed));
        return this;
    }
}

public sealed record ClipEvent(float Time, Action<Animator> Raise);
