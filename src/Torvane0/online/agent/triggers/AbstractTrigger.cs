/*
 * Serves as the base of the components that wait for the relay's outcome of one request. On
 * creation a trigger registers with Multiplayer; a subclass starts its request in Fire and
 * overrides the notifications that decide it, and those call OnComplete or ThrowOnError. Either
 * one ends the stream, on which PhotonTriggerFactory removes the component. Multiplayer sends each
 * notification to every listener, so a pending trigger also hears those caused by other requests.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Exception;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Performs one request and turns the notifications that follow into one result or one failure.</summary>
public interface IObservableTrigger<TRequest, TResponse>
{
    Observable<TResponse> OnResponse { get; }

    void Fire(TRequest request);
}

/// <summary>A trigger that hears the connection for as long as it lives. The "throw" methods only end its stream.</summary>
public abstract class AbstractTrigger<TRequest, TResponse> : Component, IObservableTrigger<TRequest, TResponse>, IRealtimeListener
{
    public Observable<TResponse> OnResponse => OnTriggerStream;

    private Subject<TResponse> OnTriggerStream { get; } = new();

    public abstract void Fire(TRequest request);

    public virtual void OnConnectedToMaster() { }

    public virtual void OnJoinedLobby() { }

    public virtual void OnJoinedRoom() { }

    public virtual void OnLeftRoom() { }

    public virtual void OnJoinRandomFailed(short code, string message) { }

    public virtual void OnJoinRoomFailed(short code, string message) { }

    public virtual void OnCreateRoomFailed(short code, string message) { }

    public virtual void OnDisconnected(DisconnectCause cause) { }

    /// <summary>
    /// An override must call the base, or the trigger hears no notifications and its request can
    /// stay pending.
    /// </summary>
    protected override void OnCreate() => Multiplayer.AddListener(this);

    protected void OnComplete(TResponse value)
    {
        // The value must go first: the end closes the stream and has the trigger removed. A later
        // notification finds the stream closed and changes nothing.
        OnTriggerStream.OnNext(value);
        OnTriggerStream.OnCompleted();
    }

    /// <summary>
    /// Returns normally, so code after the call still runs.
    /// </summary>
    protected void ThrowOnError(string msg) => OnTriggerStream.OnCompleted(new PhotonRxException(msg));

    protected void ThrowOnError(DisconnectCause cause) => OnTriggerStream.OnCompleted(new PhotonRxDisconnectException(cause));

    protected void ThrowOnError(short code, string msg) => OnTriggerStream.OnCompleted(new PhotonRxFailedException(code, msg));
}
