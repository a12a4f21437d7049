/*
 * Turns the frame clock into things that can be awaited. NextFrame and EndOfFrame give the
 * continuation itself to the scheduler, while the other waits all come down to Until, which queues
 * a ConditionWait and returns its task. The scheduler then calls MoveNext, which tests the
 * condition and settles the task.
 */
using System.Runtime.CompilerServices;
using R3;

namespace Torvane0.Engine;

/// <summary>Waits on the frame clock. Each lasts at least until the next step, and a cancelled token wins over a finished wait.</summary>
public static class Wait
{
    /// <summary>Allocates nothing, so it suits loops that run every frame.</summary>
    public static FrameAwaiter NextFrame(CancellationToken token = default) => new(endOfFrame: false, token);

    /// <summary>Resumes in this step, after layout and destruction.</summary>
    public static FrameAwaiter EndOfFrame(CancellationToken token = default) => new(endOfFrame: true, token);

    public static Task Frames(int count, CancellationToken token = default)
    {
        // The target is fixed at the call: Frames(3) called in frame 10 ends at the first test
        // that sees frame 13 or later. A count of zero or less still waits for that first test.
        int due = Time.Frame + count;
        return Until(() => Time.Frame >= due, token);
    }

    public static Task Seconds(double seconds, CancellationToken token = default) => Duration(seconds, unscaled: false, token);

    public static Task UnscaledSeconds(double seconds, CancellationToken token = default) => Duration(seconds, unscaled: true, token);

    public static Task While(Func<bool> condition, CancellationToken token = default) => Until(() => !condition(), token);

    /// <summary>Tests the condition once a step, first in the next one.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default)
    {
        if (token.IsCancellationRequested)
            return Task.FromCanceled(token);
        var wait = new ConditionWait(condition, token);
        Scheduler.Add(wait);
        return wait.Task;
    }

    private static Task Duration(double seconds, bool unscaled, CancellationToken token)
    {
        double due = Time.Read(unscaled) + seconds;
        return Until(() => Time.HasReached(due, unscaled), token);
    }

    public readonly struct FrameAwaiter(bool endOfFrame, CancellationToken token) : ICriticalNotifyCompletion
    {
        /// <summary>
        /// Only a cancelled token skips the suspension, and GetResult then throws at once.
        /// </summary>
        public bool IsCompleted => token.IsCancellationRequested;

        public FrameAwaiter GetAwaiter() => this;

        /// <summary>
        /// Runs on resuming too, so a token cancelled during the wait throws here, but does not
        /// wake the waiter early.
        /// </summary>
        public void GetResult() => token.ThrowIfCancellationRequested();

        public void OnCompleted(Action continuation) => UnsafeOnCompleted(continuation);

        public void UnsafeOnCompleted(Action continuation)
        {
            if (endOfFrame)
                Scheduler.OnEndOfFrame(continuation);
            else
                Scheduler.OnNextFrame(continuation);
        }
    }

    private sealed class ConditionWait(Func<bool> condition, CancellationToken token) : TaskCompletionSource, IFrameRunnerWorkItem
    {
        public bool MoveNext(long frameCount)
        {
            try
            {
                // Cancellation is tested first, so the condition is not called again once the
                // token is cancelled.
                if (token.IsCancellationRequested)
                    SetCanceled(token);
                else if (condition())
                    SetResult();
            }
            catch (Exception exception)
            {
                // A condition that throws faults the task, so the error reaches whoever awaits it
                // and the wait ends.
                TrySetException(exception);
            }
            // True asks for another call in the next step; false drops the settled wait.
            return !Task.IsCompleted;
        }
    }
}
