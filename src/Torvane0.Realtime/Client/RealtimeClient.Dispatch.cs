namespace Torvane0.Realtime;

partial class RealtimeClient
{
    private readonly MessageReader _reader = new();
    private IRealtimeListener[] _listeners = [];
    private Action<IRealtimeListener>? _owedNotice;

    /// <summary>Takes what a listener or an object's copy throws, so that the others are still served. Unset, it is thrown on.</summary>
    public Action<Exception>? OnError { get; init; }

    /// <summary>A listener added during a notification gets the next one; a removed one gets no more.</summary>
    public void AddListener(IRealtimeListener listener) => _listeners = [.. _listeners.Append(listener).Distinct()];

    public void RemoveListener(IRealtimeListener listener) => _listeners = Array.FindAll(_listeners, other => other != listener);

    /// <summary>Acts on what has arrived. Call it once a frame.</summary>
    public void Dispatch()
    {
        if (Interlocked.Exchange(ref _owedNotice, null) is { } notice)
            Notify(notice);
        if (_connection is not { } connection)
            return;

        connection.Link.Flush();
        // Counting first leaves the answers to what the listeners ask for to the next dispatch.
        for (int left = connection.Waiting; left > 0 && CanTakeFrom(connection) && connection.TryTake(out var arrival); left--)
        {
            using (arrival)
            {
                if (State != ClientState.Disconnecting)
                    Handle(arrival);
            }
        }

        if (connection == _connection && connection.HasParted)
            EndConnection(DisconnectCause.ClosedByClient);
    }

    /// <summary>Puts what was sent on the wire now. Call it at the end of a frame.</summary>
    public void Flush() => _connection?.Link.Flush();

    /// <summary>Blocks until the relay has answered all that was sent, for a loop whose clock must stand still meanwhile.</summary>
    public void Settle() => _connection?.Settle(alwaysAsk: false);

    /// <summary>Like <see cref="Settle"/>, and also waits for all that the relay has passed on from the others so far.</summary>
    public void CatchUp() => _connection?.Settle(alwaysAsk: true);

    private bool CanTakeFrom(Connection connection) => connection == _connection && (IsDispatching || State == ClientState.Disconnecting);

    private void Handle(Arrival arrival)
    {
        try
        {
            if (arrival.Kind == ArrivalKind.Opened)
                _connection!.SayHello(_writer, Channel);
            else if (arrival.Kind == ArrivalKind.Closed)
                EndConnection(arrival.Cause);
            else
                Handle((Op)_reader.Open(arrival.Message).ReadInt());
        }
        catch (InvalidDataException error)
        {
            Notify(new ErrorInfo(error.Message), static (listener, info) => listener.OnErrorInfo(info));
        }
        catch (Exception error) when (OnError is not null)
        {
            OnError(error);
        }
    }

    private void Handle(Op op)
    {
        switch (op)
        {
            case Op.Hello: OnWelcome(); break;
            case Op.JoinLobby: OnLobbyJoined(); break;
            case Op.Join: OnJoined(); break;
            case Op.JoinFailed: OnJoinFailed(); break;
            case Op.Leave: OnLeft(); break;
            case Op.PlayerEntered: OnPlayerEntered(); break;
            case Op.PlayerLeft: OnPlayerLeft(); break;
            case Op.SetMaster: OnMasterSet(); break;
            case Op.SetProperty: OnProperty(); break;
            case Op.Event: OnEvent(); break;
            case Op.Create: OnCreate(); break;
            case Op.Destroy: OnDestroy(); break;
            case Op.Call: OnCall(); break;
            case Op.Stream: OnStream(); break;
        }
    }

    private void EndConnection(DisconnectCause cause)
    {
        bool wasInRoom = CurrentRoom is not null;
        TearDown();
        if (wasInRoom)
            Notify(static listener => listener.OnLeftRoom());
        Notify(cause, static (listener, cause) => listener.OnDisconnected(cause));
    }

    private void Notify(Action<IRealtimeListener> notice) => Notify(notice, static (listener, notice) => notice(listener));

    private void Notify<T>(T state, Action<IRealtimeListener, T> notice)
    {
        foreach (var listener in _listeners)
        {
            if (Array.IndexOf(_listeners, listener) >= 0)
                Guard(listener, state, notice);
        }
    }

    private void Guard<TTarget, TState>(TTarget target, TState state, Action<TTarget, TState> action)
    {
        try
        {
            action(target, state);
        }
        catch (Exception error) when (OnError is not null)
        {
            OnError(error);
        }
    }
}
