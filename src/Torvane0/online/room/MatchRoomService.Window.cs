namespace Torvane0.Online;

// The matching window. Its times are the master's once they are in the room, and this client's own until then.
partial class MatchRoomService
{
    /// <summary>The host has started the game without waiting for a full room.</summary>
    public static bool IsDebugStarted { get; set; }

    /// <summary>When the window began; 0 while the room is not open.</summary>
    public static double RoomCreatedAt
    {
        get => Multiplayer.CurrentRoom.GetRoomCreatedAt() is > 0 and var shared ? field = shared : field;
        set => Multiplayer.CurrentRoom.SetRoomCreatedAt(field = value);
    }

    public static double RoomLimitedAt
    {
        get => Multiplayer.CurrentRoom.GetRoomLimitedAt() is > 0 and var shared ? field = shared : field;
        set => Multiplayer.CurrentRoom.SetRoomLimitedAt(field = value);
    }

    /// <summary>Worked out by each client for itself; nobody announces it.</summary>
    public static MatchRoomState CurrentState =>
        RoomCreatedAt < 1 ? MatchRoomState.ClosedRoom
        : IsDebugStarted || IsFull || HasWindowEnded ? MatchRoomState.ReadyToIngame
        : MatchRoomState.OpenRoom;

    private static bool IsFull => Multiplayer.Players.Length >= IngameService.CurrentGameMode.MaxPlayers();

    private static bool HasWindowEnded => VorgelGameMode.Vs100.IsNow() && MWUtil.Time.GetUtcNow() > RoomLimitedAt;

    public static void OpenWindow()
    {
        var now = MWUtil.Time.GetUtcNow();
        (RoomCreatedAt, RoomLimitedAt) = (now, now + MatchingSeconds);
    }

    /// <summary>Keeps a friend room waiting until its host opens it.</summary>
    public static void HoldWindow() => (RoomCreatedAt, RoomLimitedAt) = (0, MWUtil.Time.GetUtcNow() + FriendMatchService.ClosedRoomSeconds);
}
