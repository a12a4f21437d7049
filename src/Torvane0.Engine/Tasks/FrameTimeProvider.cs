/*
 * Gives timers the frame clock, scaled or unscaled, while GetUtcNow stays on the wall clock.
 * CreateTimer arms a FrameTimer, which enters itself in Scheduler to be polled once a step. Each
 * poll runs the callback if the due time is reached and answers whether the timer still waits.
 */
using R3;

namespace Torvane0.Engine;

/// <summary>Frame time for streams: intervals, delays and throttles tick in the loop's task phase.</summary>
internal sealed class FrameTimeProvider(bool unscaled) : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => (long)Math.Round(Time.Read(unscaled) * TimeSpan.TicksPerSecond);

    public override DateTimeOffset GetUtcNow() => WallClock.UtcNow;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new FrameTimer(callback, state, unscaled);
        timer.Change(dueTime, period);
        return timer;
    }

    private sealed class FrameTimer(TimerCallback callback, object? state, bool unscaled) : ITimer, IFrameRunnerWorkItem
    {
        private double? _due;
        private TimeSpan _period;
        private bool _isScheduled;
        private bool _isDisposed;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            if (_isDisposed)
                return false;
            _due = dueTime == Timeout.InfiniteTimeSpan ? null : Time.Read(unscaled) + dueTime.TotalSeconds;
            _period = period;
            // A timer that is already scheduled needs no new entry: its next poll reads the new
            // due time.
            if (_due is not null && !_isScheduled)
            {
                _isScheduled = true;
                Scheduler.Add(this);
            }
            return true;
        }

        public bool MoveNext(long frameCount)
        {
            if (_due is { } due && Time.HasReached(due, unscaled))
            {
                // Counted from the old due time, so late frames add no drift: due at 1.0 with
                // period 0.5 and polled at 1.1, it is next due at 1.5. Set before firing, so a
                // Change or Dispose in the callback wins.
                _due = _period > TimeSpan.Zero ? due + _period.TotalSeconds : null;
                Log.Guard(this, static timer => timer.Fire());
            }
            return _isScheduled = _due is not null;
        }

        public void Dispose() => (_isDisposed, _due) = (true, null);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }

        private void Fire() => callback(state);
    }
}
