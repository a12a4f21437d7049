/*
 * Describe gathers the state of the room, the map and the event into one text, a line for each
 * fact, and reads it afresh at each call. OnCreate sets the timer handler that passes this text to
 * the debug controller, with a flag that is false while the production look of the room is on.
 */
namespace Torvane0.Online;

/// <summary>The state of the room as text, for the debug overlay.</summary>
public sealed class MatchRoomDebugWindow : IntervalUpdateMonoBehaviour
{
    public static string Describe() => string.Join(
        '\n',
        $"チャンネル: {(Multiplayer.IsOffline ? "オフライン" : Multiplayer.Channel)}",
        $"ルーム名: {Multiplayer.CurrentRoom?.Name ?? "-"}",
        $"人数: {(Multiplayer.CurrentRoom is { } room ? $"{room.PlayerCount}/{room.MaxPlayers}" : "-")}",
        $"マップ: {IngameService.CurMapId} {IngameService.CurMapEntity.Title}",
        $"SendRate: {PhotonService.SendRate}",
        $"スキン制限: {MatchRoomService.CurSkinChangeId}",
        $"{MatchRoomService.CurrentState}",
        $"イベントID: {EventGameService.EventIdInOneGame}",
        $"接待モード: {(IngameService.IsEntertainNow ? "ON".Yellow() : "OFF")}",
        $"CreateAt: {DateOf(MatchRoomService.RoomCreatedAt)}",
        $"LimitedAt: {DateOf(MatchRoomService.RoomLimitedAt)}");

    /// <summary>
    /// Without a screen manager or a debug controller the call is skipped, and Describe does not
    /// run either.
    /// </summary>
    protected override void OnCreate() =>
        _onTimerFrameEvent = () =>
            OutgameScreenManager.Instance?.DebugController?.ActivateWindowText(!DebugService.Matching.IsMatchRoomPrdUI, Describe());

    /// <summary>
    /// Takes seconds since the Unix epoch, so 86400 falls on 2 January 1970.
    /// </summary>
    private static string DateOf(double seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToDateString();
}
