/*
 * Steps the running animators: each takes up a request or advances its time, poses its clip,
 * raises the events now due and may ask for the clip that follows. The time is not wrapped in a
 * loop; _pass and _nextEvent mark the first event not yet raised on that unwrapped time. Targets
 * are bound once per clip and then reused.
 */
namespace Torvane0.Engine;

partial class Animator
{
    private static readonly ActiveList<Animator> Running = new();
    private static readonly Queue<Animator> Newcomers = new();

    private readonly Dictionary<Clip, object?[]> _bindings = [];
    private int _pass;
    private int _nextEvent;
    private bool _isAtRest;

    internal static void StepAll()
    {
        foreach (var animator in Running)
            Log.Guard(animator, static self => self.Step());
    }

    /// <summary>An animator that came to life after the animation step must not be drawn once without its first pose.</summary>
    internal static void PoseNewcomers()
    {
        while (Newcomers.TryDequeue(out var animator))
        {
            // Only poses: State stays null, so the next step still enters the clip at the same
            // time and raises its events.
            if (animator is { IsActiveAndEnabled: true, State: null, Request: not null })
                Log.Guard(animator, static self => self.Pose(self.Request!.Value.Clip, (float)self.Request.Value.Seconds));
        }
    }

    private void Step()
    {
        // The step that enters a state adds no time, so the clip is shown at exactly the requested
        // point.
        if (Request is var (requested, start))
            Enter(requested, start);
        else
            _seconds += Math.Max(0, Speed) * (UsesUnscaledTime ? Time.UnscaledDelta : Time.Delta);
        // A finished clip keeps counting time but is not posed again, so other code can then
        // change the same properties.
        if (State is not { } clip || _isAtRest)
            return;

        if (Math.Abs(_seconds - clip.Length) < Clip.Tolerance)
            _seconds = clip.Length;
        _isAtRest = !clip.IsLooping && _seconds >= clip.Length;
        Pose(clip, (float)(clip.IsLooping ? _seconds % clip.Length : Math.Min(_seconds, clip.Length)));
        RaiseDueEvents(clip);
        // The handlers just run may have stopped this animator or requested a state, and that
        // choice wins over the follow-up.
        if (_isAtRest && clip.Next is { } next && State == clip && _request is null)
            Play(next, 0);
    }

    private void Enter(Clip clip, double seconds)
    {
        (State, _seconds, _request, _isAtRest) = (clip, seconds, null, false);
        // Entering a looping 1 s clip at 2.5 s gives pass 2: an event at 0.3 (2.3 s) is skipped as
        // past, one at 0.7 (2.7 s) is still owed.
        _pass = clip.IsLooping ? (int)(seconds / clip.Length) : 0;
        _nextEvent = 0;
        while (_nextEvent < clip.Events.Count && TimeOfNextEvent(clip) < seconds - Clip.Tolerance)
            _nextEvent++;
    }

    private double TimeOfNextEvent(Clip clip) => _pass * (double)clip.Length + clip.Events[_nextEvent].Time;

    private void RaiseDueEvents(Clip clip)
    {
        // A handler may freeze this animator or ask for another state; the events still owed then wait or lapse.
        while (clip.Events.Count > 0 && State == clip && _request is null && IsActiveAndEnabled)
        {
            // Past the last event a loop goes on to its next pass, so a long step raises the
            // events of every pass it covered.
            if (_nextEvent == clip.Events.Count && clip.IsLooping)
                (_nextEvent, _pass) = (0, _pass + 1);
            if (_nextEvent == clip.Events.Count || TimeOfNextEvent(clip) > _seconds + Clip.Tolerance)
                return;
            // The index moves on before the handler runs, so a failing handler does not get its
            // event again.
            Log.Guard(this, clip.Events[_nextEvent++].Raise);
        }
    }

    private void Pose(Clip clip, float time)
    {
        if (!_bindings.TryGetValue(clip, out var bound))
            _bindings[clip] = bound = Bind(clip);
        for (int i = 0; i < bound.Length; i++)
        {
            if (bound[i] is { } target and not SceneObject { IsDestroyed: true })
                clip.Tracks[i].Apply(target, time);
        }
    }

    private object?[] Bind(Clip clip)
    {
        object?[] bound = [.. clip.Tracks.Select(track => track.Bind(Node))];
        // Reports only the first missing target, and once per clip, since the result is kept with
        // its nulls.
        if (Array.IndexOf(bound, null) is >= 0 and var missing)
            Log.Error($"Clip \"{clip.Name}\" of {this} finds nothing to animate at \"{clip.Tracks[missing].Target}\".");
        return bound;
    }
}
