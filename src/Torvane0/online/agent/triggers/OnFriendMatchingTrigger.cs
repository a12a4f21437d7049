/*
 * Enters a named room: a guest asks to join at once, while the maker first waits for the lobby and
 * then joins or creates; the inherited notifications give the outcome.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Joins a room by name; its maker creates it if need be.</summary>
public sealed class OnFriendMatchingTrigger : RoomEntryTrigger<FriendMatchingRequest>
{
    private const int LobbyWaitSeconds = 35;
    private const string Refused = "Failure Friend Matching : Failure JoinRoom Request ";

    public override void Fire(FriendMatchingRequest request)
    {
        if (!Multiplayer.IsConnected)
            ThrowOnError("Failure Friend Matching : not connect photon network");
        else if (request.IsMaster)
            MakeRoomAsync(request).Forget();
        else if (!Multiplayer.JoinRoom(request.RoomName))
            ThrowOnError(Refused);
    }

    private async Task MakeRoomAsync(FriendMatchingRequest request)
    {
        // IsConnected is true before the lobby is reached, hence the wait. It also ends when the
        // trigger is being destroyed, and then no room may be requested.
        await UniTaskExtension.WaitUntil(
            () => Multiplayer.InLobby || IsDestroying, WaitUntilType.FriendMatchJoinningToMaster, LobbyWaitSeconds);
        if (!IsDestroying
            && !PhotonNetworkExtension.JoinOrCreateRoom(PhotonNetworkExtension.Lobby.SqlLobby, request.RoomName, request.Options))
            ThrowOnError(Refused);
    }
}
