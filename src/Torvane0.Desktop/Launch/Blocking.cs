namespace Torvane0.Desktop;

/// <summary>Waits for host work outside the frame loop. The work runs on the pool, so it cannot come back to the waiting thread.</summary>
public static class Blocking
{
    public static void Run(Func<Task> work) => Task.Run(work).GetAwaiter().GetResult();

    public static T Run<T>(Func<Task<T>> work) => Task.Run(work).GetAwaiter().GetResult();
}
