/*
 * Routes the connection's events to one screen at a time. OnEnable runs InitPhotonEvent, which
 * points the manager's callbacks at virtual methods of this instance; their bodies are empty, so a
 * screen overrides just those it needs. Popups may take the callbacks over during a friend match,
 * and TakeHandlersBackAsync then disconnects and registers the screen again.
 */
namespace Torvane0.UI;

partial class OutgameBaseScreen
{
    /// <summary>Takes over the connection's callbacks. Each holds one action, so the screen that asked last has them.</summary>
    public void InitPhotonEvent()
    {
        var manager = PhotonManager.I;
        // Must come before the assignments, which it would otherwise undo.
        manager.ClearAllPhotonCBs();
        manager.OnJoinedLobbyCB = OnJoinedLobbyCB;
        manager.OnJoinedRoomCB = OnJoinedRoomCB;
        manager.OnRoomListUpdateCB = OnRoomListUpdateCB;
        manager.OnPhotonCustomRoomPropertiesChangedCB = OnPhotonCustomRoomPropertiesChangedCB;
        manager.OnPlayerEnteredRoomCB = OnPlayerEnteredRoomCB;
        // The names differ here: to learn that another player has left the room, override
        // OnPhotonPlayerDisconnectedCB.
        manager.OnPlayerLeftRoomCB = OnPhotonPlayerDisconnectedCB;
        manager.OnPhotonJoinRoomFailedCB = OnPhotonJoinRoomFailedCB;
        manager.OnPhotonPlayerPropertiesChangedCB = OnPhotonPlayerPropertiesChangedCB;
        manager.OnLeftRoomCB = OnLeftRoomCB;
        manager.OnDisconnectedCB = OnDisconnectedCB;
        // Reaches the screen as OnAnyErrorCB.
        manager.OnErrorInfoCB = OnAnyErrorCB;
        manager.OnMasterClientSwitchedCB = OnMasterClientSwitchedCB;
        manager.OnConnectedToMasterCB = OnConnectedToMasterCB;
        manager.OnJoinRandomFailedCB = OnJoinRandomFailedCB;
    }

    /// <summary>Ends a friend match that came to nothing, whose popups had taken the callbacks.</summary>
    protected async Task TakeHandlersBackAsync()
    {
        await PhotonNetworkExtension.DisconnectAsync();
        // The screen may have been destroyed during the await; registering it then would take the
        // callbacks away from the screen that replaced it.
        if (this.IsAlive)
            InitPhotonEvent();
    }

    protected virtual void OnJoinRandomFailedCB(short code, string message) { }

    protected virtual void OnConnectedToMasterCB() { }

    protected virtual void OnJoinedLobbyCB() { }

    protected virtual void OnJoinedRoomCB() { }

    protected virtual void OnRoomListUpdateCB(IReadOnlyList<Room> rooms) { }

    protected virtual void OnPhotonCustomRoomPropertiesChangedCB(PropertyTable changed) { }

    protected virtual void OnPlayerEnteredRoomCB(RoomPlayer player) { }

    protected virtual void OnPhotonPlayerDisconnectedCB(RoomPlayer player) { }

    protected virtual void OnPhotonJoinRoomFailedCB(short code, string message) { }

    protected virtual void OnPhotonPlayerPropertiesChangedCB(RoomPlayer player, PropertyTable changed) { }

    protected virtual void OnLeftRoomCB() { }

    protected virtual void OnDisconnectedCB(DisconnectCause cause) { }

    protected virtual void OnAnyErrorCB(ErrorInfo errorInfo) { }

    protected virtual void OnMasterClientSwitchedCB(RoomPlayer newMaster) { }
}
