/*
 * Keeps two lists: entries that Resume polls in order of arrival, and actions that
 * ResumeEndOfFrame runs once. An entry holds either an item, polled until it answers false or
 * throws, or a continuation, run once. Add touches the list directly on the main thread; from a
 * worker it goes through MainThread.Post.
 */
using R3;

namespace Torvane0.Engine;

/// <summary>Resumes waiting tasks, timers and frame streams, in the order in which they began to wait.</summary>
internal static class Scheduler
{
    private static readonly List<Entry> Waiting = [];
    private static readonly List<Action> EndOfFrame = [];

    public static FrameProvider Frames { get; } = new LoopFrames();

    public static int Count => Waiting.Count;

    /// <summary>Polls the item once a step, from the next step on, until it answers false.</summary>
    public static void Add(IFrameRunnerWorkItem item) => Add(new Entry(item, null, Time.Frame));

    public static void OnNextFrame(Action continuation) => Add(new Entry(null, continuation, Time.Frame));

    public static void OnEndOfFrame(Action continuation) => EndOfFrame.Add(continuation);

    public static void Resume()
    {
        int kept = 0;
        for (int i = 0; i < Waiting.Count; i++)
        {
            var entry = Waiting[i];
            // An entry added in this frame is kept unpolled, so a continuation that waits again
            // cannot run twice in a step. Survivors move down in order: if B of A, B, C ends, A
            // and C take places 0 and 1 and the tail is cut.
            if (entry.Frame == Time.Frame || Poll(entry))
                Waiting[kept++] = entry;
        }
        Waiting.RemoveRange(kept, Waiting.Count - kept);
    }

    public static void ResumeEndOfFrame()
    {
        // Taken beforehand, so that an action which adds itself again waits for the next call
        // instead of looping here forever.
        int count = EndOfFrame.Count;
        for (int i = 0; i < count; i++)
            Log.Guard(EndOfFrame[i]);
        EndOfFrame.RemoveRange(0, count);
    }

    public static void Reset()
    {
        Waiting.Clear();
        EndOfFrame.Clear();
    }

    private static void Add(Entry entry)
    {
        if (MainThread.IsCurrent)
            Waiting.Add(entry);
        else
            AddFromWorker(entry);
    }

    private static void AddFromWorker(Entry entry) => MainThread.Post(() => Waiting.Add(entry));

    private static bool Poll(Entry entry)
    {
        try
        {
            entry.Continuation?.Invoke();
            return entry.Item?.MoveNext(Time.Frame) ?? false;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    private readonly record struct Entry(IFrameRunnerWorkItem? Item, Action? Continuation, int Frame);

    private sealed class LoopFrames : FrameProvider
    {
        public override long GetFrameCount() => Time.Frame;

        public override void Register(IFrameRunnerWorkItem callback) => Add(callback);
    }
}
