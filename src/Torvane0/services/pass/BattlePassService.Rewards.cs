namespace Torvane0.Database.Service;

// The rewards of the two tracks, and the premium pass that opens the second.
partial class BattlePassService
{
    public static bool IsEnableToReceiveReward(bool hasPremiumPass, PassDataDetailEntity e, PlayerPassDataDetailEntity? playerData) =>
        playerData?.Progress >= e.Goal && (!playerData.IsFreeReceived || (hasPremiumPass && !playerData.IsPayReceived));

    /// <summary>The state of a level's reward in the pass <see cref="CurrentType"/>.</summary>
    public static BattlePassRewardState GetBattlePassRewardState(PassType passType, PassDataDetailEntity e)
    {
        if (passType == PassType.Pay && !CurrentType.HasPremiumPass())
            return BattlePassRewardState.Lock;

        var row = CurrentType.GetPlayerDetailData(e.id);
        if ((passType == PassType.Pay ? row?.IsPayReceived : row?.IsFreeReceived) == true)
            return BattlePassRewardState.Received;
        return row?.Progress >= e.Goal ? BattlePassRewardState.CanReceive : BattlePassRewardState.UnReceive;
    }

    /// <summary>Marks a reward as taken. The caller grants it and saves.</summary>
    public static void ReceivePassReward(PassDataDetailEntity e, bool isPayType) => BattlePassType.Normal.MarkReceived(e, isPayType);

    public static bool HasPremiumPass() => HasPremiumPass(GetCurrentBattlePassData().id);

    public static bool HasPremiumPass(int id) => BattlePassType.Normal.HasPremiumPass(id);

    public static BattlePassPriceEntity GetBattlePassPrice(int id) => MasterDatas.List<BattlePassPriceEntity>().FindById(id) ?? new();

    public static List<PlayerBattlePassEntity> GetPlayerBattlePassHistoryList() => PlayerDatas.List<PlayerBattlePassEntity>();

    /// <summary>Records and saves the premium pass of a type's current term; false between terms.</summary>
    public static bool CreatePremiumPass(BattlePassType battlePassStype, int priceId)
    {
        var term = battlePassStype.GetCurrentPassData();
        if (term.id < 1)
            return false;

        battlePassStype.AddPurchasePremiumPassHistory(GetBattlePassPrice(priceId), term.id);
        battlePassStype.SavePass();
        return true;
    }

    public static bool RestorePremiumPass(int priceId, int battlePassId) => BattlePassType.Normal.RestorePremiumPass(priceId, battlePassId);

    public static void AddPurchasePremiumPassHistory(BattlePassPriceEntity priceEntity, int battlePassId) =>
        BattlePassType.Normal.AddPurchasePremiumPassHistory(priceEntity, battlePassId);
}
