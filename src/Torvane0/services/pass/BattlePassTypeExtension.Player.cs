namespace Torvane0.Database.Service;

// The player's progress rows and premium records. Only SavePass saves.
partial class BattlePassTypeExtension
{
    /// <summary>The row of a level of the current term, or a new one that is not appended.</summary>
    public static PlayerPassDataDetailEntity? GetPlayerDetailData(this BattlePassType type, int detailId) =>
        PassTables.For(type)?.GetProgress(type.GetCurrentPassData().id, detailId);

    public static Dictionary<string, PlayerPassDataDetailEntity> GetPlayerDataDictionary(this BattlePassType type) =>
        PassTables.For(type)?.Progresses.DistinctByUniqueId().ToDictionary(row => row.UniqueId) ?? [];

    public static string GetUniqueId(this BattlePassType type, int dataTableId, int detailId) => type switch
    {
        BattlePassType.Normal => $"{detailId}",
        BattlePassType.Wolf or BattlePassType.Attack => $"{dataTableId}-{detailId}",
        _ => "",
    };

    public static void AddIfEnable(this BattlePassType type, PlayerPassDataDetailEntity playerDetail) =>
        PassTables.For(type)?.Add(playerDetail);

    public static void AddIfEnable(this BattlePassType type, PlayerPassDataEntity playerPass) => PassTables.For(type)?.Add(playerPass);

    /// <summary>Marks a reward as taken. The caller grants it and saves.</summary>
    public static void ReceivePassReward(this BattlePassType type, PassDataDetailEntity e, bool isPayType)
    {
        type.MarkReceived(e, isPayType);
        if (!isPayType)
            AnalyticsService.LogEvent(nameof(AnaLogType.ReceiveBattlePass), $"{type}:{e.id}");
    }

    public static bool HasPremiumPass(this BattlePassType type) => type.HasPremiumPass(type.GetCurrentPassData().id);

    /// <summary>Records a premium pass. What it cost is not kept.</summary>
    public static void AddPurchasePremiumPassHistory(this BattlePassType type, BattlePassPriceEntity priceEntity, int passId) =>
        PassTables.For(type)?.AddPremium(passId);

    /// <summary>Records the premium pass of a named term; false when it is owned already or none is named.</summary>
    public static bool RestorePremiumPass(this BattlePassType type, int priceId, int passId)
    {
        if (passId < 1 || type.HasPremiumPass(passId))
            return false;

        type.AddPurchasePremiumPassHistory(BattlePassService.GetBattlePassPrice(priceId), passId);
        return true;
    }

    public static void SavePass(this BattlePassType type) => PassTables.For(type)?.SavePremiums();

    internal static bool HasPremiumPass(this BattlePassType type, int passId) =>
        PassTables.For(type)?.Premiums.Any(row => row.PassId == passId) == true;

    internal static void MarkReceived(this BattlePassType type, PassDataDetailEntity level, bool isPayType)
    {
        if (type.GetPlayerDetailData(level.id) is not { } row)
            return;

        row.IsPayReceived |= isPayType;
        row.IsFreeReceived |= !isPayType;
        type.AddIfEnable(row);
    }
}
