namespace Torvane0.Core;

/// <summary>Carries requests between features that hold no reference to each other. Handlers run synchronously.</summary>
public static class GlobalEventDispatcher
{
    // Arrays are replaced, never changed, so a handler may register while its own event is running.
    private static readonly Dictionary<DispatchEventType, Action<object?[]>?[]> _customEventList = [];

    public static void Register(DispatchEventType eventType, Action<object?[]>? eventFunc, bool withClear = true)
    {
        if (withClear)
        {
            Clear(eventType);
        }

        _customEventList[eventType] = [.. _customEventList.GetValueOrDefault(eventType, []), eventFunc];
    }

    public static void Invoke(DispatchEventType eventType, params object?[]? args)
    {
        if (!_customEventList.TryGetValue(eventType, out var handlers))
        {
            Debug.LogWarning($"EventDispatch Error: no event id = {eventType}");
            return;
        }

        foreach (var handler in handlers)
        {
            handler?.Invoke(args ?? []);
        }
    }

    /// <summary>For a raiser that may run before its receiver: waits, without a limit, until the event has a handler.</summary>
    public static async Task InvokeAfterInit(DispatchEventType eventType, CancellationToken cancellationToken, params object?[] args)
    {
        await Wait.Until(() => _customEventList.ContainsKey(eventType), cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        Invoke(eventType, args);
    }

    public static void Clear(DispatchEventType eventType) => _customEventList.Remove(eventType);
}
