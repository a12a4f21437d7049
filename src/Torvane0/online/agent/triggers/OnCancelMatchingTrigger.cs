/*
 * Leaves the current room on request and answers when OnLeftRoom arrives; without a connection or
 * a room it fails inside Fire instead.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Leaves the room; its master first closes it and drops the others.</summary>
public sealed class OnCancelMatchingTrigger : AbstractTrigger<Unit, Unit>
{
    public override void Fire(Unit request)
    {
        if (!Multiplayer.IsConnected)
            ThrowOnError("Not connected: connect first. 接続されていません。先に接続してください");
        else if (!Multiplayer.InRoom)
            ThrowOnError("Not in a room: join one first. ルームに参加していません。先に参加してください");
        else
            Leave();
    }

    public override void OnLeftRoom() => OnComplete(Unit.Default);

    private static void Leave()
    {
        if (Multiplayer.IsMasterClient)
        {
            // The room is closed and hidden before the others are dropped, so that nobody new gets
            // in meanwhile; leaving comes last, since these steps act on the current room as its
            // master.
            Multiplayer.CurrentRoom.SetIsOpen(false);
            Multiplayer.CurrentRoom.SetIsVisible(false);
            foreach (var player in Multiplayer.OtherPlayers)
                Multiplayer.RemovePlayer(player);
        }

        Multiplayer.LeaveRoom();
    }
}
