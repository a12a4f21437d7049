namespace Torvane0.Online;

/// <summary>How far a lobby has come.</summary>
public enum MatchRoomState
{
    /// <summary>A friend room that its host has not opened yet.</summary>
    ClosedRoom,
    OpenRoom,
    ReadyToIngame,
}

public static class MatchRoomStateExtension
{
    public static bool IsRoomOpen(this MatchRoomState state) => state != MatchRoomState.ReadyToIngame;

    /// <summary>Whether random matching may find the room.</summary>
    public static bool IsRoomVisible(this MatchRoomState state) => state == MatchRoomState.OpenRoom;

    public static string? Tips(this MatchRoomState state) => state.Pick(
        Multiplayer.IsMasterClient ? "全員揃ったら部屋を開放してください" : "ホストが操作しています", "人数が揃うのを待っています", "ゲーム開始中...");

    public static string? GetCountDownAnimKey(this MatchRoomState state) => state.Pick("Waiting", "Waiting", "CountDown2");

    public static string? GetNextButtonText(this MatchRoomState state) =>
        state.Pick("部屋を開放する", ApplicationExtension.IsPrd ? "参加者待ち中" : "参加者待ち中\n(タップで即開始)", "開始処理中");

    private static string? Pick(this MatchRoomState state, params ReadOnlySpan<string> texts) =>
        (uint)state < texts.Length ? texts[(int)state] : null;
}
