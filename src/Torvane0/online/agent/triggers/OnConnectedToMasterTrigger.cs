/*
 * Gets the client into the lobby in steps: Fire asks for a connection, OnConnectedToMaster asks
 * for the lobby, and only OnJoinedLobby answers; a refused request or a disconnect ends it in
 * failure.
 */
namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.DomainModel.PhotonRx.Trigger;

/// <summary>Connects under a channel and joins its lobby.</summary>
public sealed class OnConnectedToMasterTrigger : AbstractTrigger<ConnectRequest, ConnectResponse>
{
    public override void Fire(ConnectRequest request)
    {
        if (Multiplayer.IsConnected)
        {
            // No new connection is requested here, so the step that would follow its notification
            // is started by hand.
            OnConnectedToMaster();
            return;
        }

        var isAccepted = Multiplayer.Connect();
        Multiplayer.Channel = request.GameVersion;
        if (!isAccepted)
            ThrowOnError("Failed Connect Request");
    }

    public override void OnConnectedToMaster() => PhotonManager.I.JoinLobbyAfterConnectMasterIfNeeded().Forget();

    public override void OnJoinedLobby() =>
        OnComplete(new(Multiplayer.IsOffline ? ConnectResponse.StateCode.InOffline : ConnectResponse.StateCode.Connect));

    public override void OnDisconnected(DisconnectCause cause) => ThrowOnError(cause);
}
