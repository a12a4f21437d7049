using R3;

namespace Torvane0.Engine;

/// <summary>An event of a control. Listeners run in the order added, and one that fails does not stop the rest.</summary>
public class UiEvent<T>
{
    private Listener[] _listeners = [];

    public bool HasListeners => _listeners.Length > 0;

    public void AddListener(Action<T> listener) => Add(listener, isPermanent: false);

    /// <summary>Adds a listener that belongs to the layout and survives <see cref="RemoveAllListeners"/>.</summary>
    public void AddPermanentListener(Action<T> listener) => Add(listener, isPermanent: true);

    public void RemoveListener(Action<T> listener) => Remove(listener);

    public void RemoveAllListeners() => _listeners = Array.FindAll(_listeners, listener => listener.IsPermanent);

    /// <summary>The event as a stream. Each subscription is an ordinary listener.</summary>
    public Observable<T> AsObservable() => Observable.FromEvent<T>(AddListener, RemoveListener);

    public void Invoke(T value)
    {
        foreach (var listener in _listeners)
        {
            try
            {
                (listener.Callback as Action)?.Invoke();
                (listener.Callback as Action<T>)?.Invoke(value);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    private protected void Add(Delegate callback, bool isPermanent) => _listeners = [.. _listeners, new(callback, isPermanent)];

    private protected void Remove(Delegate callback) =>
        _listeners = Array.FindAll(_listeners, listener => !listener.Callback.Equals(callback));

    private readonly record struct Listener(Delegate Callback, bool IsPermanent);
}

/// <summary>An event that carries no value.</summary>
public sealed class UiEvent : UiEvent<Unit>
{
    public void AddListener(Action listener) => Add(listener, isPermanent: false);

    public void AddPermanentListener(Action listener) => Add(listener, isPermanent: true);

    public void Invoke() => Invoke(Unit.Default);
}
