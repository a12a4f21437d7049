namespace Torvane0.Outgame.Popup;

/// <summary>The loading popup of a player who joined by number. It watches for the room starting, or falling to him, meanwhile.</summary>
public sealed class PopupAutoJoinFriendRoomInterstitial : PopupInterstitial, IRealtimeListener
{
    private PhotonManager _manager = null!;

    /// <summary>Runs when the local player becomes the room's master.</summary>
    public Action? AutoJoinEvent { get; set; }

    public static new string Path() => ResourcesData.PopupPath + "PopupInterstitial/PopupAutoJoinFriendRoomInterstitial";

    void IRealtimeListener.OnMasterClientSwitched(RoomPlayer master)
    {
        if (master.NickName == PlayerDatas.PlayerEntity.OldPlayerId)
            AutoJoinEvent?.Invoke();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Multiplayer.AddListener(this);
        if (VorgelGameMode.DravikFive.IsNow() || IngameService.CurrentGameMode.IsRace())
            Multiplayer.IsDispatching = false;
        _manager = PhotonManager.I;
        OnRoomStart(_ => BackHome());

        // As it closes, not when it is destroyed: by then the lobby may have set a handler of its own.
        NoEvent += () => OnRoomStart(null);
    }

    protected override void OnDestroy()
    {
        if (!OutgameScreenType.MatchRoom.IsNow())
            OnRoomStart(null);
    }

    private static void BackHome()
    {
        FriendMatchService.DestroyCachedInterstitial();
        PopupCommon.ShowAlertPop(
            MasterDatas.GetWord("unjust_event_publication_title_3", "ホストとの通信に失敗しました -5"),
            MasterDatas.GetWord("unjust_event_publication_content_3", "ホームに戻ります"),
            LeaveForHome);
    }

    private static void LeaveForHome()
    {
        if (Multiplayer.IsConnected)
        {
            Multiplayer.Disconnect();
            return;
        }

        // Cleared first, so that the home screen keeps the handlers that it sets.
        PhotonManager.I.ClearAllPhotonCBs();
        OutgameScreenType.Home.Transition();
    }

    private void OnRoomStart(Action<object?>? handler)
    {
        _manager.SetRaiseEvent(RaiseEventType.TapGameStartBtn, handler);
        _manager.SetRaiseEvent(RaiseEventType.ReadyToIngame, handler);
    }
}
