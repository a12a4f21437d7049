/*
 * Offers each matchmaking step as an IAgentRequest, wired from three parts made anew for each
 * call: an interactor that does the work, a precenter that exposes its response stream, and a
 * controller that feeds it the arguments. Request runs the controller, the interactor handles the
 * call at once and, except for room names, fires a trigger whose result comes back through the
 * interactor's stream. That stream replays no values, so a caller must subscribe before Request,
 * as SendAsync does. The agent itself keeps no state between calls.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.InterfaceAdapter.Controller;
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.InterfaceAdapter.Precenter;
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.Usecase;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script;

/// <summary>Builds a request for each matchmaking step. Nothing reaches the relay until the request is started.</summary>
public sealed class MatchingAgent
{
    /// <summary>Answers once the client is in the lobby of the channel.</summary>
    public IAgentRequest<ConnectResponse> Connect(string gameVersion)
    {
        Debug.Log($"Connect: {gameVersion}");
        var usecase = new ConnectInteractor();
        return Build(new ConnectPrecenter(usecase), () => new ConnectController(usecase).Connect(gameVersion));
    }

    public IAgentRequest<Unit> Disconnect()
    {
        var usecase = new DisconnectInteractor();
        return Build(new DisconnectPrecenter(usecase), new DisconnectController(usecase).Handle);
    }

    public IAgentRequest<Unit> RandonMatching(RoomOptions? options) => RamdonMatching(options, null, 0, 0, LobbyId.Default, null, null);

    /// <summary>
    /// The properties and sqlLobbyFilter end up joined by AND into one filter, and typedLobby is
    /// the lobby searched.
    /// </summary>
    public IAgentRequest<Unit> RamdonMatching(
        RoomOptions? options, PropertyTable? expectedCustomRoomProperties, byte expectedMaxPlayers, byte matchingType,
        LobbyId? typedLobby, string? sqlLobbyFilter, string[]? expectedUsers)
    {
        var usecase = new RandomMatchingInterractor();
        return Build(new RandomMatchingPrecenter(usecase), () => new RandomMatchingController(usecase).Handle(
            options, expectedCustomRoomProperties, expectedMaxPlayers, matchingType, typedLobby, sqlLobbyFilter, expectedUsers));
    }

    /// <summary>
    /// The options are read only when isMaster is true; a guest needs just the name.
    /// </summary>
    public IAgentRequest<Unit> FriendMatching(string roomName, bool isMaster, RoomOptions? options)
    {
        var usecase = new FriendMatchingInteractor();
        return Build(new FriendMatchingPrecenter(usecase), () => new FriendMatchingController(usecase).Handle(roomName, isMaster, options));
    }

    /// <summary>Answers once the local player is in no room, however that came about.</summary>
    public IAgentRequest<Unit> NotifyKick()
    {
        var usecase = new NotifyKickInteractor();
        return Build(new NotifyKickPrecenter(usecase), new NotifyKickController(usecase).Handle);
    }

    /// <summary>
    /// The creater is asked for a name on Request, not here, so what it knows of taken rooms can
    /// still be filled in until then.
    /// </summary>
    public IAgentRequest<PublishUniqueRoomIdResponse> PublishUniqueRoomId(IRandomIDCreater creater)
    {
        var usecase = new PublishUniqueRoomIdInteractor(creater);
        return Build(new PublishUniqueRoomIdPrecenter(usecase), new PublishUniqueRoomIdController(usecase).Handle);
    }

    /// <summary>Leaves the room; its master first closes it and drops the others.</summary>
    public IAgentRequest<Unit> CancelMatching()
    {
        var usecase = new CancelMatchingInteractor();
        return Build(new CancelMatchingPrecenter(usecase), new CancelMatchingController(usecase).Handle);
    }

    /// <summary>
    /// Precenter and controller must share one interactor, or the answer would go to a stream that
    /// nobody hears.
    /// </summary>
    private static AgentRequest<T> Build<T>(IPrecenter<T> precenter, Action start) => new(start, precenter.OnResponse);
}
