/*
 * Holds the state of the tower run in progress and looks up terms, towers, floors and maps in the
 * master data. SelectedTower, CurrentFloor and TowerType are static; titles, retry limits and the
 * "now" lookups read them, so they must be set first. A term lists its towers, a tower has its
 * floor rows, and a floor names the maps from which one is drawn. Lookups that find no term or
 * floor answer with a blank row instead of null.
 */
namespace Torvane0.Database.Service;

/// <summary>The towers on offer and the floor being played.</summary>
public static partial class TowerService
{
    public static TowerEntity? SelectedTower { get; set; }
    public static bool IsQuizTower => SelectedTower?.GameModeType == TowerGameModeType.Quiz;
    public static int SelectedTowerId => SelectedTower?.id ?? 0;
    public static int CurrentFloor { get; set; }
    public static int RetryCount { get; set; }
    public static TowerType TowerType { get; set; }
    public static int TreasureTowerMapIndex { get; set; }

    /// <summary>The map kept for the next start of a floor. Reading it uses it up.</summary>
    public static int CachedMapId
    {
        // Zero means that no map is kept. A caller that needs the id twice must hold it in a
        // local, since the second read gives 0.
        get
        {
            var kept = field;
            field = 0;
            return kept;
        }
        set;
    }

    /// <summary>
    /// With no term unlocked, GetCurrentTerm gives a blank term, whose id is not above 0.
    /// </summary>
    public static bool IsUnlock => GetCurrentTerm().id > 0;

    public static int EntryLevel => (int)MasterDatas.GetParam("tower_entry_lv", 8);

    public static string EntryLevelText => $"Lv.{EntryLevel}で解放";

    public static bool HasReachedEntryLevel => MasterDatas.GetLevelUpEntity().id >= EntryLevel;

    /// <summary>
    /// The first match wins: a treasure tower keeps its title whatever the map, and a hidden stage
    /// in the daily tower is titled as a hidden stage.
    /// </summary>
    public static string ResultTitle => TowerType switch
    {
        TowerType.Treasure => "<size=80>財宝の試練</size>\n突破",
        _ when IngameService.CurOfflineMapType == OfflineMapType.TowerEx => "<size=80>隠しステージ</size>\n突破",
        TowerType.Daily => "<size=80>七曜の試練</size>\n突破",
        _ => $"{CurrentFloor}<size=80>階</size>突破",
    };

    public static int MaxRetryCount(bool isExBoss)
    {
        // A quiz tower uses its own limit even when isExBoss is true.
        var key = IsQuizTower ? "quiz_max_retry_count"
            : isExBoss ? "ex_boss_max_retry_count"
            : "tower_max_retry_count";
        return (int)MasterDatas.GetParam(key, 3);
    }

    public static TowerTermEntity GetCurrentTerm() => MasterDatas.FirstUnlocked<TowerTermEntity>() ?? new();

    /// <summary>
    /// A null term gives no towers, because null == true is false. The highest SortOrder comes
    /// first.
    /// </summary>
    public static List<TowerEntity> GetTowersInTerm(TowerTermEntity? term) =>
        [.. MasterDatas.List<TowerEntity>().Where(tower => term?.TowerIds.Contains(tower.id) == true).OrderByDescending(t => t.SortOrder)];

    public static TowerEntity GetTower(int towerId) => MasterDatas.List<TowerEntity>().Get(towerId);

    public static List<TowerDetailEntity> GetTowerDetails(TowerEntity tower) => FloorsOf(tower.id);

    public static TowerDetailEntity GetTowerDetail(int towerId, int floor) =>
        MasterDatas.List<TowerDetailEntity>().Find(row => row.TowerId == towerId && row.Floor == floor) ?? new();

    public static TowerDetailEntity GetNowTowerFloor(int floor) => GetTowerDetail(SelectedTowerId, floor);

    public static TowerDetailEntity GetNowTowerCurrentFloor() => GetNowTowerFloor(CurrentFloor);

    /// <summary>
    /// Max throws on an empty sequence of ints, so DefaultIfEmpty supplies 0 for a tower without
    /// floors.
    /// </summary>
    public static int GetTowerTopFloor(int towerId) => FloorsOf(towerId).Select(row => row.Floor).DefaultIfEmpty().Max();

    public static List<int> GetTowerMapIds() => [.. MasterDatas.List<TowerDetailEntity>().SelectMany(row => row.MapIds).Distinct()];

    /// <summary>Draws one of a floor's open maps, of its hidden stage or of the floor itself.</summary>
    public static MapEntity? GetMapIfEnable(int towerId, int floor, bool isTowerEx)
    {
        var mapIds = GetTowerDetail(towerId, floor).MapIds;
        // A map must be listed for the floor, be of the kind asked for and be unlocked;
        // hidden-stage maps among the ids are passed over when isTowerEx is false.
        return MasterDatas.List<MapEntity>()
            .Where(map => mapIds.Contains(map.MapId) && map.IsTowerBossEx() == isTowerEx && MasterDatas.IsUnlock(map))
            .GetRandom();
    }

    public static bool HasTreasureTowerRewards(TreasureTowerEntity tower) =>
        HasReachedEntryLevel && PlayerDatas.List<PlayerTreasureTowerEntity>().Get(tower.id).HasUnreceivedRewards();

    public static PlayerTreasureSearchEntity GetPlayerTreasureSearch(TreasureSearchType type) =>
        PlayerDatas.List<PlayerTreasureSearchEntity>().Get((int)type);

    /// <summary>Seconds between two treasure searches.</summary>
    public static int GetTreasureSearchInterval(TreasureSearchType type) =>
        (int)MasterDatas.GetParam("treasure_search_interval" + (type > TreasureSearchType.Tower ? $"_{type}" : ""), 1800);

    private static List<TowerDetailEntity> FloorsOf(int towerId) =>
        MasterDatas.List<TowerDetailEntity>().FindAll(row => row.TowerId == towerId);
}
