namespace Torvane0.Online;

/// <summary>The room operations that the matching flows share.</summary>
public static class PhotonNetworkExtension
{
    private const int RoomIdLength = 6;
    private const int RandomJoinSeconds = 35;
    private const int DisconnectSeconds = 10;

    /// <summary>Two clients' clocks differ by as long as the server's answers were on their way.</summary>
    private const int ClockSkewSeconds = 1;

    /// <summary>1 for a master alone, with or without a room.</summary>
    public static int CountOfPlayers => Multiplayer.CurrentRoom.IsLonely() ? 1 : Multiplayer.CurrentRoom?.PlayerCount ?? 1;

    /// <summary>An empty name is generated, and absent options are the current mode's. True when the request was accepted.</summary>
    public static bool JoinOrCreateRoom(LobbyId typedLobby, string? roomName = null, RoomOptions? option = null, string? substitute = null)
    {
        if (string.IsNullOrEmpty(roomName))
            roomName = $"{StringUtil.GenerateDeprecatedUniqueID(RoomIdLength)}-{MWUtil.Time.GetUtcNow():f0}";
        return Multiplayer.JoinOrCreateRoom(roomName, option ?? DefaultRoomOptions(roomName), typedLobby, substitute);
    }

    /// <summary>An open, visible room of the current mode whose matching window starts now.</summary>
    public static RoomOptions DefaultRoomOptions(string roomName)
    {
        int humans = IngameService.CurrentGameMode.MaxHumanPlayers();
        double now = MWUtil.Time.GetUtcNow();
        return new RoomOptions
        {
            MaxPlayers = (byte)humans,
            LobbyKeys = PhotonConstant.LobbyKeys,
            Properties = new()
            {
                [PhotonConstant.CREATE_TIME_PROP_KEY] = now,
                [PhotonConstant.LIMIT_TIME_PROP_KEY] = now + (int)MatchRoomService.MatchingSeconds,
                [PhotonConstant.NAME_PROP_KEY] = roomName,
                [PhotonConstant.INVITE_LIMIT_PROP_KEY] = humans - 1,
                [PhotonConstant.VISIBLE_PROP_KEY] = 1,
                [PhotonConstant.OPEN_PROP_KEY] = 1,
            },
        };
    }

    /// <summary>Over the limit of players online nothing happens, and the connect time-out takes over.</summary>
    /// <param name="substitute">The filter of a room to join instead, should somebody have made one by now.</param>
    public static void CreateRoomIfNeeded(string? substitute = null)
    {
        if (PhotonManager.OfficialAccount is { IsSkipCcuLimit: true }
            || PhotonManager.Release is not { } release
            || release.CcuMax >= Multiplayer.PlayersOnline)
        {
            JoinOrCreateRoom(Lobby.SqlLobby, substitute: substitute);
        }
    }

    /// <returns>True when the join <em>failed</em>.</returns>
    public static async Task<bool> JoinRandomRoom(string? roomName = null)
    {
        Multiplayer.JoinRandomRoom(GenerateFilter(roomName), Lobby.SqlLobby);
        var manager = PhotonManager.I;
        bool? hasFailed = null;
        void OnJoined() => hasFailed = false;
        void OnFailed(short code, string message) => hasFailed = true;

        manager.OnJoinedRoomCB += OnJoined;
        manager.OnJoinRandomFailedCB += OnFailed;
        await UniTaskExtension.WaitUntil(() => hasFailed is not null, WaitUntilType.JoinFriendRoom, RandomJoinSeconds);
        manager.OnJoinedRoomCB -= OnJoined;
        manager.OnJoinRandomFailedCB -= OnFailed;
        return hasFailed ?? true;
    }

    /// <summary>True once disconnected. It waits until the token is cancelled or, without one, for ten seconds.</summary>
    public static async Task<bool> DisconnectAsync(CancellationToken cancellationToken = default)
    {
        await MainThread.Switch();
        if (!Multiplayer.IsConnected)
        {
            cancellationToken.ThrowIfCancellationRequested();
            return true;
        }

        Multiplayer.Disconnect();
        if (!cancellationToken.CanBeCanceled)
            return !await UniTaskExtension.WaitUntil(() => !Multiplayer.IsConnected, WaitUntilType.Disconnect, DisconnectSeconds);
        while (Multiplayer.IsConnected && !cancellationToken.IsCancellationRequested)
            await Wait.NextFrame();
        return !Multiplayer.IsConnected;
    }

    /// <summary>Switching on has no effect while connected.</summary>
    public static void SetOffline(bool isOffline) => Multiplayer.IsOffline = isOffline;

    /// <summary>True also without a view, and offline.</summary>
    public static bool IsMine(this NetworkView? view) => view is null || Multiplayer.IsOffline || view.IsMine;

    public static bool IsMasterClientHasVirus() => Multiplayer.Players.IsMasterClientHasVirus();

    public static string GenerateNameCondition(string keyword) => $"{PhotonConstant.NAME_PROP_KEY} == {LobbyFilter.Quote(keyword)}";

    /// <summary>Rooms whose matching window is running; empty outside the hundred-player mode.</summary>
    public static string GenerateTimeCondition()
    {
        if (IngameService.CurrentGameMode != VorgelGameMode.Vs100)
            return "";
        double now = MWUtil.Time.GetUtcNow();
        return $"{PhotonConstant.CREATE_TIME_PROP_KEY} < {now + ClockSkewSeconds} AND {PhotonConstant.LIMIT_TIME_PROP_KEY} > {now}";
    }

    internal static string GenerateFilter(string? roomName)
    {
        string[] conditions = string.IsNullOrEmpty(roomName)
            ? [GenerateTimeCondition(), $"{PhotonConstant.VISIBLE_PROP_KEY} == 1"]
            : [GenerateNameCondition(roomName)];
        return string.Join(" AND ", conditions.Append($"{PhotonConstant.OPEN_PROP_KEY} == 1").Where(condition => condition != ""));
    }

    public static class Lobby
    {
        public static LobbyId Default => LobbyId.Default;

        /// <summary>Where the game's rooms are made and searched.</summary>
        public static LobbyId SqlLobby { get; } = new("customSqlLobby");
    }
}
