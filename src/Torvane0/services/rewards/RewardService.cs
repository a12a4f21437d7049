namespace Torvane0.Database.Service.Reward;

/// <summary>Checks reward types, and saves whatever a reward may have changed.</summary>
public static class RewardService
{
    private static readonly Type[] GachaTables =
    [
        typeof(PlayerSkinEntity), typeof(PlayerEmotionWordEntity), typeof(PlayerEntity), typeof(PlayerGachaHistoryEntity),
        typeof(PlayerTowerDailyEntity), typeof(PlayerLimitedGachaCountEntity), typeof(PlayerGatherEntity), typeof(PlayerFreeGachaEntity),
        typeof(PlayerAttackBlueEntity), typeof(PlayerAttackEntity), typeof(PlayerPetEntity), typeof(PlayerEventEntity),
        typeof(PlayerChallengeDetailEntity), typeof(PlayerMultiVideoGachaEntity), typeof(PlayerConsecutiveTapGachaEntity),
        typeof(PlayerHighLowGachaEntity), typeof(PlayerGachaStampEntity), typeof(PlayerGatherGachaDetailEntity),
    ];

    private static readonly Type[] AllTables =
    [
        .. GachaTables,
        typeof(PlayerLotteryTicketEntity), typeof(PlayerPossessionLotteryEntity), typeof(PlayerWinningLotteryEntity),
        typeof(PlayerBattlePassDataDetailEntity), typeof(PlayerBattlePassEntity), typeof(PlayerWolfPassDetailEntity),
        typeof(PlayerWolfPassEntity), typeof(PlayerGemShopEntity), typeof(PlayerTowerDetailEntity), typeof(PlayerTowerTermEntity),
        typeof(PlayerIp2DetailEntity), typeof(PlayerRaceEntity), typeof(PlayerExpressTowerTicketHistoryEntity), typeof(PlayerRunEntity),
        typeof(PlayerRunShopDetailEntity), typeof(PlayerAttackPassEntity), typeof(PlayerAttackPassDetailEntity),
        typeof(PlayerScratchEntity), typeof(PlayerAttackDungeonEntity), typeof(PlayerAttackVideoRewardEntity),
        typeof(PlayerAttackMissionEntity), typeof(PlayerAttackAllOutWarDetailEntity), typeof(PlayerSkinShopDetailEntity),
        typeof(PlayerGatherRewardEntity), typeof(PlayerRaceRewardEntity),
    ];

    public static RewardType ConvertToRewardType(int type) => type is >= 0 and <= (int)RewardType.End ? (RewardType)type : RewardType.None;

    /// <summary>Whether the type names a reward that can be given now.</summary>
    public static bool IsValid(RewardType itemType) =>
        itemType == RewardType.TowerTicket ? TowerService.IsUnlock : itemType is > RewardType.None and < RewardType.End;

    public static void SaveData(bool isOnlyGacha = false) => PlayerDatas.SaveAsync(isOnlyGacha ? GachaTables : AllTables).Forget();
}
