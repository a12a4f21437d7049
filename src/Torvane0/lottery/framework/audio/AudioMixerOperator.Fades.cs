/*
 * Fades source volumes over time, with one slot for a single-group fade and another for a cross
 * fade, so one of each can run at once. A request checks its groups and then its slot, and answers
 * with a stream: that of the new fade, that of the running one if the same groups are asked for,
 * or one that fails. RunningFade starts when it is constructed and steps once a frame.
 */
namespace Fenmoor.Shared.Audio;

partial class AudioMixerOperator
{
    private RunningFade? _tweener;
    private RunningFade? _crossTweener;

    public Observable<Unit> Fade(string group, float time, float begin, float end)
    {
        if (Require(group) is not { Source: var source })
            return Unregistered(group);
        if (_tweener is { IsRunning: true })
        {
            _view?.ShowViewOverlappedFade(group);
            // Joining the running fade keeps its own time and volumes; those of the new request
            // are dropped.
            return _tweener.Groups is [var fading] && fading == group
                ? _tweener.Ended
                : Refusal($"already fading group > {group}");
        }

        _tweener = new RunningFade([group], time, share => source.Volume = float.Lerp(begin, end, share));
        return _tweener.Ended;
    }

    public Observable<Unit> CrossFade(
        string outGroup, string inGroup, float time, float outBegin, float outEnd, float inBegin, float inEnd)
    {
        string[] groups = [outGroup, inGroup];
        // Looks in the cache directly, not through Require, so that the view gets one report
        // naming both groups.
        if (!_audioContextCache.TryGetValue(outGroup, out var leaving) || !_audioContextCache.TryGetValue(inGroup, out var coming))
        {
            _view?.ShowViewInvalidGroups(groups);
            return Refusal($"group is unregistered groups -> {outGroup} or {inGroup}");
        }

        if (_crossTweener is { IsRunning: true })
        {
            _view?.ShowViewOverlappedCrossFade(outGroup, inGroup);
            // Order counts: B to A is refused while A to B is running.
            return _crossTweener.Groups.SequenceEqual(groups)
                ? _crossTweener.Ended
                : Refusal($"already fading group groups -> {outGroup} or {inGroup}");
        }

        _crossTweener = new RunningFade(groups, time, share =>
            (leaving.Source.Volume, coming.Source.Volume) = (float.Lerp(outBegin, outEnd, share), float.Lerp(inBegin, inEnd, share)));
        return _crossTweener.Ended;
    }

    public void CancelFade() => _tweener?.Cancel();

    public void CancelCrossFade() => _crossTweener?.Cancel();

    /// <summary>Its stream emits at the end, also for late subscribers, and completes without a value when it is cancelled.</summary>
    private sealed class RunningFade
    {
        private readonly ReplaySubject<Unit> _ended = new();

        public RunningFade(string[] groups, float time, Action<float> apply)
        {
            Groups = groups;
            RunAsync(time, apply).Forget();
        }

        public string[] Groups { get; }

        public bool IsRunning { get; private set; } = true;

        public Observable<Unit> Ended => _ended;

        /// <summary>
        /// Leaves the volume where it is and frees the slot at once; the loop sees the flag after
        /// its next frame and returns before applying anything.
        /// </summary>
        public void Cancel()
        {
            IsRunning = false;
            _ended.OnCompleted();
        }

        private async Task RunAsync(float time, Action<float> apply)
        {
            for (var elapsed = 0f; elapsed < time; elapsed += Time.Delta)
            {
                await Wait.NextFrame();
                if (!IsRunning)
                    return;
                apply(elapsed / time);
            }

            // Lands exactly on the end value whatever the frame lengths were. A time of 0 skips
            // the loop and gets here inside the constructor, where the replaying subject keeps the
            // result for later subscribers.
            apply(1);
            // Cleared before the stream emits, so a subscriber can start the next fade from its
            // handler.
            IsRunning = false;
            _ended.OnNext(Unit.Default);
            _ended.OnCompleted();
        }
    }
}
