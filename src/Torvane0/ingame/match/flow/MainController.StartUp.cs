/*
 * Takes a match from the loaded scene to the end of the count-down. InitAsync runs its steps in an
 * order that later ones depend on: master data, handlers and settings, the entry price, the
 * network mode, the map, and then the characters. SpendEntry takes the virus and the tickets, and
 * GiveBackEntry undoes that when BackHomeWithError is called before the count-down is over.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private int _spentTickets;

    public DebugParameters _debugParams { get; set; } = new();

    private async Task InitAsync(CancellationToken ct)
    {
        await Wait.Until(static () => MasterDatas.IsInited, ct);
        if (!MWResourceCommon.ShouldDownloadOnTop())
            AnalyticsService.LogEvent($"Start_{Mode}");

        GAM.I?.StopBGM();
        InitEvent();
        InitSettings();
        InitDebug();

        // What has happened while the scene loaded is heard in the next frame.
        await Wait.NextFrame(ct);
        // Leaving here comes before SpendEntry, so there is nothing to give back.
        if (IngameCharaService.IsLeaving || LeaveIfDeserted())
            return;

        SpendEntry();
        await ActivateOfflineModeIfNeeded(ct);
        // Set after the network mode is settled, so that a deliberate disconnect in the step above
        // does not reach this handler.
        PhotonManager.I.OnDisconnectedCB = OnDisconnectedCB;
        RefreshBanners();
        var canvas = CreateHud();

        var mapId = await ChooseMapIdAsync(ct);
        // The id has to be set before GenerateMapIfEnable, which reads CurMapEntity. The room's
        // copy lets other clients learn it.
        IngameService.SetMapId(mapId);
        Multiplayer.CurrentRoom.SetMapId(mapId);
        if (!await GenerateMapIfEnable(mapId, ct))
        {
            BackHomeWithError(ErrorTypeIngame.FailedToLoadMap);
            return;
        }

        LogMap(mapId);
        CompleteMySkins();
        await InitMyChara(ct);
        await WaitForInitedNpcs(ct);
        await WaitForLatecomers(ct);
        InitBossIfNeeded();
        RefreshWolfPlayerIds();

        // The quiz is opened ahead of the count-down but starts after it. If the preparation
        // returns false, it does not start at all.
        var quiz = OpenQuiz();
        if (!await PrepareCountDownAsync(canvas, ct))
            return;

        await ShowCountDown(canvas, ct);
        StartQuiz(quiz);
    }

    /// <summary>A match uses up the virus that hosts it, and the tickets bet on it.</summary>
    private void SpendEntry()
    {
        _isInfectionGame = IngameService.IsInfectionGame();
        // Read before SetVirus clears the profile's flag. The field keeps the answer for the match
        // and for GiveBackEntry.
        _isInfectionUser = _isInfectionGame && Multiplayer.IsMasterClient && PlayerDatas.PlayerEntity.IsInfection;
        if (_isInfectionUser)
            SetVirus(false);

        if (Mode != VorgelGameMode.RaceGP)
            return;

        // The month may have ended in the lobby, and its tickets with it.
        RaceGPService.BetTickets = Math.Clamp(RaceGPService.CurrentTicket, 0, RaceGPService.BetTickets);
        // The clamp comes first: a bet of 5 with a CurrentTicket of 2 has become 2, so no more is
        // taken than is there.
        SpendTickets(RaceGPService.BetTickets);
    }

    /// <summary>A player whose match does not begin keeps his virus, and the tickets that he has bet.</summary>
    private void GiveBackEntry()
    {
        if (_isInfectionUser)
            SetVirus(true);

        if (_spentTickets > 0)
            SpendTickets(-_spentTickets);
    }

    /// <summary>
    /// A negative count refunds. After a bet of 3, the call with -3 adds 3 tickets and brings
    /// _spentTickets back to 0, so a second GiveBackEntry refunds nothing.
    /// </summary>
    private void SpendTickets(int count)
    {
        _spentTickets += count;
        PlayerDatas.GetOrAdd<PlayerRaceEntity>(RaceGPService.SpecialEventId()).Ticket -= count;
        PlayerDatas.SaveAsync<PlayerRaceEntity>().Forget();
    }

    private static void SetVirus(bool isCarried)
    {
        PlayerDatas.PlayerEntity.IsInfection = isCarried;
        SaveProfile();
    }

    private static void InitSettings()
    {
        Multiplayer.ResumeDispatching();
        Multiplayer.KeepAliveSeconds = (int)MasterDatas.GetParam("bg_timeout_sec", 10);
        TreasureService.Initialize();

        // A new day's missions are saved as they begin, which must not come between the parts of the match's pay.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        if (MapType.IsTower())
            OutgameScreenManager.InitializedScreenType = ScreenAfterTower();

        PhotonService.Clear();
    }

    /// <summary>
    /// The quiz test comes first and overrides the tower type. Types other than Treasure are split
    /// by whether the tower is a daily one.
    /// </summary>
    private static OutgameScreenType ScreenAfterTower() => TowerService.TowerType switch
    {
        _ when TowerService.IsQuizTower => OutgameScreenType.Home,
        TowerType.Treasure => OutgameScreenType.TreasureTower,
        _ => TowerService.IsNowDaily() ? OutgameScreenType.TowerDaily : OutgameScreenType.Tower,
    };

    private static void RefreshBanners()
    {
        if (MWResourceCommon.DownloadCompleted)
            AdService.ShowHeaderBanner();
        else
            AdService.HideHeaderBanner();

        AdService.HideFooterBanner();
    }

    private CanvasController CreateHud()
    {
        var canvas = CanvasController.Generate() ?? throw new InvalidOperationException("The HUD could not be made.");
        PM.I.CurRenderMode = canvas.CurCanvas.RenderMode;
        // Inactive children are searched too, so a hidden pad is still wired. Without a pad, both
        // assignments are skipped.
        var pad = canvas.GetComponentInChildren<GamePadController>(includeInactive: true);
        pad?.OnPointerDown = _ => OnPointerDown();
        pad?.OnPointerUp = _ => OnPointerUp();
        return canvas;
    }

    private static void LogMap(int mapId)
    {
        if (MapType.IsExBoss())
            AnalyticsService.LogEvent($"ex_stage_start_{mapId}");

        AnalyticsService.SaveLastMatchMapId(mapId);
    }

    /// <summary>A match entered without the lobby has not published the player's looks yet.</summary>
    private static void CompleteMySkins()
    {
        var player = Multiplayer.LocalPlayer;
        // An id below 1 counts as not yet published; an existing choice is left alone.
        if (player.GetSkinId() < 1)
            player.SetSkinId(SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId).id);

        // One bad id replaces the whole set: 4, 0, 2, 5 becomes 1, 2, 3, 1. An empty set stays as
        // it is, since Any finds nothing in it.
        if (player.GetGatiBattleSkinIds().Any(id => id < 1))
            player.SetGatiBattleSkinIds([1, 2, 3, 1]);
    }
}
