/*
 * Leads from a mode's button to the lobby. JoinMatchingRoomIfEnable runs the local checks and
 * questions, CheckAndJoinAsync waits for the network checks, and JoinMatchingRoom publishes the
 * player's properties and connects. When connecting fails or times out, GoToOfflineModeAsync opens
 * the same lobby screen offline. The steps share the callbacks on PhotonManager.I and the mode
 * held by IngameService, so the mode has to be set before the connection starts.
 */
namespace Torvane0.Online;

/// <summary>Takes a player from a mode's button to a lobby. The current screen's network handlers find or make the room.</summary>
public static partial class OutgameMatchingService
{
    private static PlayerEntity Player => PlayerDatas.PlayerEntity;

    /// <summary>
    /// The first match wins: while KeyFes runs, an advent event or an infected player changes
    /// nothing.
    /// </summary>
    public static Vs100Type GetCurrentVs100Type() =>
        SpecialEventService.IsNow(SpecialEventType.KeyFes) ? Vs100Type.KeyFes
        : MasterDatas.IsAdventEventNow() ? Vs100Type.Advent
        : Player.IsInfection ? Vs100Type.Infection
        : Vs100Type.Normal;

    public static async Task JoinMatchingRoomIfEnable(VorgelGameMode gameMode)
    {
        if (!CanJoinMatchingRoom(gameMode))
            return;
        PhotonManager.I.GiveUpConnecting();
        if (gameMode == VorgelGameMode.Vs100 && !DebugService.AutoPilot.IsNow)
            await PopupTeamSelect.JoinIfNeededAsync();
        if (!ApplicationExtension.IsPrd && DebugService.Photon.Environment == "prd")
            await PopupCommon.ShowAsync("本番接続注意", "本番環境のマルチプレイに接続します", GlobalWord.OK);

        // Autopilot is tested first, so under it even Gati joins without the confirmation popup.
        if (DebugService.AutoPilot.IsNow || gameMode.HasSingleRule())
            await CheckAndJoinAsync(gameMode);
        else if (gameMode == VorgelGameMode.Gati)
            ShowGatiBattleStartConfirmationPopup(() => CheckAndJoinAsync(gameMode).Forget());
    }

    public static void ShowGatiBattleStartConfirmationPopup(Action? onTapStart)
    {
        // If the popup does not open, onTapStart never runs and no match is joined.
        if (BasePopup.Open<PopupGatiBattleStartConfirmation>() is not { } popup)
            return;
        popup.Init();
        popup.OnTapStart += onTapStart;
    }

    public static async Task JoinMatchingRoom(VorgelGameMode gameMode)
    {
        FriendMatchService.SaveLastMatchType(Database.MatchType.Free);
        var manager = PhotonManager.I;
        // Set before connecting, so that it is in place when the room is entered. It also takes
        // down the overlay that SetupIngameParamsIfEnable leaves up.
        manager.OnJoinedRoomCB = () =>
        {
            CommonLoading.I.HideAsync().Forget();
            OutgameScreenType.MatchRoom.Transition();
        };
        // Sets the current mode, which GoToOfflineModeAsync reads later to decide whether the mode
        // may be played offline.
        SetupIngameParamsIfEnable(gameMode, isFriendMatch: false);
        await PhotonNetworkExtension.DisconnectAsync();

        // A bot-only player is offline in whatever mode he picks; PlaysAlone counts just for modes
        // that can entertain.
        PhotonNetworkExtension.SetOffline(MasterDatas.IsBotOnly(Player.OldPlayerId) || (gameMode.CanEntertain() && PlaysAlone()));
        manager.OnTimeoutCB = FallBackToOffline;
        manager.ConnectToPhoton(FallBackToOffline);
    }

    /// <summary>A lobby of the local player and computer players; a mode that needs other people gets an error.</summary>
    public static async Task GoToOfflineModeAsync()
    {
        await PhotonNetworkExtension.DisconnectAsync();
        if (IngameService.CurrentGameMode.IsOnlineOnly())
        {
            PopupCommon.Show(GlobalWord.ServerErrorTitleDefault, GlobalWord.ServerErrorDescriptionDefault, GlobalWord.Close);
            return;
        }

        PhotonNetworkExtension.SetOffline(true);
        // The map comes first, because the infection skin below is drawn for CurMapId.
        IngameService.SetMapId(IngameService.GenerateMapIdIfMasterClient());
        Multiplayer.LocalPlayer.SetInfectionSkinId(MasterDatas.GetMapInfectionBlueIdRandom(IngameService.CurMapId));
        OutgameScreenType.MatchRoom.Transition();
    }

    private static async Task CheckAndJoinAsync(VorgelGameMode gameMode)
    {
        // A lost line may lead back to the title meanwhile, which closes the advert as well.
        var result = await ShowLoadingPopupAndCheckMasterUpdateAsync(OutgameScreenManager.Instance?.Lifetime ?? default);
        // Newer master data ends the join without an error popup here, except in Gati, where it is
        // reported like the other failures.
        if (result.IsSuccess())
            JoinMatchingRoom(gameMode).Forget();
        else if (result != LoadingResultType.CanUpdateMaster || gameMode == VorgelGameMode.Gati)
            PopupCommon.ShowServerErrorWithCode(result);
    }

    /// <summary>
    /// Being infected lifts only the last condition; the forced offline flag, an advent event and
    /// the weekday map apply to infected players too.
    /// </summary>
    private static bool PlaysAlone() =>
        MasterDatas.GetBoolParam("is_force_offline_mode")
        || MasterDatas.IsAdventEventNow()
        || IngameService.CurOfflineMapType == OfflineMapType.Weekday
        || (!Player.IsInfection && (MasterDatas.IsHorror(Player.PlayerName) || IngameService.IsEntertainNow));

    private static void FallBackToOffline()
    {
        CommonLoading.I.HideAsync().Forget();
        GoToOfflineModeAsync().Forget();
    }
}
