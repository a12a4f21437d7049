namespace Torvane0.Database.Service;

/// <summary>The rewards that gems can buy.</summary>
public static class GemShopService
{
    public static List<GemShopEntity> GetActiveRewards() => MasterDatas.List<GemShopEntity>().FindAll(MasterDatas.IsUnlock);

    /// <summary>The player's purchases of an item, or a new row that is not appended.</summary>
    public static PlayerGemShopEntity GetPlayerData(int gemShopRewardId) => PlayerDatas.List<PlayerGemShopEntity>().Get(gemShopRewardId);
}
