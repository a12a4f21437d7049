namespace Torvane0.Csv;

/// <summary>The list of a tower's floors. A floor without a map has only its reward's line.</summary>
public static class TowerCsvService
{
    public static string[] GenerateCsvLines(TowerEntity tower) =>
        [tower.Name, .. Enumerable.Range(1, TowerService.GetTowerTopFloor(tower.id)).SelectMany(floor => FloorLines(tower, floor))];

    private static IEnumerable<string> FloorLines(TowerEntity tower, int floor)
    {
        var detail = TowerService.GetTowerDetail(tower.id, floor);
        if (MasterDatas.List<MapEntity>().Find(map => map.MapId == detail.MapIds.FirstOrDefault()) is { } map)
            yield return $"{floor}階 マップ:{map.MapId}.{map.Title}, 登場ヴォルゲ:{MapCsvService.Appearances(map)}";
        yield return $"突破報酬: {Checklist.Reward(detail.RewardType, detail.RewardValue)}";
    }
}
