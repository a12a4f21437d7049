/*
 * Chooses the map of a match. GetMapIdRandom takes the active maps of the current mode, repeats
 * each id by its lot and draws one, with fixed maps as a last resort. GetVs100ActiveMapList
 * filters the maps of the 100-player mode, and GetExBossMapEntity draws for offline stages. GetMap
 * is the shared lookup, and its callers can tell a missing or locked map by id 0, since MapId is
 * filled in either way.
 */
namespace Torvane0.Database;

partial class MasterDatas
{
    private const int FirstMapId = 1;
    private const int FallbackBossMapId = 997;
    private const int FallbackExtraBossMapId = 985;

    public static int AdventMapId => (int)GetParam("advent_map_id", 0);

    /// <summary>The playable row of a map, or a blank row (id 0) that carries the map id.</summary>
    public static MapEntity GetMap(int mapId)
    {
        // Locked rows are passed over, so when several rows share a map id the first unlocked one
        // counts.
        foreach (var map in List<MapEntity>())
        {
            if (map.MapId == mapId && IsUnlock(map))
                return map;
        }

        return new MapEntity { MapId = mapId };
    }

    /// <summary>The maps that the 100-player mode may use now.</summary>
    public static List<MapEntity> GetVs100ActiveMapList(string mapType = "")
    {
        // Until the download is complete, only the first map is offered.
        if (!MWResourceCommon.DownloadCompleted)
            return [GetMap(FirstMapId)];

        var normalMapsRest = SpecialEventService.IsIgnoreNormalMapNow();
        var isDot = IsUnlockDotMode();
        var towerMapIds = TowerService.GetTowerMapIds();
        // Without a type, weekday maps are left out; with one, MapType must equal it. Maps without
        // an event group drop out while normal maps rest, and the others need their group open.
        // The dot test works both ways: dot mode admits only dot maps, and other play admits none.
        return List<MapEntity>().FindAll(map =>
            !BelongsToOtherMode(map)
            && !towerMapIds.Contains(map.MapId)
            && (string.IsNullOrEmpty(mapType) ? !map.IsWeekday() : map.MapType == mapType)
            && (map.SpecialEventGroupId < 1 ? !normalMapsRest : IsGroupOpen(map.SpecialEventGroupId))
            && map.IsDot() == isDot
            && map.MapId != AdventMapId
            && IsUnlock(map));
    }

    /// <summary>Each map's id, as many times as its lot.</summary>
    public static List<int> GetMapIdListWithLot(IEnumerable<MapEntity?> mapList) =>
        [.. mapList.OfType<MapEntity>().SelectMany(map => Enumerable.Repeat(map.MapId, Math.Max(0, map.Lot)))];

    /// <summary>Draws the map of a new match of the current game mode.</summary>
    public static int GetMapIdRandom()
    {
        // A forced map skips the mode, unlock and lot checks.
        if (DebugService.Ingame.ForcedMapId is > 0 and var forced)
            return forced;

        var maps = IngameService.CurrentGameMode.GetActiveMapList();
        // Lots of 3 and 1 make a list of four ids, so the first map has three chances in four.
        if (maps.Count > 0)
            return RandomUtil.GetRandom(GetMapIdListWithLot(maps));

        // An empty list is reported only after the download, because before it the maps may simply
        // not be there yet.
        if (MWResourceCommon.DownloadCompleted)
            DebugService.ShowDebugPop("map select error", "no map in master for v" + CommonService.CurrentAppVersion);
        return IsUnlockDotMode() ? (int)GetParam("dot_default_map_id", FirstMapId) : FirstMapId;
    }

    /// <summary>Draws the map of an offline boss or weekday stage.</summary>
    public static MapEntity GetExBossMapEntity(OfflineMapType mapType, ExStageType typeExStage)
    {
        var drawn = List<MapEntity>()
            .Where(map => IsBossMapOf(map, mapType) && IsMapOfStage(map, typeExStage) && IsUnlock(map))
            .DrawByLot(map => map.Lot);
        // The drawn row supplies only its map id, and GetMap returns the first unlocked row with
        // that id. If nothing was drawn, a blank row with a fixed map id stands in.
        return drawn != null ? GetMap(drawn.MapId) : new MapEntity
        {
            IsEx = mapType == OfflineMapType.ExNormal,
            IsExEx = mapType == OfflineMapType.ExEx,
            MapId = mapType == OfflineMapType.ExNormal ? FallbackBossMapId : FallbackExtraBossMapId,
        };
    }

    private static bool BelongsToOtherMode(MapEntity map) =>
        map.IsEx || map.IsExEx || map.IsDravikFive() || map.IsRace() || map.IsGati() || map.IsWolf() || (int)map.TowerBossType > 0;

    private static bool IsBossMapOf(MapEntity map, OfflineMapType type) => type switch
    {
        OfflineMapType.ExNormal => map.IsEx,
        OfflineMapType.ExEx => map.IsExEx,
        _ => map.IsEx || map.IsExEx,
    };

    /// <summary>
    /// Maps that are not normal are matched by the enum member's name, so renaming a member of
    /// ExStageType breaks the match with the master text.
    /// </summary>
    private static bool IsMapOfStage(MapEntity map, ExStageType stage) =>
        map.IsNormal() ? stage is ExStageType.None or ExStageType.Normal : map.MapType == stage.ToString();
}
