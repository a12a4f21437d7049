namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Dto;

/// <summary>Asks to connect under a channel.</summary>
public sealed record ConnectRequest(string GameVersion);

/// <summary>The client is in the lobby, on the relay or offline.</summary>
public sealed record ConnectResponse(ConnectResponse.StateCode Code)
{
    public enum StateCode
    {
        Connect,
        InOffline,
    }
}

/// <summary>A room's maker (<paramref name="IsMaster"/>) joins or creates it; anyone else only joins.</summary>
public sealed record FriendMatchingRequest(string RoomName, bool IsMaster, RoomOptions? Options);

/// <summary>The relay fills rooms in order and reserves no seats: only the lobby, filter and properties narrow the search.</summary>
public sealed record RandomMatchingRequest(
    RoomOptions? RoomOptions,
    PropertyTable? ExpectedCustomRoomProperties = null,
    byte ExpectedMaxPlayers = 0,
    byte MatchingType = 0,
    LobbyId? TypedLobby = null,
    string? SqlLobbyFilter = null,
    string[]? ExpectedUsers = null);

/// <summary>A room name with its prefix; null when none is left.</summary>
public sealed record PublishUniqueRoomIdResponse(string? Id);
