/*
 * Replaces the tiles laid by RunTiles with those of the stage group's sheet, matching them by
 * name. It runs once, at the start, and leaves tiles without a replacement as they are.
 */
namespace Torvane0.Run.Ingame;

/// <summary>Gives the tile maps under it the look of the stage's group.</summary>
public sealed class RunTileSwapper : Component
{
    private const int SwapWithoutGroup = 1;

    protected override void OnStart()
    {
        var swap = MasterDatas.List<TileSwapEntity>().Get(RunGameService.MapData.Group?.swap_tile_id ?? SwapWithoutGroup);
        if (swap.group_id < 1)
            return;

        // The keys come from the same NameOf that names the tiles when they are loaded. Two rows
        // for one base tile in a group would throw here. A replacement whose sprite is missing is
        // null, so the base tile stays.
        var replacements = MasterDatas.List<TileSwapDetailEntity>().Where(detail => detail.group_id == swap.group_id).ToDictionary(
            detail => RunTiles.NameOf(detail.base_sheet_id, detail.base_tile_id),
            detail => RunTiles.Load(RunTiles.NameOf(detail.swap_sheet_id, detail.swap_tile_id)));
        foreach (var tilemap in GetComponentsInChildren<Tilemap>(includeInactive: true))
        {
            foreach (var (cell, tile) in tilemap.GetTileDatas())
            {
                if (tile is not null && replacements.GetValueOrDefault(tile.Name) is { } replacement)
                    tilemap.SetTile(cell, replacement);
            }
        }
    }
}
