/*
 * Takes the match from its preparation through the countdown to the first moments of play.
 * PrepareCountDownAsync adds the darkness or starts the practice download, and reports whether
 * play can begin. ShowCountDown then runs in a fixed order: notice, countdown, connection and
 * attendance checks, and only then the barrier, the completed flag, music and counters. Other
 * parts of the controller read the started and completed flags, so their places in that order
 * matter.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const string SurvivalGoal = "最後の1人になるまで\n生き残れ！";
    private const string FirstSurvivalHint = "カウントダウン後に開始だ！\n" + SurvivalGoal;

    private static bool IsFirstRandomSurvival =>
        MWResourceCommon.DownloadCompleted
        && PlayerDatas.AnalyticsEntity.TotalRandomMatchCount < 1
        && Mode == VorgelGameMode.Vs100
        && MapType == OfflineMapType.None
        && !FriendMatchService.IsNow()
        && ThisMatch.Me is not { IsInfection: true };

    /// <summary>False when the match cannot begin: a practice match needs its download under way.</summary>
    private async Task<bool> PrepareCountDownAsync(CanvasController canvas, CancellationToken ct)
    {
        // An unfinished download is what marks a practice match.
        var isPractice = !MWResourceCommon.DownloadCompleted;
        if (PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            (isPractice ? AnaLogType.arrival_On_First_RDL : AnaLogType.arrival_On_First_Ingame).LogEventOnce("1");

        if (!isPractice)
        {
            AddDarknessIfNeeded();
            return true;
        }

        // The screen may still be inactive, so inactive children are searched too.
        if (canvas.GetComponentInChildren<ResourceDLScreen>(includeInactive: true) is not { } screen)
            return false;

        await screen.StartDownload(ct);
        return true;
    }

    /// <summary>Those who hunt see in the dark.</summary>
    private void AddDarknessIfNeeded()
    {
        // Without a character of one's own the pattern fails and no darkness is added.
        if (IngameService.CurMapEntity.DarkSizeInfo.Count > 0 && Me is { TeamOfWolf: not TeamOfWolf.Wolf } && !_isInfectionUser)
            PrefabsType.DarkLightCanvas.InstantiateThis(AssetLoadType.Builtin);
    }

    private async Task ShowCountDown(CanvasController ingameCanvas, CancellationToken ct)
    {
        IngameService.HasStartedCountDown = true;
        ingameCanvas.SetWarpBgActive(false);

        // The tally is otherwise a join behind until the judge first runs.
        await Wait.Frames(2, ct);
        ingameCanvas.RefreshHeader();
        await ShowPreCautionIfEnable(ct);
        RefreshWolfPlayerIds();
        await ingameCanvas.ShowCountDown(ct);
        ct.ThrowIfCancellationRequested();

        // A practice match may run without a connection, so only a downloaded game is sent home.
        if (!Multiplayer.IsConnected && MWResourceCommon.DownloadCompleted)
        {
            BackHomeWithError(ErrorTypeIngame.OnPhotonError);
            return;
        }

        if (LeaveIfDeserted())
            return;

        // Set only after both ways home are ruled out, so an abandoned match never counts as
        // begun.
        Field?.Barrier?.HasStartedExpand = true;
        IngameService.HasCompletedCountDown = true;
        // OnApplicationPause gives the master's role away only after the countdown, so a pause
        // that began during it is made up for here.
        if (App.IsPaused)
            ChangeMasterClientIfEnable(withoutMe: true);

        // Offline, the same goal has already been shown in the notice before the countdown.
        if (IsFirstRandomSurvival && !Multiplayer.IsOffline)
            Notify(SurvivalGoal);

        PlayOpeningMusic(ct);
        CountBossStage();
        AdService.HideRectangleBanner();
        // Not awaited, since it measures the frame rate for several seconds while play goes on.
        CalcFPSAndSwitchMasterIfEnable(ct).Forget();
        if (MWGameManager.ActiveBigFlagId > 0)
            Me?.Chat("ドデカ旗が出現しました！".Red(), ChatColorType.Yellow, ChatNotifyType.Local);

        AnalyticsService.LogOnlineMatchCount();
        RunDebugAutomation();
    }

    private static async Task ShowPreCautionIfEnable(CancellationToken ct)
    {
        if (PreCautionText() is not { Length: > 0 } text)
            return;

        var isConfirmed = false;
        // When no popup comes up there is nothing to confirm, and waiting would never end.
        if (PopupCommon.Show("", text, "", GlobalWord.OK, () => isConfirmed = true) is not null)
            await Wait.Until(() => isConfirmed, ct);
    }

    /// <summary>
    /// A tower with the debug skip on falls to the last arm and gives null, because a first
    /// survival match needs a map type of None.
    /// </summary>
    private static string? PreCautionText() => MapType switch
    {
        OfflineMapType.TowerNormal when !DebugService.Ingame.CanSkipTowerInitialDescription =>
            TowerService.GetNowTowerCurrentFloor().Description,
        OfflineMapType.Weekday => MasterDatas.GetWord("desc_reward_stage_start"),
        // Others would stand still until it is answered.
        _ => IsFirstRandomSurvival && Multiplayer.IsOffline ? FirstSurvivalHint : null,
    };

    /// <summary>
    /// Every Ex boss stage counts once towards a challenge, with ExEx having one of its own.
    /// </summary>
    private static void CountBossStage()
    {
        if (MapType.IsExBoss())
            PlayerDatas.AddChallengeProgress(MapType == OfflineMapType.ExEx ? TaskChallenge.ExExStage : TaskChallenge.ExStage, 1);
    }

    private void PlayHorror()
    {
        // Without a camera the effect is skipped, but the scene still loads three seconds later.
        CommonService.CameraMain?.GetComponent<GlitchFx>()?.Enabled = true;
        After(3, static () => SceneType.Horror.Load());
    }
}
