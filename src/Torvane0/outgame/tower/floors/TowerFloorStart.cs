/*
 * Prepares the shared state that a tower floor is played from. SetUpPlay resets the retry count,
 * stores the floor and map, and sets the modes in IngameService, while LogStart records the
 * attempt. LogStart reads TowerService as it stands, so the tower has to be selected before it is
 * called.
 */
namespace Torvane0.Outgame;

/// <summary>What every kind of tower does before a floor's scene loads.</summary>
public static class TowerFloorStart
{
    public static void SetUpPlay(this TowerDetailEntity floor, MapEntity map)
    {
        (TowerService.RetryCount, TowerService.CurrentFloor, TowerService.CachedMapId) = (0, floor.Floor, map.MapId);
        IngameService.CurOfflineMapType = map.IsTowerBossEx() ? OfflineMapType.TowerEx : OfflineMapType.TowerNormal;
        IngameService.SetMapId(0);
        IngameService.SetGameMode(VorgelGameMode.Vs100);
        QuizService.Data.Value = new();
    }

    public static void LogStart(this TowerDetailEntity floor)
    {
        // Floor 12 of tower 1 is logged as "12", and floor 12 of tower 3 as "3-12".
        AnaLogType.GoTowerFloor.LogEvent(floor.TowerId < 2 ? $"{floor.Floor}" : $"{floor.TowerId}-{floor.Floor}");
        if (TowerService.TowerType != TowerType.Treasure)
            return;

        // With no treasure tower unlocked, the id is logged as 0.
        var treasureTowerId = MasterDatas.FirstUnlocked<TreasureTowerEntity>()?.id ?? 0;
        AnaLogType.Treasure_Tower_Challenge.LogEvent($"{treasureTowerId}-{TowerService.TreasureTowerMapIndex}");
    }
}
