/*
 * Sets up the battle and holds the steps that the win and loss halves share. OnStart finds the
 * sibling components and makes this class their delegate, then InitAsync waits for the player's
 * rows and fires the reload event that builds the first wave. Later waves arrive through BuildWave
 * as well, which clears held state before it publishes to the spawner. ReturnToQuestList and
 * OfferInterstitial serve both outcomes.
 */
namespace Torvane0.Outgame;

/// <summary>The referee of the idle battle: which wave is built, and what a win or a loss leads to.</summary>
public sealed partial class AttackGame : Component
{
    private const int MainId = AttackDungeonEntity.MainId;

    private AttackMyChara _attackMyChara = null!;
    private AttackMyChara_Health _attackMyCharaHealth = null!;
    private AttackEnemyWall_Spawner _enemyWallSpawner = null!;

    private static ReactiveProperty<AttackFlagData> Flags => AttackBattle.Flags;
    private AttackEnemyWall_SpawnerData SpawnerData => _enemyWallSpawner.Data.Value;

    public async Task InitAsync(CancellationToken cancellationToken)
    {
        // ReloadSpawner uses the dungeon row without a null check, so the handler is registered
        // after this wait.
        await Wait.Until(
            () => AttackDataService.I.PlayerAttack.Value is not null && AttackBattle.PlayerDungeon is not null, cancellationToken);
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.ReloadAttackSpawner, _ => ReloadSpawner());
        // The first wave is built by the handler registered just above, so the two lines cannot
        // change places.
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadAttackSpawner);
        _attackMyChara.NearEnemyWall.Subscribe(RefreshedNearEnemyWall).AddTo(this);
    }

    protected override void OnStart()
    {
        _attackMyChara = GetComponent<AttackMyChara>()!;
        _attackMyCharaHealth = GetComponent<AttackMyChara_Health>()!;
        _enemyWallSpawner = GetComponent<AttackEnemyWall_Spawner>()!;
        // Delegates are set before InitAsync can build a wave, so no clear or death goes unheard.
        _attackMyCharaHealth.Delegate = this;
        _enemyWallSpawner.Delegate = this;
        MasterDatas.OnMasterInited(this, () => InitAsync(Lifetime).Forget());
    }

    private static AttackTrainingState TrainingStateOf(PlayerAttackDungeonEntity row) =>
        row.IsTrainingNow ? AttackTrainingState.TrainingNow : AttackTrainingState.None;

    private static void ReturnToQuestList()
    {
        // Set before the events, so their handlers already find the main dungeon.
        Flags.Value = Flags.Value with { CurrentDungeonId = MainId };
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        GlobalEventDispatcher.Invoke(DispatchEventType.TransitionTo, OutgameScreenType.AttackQuestList);
    }

    private void RefreshedNearEnemyWall(AttackEnemyWall? enemyWall) => ShowAllOutWarCutinIfNeed(enemyWall);

    private void ReloadSpawner()
    {
        var row = AttackBattle.PlayerDungeon!;
        var dungeon = MasterDatas.List<AttackDungeonEntity>().Get(row.DungeonId);
        var wave = AttackDataService.GetCurrentWave();
        // Damage carries over just for an all-out war whose wave has a level; otherwise the boss
        // starts with 0 damage.
        var damage = dungeon.IsAllOutWar() && wave?.LevelIn(dungeon.id) is { } level ? WarRecordOf(level).DamageString : null;
        BuildWave(new(dungeon, wave, TrainingStateOf(row), string.IsNullOrEmpty(damage) ? 0 : damage.ToBigInteger()));
    }

    // The old walls and cut-ins go, so nothing may stay held by them.
    private void BuildWave(AttackEnemyWall_SpawnerData data)
    {
        _attackMyChara.NearEnemyWall.Value = null;
        Flags.Value = Flags.Value with { CanStopBlues = false };
        _enemyWallSpawner.Data.OnNext(data);
    }

    /// <summary>By lot, once the main dungeon has got far enough, and never over another advert.</summary>
    private void OfferInterstitial(string startWaveKey, string rateKey)
    {
        // Progress is read from the main dungeon even when the fight was in another one.
        var reached = PlayerDatas.List<PlayerAttackDungeonEntity>().Get(MainId).MaxWaveId;
        if (AdService.IsMuted
            || MasterDatas.GetParam(startWaveKey, 20) >= reached
            || MasterDatas.GetParam(rateKey, 50) <= Rng.Range(0, 100))
            return;

        AdService.StateReadyToShowInterstitial = StateReadyToShowInterstitial.Ready;
        DummyInterstitialAd.ShowInterstitialIfEnableAsync(Lifetime).Forget();
    }
}
