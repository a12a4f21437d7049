/*
 * Carries out each operation when its request arrives and passes the outcome to the inherited
 * responseStream. All but one call PhotnTriggerAPI, which fires a fresh trigger, and AnswerWith
 * forwards that trigger's value and its end, failure included. PublishUniqueRoomIdInteractor needs
 * no notification from the relay, so it answers inside Handle.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.Usecase;

public sealed class ConnectInteractor : AbstractInteractor<ConnectRequest, ConnectResponse>
{
    protected override void Handle(ConnectRequest request) => AnswerWith(PhotnTriggerAPI.OnConnectedToMaster(request));
}

public sealed class DisconnectInteractor : AbstractInteractor<Unit, Unit>
{
    protected override void Handle(Unit request) => AnswerWith(PhotnTriggerAPI.OnDisconnectedToMaster());
}

public sealed class RandomMatchingInterractor : AbstractInteractor<RandomMatchingRequest, Unit>
{
    protected override void Handle(RandomMatchingRequest request) => AnswerWith(PhotnTriggerAPI.OnRandomMatching(request));
}

public sealed class FriendMatchingInteractor : AbstractInteractor<FriendMatchingRequest, Unit>
{
    protected override void Handle(FriendMatchingRequest request) => AnswerWith(PhotnTriggerAPI.OnFriendMatching(request));
}

public sealed class NotifyKickInteractor : AbstractInteractor<Unit, Unit>
{
    /// <summary>
    /// Stays pending while the player is in a room, and answers at once if he is in none.
    /// </summary>
    protected override void Handle(Unit request) => AnswerWith(PhotnTriggerAPI.OnNotifyKick());
}

public sealed class CancelMatchingInteractor : AbstractInteractor<Unit, Unit>
{
    protected override void Handle(Unit request) => AnswerWith(PhotnTriggerAPI.OnCancelMatching());
}

public sealed class PublishUniqueRoomIdInteractor(IRandomIDCreater idCreator) : AbstractInteractor<Unit, PublishUniqueRoomIdResponse>
{
    protected override void Handle(Unit request)
    {
        // Only a missing connection is a failure here. If Create returns null, as RandomIDCreator
        // does when its numbers run out, that is still an answer: SendAsync gives IsSuccess true
        // with a null Id, so callers must check the Id.
        if (Multiplayer.IsConnected)
            responseStream.OnNext(new(idCreator.Create()));
        else
            responseStream.OnCompleted(new InvalidOperationException("PublishUniqueRoomId fail : need connect"));
    }
}
