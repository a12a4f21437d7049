/*
 * Receives the multiplayer client's notifications and passes them to delegate fields that the
 * matching flows fill. The manager registers itself as a listener in OnCreate, and the client then
 * calls the explicit IRealtimeListener methods, where an empty field means that nobody is told.
 * Joining a room also ends the wait started by ConnectToPhoton, property changes are also counted
 * in PhotonService, and raised events go to the handler table behind SetRaiseEvent instead of a
 * field.
 */
namespace Torvane0.Online;

partial class PhotonManager : IRealtimeListener
{
    public Action? OnConnectedToMasterCB;
    public Action? OnCreatedRoomCB;
    public Action<DisconnectCause>? OnDisconnectedCB;
    public Action<ErrorInfo>? OnErrorInfoCB;
    /// <summary>
    /// JoinLobbyAfterConnectMasterIfNeeded also invokes this itself when the lobby is skipped, so a
    /// handler must not assume that the client is in a lobby.
    /// </summary>
    public Action? OnJoinedLobbyCB;
    public Action? OnLeftLobbyCB;
    public Action? OnLeftRoomCB;
    public Action<RoomPlayer>? OnMasterClientSwitchedCB;
    public Action<PropertyTable>? OnPhotonCustomRoomPropertiesChangedCB;
    public Action<short, string>? OnPhotonJoinRoomFailedCB;
    public Action<RoomPlayer, PropertyTable>? OnPhotonPlayerPropertiesChangedCB;
    public Action<RoomPlayer>? OnPlayerEnteredRoomCB;
    public Action<RoomPlayer>? OnPlayerLeftRoomCB;
    public Action<short, string>? OnCreateRoomFailedCB;
    public Action? OnJoinedRoomCB;
    public Action<short, string>? OnJoinRandomFailedCB;

    // The relay has no log-in, friends, regions, listings or web calls, so it never raises these.
    public Action<string>? OnCustomAuthenticationFailedCB;
    public Action<PropertyTable>? OnCustomAuthenticationResponseCB;
    public Action<IReadOnlyList<string>>? OnFriendListUpdateCB;
    public Action<IReadOnlyList<LobbyId>>? OnLobbyStatisticsUpdateCB;
    public Action<IReadOnlyList<string>>? OnRegionListReceivedCB;
    public Action<IReadOnlyList<Room>>? OnRoomListUpdateCB;
    public Action<PropertyTable>? OnWebRpcResponseCB;

    /// <summary>
    /// Keeps the connected-to-master, left-lobby, player-left and region handlers, and those of raised events. The loading overlay of a
    /// connection goes too, since nobody would hear how that ends.
    /// </summary>
    public void ClearAllPhotonCBs()
    {
        // Not awaited: the handlers below are cleared without waiting for the overlay to finish
        // hiding.
        CommonLoading.I.HideAsync().Forget();
        // The wait in WatchConnect goes on, because the attempt number is unchanged, but it finds
        // no handler to run when it times out.
        OnTimeoutCB = null;
        OnCreatedRoomCB = null;
        OnDisconnectedCB = null;
        OnErrorInfoCB = null;
        OnJoinedLobbyCB = null;
        OnLeftRoomCB = null;
        OnMasterClientSwitchedCB = null;
        OnPhotonCustomRoomPropertiesChangedCB = null;
        OnPhotonJoinRoomFailedCB = null;
        OnPhotonPlayerPropertiesChangedCB = null;
        OnPlayerEnteredRoomCB = null;
        OnCreateRoomFailedCB = null;
        // Handlers added with += go too. A clear while JoinRandomRoom is waiting leaves its result
        // unset, so it waits out its 35 seconds and reports a failed join.
        OnJoinedRoomCB = null;
        OnJoinRandomFailedCB = null;
        OnCustomAuthenticationFailedCB = null;
        OnCustomAuthenticationResponseCB = null;
        OnFriendListUpdateCB = null;
        OnLobbyStatisticsUpdateCB = null;
        OnRoomListUpdateCB = null;
        OnWebRpcResponseCB = null;
    }

    void IRealtimeListener.OnConnectedToMaster() => OnConnectedToMasterCB?.Invoke();

    void IRealtimeListener.OnCreatedRoom() => OnCreatedRoomCB?.Invoke();

    void IRealtimeListener.OnDisconnected(DisconnectCause cause) => OnDisconnectedCB?.Invoke(cause);

    void IRealtimeListener.OnErrorInfo(ErrorInfo error) => OnErrorInfoCB?.Invoke(error);

    void IRealtimeListener.OnJoinedLobby() => OnJoinedLobbyCB?.Invoke();

    void IRealtimeListener.OnLeftLobby() => OnLeftLobbyCB?.Invoke();

    void IRealtimeListener.OnLeftRoom() => OnLeftRoomCB?.Invoke();

    void IRealtimeListener.OnMasterClientSwitched(RoomPlayer master) => OnMasterClientSwitchedCB?.Invoke(master);

    void IRealtimeListener.OnJoinRoomFailed(short code, string message) => OnPhotonJoinRoomFailedCB?.Invoke(code, message);

    void IRealtimeListener.OnPlayerEnteredRoom(RoomPlayer player) => OnPlayerEnteredRoomCB?.Invoke(player);

    void IRealtimeListener.OnPlayerLeftRoom(RoomPlayer player) => OnPlayerLeftRoomCB?.Invoke(player);

    void IRealtimeListener.OnCreateRoomFailed(short code, string message) => OnCreateRoomFailedCB?.Invoke(code, message);

    void IRealtimeListener.OnJoinRandomFailed(short code, string message) => OnJoinRandomFailedCB?.Invoke(code, message);

    void IRealtimeListener.OnJoinedRoom()
    {
        // Runs before the state below changes, so a handler still reads IsConnectSuccessed as
        // false, and a time-out handler that it sets is cleared straight afterwards.
        Log.Guard(OnJoinedRoomCB);
        OnTimeoutCB = null;
        // WatchConnect polls this flag, and setting it ends the wait without a time-out. The next
        // ConnectToPhoton resets it.
        IsConnectSuccessed = true;
    }

    void IRealtimeListener.OnRoomPropertiesUpdate(PropertyTable changed)
    {
        OnPhotonCustomRoomPropertiesChangedCB?.Invoke(changed);
        // Counts the update even when no handler is set, but not when the handler throws.
        PhotonService.Count_RoomCustomProperties++;
    }

    void IRealtimeListener.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changed)
    {
        OnPhotonPlayerPropertiesChangedCB?.Invoke(player, changed);
        PhotonService.Count_PlayerCustomProperties++;
    }

    /// <summary>
    /// The cast accepts any byte. OnRaiseEvent then drops codes above the client's last event code
    /// or without a table entry. The sender's number is not passed on, so a handler that needs the
    /// player must find the id in the content.
    /// </summary>
    void IRealtimeListener.OnEvent(byte code, object? content, int senderNumber) => OnRaiseEvent((RaiseEventType)code, content);
}
