namespace Torvane0.Engine;

/// <summary>
/// Real I/O and heavy sums, run off the main thread and handed back on it. On the virtual clock the loop stands still for them and
/// hands results back in the order asked, which makes a run repeatable; the work must therefore never wait for the main thread.
/// </summary>
public static class Background
{
    private static readonly List<Job> Jobs = [];

    /// <summary>How much frame time each job seems to take on the virtual clock, for playing on a slow line.</summary>
    public static float VirtualLatency { get; set; }

    public static bool IsBusy => Jobs.Count > 0;

    public static Task Run(Action work) => Track(Task.Run(work));

    public static Task Run(Func<Task> work) => Track(Task.Run(work));

    public static Task<T> Run<T>(Func<T> work) => Track(Task.Run(work));

    public static Task<T> Run<T>(Func<Task<T>> work) => Track(Task.Run(work));

    internal static void Deliver()
    {
        for (int i = 0, count = Jobs.Count; i < count; i++)
        {
            var job = Jobs[i];
            if (!IsDue(job))
                continue;
            Jobs.RemoveAt(i--);
            count--;
            job.Delivered.SetResult();
        }
    }

    internal static void Reset()
    {
        // Work that ran on would read and write the next world's state.
        foreach (var job in Jobs)
            job.AwaitWork();
        Jobs.Clear();
        VirtualLatency = 0;
    }

    private static bool IsDue(Job job)
    {
        if (!GameLoop.IsVirtual || job.Work.IsCompleted && VirtualLatency == 0)
            return job.Work.IsCompleted;
        if (!Time.HasReached(job.Started + VirtualLatency, unscaled: true))
            return false;
        job.AwaitWork();
        return true;
    }

    private static async Task Track(Task work)
    {
        await Delivery(work);
        await work;
    }

    private static async Task<T> Track<T>(Task<T> work)
    {
        await Delivery(work);
        return await work;
    }

    private static Task Delivery(Task work)
    {
        // A worker that starts more work simply awaits it: the loop already knows about the worker.
        if (!MainThread.IsCurrent)
            return Task.CompletedTask;
        var job = new Job(work, new TaskCompletionSource(), Time.UnscaledNow);
        Jobs.Add(job);
        return job.Delivered.Task;
    }

    private readonly record struct Job(Task Work, TaskCompletionSource Delivered, double Started)
    {
        public void AwaitWork() => ((IAsyncResult)Work).AsyncWaitHandle.WaitOne();
    }
}
