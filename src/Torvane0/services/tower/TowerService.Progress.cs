namespace Torvane0.Database.Service;

partial class TowerService
{
    private const int LegacyTermId = 9999;
    private const int LegacyTowerId = 1;

    public static bool IsSkipTutorial =>
        GetSkipableFloor(GetCurrentTerm().id, SelectedTower) < 1 || PlayerDatas.PlayerEntity.HasShownSkipTutorial;

    /// <summary>A missing row is added at once, and written with the table's next save.</summary>
    public static PlayerTowerDetailEntity GetPlayerTowerDetail(int termId, int towerId, int floor)
    {
        var rows = PlayerDatas.List<PlayerTowerDetailEntity>();
        var found = rows.Find(row => row.TermId == termId && row.TowerId == towerId && row.Floor == floor);
        if (found == null)
            rows.Add(found = new(termId, towerId, floor));
        return found;
    }

    public static PlayerTowerDetailEntity GetCurrentTermPlayerTowerDetail(int towerId, int floor) =>
        GetPlayerTowerDetail(GetCurrentTerm().id, towerId, floor);

    public static PlayerTowerDetailEntity GetPlayerNowTowerFloor(int floor) => GetCurrentTermPlayerTowerDetail(SelectedTowerId, floor);

    /// <summary>The highest floor cleared in a term, or in any term for an id below 1.</summary>
    public static int GetCleardTowerFloor(int termId, TowerEntity? tower) => HighestCleared(tower, term => termId < 1 || term == termId);

    /// <summary>The highest floor cleared in any other term.</summary>
    public static int GetSkipableFloor(int termId, TowerEntity? tower) => HighestCleared(tower, term => term != termId);

    public static TowerCellStateType GetFloorState(int termId, TowerEntity? tower, int floor) =>
        (floor - GetCleardTowerFloor(termId, tower)) switch
        {
            > 1 => TowerCellStateType.Locked,
            1 => TowerCellStateType.Open,
            _ => TowerCellStateType.Cleard,
        };

    public static StateRewardThumb GetRewardThumbState(
        int termId, TowerCellStateType towerCellState, TowerEntity? tower, TowerDetailEntity detail)
    {
        if (tower == null || towerCellState == TowerCellStateType.Locked || GetCleardTowerFloor(termId, tower) < detail.Floor)
            return StateRewardThumb.Locked;

        var row = GetPlayerTowerDetail(termId, tower.id, detail.Floor);
        return row.IsReceived ? StateRewardThumb.Received : StateRewardThumb.ReadyToReceive;
    }

    public static void ClearToFloor(TowerEntity tower, int floor) => ClearToFloor(GetCurrentTerm().id, tower, floor);

    /// <summary>Makes exactly the floors up to this one cleared. The caller saves.</summary>
    public static void ClearToFloor(int termId, TowerEntity tower, int floor)
    {
        foreach (var detail in GetTowerDetails(tower))
            GetPlayerTowerDetail(termId, tower.id, detail.Floor).IsCleard = floor >= detail.Floor;
    }

    /// <summary>Floors cleared before towers had terms count as cleared in a term of their own, so they can be skipped.</summary>
    public static void ConvertCanSkipsFromOldData()
    {
        if (PlayerDatas.PlayerEntity.MaxCleardTowerFloor < 1)
            return;

        ClearToFloor(LegacyTermId, GetTower(LegacyTowerId), PlayerDatas.PlayerEntity.MaxCleardTowerFloor);
        PlayerDatas.SaveAllDataAsync().Forget();
    }

    private static int HighestCleared(TowerEntity? tower, Func<int, bool> isCountedTerm) => PlayerDatas.List<PlayerTowerDetailEntity>()
        .Where(row => row.IsCleard && row.TowerId == tower?.id && isCountedTerm(row.TermId))
        .Select(row => row.Floor)
        .DefaultIfEmpty()
        .Max();
}
