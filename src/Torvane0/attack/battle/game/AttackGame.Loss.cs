/*
 * Decides what follows when the player's health or the boss timer runs out, and how training leads
 * back to the boss. Death picks the route: the main dungeon opens a result whose closing calls
 * GameOver, an all-out war goes to LoseAllOutWar, and other dungeons go straight to GameOver.
 * GameOver then either leaves the dungeon or starts training on an earlier stage. Training and the
 * later boss challenge both pass through MoveTo, which keeps the saved row and the spawner in
 * step.
 */
namespace Torvane0.Outgame;

// A lost fight, the training that follows it, and the way back to the boss.
partial class AttackGame
    : IAttackBase_HealthDelegate, IAttackBaseResultDelegate, IAttackChallengeToBossDelegate, IAttackBossTimeSliderDelegate
{
    private const double SecondRefillSeconds = 0.1;

    public void Death()
    {
        // An open result, even an inactive one, blocks a second loss. With no wall left above 0 Hp
        // the fight is not lost, so a player who falls together with the last wall is left to the
        // wave clear.
        if (Scene.Find<AttackBaseResult>(includeInactive: true) is not null
            || !Scene.FindAll<AttackEnemyWall_Health>().Exists(wall => wall.Data.Value.Hp > 0))
            return;

        if (Flags.Value.CurrentDungeonId <= MainId)
        {
            AttackBaseResult.Open<AttackGameOver>(PrefabsType.AttackGameOver, this);
            Flags.OnNext(Flags.Value with { CanPlayGame = false });
        }
        else if (AttackBattle.CurrentDungeon.IsAllOutWar())
        {
            LoseAllOutWar();
        }
        else
        {
            GameOver();
        }
    }

    public void BossTimeUp(AttackBossTimeSlider slider) => Death();

    public void GameOver()
    {
        if (AttackDataService.I.PlayerAttack.Value is null)
        {
            Log.Error("PlayerAttackEntity is null");
            return;
        }

        AttackBossCutin.DestroyAll();
        _attackMyCharaHealth.Reset();
        if (Flags.Value.CurrentDungeonId > MainId)
            LeaveDungeon();
        else
            StartTraining(AttackBattle.PlayerDungeon!);

        AttackDataService.I.PlayerAttack.ForceNotify();
        PlayerDatas.SaveAsync([typeof(PlayerAttackEntity), typeof(PlayerAttackDungeonEntity)]).Forget();
    }

    public void AttackResultClosed()
    {
        // A won war is still to be paid: the wave clear does that, and then leaves the dungeon.
        if (!_isShowingWarWin)
            GameOver();
        ShowFailedInterstitial();
    }

    public void AttackResultGachaTapped()
    {
        GameOver();
        // Asked for after GameOver, which in a side dungeon requests the quest list itself; the
        // gacha screen has to be the later request.
        GlobalEventDispatcher.Invoke(DispatchEventType.TransitionTo, OutgameScreenType.Gacha);
        ShowFailedInterstitial();
    }

    public void AttackChallengeToBossClicked(AttackChallengeToBoss attackChallengeToBoss)
    {
        if (AttackBattle.PlayerDungeon is not { } row)
        {
            Log.Error("playerDungeon が見つかりませんでした");
            return;
        }

        if (AttackDataService.GetMaxWave() is not { } maxWave)
        {
            Log.Error($"次のWave: id={row.MaxWaveId} が見つかりませんでした");
            return;
        }

        // This also clears IsTrainingNow, without which OnWaveClearAsync would not count the win
        // as a boss clear.
        MoveTo(row, maxWave, AttackTrainingState.ReadyToRevenge);
        PlayerDatas.SaveAsync<PlayerAttackDungeonEntity>().Forget();
    }

    /// <summary>A lost wave leads back to the stage before. The first has none, and trains on its own waves.</summary>
    internal static AttackWaveEntity? TrainingWaveAfter(int lostWaveId) =>
        AttackDataService.GetBeforeStageWave1(lostWaveId)
        ?? MasterDatas.List<AttackWaveEntity>().FindById(lostWaveId)?.StageWaves().First();

    private void ShowFailedInterstitial() =>
        OfferInterstitial("attack_stage_failed_insti_appear_start_stage_id", "attack_stage_failed_insti_appear_rate");

    private void LeaveDungeon()
    {
        // The damage is the Hp the boss has lost: 1000 at most and 350 left keeps 650. It is taken
        // before ReturnToQuestList sets the dungeon back to the main one.
        if (AttackBattle.CurrentDungeon.IsAllOutWar() && Scene.Find<AttackEnemyWall_Health>()?.Data.Value is { } boss)
            KeepDamage(boss.MaxHp - boss.Hp);
        ReturnToQuestList();
    }

    private void StartTraining(PlayerAttackDungeonEntity row)
    {
        // Reads the lost wave from the row, so it has to come before MoveTo overwrites WaveId.
        if (TrainingWaveAfter(row.WaveId) is not { } back)
        {
            Log.Error($"前のステージが見つかりませんでした stageId={row.WaveId}");
            return;
        }

        // Undoes the stop that Death set when it opened the result.
        Flags.OnNext(Flags.Value with { CanPlayGame = true });
        MoveTo(row, back, AttackTrainingState.TrainingNow);
        // GameOver has already reset the health once. The second reset comes shortly after the new
        // wave is built and covers the changeover.
        After(SecondRefillSeconds, _attackMyCharaHealth.Reset);
    }

    private void MoveTo(PlayerAttackDungeonEntity row, AttackWaveEntity wave, AttackTrainingState state)
    {
        // The row stores just this flag, so ReadyToRevenge is not kept: a reload gives TrainingNow
        // or None. MaxWaveId stays untouched, which is how the boss can be found again after
        // training.
        row.IsTrainingNow = state == AttackTrainingState.TrainingNow;
        row.WaveId = Math.Max(1, wave.id);
        AttackDataService.I.PlayerAttackDungeonData.ForceNotify();
        BuildWave(SpawnerData with { Wave = wave, TrainingState = state });
    }
}
