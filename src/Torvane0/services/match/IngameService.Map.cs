/*
 * Chooses the map of a game and gives access to its row. GenerateMapId only returns an id;
 * SetMapId has to store it before CurMapEntity and GetBlueAppearTimes can use it. Secret maps come
 * first, then the offline stage type, then the game mode.
 */
namespace Torvane0.Database.Service;

partial class IngameService
{
    private const int FallbackMapId = 1;

    private static readonly MapEntity NoMap = new();
    /// <summary>
    /// Reused while its MapId equals CurMapId, so a map found once stays even if it closes
    /// meanwhile. For an unknown id such as 7 it holds NoMap with id 0, which does not match, and
    /// each read searches again.
    /// </summary>
    private static MapEntity? _curMapEntity;

    public static int CurMapId { get; private set; }

    /// <summary>An empty row, with map id 0, when the map is unknown or closed.</summary>
    public static MapEntity CurMapEntity => _curMapEntity?.MapId == CurMapId
        ? _curMapEntity
        : _curMapEntity = MasterDatas.List<MapEntity>().Find(static map => map.MapId == CurMapId && MasterDatas.IsUnlock(map)) ?? NoMap;

    public static void SetMapId(int mapId) => CurMapId = mapId;

    /// <summary>The seconds of play at which monsters appear, earliest first.</summary>
    public static float[] GetBlueAppearTimes()
    {
        if (!MWResourceCommon.DownloadCompleted || CurMapId < 1)
            return [];

        if (DebugService.Ingame.BlueAppearTimes is { Length: > 0 } forced)
            return forced;

        // Sorting comes before the cut, so a race keeps the earliest time: 30, 10 and 20 give just
        // 10. Forced debug times skip both steps.
        var times = CurMapEntity.BlueAppearTimes.Select(text => (float)Cell.ToReal(text)).Order();
        return CurrentGameMode.IsRace() ? [.. times.Take(1)] : [.. times];
    }

    /// <summary>The master client chooses the map; the others take the room's.</summary>
    public static int GenerateMapIdIfMasterClient() =>
        Multiplayer.IsMasterClient ? GenerateMapId() : Multiplayer.CurrentRoom?.GetMapId() ?? FallbackMapId;

    public static int GenerateMapId() => SecretMapId() ?? CurOfflineMapType switch
    {
        OfflineMapType.ExNormal or OfflineMapType.ExEx => MasterDatas.GetExBossMapEntity(CurOfflineMapType, CurExStageTypeReady).MapId,
        OfflineMapType.TowerNormal or OfflineMapType.TowerEx => TowerMapId(),
        OfflineMapType.Weekday => AnyMapIdOf(VorgelGameMode.Weekday),
        _ => CurrentGameMode.IsRace() ? AnyMapIdOf(CurrentGameMode) : MasterDatas.GetMapIdRandom(),
    };

    /// <summary>
    /// Null leaves the choice to the ordinary rules. An infection game gets no secret map, and the
    /// player's name is tested before the advent event.
    /// </summary>
    private static int? SecretMapId()
    {
        if (IsInfectionGame())
            return null;

        if (MasterDatas.IsHorror(PlayerDatas.PlayerEntity.PlayerName))
            return (int)MasterDatas.GetParam("map_id_horror", 0);

        return MasterDatas.IsAdventEventNow() ? (int)MasterDatas.GetParam("advent_map_id", 0) : null;
    }

    /// <summary>
    /// A map id already kept for the tower wins over a new lookup; 0 means the floor has no stage.
    /// </summary>
    private static int TowerMapId()
    {
        if (TowerService.CachedMapId is > 0 and var kept)
            return kept;

        var isHiddenStage = CurOfflineMapType == OfflineMapType.TowerEx;
        return TowerService.GetMapIfEnable(TowerService.SelectedTowerId, TowerService.CurrentFloor, isHiddenStage)?.MapId ?? 0;
    }

    /// <summary>
    /// Tries a random open map, then the mode's first map even if closed, then map 1.
    /// </summary>
    private static int AnyMapIdOf(VorgelGameMode mode) => (mode.GetActiveMapList().GetRandom() ?? mode.GetMap())?.MapId ?? FallbackMapId;
}
