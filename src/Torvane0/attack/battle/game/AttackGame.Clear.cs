namespace Torvane0.Outgame;

// What a cleared wave leads to.
partial class AttackGame : IAttackEnemyWall_SpawnerDelegate
{
    private const double WinDelaySeconds = 1;

    public async Task OnWaveClearAsync(AttackEnemyWall_Spawner spawner, AttackEnemyWall defeated, CancellationToken cancellationToken)
    {
        if (!ApplicationExtension.IsEditor && !MasterDatas.IsUnlock("can_attack"))
            return;

        var (nextWaveId, maxWaveId) = AttackDataService.GetTupleNextWaveIdAndMaxWaveId();
        var thisWave = spawner.Data.Value;
        var cleared = thisWave.Wave!;
        if (AttackBattle.PlayerDungeon is not { } row)
        {
            Log.Error("PlayerDungeonEntity is null");
            return;
        }

        var isMain = row.DungeonId <= MainId;
        var nextWave = MasterDatas.List<AttackWaveEntity>().FindById(nextWaveId);
        if (nextWave is null)
        {
            Log.Warning($"次のステージが見つかりません stageId={nextWaveId}");
            if (isMain)
                return;
        }

        var isFinal = cleared.IsFinalWave();
        if (isFinal || nextWave?.IsFinalWave() != false)
            _attackMyCharaHealth.Reset();

        var isBossClear = isFinal && !row.IsTrainingNow;
        if (isBossClear)
            await CelebrateAsync(row, cleared, defeated, cancellationToken);
        if (!isMain && isFinal && cleared.LevelIn(row.DungeonId) is { } level)
            GrantWinReward(row, level);

        Advance(row, nextWaveId, maxWaveId, isBossClear);
        if (!isMain)
            return;

        var state = thisWave.TrainingState == AttackTrainingState.ReadyToRevenge ? AttackTrainingState.None : thisWave.TrainingState;
        BuildWave(thisWave with { Wave = nextWave, TrainingState = state });
    }

    private static void Advance(PlayerAttackDungeonEntity row, int nextWaveId, int maxWaveId, bool isBossClear)
    {
        row.WaveId = Math.Max(1, nextWaveId);
        row.MaxWaveId = Math.Max(1, Math.Max(row.MaxWaveId, maxWaveId));
        PlayerDatas.SaveAsync([typeof(PlayerAttackDungeonEntity), typeof(PlayerAttackEntity), typeof(PlayerAttackMissionEntity)]).Forget();
        AttackDataService.I.PlayerAttackDungeonData.ForceNotify();
        if (isBossClear)
        {
            AttackPartyService.RefreshPartyInfo();
            MyPowerType.Hp.RefreshValue();
        }

        if (AttackDataService.GetCurrentWave() is not { dungeon_id: <= MainId } wave)
            return;

        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackReachStage, wave.id, isSet: true);
        AttackBattle.PublishMission();
    }

    /// <summary>Each clear of an all-out war pays the next row, and the last one from then on.</summary>
    private static AttackDungeonDetailWinRewardEntity? WinRewardOf(AttackDungeonDetailEntity level)
    {
        var rewards = MasterDatas.List<AttackDungeonDetailWinRewardEntity>().FindAll(reward => reward.dungeon_detail_id == level.id);
        return rewards.Safe(WarRecordOf(level).ClearCountTotal) ?? rewards.LastOrDefault();
    }

    private static void GrantWinReward(PlayerAttackDungeonEntity row, AttackDungeonDetailEntity level)
    {
        var complete = () => Complete(row, level);
        if (WinRewardOf(level) is not { } reward)
        {
            complete();
            return;
        }

        var amount = AttackBattle.RewardValue(reward.reward_params);
        GlobalEventDispatcher.Invoke(DispatchEventType.ApplyRewardsAndShowResultIfEnable, reward.reward_type_int, amount, complete);
    }

    private static void Complete(PlayerAttackDungeonEntity row, AttackDungeonDetailEntity level)
    {
        // A skin reports that it was granted twice; by the second time the dungeon has been left.
        if (Flags.Value.CurrentDungeonId != row.DungeonId)
            return;

        if (AttackBattle.CurrentDungeon.IsAllOutWar())
        {
            var record = PlayerDatas.GetOrAdd<PlayerAttackAllOutWarDetailEntity>(level.id);
            record.ClearCountTotal++;
            record.CurrentTurnChallengeCount = 0;
            record.DamageString = "0";
        }

        CountAttempt(row);
        row.MaxCleardLv = Math.Max(row.MaxCleardLv, level.level);
        PlayerDatas.AddChallengeProgress(TaskChallenge.WinAttackDungeon, level.dungeon_id, row.MaxCleardLv, isSet: true);

        // The reward and the clear that earned it go in one commit.
        RewardService.SaveData();
        AnaLogType.WinAttackDungeonDetail.LogEvent(level.id);
        ReturnToQuestList();
        AttackBattle.PublishMission();
    }

    private static void CountAttempt(PlayerAttackDungeonEntity row)
    {
        row.TodayClearCount++;
        row.LastClearedAt = (long)MWUtil.Time.GetNow();
    }

    private async Task CelebrateAsync(
        PlayerAttackDungeonEntity row, AttackWaveEntity cleared, AttackEnemyWall boss, CancellationToken token)
    {
        if (AttackBattle.CurrentDungeon.IsAllOutWar())
        {
            await WinAllOutWarAsync(cleared, boss.Data.Value.BossSkin, token);
            return;
        }

        await Wait.Seconds(WinDelaySeconds, token);
        await AttackWin.ShowAsync(token);
        if (row.DungeonId > MainId)
            return;

        AnaLogType.ClearAttackWave.LogEventOnce(cleared.id);
        OfferInterstitial("attack_stage_clear_insti_appear_start_stage_id", "attack_stage_clear_insti_appear_rate");
    }
}
