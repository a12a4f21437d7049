/*
 * Starts push messaging in the background and publishes its progress in two flags. Activate does
 * not wait for the answer: IsStarting covers the wait, and IsInitialized holds the result.
 */
namespace Torvane0.Core;

/// <summary>Starts push messaging and the crash reporter.</summary>
public static class FirebaseInitializer
{
    public static bool IsInitialized { get; private set; }

    /// <summary>True while the push service has yet to answer.</summary>
    public static bool IsStarting { get; private set; }

    public static void Activate() => ActivateAsync().Forget();

    private static async Task ActivateAsync()
    {
        IsStarting = true;
        try
        {
            var status = await Device.Push.StartAsync();
            // The await may resume on another thread, so the steps after it are brought back to
            // the main one.
            await MainThread.Switch();
            IsInitialized = status == PushStatus.Available;
            if (!IsInitialized)
            {
                Log.Error($"Push messaging could not start: {status}");
                return;
            }

            Debug.Log("Push messaging has started.");
            Device.Crashes.ReportsUncaughtAsFatal = true;
        }
        finally
        {
            // Runs after the early return and after an exception too, so nobody who waits on
            // IsStarting waits forever.
            IsStarting = false;
        }
    }
}
