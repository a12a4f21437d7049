/*
 * Maps a game mode to the banner and the player cell that the lobby creates for it;
 * MatchRoomBanners and MatchRoomScreen call these.
 */
namespace Torvane0.Online;

/// <summary>The views that the lobby shows for each mode.</summary>
public static class VorgelGameModePrefabExtension
{
    /// <summary>
    /// The banner's own mode list should contain the mode, or MatchRoomBanners replaces it at each
    /// refresh.
    /// </summary>
    public static MatchRoomBanner? GenerateMatchBanner(this VorgelGameMode mode, Node parent) => (mode switch
    {
        VorgelGameMode.DravikFive => PrefabsType.MatchRoomBannerDravikFive,
        VorgelGameMode.Gati => PrefabsType.MatchRoomBannerGati,
        VorgelGameMode.Wolf => PrefabsType.MatchRoomBannerWolf,
        _ => mode.IsRace() ? PrefabsType.MatchRoomBannerRace : PrefabsType.MatchRoomBannerContinuousWin,
    }).InstantiateThis<MatchRoomBanner>(parent);

    /// <summary>
    /// The order of the arms matters: a GP race without bet tickets fails the guard and goes on to
    /// the race test below it.
    /// </summary>
    public static PrefabsType MatchRoomPlayerCellPrefabType(this VorgelGameMode mode) => mode switch
    {
        VorgelGameMode.Gati => PrefabsType.MatchRoomPlayerCellGati,
        VorgelGameMode.RaceGP or VorgelGameMode.RaceGPYosen when RaceGPService.BetTickets > 0 => PrefabsType.MatchRoomPlayerCellGPRace,
        _ when mode == VorgelGameMode.DravikFive || mode.IsRace() => PrefabsType.MatchRoomPlayerCellDravikFive,
        _ => PrefabsType.MatchRoomPlayerCell,
    };
}
