/*
 * Chooses the box that matches the player's reset count and flattens it into list cells, rare
 * section first, then normal. Callers pass only the rows of one event, since nothing here filters
 * by loop_id.
 */
namespace Torvane0.Database;

/// <summary>Picks the player's box of a medal event and lists its prizes.</summary>
public static class GatherGachaEntityExtension
{
    /// <summary>The box after so many resets. The last box repeats for ever.</summary>
    public static GatherGachaEntity? GetThisLoopOne(this List<GatherGachaEntity> gachas, int resetCount) =>
        gachas.Find(box => box.loop_count == resetCount) ?? gachas.LastOrDefault();

    /// <summary>
    /// Max throws on an empty list of ints, hence the separate 0.
    /// </summary>
    public static int MaxLoopCount(this List<GatherGachaEntity> gachas) => gachas.Count == 0 ? 0 : gachas.Max(box => box.loop_count);

    public static List<GatherGachaData> CalcDatas(this List<GatherGachaEntity> gachas, GatherEntity gather, PlayerGatherEntity playerData)
    {
        // Null only when the list is empty: with boxes 0 to 2, a reset count of 5 still gets the
        // last row.
        if (gachas.GetThisLoopOne(playerData.ResetCount) is not { } box)
            return [];

        return
        [
            .. Section(gather, box.main_group_ids, GatherGachaCellType.RareSection, GatherGachaCellType.RareCell),
            .. Section(gather, box.normal_group_ids, GatherGachaCellType.NormalSection, GatherGachaCellType.NormalCell),
        ];
    }

    private static List<GatherGachaData> Section(GatherEntity gather, string groups, GatherGachaCellType header, GatherGachaCellType cell)
    {
        var groupIds = groups.IntArray();
        var prizes = MasterDatas.List<GatherGachaDetailEntity>().FindAll(prize => prize.count > 0 && groupIds.Contains(prize.group_id));
        // A section without prizes drops its header too, so no header stands alone.
        return prizes.Count == 0 ? [] : [new(header, gather, null), .. prizes.Select(prize => new GatherGachaData(cell, gather, prize))];
    }
}
