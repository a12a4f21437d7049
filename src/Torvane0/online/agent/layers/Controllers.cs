/*
 * Puts the arguments of each operation into one request value and pushes it into the interactor's
 * OnRequest. The push is synchronous: the interactor's Handle has run by the time the controller's
 * method returns. No result comes back this way; it appears on the interactor's OnResponse, which
 * the matching precenter exposes.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.Usecase;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.InterfaceAdapter.Controller;

/// <summary>Turns an operation's arguments into the request of its interactor.</summary>
public abstract class BaseController<TRequest, TResponse>(IUseCase<TRequest, TResponse> usecase)
{
    private readonly IObserver<TRequest> _observer = usecase.OnRequest;

    public void OnNext(TRequest value) => _observer.OnNext(value);

    /// <summary>
    /// Ends the request side only: the interactor ignores the error, its response stream stays
    /// open, and later requests are no longer handled.
    /// </summary>
    public void OnError(System.Exception error) => _observer.OnError(error);

    public void OnCompleted() => _observer.OnCompleted();
}

/// <summary>The controller of an operation that takes no arguments.</summary>
public abstract class PlainController<TResponse>(IUseCase<Unit, TResponse> usecase) : BaseController<Unit, TResponse>(usecase)
{
    /// <summary>
    /// Unit.Default fills the place of the missing arguments, and the empty signature lets
    /// MatchingAgent pass this method as an Action.
    /// </summary>
    public void Handle() => OnNext(Unit.Default);
}

public sealed class ConnectController(ConnectInteractor usecase) : BaseController<ConnectRequest, ConnectResponse>(usecase)
{
    /// <summary>
    /// The string travels as GameVersion and becomes Multiplayer.Channel when a new connection is
    /// requested.
    /// </summary>
    public void Connect(string request) => OnNext(new(request));
}

public sealed class RandomMatchingController(RandomMatchingInterractor usecase) : BaseController<RandomMatchingRequest, Unit>(usecase)
{
    /// <summary>
    /// The order must match the record's: expectedMaxPlayers and matchingType are both bytes, so
    /// swapping them would still compile.
    /// </summary>
    public void Handle(
        RoomOptions? roomOptions, PropertyTable? expectedCustomRoomProperties, byte expectedMaxPlayers, byte matchingType,
        LobbyId? typedLobby, string? sqlLobbyFilter, string[]? expectedUsers) =>
        OnNext(new(roomOptions, expectedCustomRoomProperties, expectedMaxPlayers, matchingType, typedLobby, sqlLobbyFilter, expectedUsers));
}

public sealed class FriendMatchingController(FriendMatchingInteractor usecase) : BaseController<FriendMatchingRequest, Unit>(usecase)
{
    public void Handle(string roomName, bool isMaster, RoomOptions? options) => OnNext(new(roomName, isMaster, options));
}

public sealed class DisconnectController(DisconnectInteractor usecase) : PlainController<Unit>(usecase);

public sealed class NotifyKickController(NotifyKickInteractor usecase) : PlainController<Unit>(usecase);

public sealed class CancelMatchingController(CancelMatchingInteractor usecase) : PlainController<Unit>(usecase);

public sealed class PublishUniqueRoomIdController(PublishUniqueRoomIdInteractor usecase)
    : PlainController<PublishUniqueRoomIdResponse>(usecase);
