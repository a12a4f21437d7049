/*
 * Answers when the player enters a room, whether joined or newly made, and fails on a refused join
 * or creation or a lost connection; subclasses supply Fire.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>A trigger that succeeds by getting into a room.</summary>
public abstract class RoomEntryTrigger<TRequest> : AbstractTrigger<TRequest, Unit>
{
    public override void OnJoinedRoom() => OnComplete(Unit.Default);

    public override void OnJoinRoomFailed(short code, string message) => ThrowOnError(message);

    public override void OnCreateRoomFailed(short code, string message) => ThrowOnError(message);

    public override void OnDisconnected(DisconnectCause cause) => ThrowOnError(cause);
}
