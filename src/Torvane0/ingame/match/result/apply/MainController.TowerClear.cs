/*
 * Records a won tower floor and sets its coins. ShowResultWinAsync calls ClearTowerFloor before
 * SettleAsync, so that the payment finds the final coins. The method for each kind of tower first
 * judges from the old progress whether the reward could still be fetched, and only then marks the
 * floor cleared. If it could not, the reward is marked received and goes into the result's
 * LateFloor. PayLateFloor pays such a reward and leaves its announcement in TellOfLateFloor.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    /// <summary>By when a player who has just won can be back at the tower, to fetch or to spend something there.</summary>
    private static DateTime BackAtTower => MWUtil.Time.GetDateTime(MWUtil.Time.GetRunningNow()).AddMinutes(1);

    private static void ClearTowerFloor(CopiedBattleResultEntity result)
    {
        // The kinds are tried in this order; whatever is neither treasure nor daily, TowerEx
        // included, is recorded as a plain floor.
        if (TowerService.TowerType == TowerType.Treasure)
            RecordTreasureTowerClear(result);
        else if (TowerService.IsNowDaily())
            RecordDailyTowerClear(result);
        else
            RecordFloorClear(result);

        var map = TowerService.GetMapIfEnable(
            TowerService.SelectedTowerId, TowerService.CurrentFloor, ThisMatch.MapType == OfflineMapType.TowerEx);
        // A limit of 120 with 95.8 seconds past leaves 120 - 95 = 25. An overrun or a missing map
        // leaves 0.
        result.TowerRemainTime = Math.Max(0, (int)(map?.TimeLimit ?? 0) - (int)IngameService.PastTime);
        // Replaces the coins the result came with. The remaining time has to be set first, since
        // the bonus is worked out from the result.
        result.Coin = TowerService.GetNowTowerCurrentFloor().SuccessBonus + result.CoinByTowerRemainTime();
    }

    /// <summary>Pays with the win what nobody can fetch any more, because the floor's term ends before the player is back.</summary>
    private static void PayLateFloor(CopiedBattleResultEntity result, RewardType type, int value)
    {
        var reward = new ApplyRewardParams(type, value) { Title = "突破報酬" };
        // Tickets go to a term that still runs when the player is back, or they could not be
        // spent.
        if (type == RewardType.TowerTicket && MasterDatas.List<TowerTermEntity>().Find(term => term.EndDateTime > BackAtTower) is { } month)
        {
            PlayerDatas.GetOrAdd<PlayerTowerTermEntity>(month.id).Ticket += value;
            // The tickets are already booked, so this only tells of them, whereas PayAhead below
            // pays and returns the telling.
            result.TellOfLateFloor = () => RewardApplyService.Tell(reward);
        }
        else
        {
            result.TellOfLateFloor = RewardApplyService.PayAhead(reward);
        }
    }

    private static void RecordTreasureTowerClear(CopiedBattleResultEntity result)
    {
        if (MasterDatas.FirstUnlocked<TreasureTowerEntity>() is not { } tower)
            return;

        var (index, now) = (TowerService.TreasureTowerMapIndex, (long)MWUtil.Time.GetNow());
        var progress = PlayerDatas.GetOrAdd<PlayerTreasureTowerEntity>(tower.id);
        // Has to be judged before the new stamp is set, which would make every clear look like a
        // repeated one.
        var isLate = !MWUtil.Time.IsToday15H(progress.GetCleardAt(index)) && BackAtTower > MWUtil.Time.GetNext15H();
        progress.SetCleardAt(index, now);
        if (isLate)
        {
            progress.SetReceivedAt(index, now);
            // The map's index picks the reward, and only the first number of its parameters is
            // used, or 0 if there is none.
            var reward = MasterDatas.List<TreasureTowerRewardEntity>().Get(tower.reward_ids.IntArray().Safe(index));
            result.LateFloor = ((RewardType)reward.item_type, reward.item_params.IntArray().FirstOrDefault());
        }

        AnaLogType.Treasure_Tower_Clear.LogEvent($"{tower.id}-{index}");
    }

    private static void RecordDailyTowerClear(CopiedBattleResultEntity result)
    {
        var (daily, now) = (TowerService.GetCurrentPlayerTowerDaily(), MWUtil.Time.GetNowDateTime());
        // If the player can be back at 00:00:30 tomorrow, a first clear of the day is late; if at
        // 23:59, it can still be fetched.
        var isLate = !MWUtil.Time.IsToday(daily.LastCleardAt) && BackAtTower > now.Date.AddDays(1);
        daily.LastCleardAt = now.ToUnixTime();
        if (isLate)
        {
            daily.LastReceivedAt = now.ToUnixTime();
            result.LateFloor = (RewardType.TowerDailyPiece, (int)MasterDatas.GetParam("tower_daily_reward_piece_volume", 5));
        }
    }

    private static void RecordFloorClear(CopiedBattleResultEntity result)
    {
        var (towerId, floor) = (TowerService.SelectedTowerId, TowerService.CurrentFloor);
        // Read before IsCleard is set below, so that this win does not count in its own check.
        result.IsAbleToChallengeTowerExBoss =
            TowerService.GetCleardTowerFloor(TowerService.GetCurrentTerm().id, TowerService.SelectedTower) >= floor;

        var progress = TowerService.GetCurrentTermPlayerTowerDetail(towerId, floor);
        // A floor cleared earlier in the term is not late, so its reward is not paid again.
        var isLate = !progress.IsCleard && BackAtTower > TowerService.GetCurrentTerm().EndDateTime;
        progress.IsCleard = true;
        if (isLate)
        {
            progress.IsReceived = true;
            result.LateFloor = (TowerService.GetNowTowerCurrentFloor().RewardType, TowerService.GetNowTowerCurrentFloor().RewardValue);
        }

        // Floor 7 is logged as "7" in tower 1 and as "3-7" in tower 3.
        AnaLogType.ClearTowerFloor.LogEvent(towerId <= 1 ? $"{floor}" : $"{towerId}-{floor}");
    }
}
