/*
 * Fills the map page: a field that forces a map id, and for each battle mode a list of active maps
 * that tells whether their resources exist.
 */
namespace Torvane0.Debugging;

partial class OutgameDebugController
{
    private static void SetCategoryMap(MWDebugMenuList menu)
    {
        menu.AddField("マップIDを強制的に書き換える", () => DebugService.Ingame.ForcedMapId);
        menu.AddCategoryItem("期間内マップ一覧とリソース存在確認", modes =>
        {
            // The range follows the order of the enum, so a mode placed outside Vs100 to Wolf is
            // not listed. A mode without a title shows its enum name.
            foreach (var mode in Enum.GetValues<VorgelGameMode>().Where(mode => mode is >= VorgelGameMode.Vs100 and <= VorgelGameMode.Wolf))
                modes.AddCategoryItem(mode.Title() ?? $"{mode}", page => ListMaps(page, mode));
        });
    }

    private static void ListMaps(MWDebugMenuList menu, VorgelGameMode mode)
    {
        // A map 12 whose resource is missing ends in NG, and one that is found ends in a yellow
        // OK.
        foreach (var map in mode.GetActiveMapList())
            menu.AddItem($"{map.MapId}.{map.Title}: {(MWResourceCommon.IsExistsMapResource(map.MapId) ? "OK".Yellow() : "NG")}");
    }
}
