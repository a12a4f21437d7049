/*
 * Plays whole battles through the real battle screen and checks what reaches the player's rows.
 * Start prepares flags and the dungeon row, then puts the field on a canvas; a test then fells a
 * wall or the party with Fell and lets frames run. Several tests destroy the battle's root right
 * after the blow, and Reload then shows what had been saved by that moment. The properties at the
 * top look up the current scene objects and rows anew at each use, so they follow a restarted
 * battle.
 */
using GIE;

namespace Torvane0.Tests;

public sealed class AttackBattleTests : UiGameTest
{
    private const int SeasonWar = 5;
    private const int SeasonWarLevel = 501;

    public AttackBattleTests()
    {
        UseShippedMasters();
        GameInitializer.InitDispatchEvents();
        // Leaving a battle is announced as an event; this handler answers it by removing the
        // battle's tree, which the war test waits for after closing the result.
        GlobalEventDispatcher.Register(DispatchEventType.TransitionTo, _ => Scene.Find<AttackBattleField>()!.Node.Root.Destroy());
    }

    private static PlayerAttackEntity Attack => AttackDataService.I.PlayerAttack.Value!;
    private static PlayerAttackDungeonEntity Dungeon => AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity!;
    private static AttackMyChara_Health Party => Scene.Find<AttackMyChara_Health>()!;
    private static AttackEnemyWall Wall => Scene.Find<AttackEnemyWall>()!;
    /// <summary>
    /// The war's detail row is keyed by its level, 501, and not by the dungeon id 5.
    /// </summary>
    private static PlayerAttackAllOutWarDetailEntity War => PlayerDatas.List<PlayerAttackAllOutWarDetailEntity>().Get(SeasonWarLevel);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWallPaysEveryCoinEvenIfTheBattleEndsWhileTheyFly(bool leaves)
    {
        MasterDatas.List<AttackWaveEntity>().Get(1).coin = "25";
        Start();
        Fell(Wall.Health);
        // No coin has been credited when the blow returns, so destroying the field at this point
        // leaves the whole 25 still to be paid.
        Assert.Equal(0, Attack.Coin);

        if (leaves)
            Scene.Find<AttackBattleField>()!.Node.Root.Destroy();
        GameLoop.Step(60);
        Assert.Equal(25, Attack.Coin);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(15, 6)]
    public void ABossThatOutlastsItsTimeSendsThePartyToTrainAndThenBack(int bossWave, int trainingWave)
    {
        // The party takes no damage here, so the defeat has to come from the clock.
        DebugService.Attack.BlockMyDamage = DebugService.Attack.CanTimeUpSpeedy = true;
        Start(wave: bossWave);
        RunUntil(() => Texts.Contains("敗北…"));
        Settle();
        Tap("閉じる");
        Assert.Equal((true, trainingWave), (Dungeon.IsTrainingNow, Dungeon.WaveId));

        // Training moves on by itself; once a wave is passed the party must be back at full
        // health.
        RunUntil(() => Dungeon.WaveId > trainingWave);
        Assert.Equal(Party.Data.Value.MaxHp, Party.Data.Value.Hp);

        // The label uses whole division: boss wave 15 gives 15 / 5 = 3, so the button reads "1-3".
        Tap($"1-{bossWave / 5} 再挑戦");
        GameLoop.Step(60);
        Assert.Equal((false, bossWave, true), (Dungeon.IsTrainingNow, Dungeon.WaveId, Wall.Data.Value.IsBoss));
        Assert.Contains("残り時間:30.0", Texts);
    }

    [Fact]
    public void AStaminaBonusThatRunsOutDoesNotKill()
    {
        var bonus = PlayerDatas.GetOrAdd<PlayerAttackVideoRewardEntity>((int)RewardType.AttackTimeBonus_Stamina);
        bonus.LastAppliedAt = (long)MWUtil.Time.GetNow();
        Start();
        // Leaves the party 10 hit points while the bonus still counts in its maximum.
        Party.TakeDamage(Party.Data.Value.MaxHp - 10);

        // A zero stamp puts the start of the bonus far in the past. After the refresh the hit
        // points stop at 1 instead of falling to zero.
        bonus.LastAppliedAt = 0;
        MyPowerType.Hp.RefreshValue();
        Assert.Equal(1, Party.Data.Value.Hp);
    }

