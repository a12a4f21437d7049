namespace Torvane0.Core;

/// <summary>Waits for a condition, but not for ever. The tag only names the waiter.</summary>
public static class UniTaskExtension
{
    /// <inheritdoc cref="WaitUntil(Func{bool}, string, int, Action)"/>
    public static Task<bool> WaitUntil(Func<bool> onValidate, Type type, int timeout, Action? onTimeout = null) =>
        WaitUntil(onValidate, type.Name, timeout, onTimeout);

    /// <inheritdoc cref="WaitUntil(Func{bool}, string, int, Action)"/>
    public static Task<bool> WaitUntil(Func<bool> onValidate, WaitUntilType type, int timeout, Action? onTimeout = null) =>
        WaitUntil(onValidate, type.ToString(), timeout, onTimeout);

    /// <summary>Tests the condition now and then once a frame, for at most <paramref name="timeout"/> seconds of scaled time.</summary>
    /// <returns>True when the wait <em>timed out</em>, false when the condition held.</returns>
    public static async Task<bool> WaitUntil(Func<bool> onValidate, string type, int timeout, Action? onTimeout = null)
    {
        await MainThread.Switch();
        var deadline = Time.Now + timeout;
        while (!onValidate())
        {
            await Wait.NextFrame();
            if (Time.Now >= deadline)
            {
                onTimeout?.Invoke();
                return true;
            }
        }

        return false;
    }
}
