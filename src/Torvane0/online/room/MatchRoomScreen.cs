namespace Torvane0.Online;

/// <summary>The lobby: lists who has come, counts down, and hands the room over to the match.</summary>
[Prefab(PrefabsType.MatchRoom)]
public sealed partial class MatchRoomScreen : OutgameBaseScreen
{
    private const int TickFrames = 60;
    private const int MasterListensSeconds = 3;

    private bool _isHandingOver;
    private bool _isLeaving;

    public MatchRoomPlayerData[] Datas { get; private set; } = [];

    /// <summary>Once true it stays so, even if someone leaves. Messages pause when others are making the match already.</summary>
    private bool HasStarted
    {
        get => field |= MatchRoomService.CurrentState == MatchRoomState.ReadyToIngame || !Multiplayer.IsDispatching;
        set;
    }

    public void RefreshPlayerList()
    {
        Datas = MatchRoomService.GetMatchRoomPlayerDatas();
        var template = IngameService.CurrentGameMode.MatchRoomPlayerCellPrefabType();
        foreach (var (cell, data) in _scrollContent.Node.FitCells<MatchRoomPlayerCell, MatchRoomPlayerData>(template, Datas).Zip(Datas))
            cell.Data = data;
    }

    protected override void OnCreate()
    {
        _buttonBack.OnClick.RefreshListenerWithSE(AskToLeave);
        MatchRoomService.IsDebugStarted = false;
        PhotonManager.I.SetRaiseEvent(RaiseEventType.TapGameStartBtn, _ => MatchRoomService.IsDebugStarted = true);
        if (FriendMatchService.IsFriendMatchRoom)
            MatchRoomService.HoldWindow();
        else
            MatchRoomService.OpenWindow();

        AnalyticsService.LogEvent($"Match_{IngameService.CurrentGameMode}");
        if (PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            AnaLogType.arrival_On_First_Matching_Room.LogEventOnce("1");
    }

    // Not at creation: a hand-over in the first tick clears the network handlers, which enabling would set again.
    protected override void OnStart()
    {
        base.OnStart();
        _nextButton.Bind(this);
        MasterDatas.OnMasterInited(this, () =>
        {
            MatchRoomService.InitNpcList();
            PhotonService.SendRate = PhotonService.NormalSendRate;

            // Friends may have come in before this screen was there to hear of it.
            AssignParts();
            PhotonManager.I.SetRaiseEventFor(this, RaiseEventType.ReadyToIngame, _ => OnRoomStarted());
            Tick();
            Observable.IntervalFrame(TickFrames).Subscribe(_ => Tick()).AddTo(this);
        });
    }

    protected override void OnPlayerEnteredRoomCB(RoomPlayer player) => AssignParts();

    protected override void OnPhotonPlayerDisconnectedCB(RoomPlayer player)
    {
        // This handler outlives the others, and must not deal the parts again once the match has them.
        if (this.IsAlive && !_isHandingOver)
            AssignParts();
    }

    protected override void OnMasterClientSwitchedCB(RoomPlayer newMaster) => AssignParts();

    protected override void OnPhotonCustomRoomPropertiesChangedCB(PropertyTable changed)
    {
        if (Multiplayer.CurrentRoom.GetMapId() is > 0 and var mapId)
            IngameService.SetMapId(mapId);
    }

    protected override void OnDisconnectedCB(DisconnectCause cause)
    {
        if (this.IsAlive && !_isLeaving)
            BackToHome(ErrorTypeMatching.OnPhotonDisconnected).Forget();
    }

    private static void AssignParts()
    {
        MatchRoomService.RefreshStartIndex();
        MatchRoomService.RefreshWolfs();
    }

    /// <summary>The room's map, which the master draws if there is none yet; 0 until he has.</summary>
    private static int SettleMap()
    {
        var mapId = Multiplayer.CurrentRoom.GetMapId();
        if (mapId < 1 && Multiplayer.IsMasterClient)
            Multiplayer.CurrentRoom.SetMapId(mapId = IngameService.GenerateMapId());
        if (mapId > 0)
            IngameService.SetMapId(mapId);
        return mapId;
    }

    /// <summary>One client may see the room full when another no longer does, so whoever sees it tells the rest.</summary>
    private void OnRoomStarted()
    {
        HasStarted = true;
        if (!_isHandingOver)
            Tick();
    }

    private void Tick()
    {
        if (_isLeaving)
            return;
        var mode = IngameService.CurrentGameMode;
        (_scrollContent.CellSize, _scrollContent.Columns) = (mode.MatchRoomCellSize(), mode.MatchRoomConstraintCount());

        var mapId = SettleMap();
        if (Multiplayer.IsMasterClient)
            PublishAsMaster();
        // Each client draws it for himself, and all with the same seed.
        var seed = (int)(long)MatchRoomService.RoomCreatedAt;
        MatchRoomService.CurSkinChangeId = MasterDatas.GetRandomSkinChange(mapId, new SeededRandom(seed)).id;

        if (DebugService.IsForceDisconnect && HasStarted)
        {
            BackToHome(ErrorTypeMatching.OnPhotonDisconnected).Forget();
            return;
        }

        // The hand-over stops listening, so a guest who filled the room first waits to hear which map it plays.
        if (HasStarted && mapId > 0)
        {
            if (!_isHandingOver)
                ReadyToIngame().Forget();
            PhotonManager.I.RaiseEvent(RaiseEventType.ReadyToIngame, Receivers.All);
        }

        if (mapId > 0 && Multiplayer.LocalPlayer.GetInfectionSkinId() < 1)
            Multiplayer.LocalPlayer.SetInfectionSkinId(MasterDatas.GetMapInfectionBlueIdRandom(mapId));
        RefreshPlayerList();
    }

    private void PublishAsMaster()
    {
        var state = HasStarted ? MatchRoomState.ReadyToIngame : MatchRoomService.CurrentState;
        Multiplayer.LocalPlayer.SetIsInfection(InfectionService.CanPlayInfection());
        Multiplayer.CurrentRoom.SetIsOpen(state.IsRoomOpen());
        Multiplayer.CurrentRoom.SetIsVisible(state.IsRoomVisible() && !(DebugService.IsFriendOnlyMatch && FriendMatchService.IsNow()));
    }

    // Messages are held back from here until the match has loaded; the master listens a little longer than the rest.
    private async Task ReadyToIngame()
    {
        _isHandingOver = true;
        MatchRoomService.Members = Multiplayer.Players;
        _buttonBack.Interactable = false;
        _countDown.Begin();
        if (!Multiplayer.IsMasterClient)
            Multiplayer.IsDispatching = false;
        PhotonManager.I.ClearAllPhotonCBs();
        AdService.HideRectangleBanner();

        await Wait.Seconds(MasterListensSeconds, Lifetime);
        Multiplayer.IsDispatching = false;
        await Wait.Seconds(MatchRoomCountDown.Seconds - MasterListensSeconds, Lifetime);
        SceneType.Ingame.Load();
    }
}
