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

    /// <summary>The handler falls silent with its owner. The event still counts as having one, so raising it later is no mistake.</summary>
    public static void RegisterFor(SceneObject owner, DispatchEventType eventType, Action<object?[]> eventFunc)
    {
        Register(eventType, eventFunc);
        owner.Lifetime.Register(() =>
        {
            if (_customEventList.TryGetValue(eventType, out var handlers))
                _customEventList[eventType] = [.. handlers.Where(handler => handler != eventFunc)];
        });
    }

    /// <summary>Adds a handler beside the others, until the result is disposed.</summary>
    public static IDisposable Subscribe(DispatchEventType eventType, Action<object?[]> eventFunc)
    {
        Register(eventType, eventFunc, withClear: false);
        return Disposable.Create(() =>
        {
            Action<object?[]>?[] others = [.. _customEventList.GetValueOrDefault(eventType, []).Where(handler => handler != eventFunc)];
            if (others.Length == 0)
                Clear(eventType);
            else
                _customEventList[eventType] = others;
        });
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
