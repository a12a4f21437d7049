namespace Torvane0.Online;

/// <summary>The room properties that a random join can filter by, and what only a room's master may do.</summary>
public static class PhotonConstant
{
    public const string CREATE_TIME_PROP_KEY = "C0";
    public const string LIMIT_TIME_PROP_KEY = "C1";
    public const string NAME_PROP_KEY = "C2";
    public const string INVITE_LIMIT_PROP_KEY = "C3";
    public const string VISIBLE_PROP_KEY = "C4";
    public const string OPEN_PROP_KEY = "C5";

    public static IReadOnlyList<string> LobbyKeys { get; } =
        [CREATE_TIME_PROP_KEY, LIMIT_TIME_PROP_KEY, NAME_PROP_KEY, INVITE_LIMIT_PROP_KEY, VISIBLE_PROP_KEY, OPEN_PROP_KEY];

    /// <summary>Checked by the writing client, and again by the relay.</summary>
    public static RoomRules RoomRules { get; } = new(
        MasterOnlyKeys:
        [
            LIMIT_TIME_PROP_KEY,
            nameof(PhotonDataKey.GameStartTime),
            nameof(PhotonDataKey.MapId),
            nameof(PhotonDataKey.IsInitedNPCs),
            nameof(PhotonDataKey.RoomCreatedAt),
            nameof(PhotonDataKey.PhotonSendRate),
            nameof(PhotonDataKey.SelectedBlueKeyBoxId),
            nameof(PhotonDataKey.ActiveBigFlagId),
            nameof(PhotonDataKey.MatchRoomState),
        ],
        MasterOnlyEvents: [(int)RaiseEventType.TapGameStartBtn, (int)RaiseEventType.OnBigFlagComplete]);
}
