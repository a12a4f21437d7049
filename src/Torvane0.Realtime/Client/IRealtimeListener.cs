namespace Torvane0.Realtime;

/// <summary>The notifications of a <see cref="RealtimeClient"/>, all raised from its dispatch. Implement the ones you need.</summary>
public interface IRealtimeListener
{
    void OnConnectedToMaster() { }

    void OnDisconnected(DisconnectCause cause) { }

    void OnJoinedLobby() { }

    void OnLeftLobby() { }

    /// <summary>Followed by <see cref="OnJoinedRoom"/>.</summary>
    void OnCreatedRoom() { }

    void OnJoinedRoom() { }

    /// <summary>The code is a <see cref="JoinError"/>, here and in the other two failures.</summary>
    void OnCreateRoomFailed(short code, string message) { }

    /// <summary>Also for a join-or-create that finds the room full.</summary>
    void OnJoinRoomFailed(short code, string message) { }

    void OnJoinRandomFailed(short code, string message) { }

    /// <summary>After leaving or being removed, and before <see cref="OnDisconnected"/> when the connection ends in a room.</summary>
    void OnLeftRoom() { }

    void OnPlayerEnteredRoom(RoomPlayer player) { }

    void OnPlayerLeftRoom(RoomPlayer player) { }

    void OnMasterClientSwitched(RoomPlayer master) { }

    /// <summary>Raised on every member, the writer included.</summary>
    void OnRoomPropertiesUpdate(PropertyTable changed) { }

    void OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changed) { }

    void OnEvent(byte code, object? content, int senderNumber) { }

    /// <summary>The relay sent something that this client could not read.</summary>
    void OnErrorInfo(ErrorInfo error) { }
}

public sealed record ErrorInfo(string Info);
