namespace Torvane0.Engine;

public static class EngineTaskExtensions
{
    /// <summary>Lets the task run on by itself: its error is logged and its cancellation is silent.</summary>
    public static void Forget(this Task task)
    {
        if (!task.IsCompletedSuccessfully)
            _ = LogFailure(task);
    }

    /// <summary>Waits for the task and answers whether it was cancelled, instead of throwing.</summary>
    public static async Task<bool> SuppressCancellation(this Task task)
    {
        await task.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        if (task.IsCanceled)
            return true;
        await task;
        return false;
    }

    private static async Task LogFailure(Task task)
    {
        await task.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        if (task.Exception is { } failure)
            Log.Exception(failure.InnerException ?? failure);
    }
}
