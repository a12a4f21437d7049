/*
 * Answers once the connection is gone: at once if there is none, otherwise when OnDisconnected
 * arrives, whatever the cause.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Disconnects. It never fails.</summary>
public sealed class OnDisconnectedToMasterTrigger : AbstractTrigger<Unit, Unit>
{
    public override void Fire(Unit request)
    {
        if (Multiplayer.IsConnected)
            Multiplayer.Disconnect();
        else
            OnComplete(Unit.Default);
    }

    public override void OnDisconnected(DisconnectCause cause) => OnComplete(Unit.Default);
}
