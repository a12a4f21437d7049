namespace Torvane0.Outgame;

/// <summary>What a kind of treasure search offers.</summary>
public static class TreasureSearchTypeExtension
{
    /// <summary>The same for every kind, and no more than a player's row can record.</summary>
    public static int TreasureCount(this TreasureSearchType type) =>
        Math.Min((int)MasterDatas.GetParam("treasure_seach_treasure_count", 3), PlayerTreasureSearchEntityExt.MaxBoxes);

    public static RewardType WinningReward(this TreasureSearchType type) => type switch
    {
        TreasureSearchType.TowerDaily => RewardType.TowerDailyTicket,
        TreasureSearchType.RaceGP => RewardType.RaceGPTicket,
        TreasureSearchType.Run => RewardType.RunTicket,
        _ => RewardType.TowerTicket,
    };
}
