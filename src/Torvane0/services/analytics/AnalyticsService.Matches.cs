/*
 * Reports the start and result of matches, matching errors and virus box openings.
 * LogOnlineMatchCount is the main path: it leaves out offline play, raises and saves the lifetime
 * counters through CountMatch, then sends the events that depend on the game mode. The counters
 * live in the shared Totals entity, so whatever changes them must also call SaveTotals.
 */
namespace Torvane0.Database.Service;

partial class AnalyticsService
{
    /// <summary>
    /// Ascending lower bounds, as RangeKeyword needs. A count of 5 gives "4_5", 2 gives "1_3", and
    /// 13 or more gives "13_over".
    /// </summary>
    private static readonly int[] VirusBoxBands = [1, 4, 6, 9, 13];

    public static void SaveLastMatchMapId(int mapId)
    {
        // An unchanged map needs no write, so repeated matches on one map do not save again.
        if (Totals.LastMatchMapId == mapId)
            return;

        Totals.LastMatchMapId = mapId;
        SaveTotals();
    }

    public static void SendMatchResultRankLogEvent(int rank) =>
        (FriendMatchService.IsNow() ? AnaLogType.EventFriendMatchResultRank : AnaLogType.EventRandomMatchResultRank).LogEvent(rank);

    public static void SendIngameError(ErrorTypeIngame typeError) => LogEvent($"error_ingame_{typeError}");

    public static void SendMatchingError(ErrorTypeMatching typeError) => LogEvent($"error_matchroom_{typeError}");

    public static void SendGatiOpenVirusboxCount(int param) =>
        AnaLogType.gati_open_virusbox_count.LogEvent(RangeKeyword(VirusBoxBands, param));

    /// <summary>Counts and reports the start of an online match.</summary>
    public static void LogOnlineMatchCount()
    {
        // This must come before CountMatch, or the resource download scene and offline maps would
        // raise the online totals.
        if (SceneType.ResourceDL.IsNow() || IngameService.CurOfflineMapType != OfflineMapType.None)
            return;

        var mode = IngameService.CurrentGameMode;
        CountMatch(mode);
        AnaLogType.SkinName.LogEvent(SkinService.GetSkin(PlayerDatas.PlayerEntity.SkinId).TiskalPrefix);
        if (mode.IsRace())
            LogRaceStart(mode);
        if (MasterDatas.IsAdventEventNow())
            LogEvent($"{AnaLogType.play_advent_map}{(int)MasterDatas.GetParam("advent_map_id", 0)}");
        // Only random matches report their map here; friend matches in this mode are left out.
        if (mode == VorgelGameMode.DravikFive && !FriendMatchService.IsNow())
            AnaLogType.RandomMatchDravikFive.LogEvent(IngameService.CurMapId);
        if (mode == VorgelGameMode.Gati)
            AnaLogType.gati_play_count.LogEvent();
        LogEvent($"Play_{mode}");
    }

    private static void CountMatch(VorgelGameMode mode)
    {
        // The counters are passed by reference and raised before sending, so the event carries the
        // new total: the tenth friend match sends 10. A wolf match raises its own counter as well
        // as the friend or random one, and the single save at the end covers both.
        if (FriendMatchService.IsNow())
            CountUpAndSendLogEvent(AnaLogType.EventFriendMatchCount, ref Totals.TotalFriendMatchCount);
        else
            CountUpAndSendLogEvent(AnaLogType.EventRandomMatchCount, ref Totals.TotalRandomMatchCount);
        if (mode == VorgelGameMode.Wolf)
            CountUpAndSendLogEvent(AnaLogType.play_wolf_matching_count, ref Totals.TotalWolfMatchCount);
        SaveTotals();
    }

    private static void LogRaceStart(VorgelGameMode mode)
    {
        // The last arm takes every race mode other than the two grand prix ones, so a new race
        // mode is reported as a plain race until it gets an arm.
        var start = mode switch
        {
            VorgelGameMode.RaceGP => AnaLogType.GP_Race_Matching_Count,
            VorgelGameMode.RaceGPYosen => AnaLogType.Pre_Race_Matching_Count,
            _ => AnaLogType.Race_Matching_Count,
        };
        start.LogEvent();
        LogEvent($"Race_Map_{IngameService.CurMapId}");
    }
}