    [Fact]
    public void WarDamageIsSavedWithItsRewardsAndTheNextAttemptStartsFromIt()
    {
        StartWar();
        var boss = Wall.Health;
        boss.TakeDamage(boss.Data.Value.MaxHp * 6 / 10);
        // Taken before the party falls, because this is the value the next attempt must open with
        // after the reload.
        var left = boss.Data.Value.Hp;
        Fell(Party);
        RunUntil(() => Texts.Contains("ダメージ報酬"));
        Scene.Find<AttackBattleField>()!.Node.Root.Destroy();
        Settle();
        Reload();

        Start(SeasonWar, 5001);
        Assert.Equal(left, Wall.Health.Data.Value.Hp);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWonWarIsPaidOnceHoweverItsResultIsLeft(bool closes)
    {
        StartWar();
        var gems = Attack.Gem;
        // When closes is false no frame is stepped between this blow and the reload, so the win
        // has to be recorded within the blow itself. When it is true, going through the result
        // popups must not pay a second time.
        Fell(Wall.Health);
        if (closes)
        {
            RunUntil(() => Texts.Contains("ダメージ報酬"));
            Settle();
            Tap("OK");
            Settle();
            Tap("閉じる");
            RunUntil(() => Scene.Find<AttackBattleField>() is null);
        }

        Reload();
        // The clear count of 1 and the single sum of 1150 gems show one payment; the stored damage
        // is back at "0", so the next war starts afresh.
        Assert.Equal((1, "0", gems + 1000 + 50 + 100), (War.ClearCountTotal, War.DamageString, PlayerDatas.GetOne<PlayerAttackEntity>().Gem));
    }

    [Fact]
    public void AFelledBossAdvancesTheStageThoughThePlayerLeavesBeforeTheCheer()
    {
        Start(wave: 5);
        Fell(Wall.Health);
        // The field goes before any frame passes, so neither the stage advance nor the mission
        // progress may depend on the victory scene.
        Scene.Find<AttackBattleField>()!.Node.Root.Destroy();
        Reload();
        Assert.Equal(6, PlayerDatas.List<PlayerAttackDungeonEntity>().Get(AttackDungeonEntity.MainId).WaveId);
        Assert.Contains(PlayerDatas.List<PlayerChallengeDetailEntity>(), mission => mission.Progress > 0);
    }

    [Fact]
    public void ABossThatFallsDuringAVideoBringsNoAdvert()
    {
        // Start stage 0 and rate 100 take away the limits of stage and chance, leaving the video
        // as the reason for no advert.
        SetParam("attack_stage_clear_insti_appear_start_stage_id", 0);
        SetParam("attack_stage_clear_insti_appear_rate", 100);
        Start(wave: 5);
        AdService.Mute();
        Fell(Wall.Health);
        Run(Wait.Seconds(8));
        // The evidence is indirect: the mute set before the boss fell is still in force 8 seconds
        // later.
        Assert.True(AdService.IsMuted);
    }

    [Theory]
    [InlineData(1, 1520)]
    [InlineData(3, 1380)]
    [InlineData(12, 1290)]
    public void LaterAttemptsScoreLess(int attempt, int points) =>
        Assert.Equal(points, AttackGame.CalcScore(1000, attempt, remainSeconds: 12.7f, gatherRate: 30).SumPoint());

    [Theory]
    [InlineData(GetItemEffectType.Explostion_First)]
    [InlineData(GetItemEffectType.JumpAway_First)]
    [InlineData(GetItemEffectType.FlyAway)]
    public void OnlyFreeItemsFlyAndEachLandsOnItsTarget(GetItemEffectType motion)
    {
        var target = new Node { LocalPosition = new(300, 900, 0) };
        // Four items are cached while ten are asked for below. The expected "....!" is one dot for
        // each of the four landings, then a single mark for the end; the request is cut to what is
        // free and does not wait for more.
        var kind = new Item { mItemTemplate = Node.Create(new GetItem("Check")), mItemToWhere = target, mCacheNumber = 4 };
        new Node().AddComponent(new GetItemEffect { mGetItem = [kind] });
        GameLoop.Step(1);

        var arrivals = "";
        Run(GetItemEffect.GetItemAsync(kind, 10, default, null, motion, () => arrivals += ".", () => arrivals += "!", default));
        Assert.Equal("....!", arrivals);
        Assert.All(kind.mItems, item => Assert.True(!item.mIsInUse && Vector3.Distance(item.Node.Position, target.Position) < 0.1f));
    }

    /// <summary>
    /// Opens a battle at the given wave. Both the current and the highest wave are set, and the
    /// rows must be ready before the field is created because it starts from them.
    /// </summary>
    private static void Start(int dungeonId = AttackDungeonEntity.MainId, int wave = 1)
    {
        AttackFlagService.I.Data.Value =
            AttackFlagService.I.Data.Value with { IsNow = true, CanPlayGame = true, CurrentDungeonId = dungeonId };
        var row = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(dungeonId);
        row.WaveId = row.MaxWaveId = wave;
        // Reading the instance brings the service into being, so that it exists when the reload
        // event is raised on the next line.
        _ = AttackDataService.I;
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
        Canvas.Create("Screen", DrawSpace.Camera, 0, Node.Create<AttackBattleField>(), Node.Create<AttackAllOutWarUIMask>());
        Settle();
    }

    private static void StartWar()
    {
        Start(SeasonWar, 5001);
        // Waits for the war to be under way, which shows in the wall's first loss of health.
        RunUntil(() => Wall.Health.Data.Value.Hp < Wall.Health.Data.Value.MaxHp);
    }

    /// <summary>
    /// The amount is 0 because the damage type decides the blow: it takes the full health.
    /// </summary>
    private static void Fell(AttackBase_Health health) => health.TakeDamage(0, AttackControlDamageTypeForDebug.Percent100);

    private static void RunUntil(Func<bool> condition) => Run(Wait.Until(condition));
}
