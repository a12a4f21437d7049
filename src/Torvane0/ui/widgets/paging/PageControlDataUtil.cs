namespace Torvane0.UI;

/// <summary>Makes the dots of a pager.</summary>
public static class PageControlDataUtil
{
    /// <summary>A dot for each gacha, with its badge.</summary>
    public static PageControlData GenerateDataWithBadge(IEnumerable<GachaTermEntity> gachas, int startGachaPage) =>
        new(startGachaPage, [.. gachas.Select((term, i) => new PageControlCellData(i == startGachaPage, (int)term.GetBadgeType()))]);
}
