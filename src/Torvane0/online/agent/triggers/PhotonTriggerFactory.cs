using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Utility;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx;

/// <summary>Holds the pending triggers, so that a scene change ends none of them.</summary>
public sealed class PhotonTriggerFactory : SingletonMonoBehaviour<PhotonTriggerFactory>
{
    public T CreateOneTime<T, TRequest, TResponse>() where T : AbstractTrigger<TRequest, TResponse>, new()
    {
        var trigger = Node.AddComponent(new T());
        trigger.OnResponse.Subscribe(_ => { }, _ => trigger.Remove());
        return trigger;
    }
}
