/*
 * Expands a group rule into one row per trio of its unlocked skins, leaving out trios that the
 * given rows already cover, so that those rows keep their own monster.
 */
namespace Torvane0.Database.Service;

/// <summary>Spells out a rule of the form "any three skins of this group".</summary>
public static class GatiBlueGroupEntityExt
{
    /// <summary>
    /// Shared by all generated rows, so their id cannot tell them apart.
    /// </summary>
    private const int GeneratedRowId = -1;

    public static List<GatiBlueEntity> ConvertToGatiBlues(this GatiBlueGroupEntity group, List<GatiBlueEntity> ignoreGatiBlues)
    {
        // Several looks can lead to one base skin; without Distinct a trio could hold it twice.
        int[] members = [.. MasterDatas.SkinList
            .Where(skin => skin.Groups.Contains(group.SourceGroup) && MasterDatas.IsUnlock(skin))
            .Select(skin => SkinService.GetOriginalSkinId(skin.id))
            .Distinct()];
        return [.. Trios(members)
            .Where(trio => !ignoreGatiBlues.Exists(row => row.SourceSkinIds.IsSameCombination(trio)))
            .Select(trio => new GatiBlueEntity(GeneratedRowId, group.BlueId, trio, group.StartDate, group.EndDate))];
    }

    /// <summary>
    /// Each position starts after the one before, so no trio repeats in another order: 1, 2, 3, 4
    /// give 123, 124, 134 and 234. Fewer than three ids give none.
    /// </summary>
    private static IEnumerable<int[]> Trios(int[] ids) =>
        from first in ids.Index()
        from second in ids.Index().Skip(first.Index + 1)
        from third in ids.Skip(second.Index + 1)
        select new[] { first.Item, second.Item, third };
}
