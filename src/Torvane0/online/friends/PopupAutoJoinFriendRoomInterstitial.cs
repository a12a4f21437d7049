namespace Torvane0.Outgame.Popup;

/// <summary>The loading popup of a player who joined by number. It watches for the room falling to him meanwhile.</summary>
public sealed class PopupAutoJoinFriendRoomInterstitial : PopupInterstitial, IRealtimeListener
{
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
    }
}
