namespace Torvane0.Database.Service;

partial class AnalyticsService
{
    public static void SendBattlePassClearLvLogEvent(int level) =>
        LogEvent($"{AnaLogType.EventBattlePassClear}_{CurrentTermId<BattlePassTermEntity>()}:Lv_{level}");

    public static void SendAppFederationGotReward(int appFederationRewardId) =>
        LogEvent($"{AnaLogType.AppFederationGotReward}_{appFederationRewardId}");

    /// <summary>Only the six standard prices are counted.</summary>
    public static void SendGachaTotalCount(int gachaPriceId)
    {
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

    private static int CurrentTermId<T>() where T : CommonUnlockEntity =>
        MasterDatas.List<T>().Find(term => MasterDatas.IsUnlock(term))?.id ?? 0;
}
