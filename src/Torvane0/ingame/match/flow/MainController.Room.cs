/*
 * Settles whether the match runs online or offline. ActivateOfflineModeIfNeeded goes offline when
 * MustPlayOffline holds and otherwise joins a test room if there is no connection. GoOfflineAsync
 * also serves as the fallback when a guest gets no map or the computer players do not come in
 * time.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private static bool MustPlayOffline =>
        !MWResourceCommon.DownloadCompleted
        || MasterDatas.GetBoolParam("is_force_offline_mode")
        || Multiplayer.CurrentRoom.IsLonely()
        || (ApplicationExtension.IsPrd && !Multiplayer.IsConnected);

    private async Task ActivateOfflineModeIfNeeded(CancellationToken ct)
    {
        if (DebugService.Photon.IsForceGuest)
            return;

        // A missing connection forces offline play in a production build; other builds go on to
        // the test room.
        if (MustPlayOffline)
            await GoOfflineAsync(ct);
        else if (!Multiplayer.IsConnected)
            await JoinTestRoomAsync(ct);
    }

    private static async Task GoOfflineAsync(CancellationToken ct)
    {
        await PhotonNetworkExtension.DisconnectAsync(ct);
        // Cancellation during the disconnect stops here, before offline mode is switched on.
        ct.ThrowIfCancellationRequested();
        PhotonNetworkExtension.SetOffline(true);
    }

    /// <summary>A development build that starts in the match scene finds the others in a numbered room.</summary>
    private async Task JoinTestRoomAsync(CancellationToken ct)
    {
        var manager = PhotonManager.I;
        // Both callbacks are in place before ConnectToPhoton, so neither event can come unheard.
        manager.OnConnectedToMasterCB = () =>
            PhotonNetworkExtension.JoinOrCreateRoom(PhotonNetworkExtension.Lobby.Default, $"test_{_debugParams.PhotonRoomId}");
        manager.OnJoinedRoomCB = () => Multiplayer.CurrentRoom.SetIsVisible(false);
        await Wait.Seconds(1, ct);
        manager.ConnectToPhoton();
        await Wait.Until(static () => Multiplayer.InRoom, ct);
    }
}
