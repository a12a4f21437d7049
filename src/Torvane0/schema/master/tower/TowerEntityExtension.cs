namespace Torvane0.Database;

/// <summary>The player's standing in a tower.</summary>
public static class TowerEntityExtension
{
    /// <summary>Whether the top floor has been cleared in the current term.</summary>
    public static bool IsCleard(this TowerEntity tower)
    {
        var floors = MasterDatas.List<TowerDetailEntity>().FindAll(floor => floor.TowerId == tower.id);
        return floors.Count > 0
            && TowerService.GetCleardTowerFloor(TowerService.GetCurrentTerm().id, tower) >= floors.Max(floor => floor.Floor);
    }
}
