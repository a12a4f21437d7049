/*
 * Resolves a sheet's id list into reward rows in list order, so position matches cell index; empty
 * text gives an empty list.
 */
namespace Torvane0.Database;

/// <summary>The cells of a stamp sheet.</summary>
public static class GachaStampEntityExtension
{
    public static List<GachaStampDetailEntity> GetDetails(this GachaStampEntity stamp) => string.IsNullOrEmpty(stamp.detail_ids)
        ? []
        : [.. stamp.detail_ids.IntArray().Select(id => MasterDatas.List<GachaStampDetailEntity>().Get(id))];
}
