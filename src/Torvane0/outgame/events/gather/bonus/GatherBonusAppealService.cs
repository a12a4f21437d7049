namespace Torvane0.Gather;

/// <summary>Shows a skin's bonus in the running event, or hides the tag of a skin that has none.</summary>
public static class GatherBonusAppealService
{
    public static void RefreshActive(GatherBonusAppeal? target, int skinId, int ownedCount)
    {
        if (!target.IsAlive)
            return;

        // A war's rows name units, whose ids are no skin's.
        var bonus = target.BonusEventType != BonusEventType.AllOutWar && target.BonusEventType.CurrentGroupId() is { } groupId
            ? MasterDatas.List<GatherBonusEntity>().Find(row => row.group_id == groupId && row.skin_id == skinId)
            : null;
        target.SetActive(bonus is not null);
        if (bonus is not null)
            target.BonusRateValue = bonus.GetRate(ownedCount);
    }
}
