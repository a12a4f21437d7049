namespace Torvane0.Ingame;

/// <summary>Which monster comes next on a map.</summary>
public static class BlueAppearExtension
{
    /// <summary>Draws the monster that follows those already on the map; an empty row when the table has none.</summary>
    public static BlueEntity CalcNextBlueEntity(this MapEntity map, int mapBlueCount)
    {
        var skinChangeId = Math.Max(MatchRoomService.CurSkinChangeId, 1);
        var drawn = MasterDatas.List<BlueAppearEntity>()
            .Where(row => (row.MapId <= 0 || row.MapId == map.MapId) && row.AppearOrder == mapBlueCount + 1)
            .Where(row => row.SkinChangeId == skinChangeId && MasterDatas.IsUnlock(row))
            .DrawByLot(row => row.Lot);
        return drawn is null ? new BlueEntity() : MasterDatas.GetBlue(drawn.BlueId);
    }
}
