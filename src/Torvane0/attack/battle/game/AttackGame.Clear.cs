/*
 * Takes a fallen wave from the spawner's call to the next wave or out of the dungeon.
 * OnWaveClearAsync works out level and reward, pays through CompleteLevel, records and saves
 * through Advance, then celebrates and notifies subscribers. The main dungeon ends in BuildWave,
 * while a side dungeon pays on its final wave and ends in LeaveWith. The player's dungeon row is
 * changed in place on the way, so whatever depends on its old state has to be worked out before
 * RecordWave.
 */
namespace Torvane0.Outgame;

// What a cleared wave leads to.
partial class AttackGame : IAttackEnemyWall_SpawnerDelegate
{
    private const double WinDelaySeconds = 1;

    // What every wave changes. They come every few seconds, and writing all tables takes longer than a frame.
    private static readonly Type[] WaveTables =
    [
        typeof(PlayerAttackEntity), typeof(PlayerAttackDungeonEntity), typeof(PlayerAttackMissionEntity),
        typeof(PlayerChallengeDetailEntity), typeof(PlayerIp2DetailEntity),
    ];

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
        // In the main dungeon a missing next wave ends the clear with nothing recorded. A side
        // dungeon goes on, since its last wave can still pay and leave.
        if (nextWave is null)
        {
            Log.Warning($"次のステージが見つかりません stageId={nextWaveId}");
            if (isMain)
                return;
        }

        var isFinal = cleared.IsFinalWave();
        // With no next wave the comparison is null != false, which is true, so health is reset
        // then too, as it is after a boss wave and just before one.
        if (isFinal || nextWave?.IsFinalWave() != false)
            _attackMyCharaHealth.Reset();

        var isBossClear = isFinal && !row.IsTrainingNow;
        // Null unless the final wave of a side dungeon fell and a level matches it. That one null
        // switches off reward, war and payout together.
        var level = isMain || !isFinal ? null : cleared.LevelIn(row.DungeonId);
        var reward = level is null ? null : WinRewardOf(level);
        var war = level is not null && AttackBattle.CurrentDungeon.IsAllOutWar() ? SettleWar(level, reward, defeated) : default;
        if (level is not null)
            CompleteLevel(row, level, reward);
        Advance(row, nextWaveId, maxWaveId, isBossClear, isPaid: level is not null);

        // All is saved by now, for the player may leave at any moment of the celebration.
        if (isBossClear)
            await CelebrateAsync(row, cleared, defeated, war, cancellationToken);
        AttackDataService.I.PlayerAttackDungeonData.ForceNotify();
        if (!isMain)
        {
            if (isFinal)
                LeaveWith(reward);
            return;
        }

        // ReadyToRevenge lasts for one wave. TrainingNow is carried over, so a clear does not end
        // the training.
        var state = thisWave.TrainingState == AttackTrainingState.ReadyToRevenge ? AttackTrainingState.None : thisWave.TrainingState;
        BuildWave(thisWave with { Wave = nextWave, TrainingState = state });
    }

    private static void Advance(PlayerAttackDungeonEntity row, int nextWaveId, int maxWaveId, bool isBossClear, bool isPaid)
    {
        RecordWave(row, nextWaveId, maxWaveId);
        // A reward's type comes from master data and may touch tables outside WaveTables, so a
        // paid clear does not use the short list.
        if (isPaid)
            RewardService.SaveData();
        else
            PlayerDatas.SaveAsync(WaveTables).Forget();
        AttackBattle.PublishMission();
        if (isBossClear)
        {
            AttackPartyService.RefreshPartyInfo();
            MyPowerType.Hp.RefreshValue();
        }
    }

    internal static void RecordWave(PlayerAttackDungeonEntity row, int nextWaveId, int maxWaveId)
    {
        // Ids stay at 1 or above, and the furthest wave never falls: with MaxWaveId 37, a clear
        // that reports 12 leaves 37.
        row.WaveId = Math.Max(1, nextWaveId);
        row.MaxWaveId = Math.Max(1, Math.Max(row.MaxWaveId, maxWaveId));
        if (row.DungeonId <= MainId)
            PlayerDatas.AddChallengeProgress(TaskChallenge.AttackReachStage, row.MaxWaveId, isSet: true);
    }

    /// <summary>Each clear of an all-out war pays the next row, and the last one from then on.</summary>
    internal static AttackDungeonDetailWinRewardEntity? WinRewardOf(AttackDungeonDetailEntity level)
    {
        // The number of past clears is the index. With three rows, 0 clears picks the first, 1 the
        // second and 5 the third. A level without rows gives null.
        var rewards = MasterDatas.List<AttackDungeonDetailWinRewardEntity>().FindAll(reward => reward.dungeon_detail_id == level.id);
        return rewards.Safe(WarRecordOf(level).ClearCountTotal) ?? rewards.LastOrDefault();
    }

    internal static void CompleteLevel(
        PlayerAttackDungeonEntity row, AttackDungeonDetailEntity level, AttackDungeonDetailWinRewardEntity? reward)
    {
        if (reward is not null)
            PlayerDatas.ApplyReward(reward.reward_type_int, AttackBattle.RewardValue(reward.reward_params));
        // The clear counts even without a reward. The best level only rises, so winning level 3
        // after level 5 leaves 5.
        row.TodayClearCount++;
        row.MaxCleardLv = Math.Max(row.MaxCleardLv, level.level);
        PlayerDatas.AddChallengeProgress(TaskChallenge.WinAttackDungeon, level.dungeon_id, row.MaxCleardLv, isSet: true);
        AnaLogType.WinAttackDungeonDetail.LogEvent(level.id);
    }

    private static void LeaveWith(AttackDungeonDetailWinRewardEntity? reward)
    {
        // The reward was already applied in CompleteLevel; this is just the message on the way
        // out.
        if (reward is not null)
            RewardApplyService.Tell(new((RewardType)reward.reward_type_int, AttackBattle.RewardValue(reward.reward_params)));
        ReturnToQuestList();
    }

    private async Task CelebrateAsync(
        PlayerAttackDungeonEntity row, AttackWaveEntity cleared, AttackEnemyWall boss, AttackAllOutWarResultData war, CancellationToken token)
    {
        if (war.IsWin)
        {
            await ShowWarWinAsync(war, boss.Data.Value.BossSkin, token);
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
