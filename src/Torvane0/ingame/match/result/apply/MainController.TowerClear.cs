namespace Torvane0.Ingame;

partial class MainController
{
    private static void ClearTowerFloor(CopiedBattleResultEntity result)
    {
        if (TowerService.TowerType == TowerType.Treasure)
            RecordTreasureTowerClear();
        else if (TowerService.IsNowDaily())
            RecordDailyTowerClear();
        else
            RecordFloorClear(result);

        var map = TowerService.GetMapIfEnable(
            TowerService.SelectedTowerId, TowerService.CurrentFloor, ThisMatch.MapType == OfflineMapType.TowerEx);
        result.TowerRemainTime = TowerService.IsQuizTower ? 0 : Math.Max(0, (int)(map?.TimeLimit ?? 0) - (int)IngameService.PastTime);
        result.Coin = TowerService.GetNowTowerCurrentFloor().SuccessBonus + result.CoinByTowerRemainTime();
    }

    private static void RecordTreasureTowerClear()
    {
        if (MasterDatas.FirstUnlocked<TreasureTowerEntity>() is not { } tower)
            return;

        var index = TowerService.TreasureTowerMapIndex;
        PlayerDatas.GetOrAdd<PlayerTreasureTowerEntity>(tower.id).SetCleardAt(index, (long)MWUtil.Time.GetNow());
        PlayerDatas.SaveAsync<PlayerTreasureTowerEntity>().Forget();
        AnaLogType.Treasure_Tower_Clear.LogEvent($"{tower.id}-{index}");
    }

    private static void RecordDailyTowerClear()
    {
        var daily = TowerService.GetCurrentPlayerTowerDaily();
        daily.LastCleardAt = (long)MWUtil.Time.GetNow();
        PlayerDatas.AddIfEnable(daily);
        PlayerDatas.SaveAsync<PlayerTowerDailyEntity>().Forget();
    }

    private static void RecordFloorClear(CopiedBattleResultEntity result)
    {
        var (towerId, floor) = (TowerService.SelectedTowerId, TowerService.CurrentFloor);
        result.IsAbleToChallengeTowerExBoss =
            TowerService.GetCleardTowerFloor(TowerService.GetCurrentTerm().id, TowerService.SelectedTower) >= floor;

        var progress = TowerService.GetCurrentTermPlayerTowerDetail(towerId, floor);
        progress.IsCleard = true;
        PlayerDatas.AddIfEnable(progress);
        PlayerDatas.SaveAsync<PlayerTowerDetailEntity>().Forget();
        AnaLogType.ClearTowerFloor.LogEvent(towerId <= 1 ? $"{floor}" : $"{towerId}-{floor}");
    }
}
