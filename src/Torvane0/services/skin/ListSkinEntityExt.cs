/*
 * Filters skins to those that get a cell of their own and packs them, in the order given, into
 * SkinListDataSource rows.
 */
namespace Torvane0.Database.Service;

/// <summary>Lays skins out in the rows of the collection list.</summary>
public static class ListSkinEntityExt
{
    public static List<SkinListDataSource> ToDataSources(this IEnumerable<SkinEntity> skins)
    {
        List<SkinListDataSource> rows = [];
        foreach (var skin in skins.Where(HasOwnCell))
        {
            // The last row refuses a skin once it is full, so seven skins give rows of 3, 3 and 1.
            if (rows is [.., var last] && last.AddIfEnable(skin))
                continue;

            rows.Add(new());
            rows[^1].AddIfEnable(skin);
        }

        return rows;
    }

    private static bool HasOwnCell(SkinEntity skin) =>
        !skin.IsInvisibleInSkinList
        && skin.IsAbleToUse(PlayerDatas.PlayerEntity.OldPlayerId)
        && (skin.IsBlue || !SkinService.IsChangedSkinId(skin.id))
        && MasterDatas.IsUnlock(skin);
}
