/*
 * Links interactors to triggers: each public method names the trigger type for its request and
 * returns a stream of the outcome. RequestOneTimeTrigger has the factory attach a new trigger,
 * records its stream and only then fires it. The recording outlives the trigger, which is removed
 * as soon as its stream ends.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx;

/// <summary>Fires a fresh trigger for each request, and gives its response stream.</summary>
public static class PhotnTriggerAPI
{
    public static Observable<ConnectResponse> OnConnectedToMaster(ConnectRequest request) =>
        RequestOneTimeTrigger<OnConnectedToMasterTrigger, ConnectRequest, ConnectResponse>(request);

    public static Observable<Unit> OnDisconnectedToMaster() => RequestOneTimeTrigger<OnDisconnectedToMasterTrigger, Unit, Unit>(default);

    public static Observable<Unit> OnRandomMatching(RandomMatchingRequest request) =>
        RequestOneTimeTrigger<OnRandomMatchingTrigger, RandomMatchingRequest, Unit>(request);

    public static Observable<Unit> OnFriendMatching(FriendMatchingRequest request) =>
        RequestOneTimeTrigger<OnFriendMatchingTrigger, FriendMatchingRequest, Unit>(request);

    public static Observable<Unit> OnCancelMatching() => RequestOneTimeTrigger<OnCancelMatchingTrigger, Unit, Unit>(default);

    public static Observable<Unit> OnNotifyKick() => RequestOneTimeTrigger<OnNotifyKickTrigger, Unit, Unit>(default);

    // Replayed, since a trigger may answer while it is fired, before anyone could subscribe.
    private static Observable<TResponse> RequestOneTimeTrigger<T, TRequest, TResponse>(TRequest request)
        where T : AbstractTrigger<TRequest, TResponse>, new()
    {
        var trigger = PhotonTriggerFactory.Instance.CreateOneTime<T, TRequest, TResponse>();
        var source = trigger.OnResponse.Replay();
        // Must precede Fire. For example, a disconnect without a connection completes inside Fire;
        // unrecorded, its value would be lost and the later subscriber would see only the end.
        source.Connect();
        trigger.Fire(request);
        return source;
    }
}
