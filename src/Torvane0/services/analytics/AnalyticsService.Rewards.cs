/*
 * Reports progress through passes, federation rewards and gacha draws. Only the gacha draws keep
 * lifetime counters, which CountAndSave raises, sends and saves in one go; the other reports are
 * built from the arguments and the current pass data.
 */
namespace Torvane0.Database.Service;

partial class AnalyticsService
{
    /// <summary>
    /// Pass id and level are part of the event's name, so each level is an event of its own and the
    /// parameter stays at its default.
    /// </summary>
    public static void SendBattlePassClearLvLogEvent(int level) =>
        LogEvent($"{AnaLogType.EventBattlePassClear}_{BattlePassType.Normal.GetCurrentPassData().id}:Lv_{level}");

    /// <summary>Reports a new wolf pass level, given the current level before and after a gain.</summary>
    public static void SendWolfPassLevelIfNeeded(PassDataDetailEntity? detail, PassDataDetailEntity? detail1)
    {
        var pass = BattlePassType.Wolf;
        // The index counts from zero, hence the one added when sending. A gain that moves it from
        // 2 to 4 sends one event, for level 5, and none for the level passed over; a gain within
        // one level sends nothing.
        var reached = pass.GetCurrentPassIndex(detail1);
        if (reached != pass.GetCurrentPassIndex(detail))
            AnaLogType.reach_jinro_pass_level.LogEvent($"season_{pass.GetCurrentPassData().id}:{reached + 1}");
    }

    public static void SendAppFederationGotReward(int appFederationRewardId) =>
        LogEvent($"{AnaLogType.AppFederationGotReward}_{appFederationRewardId}");

    /// <summary>Only the six standard prices are counted.</summary>
    public static void SendGachaTotalCount(int gachaPriceId)
    {
        // Each price id has its own counter and event. An id outside 1 to 6 matches no case, so
        // nothing is counted, sent or saved.
        switch (gachaPriceId)
        {
            case 1: CountAndSave(AnaLogType.EventGachaFree1, ref Totals.TotalGachaFree1Count); break;
            case 2: CountAndSave(AnaLogType.EventGachaFree10, ref Totals.TotalGachaFree10Count); break;
            case 3: CountAndSave(AnaLogType.EventGachaPurchaseLimit1, ref Totals.TotalGachaPurchaseLimit1Count); break;
            case 4: CountAndSave(AnaLogType.EventGachaPurchaseLimit3, ref Totals.TotalGachaPurchaseLimit3Count); break;
            case 5: CountAndSave(AnaLogType.EventGachaPurchase1, ref Totals.TotalGachaPurchase1Count); break;
            case 6: CountAndSave(AnaLogType.EventGachaPurchase10, ref Totals.TotalGachaPurchase10Count); break;
        }
    }
}
