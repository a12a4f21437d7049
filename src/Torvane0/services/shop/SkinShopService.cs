namespace Torvane0.Database.Service;

/// <summary>Where the skin shop opens, its purchase limits and its badge.</summary>
public static class SkinShopService
{
    /// <summary>The player's rows by key, kept up by <see cref="PlayerDatas"/>.</summary>
    public static Dictionary<string, PlayerSkinShopDetailEntity> PlayerDic { get; set; } = [];

    public static SkinShopMode StartShopMode { get; set; }

    /// <summary>The attack mode has a shop of its own.</summary>
    public static SkinShopType StartShopType => AttackFlagService.I.Data.Value.IsNow ? SkinShopType.Attack : SkinShopType.Normal;

    /// <summary>When an item that had its video today can have the next.</summary>
    public static double NextVideoDayAt =>
        MWUtil.Time.GetNextSwitchTimeDaily((int)MasterDatas.GetParam("login_bonus_receive_hour", 0));

    public static bool HasReachedPurchaseLimit(SkinShopDetailEntity detailEntity, PlayerSkinShopDetailEntity playerData) =>
        playerData.PurchaseCount >= detailEntity.PurchaseLimit;

    public static bool HasBadgeSkinShopTab() =>
        MasterDatas.GetActiveSkinShop(StartShopType) is { id: > 0 } shop
        && MasterDatas.List<SkinShopDetailEntity>()
            .Exists(item => item.GroupId == shop.id && MasterDatas.IsUnlock(item) && CanAdvance(item));

    /// <summary>Whether the missing videos, one a day, can all be watched before the offer ends.</summary>
    public static bool HasDaysEnough(SkinShopDetailEntity item, PlayerSkinShopDetailEntity mine)
    {
        var daysAfterNext = item.Cost - mine.Progress - (MWUtil.Time.IsDailyResetDue(mine.NextEnableProgressAt) ? 2 : 1);
        return MWUtil.Time.GetDateTime(NextVideoDayAt + daysAfterNext * MWUtil.Time.OneDaySeconds) < item.EndDateTime;
    }

    private static bool CanAdvance(SkinShopDetailEntity item) =>
        PlayerDic.TryGetValue(item.id.ToString(), out var mine)
        && MWUtil.Time.IsDailyResetDue(mine.NextEnableProgressAt)
        && !HasReachedPurchaseLimit(item, mine)
        && mine.Progress < item.Cost
        && HasDaysEnough(item, mine)
        && RewardService.UselessNow(item.RewardType(), item.RewardValue) is null;
}
