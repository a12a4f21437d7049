namespace Torvane0.Outgame.Popup;

// The loading popup between getting into a friend room and its lobby.
partial class PopupBaseFriendMatch
{
    private static readonly Color ProgressColor = Color.Hex(0x8aaef7);
    private static readonly Color SuccessColor = Color.Hex(0xffeb04);
    private static readonly Color FailureColor = Color.Hex(0xff0000);

    public static Task ShowInterstitial(bool isSuccess, bool isMaster, Action? onCancel = null) =>
        ShowInterstitial<PopupInterstitial>(PopupInterstitial.Path(), isSuccess, isMaster, onCancel, null);

    /// <summary>Once the player has closed the popup, goes on to the lobby or runs <paramref name="onCancel"/>.</summary>
    public static async Task ShowInterstitial<T>(
        string path, bool isSuccess, bool isMaster, Action? onCancel, Action<T>? onInit, CancellationToken cancellationToken = default)
        where T : PopupInterstitial
    {
        await CommonLoading.I.HideAsync(cancellationToken);
        var shouldUpdateMaster = MasterDatas.CheckUpdateAsync(cancellationToken);
        shouldUpdateMaster.Forget();
        var deadline = Time.Now + (int)MasterDatas.GetParam("friend_interstitial_timeout", 15);
        var hasStarted = false;

        await AdLoadingService.ShowLoadingPopupAsync<T>(path, AssetLoadType.AssetBundle, Prepare, cancellationToken);

        // The player has been told of newer data, and is led to the title.
        if (shouldUpdateMaster.IsCompletedSuccessfully && await shouldUpdateMaster)
        {
            onCancel?.Invoke();
        }
        else if (Time.Now >= deadline && !hasStarted)
        {
            TimeOut(onCancel);
        }
        else if (isSuccess && Multiplayer.InRoom)
        {
            EnterLobby();
        }
        else
        {
            // The room was given up, or lost, while the popup showed.
            if (isSuccess)
                ErrorTypeMatching.OnPhotonDisconnected.Tell();
            onCancel?.Invoke();
        }

        void Prepare(T popup)
        {
            var progressText = MasterDatas.GetWord(isMaster ? "room_createing" : "room_joining", "ルーム接続中");
            var resultText = MasterDatas.GetWord(ResultKey(isSuccess, isMaster), "ルーム接続結果");
            popup.Init(progressText, resultText, ProgressColor, isSuccess ? SuccessColor : FailureColor);
            onInit?.Invoke(popup);
            if (isSuccess)
                PhotonManager.I.SetRaiseEventFor(popup, RaiseEventType.ReadyToIngame, _ => OnRoomStarted(popup));
        }

        // The others count on him, however long he has not answered.
        void OnRoomStarted(T popup)
        {
            hasStarted = true;
            popup.NoEvent?.Invoke();
        }
    }

    private static string ResultKey(bool isSuccess, bool isMaster) => isSuccess
        ? isMaster ? "room_create_successful" : "room_join_successful"
        : isMaster ? "room_create_failure" : "room_join_failure";

    // The flags are written first, since cancelling disconnects.
    private static void TimeOut(Action? onFailed)
    {
        if (Multiplayer.CurrentRoom is { } room)
        {
            room.SetIsOpen(room.PlayerCount == 1);
            room.SetIsVisible(room.PlayerCount == 1);
        }

        onFailed?.Invoke();
        PopupCommon.Show("", "タイムアウトしました", GlobalWord.Close);
        if (Multiplayer.InRoom)
            Multiplayer.Disconnect();
    }

    private static void EnterLobby()
    {
        FriendMatchService.SaveLastMatchType(Database.MatchType.Friend);
        Multiplayer.LocalPlayer.SetIsFriendMatchPlayer(true);
        OutgameScreenType.MatchRoom.Transition();
    }
}
