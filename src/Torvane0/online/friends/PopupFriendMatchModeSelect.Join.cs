/*
 * Joins a friend room by the number typed in. After checking the number and the maintenance state,
 * it connects to one mode's channel at a time, tries the room there and disconnects before the
 * next, until a room lets the player in or the modes run out. The request flag taken at the start
 * stays set during the search, and is released through the error popups when it fails.
 */
namespace Torvane0.Outgame.Popup;

// A room lives in the channel of its mode, so a number is looked for in one channel after another.
partial class PopupFriendMatchModeSelect
{
    /// <summary>
    /// This is also the order of the search. If the same number were in use in two modes, the
    /// earlier one would win.
    /// </summary>
    private static readonly VorgelGameMode[] Modes =
        [VorgelGameMode.Vs100, VorgelGameMode.DravikFive, VorgelGameMode.Gati, VorgelGameMode.Wolf];

    private void JoinRoomIfEnable()
    {
        if (BeginRequest())
            JoinRoom(idInputField.Text).Forget();
    }

    private async Task JoinRoom(string pureId)
    {
        // Only tests that the text is a number that fits an int; the parsed value is thrown away.
        // The text itself goes into the room name, so "001234" keeps its zeros.
        if (!int.TryParse(pureId, out _))
        {
            Fail("不正なIdです", 6);
            return;
        }

        // Asked before the room is entered, since whoever is in one keeps the time that he came with.
        if (await NTPClient.CheckMaintenanceWithLoading() != MaintenanceState.OutOfDate)
        {
            ShowConnectionAlert(ServerFailedText);
            return;
        }

        // A player who can't play Gati skips that channel, and a room there is then reported like
        // one that doesn't exist.
        foreach (var mode in Modes.Where(mode => mode != VorgelGameMode.Gati || GatiService.CanPlayGatiBattle))
        {
            if (!await ConnectAsync(mode))
                return;
            // The result is true for failure, hence the name and the negated test below.
            var hasFailed = await PhotonNetworkExtension.JoinRandomRoom(FriendMatchService.ConvertPrefixedId(pureId));
            if (!hasFailed)
            {
                await GoOnFromRoomAsync(mode);
                return;
            }

            // The channel must be left first, since the next round connects under another one.
            await PhotonNetworkExtension.DisconnectAsync();
        }

        await CommonLoading.I.HideAsync();
        ShowConnectionAlert("ルーム参加に失敗しました");
    }

    private async Task<bool> ConnectAsync(VorgelGameMode mode)
    {
        CommonLoading.I.ShowAsync().Forget();
        var connecting = FriendMatchService.ConnectAsync(mode);
        // True means that the time ran out, 10 by default, before the connection task completed.
        var hasTimedOut = await UniTaskExtension.WaitUntil(
            () => connecting.IsCompleted, GetType(), (int)MasterDatas.GetParam("photon_connect_time_out", 10));
        // After a timeout the task is not awaited, since that could hang. It counts as null, the
        // same as a failed connection, and gives error 4.
        var code = hasTimedOut ? null : await connecting;
        if (code is null)
            Fail("ルーム接続に失敗しました", 4);
        else if (code == ConnectResponse.StateCode.InOffline)
            Fail(ServerFailedText, 5);
        return code == ConnectResponse.StateCode.Connect;
    }

    private async Task GoOnFromRoomAsync(VorgelGameMode mode)
    {
        OutgameMatchingService.SetupIngameParamsIfEnable(mode, isFriendMatch: true);
        FriendMatchService.SaveLastMatchType(Database.MatchType.Friend);
        await ShowInst<PopupAutoJoinFriendRoomInterstitial>(
            PopupAutoJoinFriendRoomInterstitial.Path(), true, false, popup => popup.AutoJoinEvent = () => popup.NoEvent?.Invoke());
    }

    /// <summary>
    /// Disconnects before the error shows. The popup is given EndRequest, so that the player can
    /// try again.
    /// </summary>
    private void Fail(string text, int code) => FriendMatchService.WaitForDisconnect(() => ShowErrorPopup(text, code));
}
