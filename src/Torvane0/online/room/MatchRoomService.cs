namespace Torvane0.Online;

/// <summary>The rules of the lobby in which players wait for a match.</summary>
public static partial class MatchRoomService
{
    private const float NewcomerMatchingSeconds = 4;

    /// <summary>The room's row of skin changes; above 1, it dresses every human.</summary>
    public static int CurSkinChangeId { get; set; }

    /// <summary>
    /// From the lobby until the match runs, and after the own result for as long as others play: the master's role may fall to this client.
    /// The window then plays on even while it is minimised.
    /// </summary>
    public static bool AreOthersWaiting => Multiplayer.InRoom && !Multiplayer.IsOffline
        && (!(SceneType.Ingame.IsNow() && IngameService.HasCompletedCountDown)
            || (IngameService.IsResultShown && Multiplayer.OtherPlayers.Length > 0));

    public static float MatchingSeconds => DebugService.Photon.IsForceGuest || PlayerDatas.PlayerEntity.BattleJoinCount < 1
        ? NewcomerMatchingSeconds
        : MasterDatas.GetParam("force_go_to_offline_time", 45);
}
