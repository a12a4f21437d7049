namespace Torvane0.Online;

/// <summary>Connects under the current mode's channel, and passes each notification and raised event to one replaceable handler.</summary>
public sealed partial class PhotonManager : MWSingletonMonoBehaviour<PhotonManager>
{
    private const int LobbyWaitSeconds = 35;

    /// <summary>Raised when clients of the one before could no longer play in the same room. The last did not wait for latecomers.</summary>
    private const int RoomVersion = 3;

    private readonly Dictionary<byte, Action<object?>?> raiseEventCBs = [];
    private int _connectAttempt;

    /// <summary>True once a room has been joined after the last connect request.</summary>
    public bool IsConnectSuccessed { get; private set; }

    /// <summary>Runs when no room is joined in time after a connect request.</summary>
    public Action? OnTimeoutCB { get; set; }

    internal static ReleasedResourceEntity? Release =>
        MasterDatas.List<ReleasedResourceEntity>().FirstOrDefault(row => row.AppVersion == App.Version);

    internal static OfficialEntity? OfficialAccount =>
        MasterDatas.GetOfficial(Player.OldPlayerId, Player.FixedRankingImageId, Player.PlayerName);

    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    private static bool IsBelowPlayerLimit =>
        Release is not { } release
        || !MasterDatas.GetBoolParam("is_photon_ccu_limit_mode")
        || Multiplayer.PlayersOnline < release.CcuMax
        || OfficialAccount is not null;

    /// <summary>Players only meet players whose channel is the same, such as "prd_1.2.3_Vs100_3".</summary>
    public string GetChannel(VorgelGameMode mode)
    {
        var debug = DebugService.Photon;
        string environment = ApplicationExtension.IsPrd ? "prd" : string.IsNullOrEmpty(debug.Environment) ? "dev" : debug.Environment;
        string channel = !ApplicationExtension.IsPrd && !string.IsNullOrEmpty(debug.DummyChannel) ? debug.DummyChannel
            : Release is { Channel.Length: > 0 } release ? release.Channel
            : App.Version;
        string platform = ApplicationExtension.IsAndroid && MasterDatas.GetBoolParam("is_separate_room") ? "_android" : "";
        return $"{environment}_{channel}{platform}_{mode}_{RoomVersion}";
    }

    /// <summary>Runs <paramref name="onOfflineCb"/> instead when offline, or going offline because the service is full.</summary>
    public void ConnectToPhoton(Action? onOfflineCb = null)
    {
        if (Multiplayer.IsOffline || DebugService.IsForceOfflineMode || !IsBelowPlayerLimit)
        {
            Multiplayer.IsOffline = true;
            onOfflineCb?.Invoke();
            return;
        }

        IsConnectSuccessed = false;
        Multiplayer.Connect();
        Multiplayer.Channel = GetChannel(IngameService.CurrentGameMode);
        if (!DebugService.AutoPilot.IsGuestOnly)
            WatchConnect(++_connectAttempt).Forget();
    }

    /// <summary>From here on, what becomes of an earlier connect request concerns nobody.</summary>
    public void GiveUpConnecting()
    {
        _connectAttempt++;
        OnTimeoutCB = OnJoinedRoomCB = null;
    }

    public async Task JoinLobbyAfterConnectMasterIfNeeded()
    {
        await UniTaskExtension.WaitUntil(
            () => Multiplayer.State != ClientState.JoiningLobby, WaitUntilType.JoinLobbyAfterConnectMasterIfNeeded, LobbyWaitSeconds);
        await Wait.NextFrame();
        bool needsLobby = Multiplayer.State is not (ClientState.JoiningLobby or ClientState.InLobby) && !Multiplayer.IsOffline;
        if (MasterDatas.GetBoolParam("is_skip_join_lobby") || DebugService.Photon.IsForceSkipJoinLobby)
            OnJoinedLobbyCB?.Invoke();
        else if (needsLobby || !MasterDatas.GetBoolParam("check_join_lobby"))
            Multiplayer.JoinLobby();
    }

    /// <summary>Replaces the code's handler, which then stays for the whole process.</summary>
    public void SetRaiseEvent(RaiseEventType type, Action<object?>? cb) => raiseEventCBs[(byte)type] = cb;

    /// <summary>The handler falls silent with its owner.</summary>
    public void SetRaiseEventFor(SceneObject owner, RaiseEventType type, Action<object?> cb)
    {
        SetRaiseEvent(type, cb);
        owner.Lifetime.Register(() =>
        {
            if (raiseEventCBs.GetValueOrDefault((byte)type) == cb)
                SetRaiseEvent(type, null);
        });
    }

    public void RaiseEvent(RaiseEventType type, Receivers target, EventCaching eventCaching = EventCaching.None) =>
        RaiseEvent(type, null, target, eventCaching);

    /// <summary>Offline the event is handled here at once, whatever the target.</summary>
    public void RaiseEvent(RaiseEventType type, object? obj, Receivers target, EventCaching eventCaching = EventCaching.None)
    {
        if (Multiplayer.IsOffline)
            OnRaiseEvent(type, obj);
        else
            Multiplayer.Client.RaiseEvent((byte)type, obj, target, eventCaching);
    }

    public void OnRaiseEvent(RaiseEventType type, object? content)
    {
        if ((byte)type > RealtimeClient.LastEventCode || !raiseEventCBs.TryGetValue((byte)type, out var handler))
            return;
        handler?.Invoke(content);
        PhotonService.Count_RaiseEvent++;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Multiplayer.AddListener(this);
    }

    private async Task WatchConnect(int attempt)
    {
        int seconds = (int)MasterDatas.GetParam("photon_connect_time_out", 25);
        bool hasTimedOut = await UniTaskExtension.WaitUntil(
            () => IsConnectSuccessed || attempt != _connectAttempt, WaitUntilType.ConnectToPhoton, seconds);
        if (hasTimedOut)
            OnTimeoutCB?.Invoke();
    }
}
