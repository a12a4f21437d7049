using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Torvane0.Engine;

/// <summary>The thread of the frame loop, on which all game logic runs and every await resumes.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Posted = new();
    private static readonly LoopContext Context = new();
    private static int _threadId;

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _threadId;

    /// <summary>Runs the action in the next task phase. Safe from any thread.</summary>
    public static void Post(Action action) => Posted.Enqueue(action);

    /// <summary>Await this to continue on the main thread. It does not yield when already there.</summary>
    public static Awaiter Switch(CancellationToken token = default) => new(token);

    internal static void Claim()
    {
        _threadId = Environment.CurrentManagedThreadId;
        SynchronizationContext.SetSynchronizationContext(Context);
    }

    internal static void RunPosted()
    {
        // What these actions post waits for the next step, so a loop that keeps yielding cannot stall the frame.
        for (int left = Posted.Count; left > 0 && Posted.TryDequeue(out var action); left--)
            Log.Guard(action);
    }

    internal static void DropPosted() => Posted.Clear();

    public readonly struct Awaiter(CancellationToken token) : INotifyCompletion
    {
        public bool IsCompleted => IsCurrent;

        public Awaiter GetAwaiter() => this;

        public void OnCompleted(Action continuation) => Post(continuation);

        public void GetResult() => token.ThrowIfCancellationRequested();
    }

    private sealed class LoopContext : SynchronizationContext
    {
        public override void Post(SendOrPostCallback callback, object? state) => MainThread.Post(() => callback(state));

        public override SynchronizationContext CreateCopy() => this;
    }
}
