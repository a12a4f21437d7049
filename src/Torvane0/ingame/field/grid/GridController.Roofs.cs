/*
 * Shows and hides roof layers around the player's character. InitRoofs cuts every layer into
 * slices by row and keeps both in _roofs, which the other methods walk through. RefreshRoof then
 * decides by the player's cell, the screen and watch mode what is drawn.
 */
namespace Torvane0.Ingame;

// A roof hides its room until the player walks in.
partial class GridController
{
    private const float SolidRoofAlpha = 0.9f;
    private const float WatchedRoofAlpha = 0.2f;

    private readonly List<(Tilemap Layer, TilemapRenderer[] Slices)> _roofs = [];

    public bool IsUnderTheActiveRoof(GridCell g)
    {
        foreach (var (layer, _) in _roofs)
        {
            // The first see-through layer ends the search with false, even if a later one covers
            // the cell.
            if (layer.Color.A < SolidRoofAlpha)
                return false;
            if (IsInActive(layer, g))
                return true;
        }

        return false;
    }

    public void RefreshRoof()
    {
        if (!MyChara.IsAlive)
            return;

        var isWatching = IngameCharaService.IsWatchModeNow;
        foreach (var (layer, slices) in _roofs)
        {
            var isShown = !isWatching && !layer.HasTile(MyChara.CurGrid) && !Mode3DService.Instance.IsNow;
            layer.SetActive(isShown);
            // Watching enables every slice; otherwise a slice needs a shown layer and a row on
            // screen. RoofRowOffset matches the one used for slicing.
            foreach (var slice in slices)
                slice.Enabled = isWatching || isShown && Camera.Main.IsRowInScreen(RowOfSortOrder(slice.SortingOrder) + RoofRowOffset);
        }
    }

    /// <summary>A spectator sees through every roof.</summary>
    public void RefreshRoofsInWatching()
    {
        if (!IngameCharaService.IsWatchModeNow)
            return;

        foreach (var slice in _roofs.SelectMany(roof => roof.Slices))
        {
            slice.SetActive(true);
            slice.Tilemap.Color = slice.Tilemap.Color.WithAlpha(WatchedRoofAlpha);
        }
    }

    private void InitRoofs()
    {
        // Counts from Roof_1 and stops at the first missing name, so Roof_3 without Roof_2 is not
        // found.
        while (GetTilemap($"Roof_{_roofs.Count + 1}") is { } layer)
        {
            layer.SetActive(true);
            var slices = SliceTilemap(layer, $"roof_{_roofs.Count}", RoofRowOffset);
            Tint(slices, BlackColor);
            _roofs.Add((layer, slices));
        }
    }
}
