namespace Torvane0.Ingame;

partial class MainController
{
    private const int FrameRateSettleSeconds = 5;
    private const int FrameRateWhileAway = -1;
    private const double NewsSeconds = 0.3;

    /// <summary>With one human against the wolf, the game would be over as it begins.</summary>
    private const int FewestForWolf = 3;

    private bool _hasMetParty;
    private float _frameRate;

    private static bool CanLeaveLonely =>
        !IngameService.IsResultShown && MasterDatas.GetBoolParam("is_enable_online_only_error", true) && !ApplicationExtension.IsEditor;

    private void ListenToRoom()
    {
        var manager = PhotonManager.I;
        manager.ClearAllPhotonCBs();
        manager.OnPlayerEnteredRoomCB = static _ => RefreshPlayerListType.OnPlayerConnected.Refresh();
        manager.OnPlayerLeftRoomCB = OnPlayerLeftRoomCB;
        manager.OnMasterClientSwitchedCB = OnMasterClientSwitched;
        manager.OnErrorInfoCB = OnErrorInfoCB;

        manager.SetRaiseEvent(RaiseEventType.OnShownWinResult, static _ => Field?.KillAllNPCs(CauseOfDeath.OnShownWinResult));
        manager.SetRaiseEventFor(this, RaiseEventType.OnBigFlagComplete, content =>
        {
            if (content is int team && this.IsAlive)
                OnCompleteBigFlagProgress((ZurezovTeam)team);
        });
        manager.SetRaiseEventFor(this, RaiseEventType.WolfEnded, HearOfWolfEnd);
        manager.SetRaiseEventFor(this, RaiseEventType.HumanFell, content => HearOfFall($"{content}"));
        manager.SetRaiseEvent(RaiseEventType.LeaveWolfRoomOnResult, static content => WolfService.LeavedPlayerIds.Add($"{content}"));
    }

    private void OnPlayerLeftRoomCB(RoomPlayer player)
    {
        WolfService.ShowLeaveRoomNotificationIfEnable(player);
        After(1, static () => RefreshPlayerListType.OnPlayerDisconnected.Refresh());
    }

    private void OnMasterClientSwitched(RoomPlayer newMasterClient)
    {
        Field?.OnMasterSwitched();
        OnHumanKilled(null);
    }

    private void OnDisconnectedCB(DisconnectCause cause)
    {
        PhotonManager.I.ClearAllPhotonCBs();
        if (RunningField is null && cause != DisconnectCause.ClosedByClient)
            BackHomeWithError(ErrorTypeIngame.OnPhotonError);
        else if (RunningField is not null && !IngameService.IsResultShown)
            ShowPhotonErrorPop(cause.ToString());
    }

    private static void OnErrorInfoCB(ErrorInfo errorInfo)
    {
        PhotonManager.I.ClearAllPhotonCBs();
        ShowPhotonErrorPop(errorInfo.Info);
    }

    private static void ShowPhotonErrorPop(string content)
    {
        if (!Multiplayer.IsOffline && MWResourceCommon.DownloadCompleted)
            BackHomeWithError(ErrorTypeIngame.OnPhotonError, content);
    }

    private static void BackHomeIfNetworkReachable()
    {
        if (!MapType.IsOfflineOnly() && !MWGameManager.IsNetworkEnable && MasterDatas.GetBoolParam("is_enable_ingame_network_error", true))
            BackHomeWithError(ErrorTypeIngame.NetworkNotReachable);
    }

    private static void BackHomeIfOffline()
    {
        if (Mode == VorgelGameMode.Wolf && Multiplayer.CurrentRoom.IsLonely() && CanLeaveLonely)
            BackHomeWithError(ErrorTypeIngame.OnlineOnlyMatchButLonely);
    }

    /// <summary>Leads home from a match for several whose line has broken on the way, or which too few have reached.</summary>
    private bool LeaveIfDeserted()
    {
        var fewest = Math.Min(MatchRoomService.Members.Length, Mode == VorgelGameMode.Wolf ? FewestForWolf : 2);
        if (!Mode.IsOnlineOnly() || fewest < 2 || PhotonNetworkExtension.CountOfPlayers >= fewest || !CanLeaveLonely)
            return false;

        BackHomeWithError(Multiplayer.IsConnected ? ErrorTypeIngame.OnlineOnlyMatchButLonely : ErrorTypeIngame.OnPhotonError);
        return true;
    }

    /// <summary>A party that has outlasted the others has won; one that never met any has lost its line, or they theirs.</summary>
    private bool BackHomeIfPartyMetNobody()
    {
        _hasMetParty |= RunningField?.Survivors.Count > 1;
        if (Mode != VorgelGameMode.Gati || _hasMetParty || RunningField is null || !CanLeaveLonely)
            return false;

        BackHomeWithError(ErrorTypeIngame.OnlineOnlyMatchButLonely);
        return true;
    }

    private void OnApplicationPause(bool isPaused)
    {
        PublishFrameRate();
        if (isPaused)
        {
            // Until then a minimised window plays on, and may be making the computer players.
            if (IngameService.HasCompletedCountDown)
                ChangeMasterClientIfEnable(withoutMe: true);
            if (PlayerDatas.PlayerEntity.BattleJoinCount < 1)
                (MWResourceCommon.DownloadCompleted ? AnaLogType.Leave_On_First_Ingame : AnaLogType.Leave_On_First_RDL).LogEvent();
        }
        else
        {
            if (!Multiplayer.IsMasterClient && Multiplayer.CurrentRoom.GetGameStartTime() is > 0 and var startedAt)
                IngameService.GameStartedAt = startedAt;

            // Whoever was master as he left has yet to hear that he no longer is.
            After(NewsSeconds, static () => Field?.Humans.Concat(Field.Enemies).ToList().ForEach(static chara => chara.CatchUp()));
        }
    }

    /// <summary>Nobody hands the master's role to a player who is away himself.</summary>
    private void PublishFrameRate()
    {
        // The window may be minimised on the way out of a match.
        if (Multiplayer.State != ClientState.Disconnecting)
            Multiplayer.LocalPlayer.SetFPS(App.IsPaused ? FrameRateWhileAway : _frameRate);
    }

    /// <summary>The master runs every computer character, so the role goes to the fastest machine.</summary>
    private static void ChangeMasterClientIfEnable(bool withoutMe)
    {
        if (Multiplayer.IsOffline || Multiplayer.OtherPlayers.Length == 0)
            return;

        var candidates = withoutMe ? Multiplayer.OtherPlayers : Multiplayer.Players;
        Multiplayer.SetMasterClient(candidates.MaxBy(player => player.GetFPS())!);
    }

    private async Task CalcFPSAndSwitchMasterIfEnable(CancellationToken ct)
    {
        if (DebugService.Photon.IsSkipMasterSwitch || _isInfectionGame)
            return;

        // The frame clock always says sixty, so the rate is measured against the real one.
        var (firstFrame, startedAt) = (Time.Frame, WallClock.Uptime);
        await Wait.Seconds(FrameRateSettleSeconds, ct);
        _frameRate = MathF.Round((Time.Frame - firstFrame) / (float)(WallClock.Uptime - startedAt).TotalSeconds);
        PublishFrameRate();
        if (!Multiplayer.IsMasterClient || _frameRate > MasterDatas.GetParam("low_spec_fps", 0))
            return;

        await Wait.Seconds(FrameRateSettleSeconds, ct);
        ChangeMasterClientIfEnable(withoutMe: false);
    }
}
