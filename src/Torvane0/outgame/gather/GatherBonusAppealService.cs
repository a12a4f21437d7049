/*
 * Finds the row for the skin in the running event's bonus group and shows its rate for the owned
 * count; the tag is hidden when no event runs or no row matches.
 */
namespace Torvane0.Outgame;

/// <summary>Shows a skin's bonus in the running gather event.</summary>
public static class GatherBonusAppealService
{
    public static void RefreshActive(GatherBonusAppeal target, int skinId, int ownedCount)
    {
        var bonus = GatherEntityExtension.Current is { } gather
            ? MasterDatas.List<GatherBonusEntity>().Find(row => row.group_id == gather.bonus_group_id && row.skin_id == skinId)
            : null;
        target.SetActive(bonus != null);
        if (bonus != null)
            target.RefreshPercentage(bonus.GetRate(ownedCount));
    }
}
