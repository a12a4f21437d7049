namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Waits until the local player is in no room.</summary>
public sealed class OnNotifyKickTrigger : AbstractTrigger<Unit, Unit>
{
    public override void Fire(Unit request)
    {
        if (!Multiplayer.InRoom)
            OnComplete(Unit.Default);
    }

    public override void OnLeftRoom() => OnComplete(Unit.Default);
}
