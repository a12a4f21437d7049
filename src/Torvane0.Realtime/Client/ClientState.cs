namespace Torvane0.Realtime;

public enum ClientState { Disconnected, Connecting, OnMasterServer, JoiningLobby, InLobby, JoiningRoom, InRoom, LeavingRoom, Disconnecting }

/// <summary>Why a connection ended.</summary>
public enum DisconnectCause
{
    None = 0,

    /// <summary>The relay never answered.</summary>
    Unreachable = 1,

    /// <summary>The connection key is wrong, or the relay is full.</summary>
    Refused = 2,

    Timeout = 3,
    Exception = 4,
    ClosedByRelay = 5,

    /// <summary>This client asked for it.</summary>
    ClosedByClient = 6,
}
