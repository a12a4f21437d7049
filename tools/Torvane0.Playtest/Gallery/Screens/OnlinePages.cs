/*
 * Stages the friend match popup, quest select and the match room of four game modes. The lobbies
 * share Lobby, which sets the mode's parameters, hides the loading view and puts Photon offline,
 * in that order, before it opens the room screen.
 */
namespace Torvane0.Playtest;

/// <summary>Quest select, and the lobby of each mode in an offline room.</summary>
internal static class OnlinePages
{
    [Gallery("online/friends", Frames = 90)]
    public static void Friends(ScriptRun run) => BasePopup.Open<PopupFriendMatchModeSelect>();

    [Gallery("online/QuestSelect")]
    public static void QuestSelect(ScriptRun run) => UiPages.Show(OutgameScreenType.QuestSelect);

    [Gallery("online/lobby-five")]
    public static void Five(ScriptRun run) => Lobby(VorgelGameMode.DravikFive);

    [Gallery("online/lobby-party")]
    public static void Party(ScriptRun run) => Lobby(VorgelGameMode.Gati);

    [Gallery("online/lobby-wolf")]
    public static void Wolf(ScriptRun run) => Lobby(VorgelGameMode.Wolf);

    [Gallery("online/lobby-grand-prix")]
    public static void GrandPrix(ScriptRun run)
    {
        // Set before Lobby, because Lobby already opens the screen.
        RaceGPService.BetTickets = 3;
        Lobby(VorgelGameMode.RaceGP);
    }

    private static void Lobby(VorgelGameMode mode)
    {
        OutgameMatchingService.SetupIngameParamsIfEnable(mode, isFriendMatch: false);
        CommonLoading.I.HideAsync().Forget();
        // Offline mode lets Photon run a room without a server, so it has to be on before the
        // match room appears.
        PhotonNetworkExtension.SetOffline(true);
        UiPages.Show(OutgameScreenType.MatchRoom);
    }
}
