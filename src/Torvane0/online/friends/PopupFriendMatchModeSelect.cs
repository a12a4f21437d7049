/*
 * Lets the player choose a mode to host or type a number to join. On opening it connects once,
 * refreshes the buttons from what it learns and disconnects again. Choosing a mode stores it with
 * the match parameters and passes on to PopupRoomCreate, while closing disconnects and restores
 * the default mode. Creating, joining and closing share one request flag, so the first of them to
 * start shuts out the others.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The entry of friend matches: make a room for a mode, or join one by its number.</summary>
public sealed partial class PopupFriendMatchModeSelect : PopupBaseFriendMatch
{
    public static string Path() => ResourcesData.PopupPath + "PopupFriendmatch/PopupFriendmatch";

    protected override void OnCreate()
    {
        base.OnCreate();
        // The number of digits is a master parameter, so the limit is set once that data is ready.
        MasterDatas.OnMasterInited(this, () => idInputField.CharacterLimit = FriendMatchService.RoomIdDigits);
        BindCreate(roomCreateButton100, VorgelGameMode.Vs100);
        BindCreate(roomCreateButtonDravikFive, VorgelGameMode.DravikFive);
        BindCreate(_roomCreateButtonGati, VorgelGameMode.Gati);
        BindCreate(_roomCreateButtonWolf, VorgelGameMode.Wolf);
        roomJoinButton.Interactable = false;
        roomJoinButton.OnClick.RefreshListenerWithSE(JoinRoomIfEnable);
        idInputField.OnValueChanged.AddListener(text => roomJoinButton.Interactable = text.Length > 0);
        NoEvent = Cancel;
        appVersion.Text = $"Ver.{App.Version}のユーザとのみマッチングします";
        RefreshCreateRoomButtons().Forget();
    }

    private void RefreshUIs()
    {
        // True only while connected, so the result depends on when this method is called.
        var canCreate = FriendMatchService.CanCreateRoom;
        roomCreateButton100.Interactable = canCreate;
        _dravikFiveLockPanel.Active = MasterDatas.IsUnlockDotMode();
        roomCreateButtonDravikFive.Interactable = canCreate && !_dravikFiveLockPanel.Active;
        // Unlike the two buttons above, Gati and Wolf follow their unlock state alone, not whether
        // rooms can be made.
        _roomCreateButtonGati.Interactable = GatiService.CanPlayGatiBattle && GatiService.IsGatiBattleUnlocked;
        _gatiLockPanel.Active = !_roomCreateButtonGati.Interactable;
        _roomCreateButtonWolf.Interactable = MasterDatas.IsUnlock("wolf");
        serverStsteTextObject.SetActive(!canCreate);
    }

    // Connects only to learn whether rooms can be made.
    private async Task RefreshCreateRoomButtons()
    {
        RefreshUIs();
        // The client isn't connected yet, so RefreshUIs has just shown the notice that rooms can't
        // be made. It is hidden until the answer is known.
        serverStsteTextObject.SetActive(false);
        CommonLoading.I.ShowAsync().Forget();
        var code = await FriendMatchService.ConnectAsync(IngameService.CurrentGameMode);
        // The popup may have been closed during the wait. The refresh must also come before the
        // disconnect below, or CanCreateRoom would be false.
        if (this.IsAlive && code != ConnectResponse.StateCode.InOffline)
            RefreshUIs();
        // A successful check needs no follow-up. Otherwise error 3 means that no answer came, and
        // 2 an answer other than Connect.
        FriendMatchService.WaitForDisconnect(
            code == ConnectResponse.StateCode.Connect ? null : () => ShowErrorPopup(ServerFailedText, code is null ? 3 : 2));
    }

    private void BindCreate(Button button, VorgelGameMode mode) => button.OnClick.RefreshListenerWithSE(() =>
    {
        if (!BeginRequest())
            return;
        IngameService.SetGameMode(mode);

        // With no map chosen, the lobby's master draws one of the mode.
        IngameService.SetMapId(0);
        OutgameMatchingService.SetupIngameParamsIfEnable(mode, isFriendMatch: true);
        // OnCancel is handed on, so whoever opened this popup still hears if the next one ends
        // without a room.
        Hide(() => Open<PopupRoomCreate>()?.OnCancel = OnCancel);
    });

    private void Cancel()
    {
        if (!BeginRequest())
            return;
        // The caller is told only after the disconnect, and the mode goes back to Vs100 last,
        // undoing any choice made here.
        FriendMatchService.WaitForDisconnect(() =>
        {
            OnCancel?.Invoke();
            Hide();
            IngameService.SetGameMode(VorgelGameMode.Vs100);
        });
    }
}
