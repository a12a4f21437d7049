/*
 * Works out a daily visit to the attack mode by arithmetic on a simulated clock. VisitAttack takes
 * the idle reward, recruits, buys levels and enters the dungeons, then alternates between fighting
 * waves and buying levels until the time is up or the last wave is beaten. FightWave and Wins both
 * go through Beats, which takes a wave wall by wall, and Fells, which trades blows with one wall.
 * They share _seconds, _hp and _dealt, so the order of the calls matters.
 */
using System.Numerics;

namespace Torvane0.Playtest;

// Fifteen minutes of the attack mode a day. The only video watched doubles the idle reward. Walls, blows and prizes are the battle's own;
// walking and cheering take the time that they take there.
partial class LonePlayer
{
    private const double VisitSeconds = 15 * 60;
    private const double WalkToWaveSeconds = 1.2, WalkToWallSeconds = 0.8, CheerSeconds = 3;
    private const int LevelsBeforeRevenge = 5;

    /// <summary>
    /// Simulated time since the visit began. Dungeons and waves draw on the same 15 minutes.
    /// </summary>
    private double _seconds;
    /// <summary>
    /// _hp carries over from wall to wall and wave to wave until something refills it. _dealt
    /// belongs to the latest wall alone, and Wins reads it after a lost war.
    /// </summary>
    private BigInteger _hp, _dealt;
    private int _levelsSinceLoss;

    public int Wave => Main.MaxWaveId;

    /// <summary>
    /// Standing at the final stage is not enough; the highest wave must have moved past it.
    /// </summary>
    public bool HasBeatenLastWave => Wave > MasterDatas.GetParam("attack_final_stage_id");

    private static PlayerAttackDungeonEntity Main => PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(AttackDungeonEntity.MainId);
    private static PlayerAttackEntity Camp => AttackDataService.I.PlayerAttack.Value!;

    private void VisitAttack()
    {
        var arrival = WallClock.Now;
        var flags = AttackFlagService.I.Data;
        flags.Value = flags.Value with { IsNow = true };
        _seconds = 0;
        _run.Await(SkinService.RefreshSkinCountsAsync());
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackLogin, 1);
        TakeIdleReward();
        Recruit();
        BuyLevels();
        // Wins overwrites _hp and the current dungeon changes in here, so the main battle's state
        // is set up only afterwards.
        EnterDungeons();

        (Main.IsTrainingNow, Main.WaveId, _hp) = (false, Main.MaxWaveId, MyPowerType.Hp.GetTotalValue());
        while (_seconds < VisitSeconds && !HasBeatenLastWave)
        {
            // Moves the game's clock along with the simulated one: 90 seconds into the visit it
            // stands at arrival plus 90 seconds.
            WallClock.Set(arrival.AddSeconds(_seconds), WallClock.Zone);
            FightWave();
            BuyLevels();
        }

        CollectAttackMissions();
        flags.Value = flags.Value with { IsNow = false };
    }

    private static void TakeIdleReward()
    {
        var now = (long)MWUtil.Time.GetNow();
        // The first visit has no earlier time to reckon from, so it only starts the count and pays
        // nothing.
        if (Camp.LastIdleRewardGotAt < 1)
        {
            (Camp.LastIdleRewardGotAt, Camp.LastMainTutorialShownAt) = (now, now);
            return;
        }

        var reward = AttackHome.CalcIdleReward((int)(now - Camp.LastIdleRewardGotAt));
        PlayerDatas.ApplyReward((int)RewardType.AttackCoin, reward.Coin * PopupAttackIdleReward.VideoRate);
        AttackHome.SettleIdleReward(Camp, now);
    }

    /// <summary>The strongest units fill the slots.</summary>
    private void Recruit()
    {
        foreach (var term in GachaService.GetCurrentGachaTerms())
        {
            DrawEachFreePrice(term);
            // The draw itself is the condition: the loop goes on until Draw returns false.
            while (Draw(term, term.GachaPriceIdTable().coin_10)) { }
        }

        // Count is used for its effect too: it tries to enhance each unit once, and those that
        // rose count towards the challenge.
        var risen = PlayerDatas.List<PlayerAttackBlueEntity>().Count(unit => AttackPartyService.I.TryEnhanceAttackBlue(unit.AttackBlueId));
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackLvUpBlue, risen);
        // Slots without a unit stay 0. With a length of 5 and three units placed, the ids read
        // like "7,4,9,0,0".
        var party = new int[AttackPartyService.PartyAttackBlueIdsCount];
        var strongest = AttackPartyService.GetAttackBlueDtoList().OrderByDescending(unit => unit.AttackRateValue);
        foreach (var (slot, unit) in strongest.Take(AttackPartyService.GetAvailablePartySlotsCount()).Index())
            party[slot] = unit.AttackBlueEntity!.id;
        AttackPartyService.CurrentPlayerAttackParty.AttackBlueIds = string.Join(',', party);
        AttackPartyService.RefreshPartyInfo();
    }

    /// <summary>Whatever strengthens the party most for its price, of what the coins allow.</summary>
    private void BuyLevels()
    {
        // The choices are looked up afresh after each purchase, as it changes both the coins and
        // the gains. The loop ends when no type passes validation.
        while (Array.FindAll(AttackDataService.PowerTypes, IsAffordable) is [_, ..] choices)
        {
            // The logarithm makes relative gains comparable per coin: 10% more for 10 coins scores
            // 0.0095 and beats a doubling for 100 coins, which scores 0.0069.
            choices.MaxBy(type => Math.Log(Strength(type) / Strength()) / (double)type.Cost()).LvUp();
            _levelsSinceLoss++;
        }
    }

    private static bool IsAffordable(MyPowerType type) => type.ValidateCanLvUp(Camp.Coin) == PowerErrorType.NoError;

    /// <summary>
    /// The strength with one type a level higher. End is none of the types read here, so the
    /// default gives the present strength.
    /// </summary>
    private static double Strength(MyPowerType raised = MyPowerType.End)
    {
        double Value(MyPowerType type) => (double)type.Value(type.Lv() + (type == raised ? 1 : 0));
        // The last factor is the average gain from criticals: an appearance of 200 and a damage of
        // 150 give 1 + 0.2 * 1.5 = 1.3.
        return Value(MyPowerType.Attack) * Value(MyPowerType.Hp) * Value(MyPowerType.AttackSpeed)
            * (1 + Value(MyPowerType.CriticalAppear) / 1000 * Value(MyPowerType.CriticalDamage) / 100);
    }

    private void FightWave()
    {
        var (row, wave) = (Main, AttackDataService.GetCurrentWave()!);
        // After a loss the party trains until five levels have been bought, and then returns to
        // its highest wave.
        if (row.IsTrainingNow && _levelsSinceLoss >= LevelsBeforeRevenge)
            (row.IsTrainingNow, row.WaveId, wave) = (false, row.MaxWaveId, AttackDataService.GetMaxWave()!);

        var dungeon = MasterDatas.List<AttackDungeonEntity>().Get(AttackDungeonEntity.MainId);
        // A win records the next wave and refills _hp only around a final wave. A loss outside
        // training refills it and starts training; a loss in training changes nothing here, so the
        // same wave is tried again.
        if (Beats(dungeon, wave, row.IsTrainingNow))
        {
            var (next, max) = AttackDataService.GetTupleNextWaveIdAndMaxWaveId();
            AttackGame.RecordWave(row, next, max);
            if (wave.IsFinalWave() || AttackDataService.GetCurrentWave()!.IsFinalWave())
                _hp = MyPowerType.Hp.GetTotalValue();
        }
        else if (!row.IsTrainingNow)
        {
            (_levelsSinceLoss, _hp) = (0, MyPowerType.Hp.GetTotalValue());
            (row.IsTrainingNow, row.WaveId) = (true, AttackGame.TrainingWaveAfter(wave.id)!.id);
        }
    }

    /// <summary>
    /// Damage is what earlier entries have already done, and goes to the generator of the walls.
    /// Each wall pays as it falls, so a lost wave keeps the coins of the walls before.
    /// </summary>
    private bool Beats(AttackDungeonEntity dungeon, AttackWaveEntity wave, bool isTraining, BigInteger damage = default)
    {
        _seconds += WalkToWaveSeconds;
        var state = isTraining ? AttackTrainingState.TrainingNow : AttackTrainingState.None;
        foreach (var wall in AttackEnemyWall_Spawner.GenerateEnemyDatas(dungeon, wave, damage, state))
        {
            _seconds += WalkToWallSeconds + (wall.IsBoss ? CheerSeconds : 0);
            // Only a boss has a time limit of its own; for other walls the visit's length is the
            // bound.
            if (!Fells(wall, isTraining, wall.IsBoss ? wave.time_limit : VisitSeconds))
                return false;

            PlayerDatas.ApplyReward((int)RewardType.AttackCoin, AttackGame.CalcWallCoin(wave).Total);
            PlayerDatas.AddChallengeProgress(TaskChallenge.AttackDefeatEnemy, 1);
        }

        return true;
    }

    /// <summary>
    /// False means that the party has fallen, the wall's limit has passed or the visit is over.
    /// </summary>
    private bool Fells(AttackEnemyWallData wall, bool isTraining, double limit)
    {
        var row = wall.EnemyWall!;
        var hp = row.hp.ToBigInteger() - wall.PreDamage;
        var (blow, drain) = (row.attacked_damage.ToBigInteger(), row.dot_damage.ToBigInteger());
        _dealt = 0;
        var period = AttackMyChara_Attack.PeriodScale / 100 / (double)MyPowerType.AttackSpeed.GetTotalValue();
        // The first blow lands at time 0, and the blow that fells the wall adds no period, so a
        // wall felled at once costs only the walk and any cheer.
        for (double time = 0; time <= limit && _seconds < VisitSeconds; time += period, _seconds += period)
        {
            // The wall's blow falls every period, its drain once for each whole second crossed.
            // With a period of 0.4, the step from 0.8 to 1.2 drains once and the one from 1.2 to
            // 1.6 not at all.
            if (!isTraining)
                _hp -= blow + drain * ((int)time - (int)Math.Max(0, time - period));
            // Checked before the party strikes, so a party that falls does not get its blow in.
            if (_hp < 1)
                return false;
            _dealt += AttackMyChara_Attack.CalcDamage().Damage;
            if (_dealt >= hp)
                return true;
        }

        return false;
    }

    /// <summary>The free entry of each dungeon, and a limited war for as long as the tickets last, at the highest level that can be won.</summary>
    private void EnterDungeons()
    {
        var flags = AttackFlagService.I.Data;
        foreach (var dungeon in AttackQuestList.GenerateDatas().Select(data => data.Dungeon!).Where(dungeon => !dungeon.IsLocked()))
        {
            var mine = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(dungeon.id);
            mine.TodayClearCount = 0;
            flags.Value = flags.Value with { CurrentDungeonId = dungeon.id };
            var levels = dungeon.Levels();
            var top = levels.Count - 1;
            // The highest cleared level serves as an index from 0: a 3 picks the fourth level, or
            // the last if there are fewer.
            var choice = Math.Min(mine.MaxCleardLv, top);
            while (choice >= 0 && (dungeon.IsLimited() ? mine.TicketCount >= levels[choice].need_ticket : mine.TodayClearCount < 1))
            {
                // A win moves up one level, but no higher than top. A loss lowers top as well, so
                // a lost level is not tried again: after losing at 5, a win at 4 stays at 4.
                // Losing at 0 gives -1 and ends the loop. An all-out war keeps its level, and Wins
                // counts the lost entry.
                if (Wins(dungeon, levels[choice], mine))
                    choice = Math.Min(choice + 1, top);
                else if (!dungeon.IsAllOutWar())
                    top = --choice;
            }
        }

        flags.Value = flags.Value with { CurrentDungeonId = AttackDungeonEntity.MainId };
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadPlayerAttackDatas);
    }

    private bool Wins(AttackDungeonEntity dungeon, AttackDungeonDetailEntity level, PlayerAttackDungeonEntity mine)
    {
        _hp = MyPowerType.Hp.GetTotalValue();
        // The tickets are spent on entry, whether or not the level is won.
        mine.TicketCount -= level.need_ticket;
        PlayerDatas.AddChallengeProgress(TaskChallenge.GoAttackDungeon, dungeon.id, 1);
        var war = PlayerDatas.GetOrAdd<PlayerAttackAllOutWarDetailEntity>(level.id);
        // Text that is no number leaves damage at 0, so the war starts afresh.
        _ = BigInteger.TryParse(war.DamageString, out var damage);
        var isWon = Beats(dungeon, level.StartWave()!, isTraining: false, damage);
        if (isWon)
            AttackGame.CompleteLevel(mine, level, AttackGame.WinRewardOf(level));
        else if (dungeon.IsAllOutWar())
            mine.TodayClearCount++;

        // A win clears the stored damage. A loss adds to it: 500 from before and 200 dealt now are
        // kept as "700".
        if (dungeon.IsAllOutWar())
            (war.ClearCountTotal, war.DamageString) = isWon ? (war.ClearCountTotal + 1, "0") : (war.ClearCountTotal, $"{damage + _dealt}");
        return isWon;
    }

    private static void CollectAttackMissions()
    {
        // Pays finished missions one after another and stops at the first that is short of its
        // goal. It relies on each payment moving GetNextAttackMission on to another mission.
        while (true)
        {
            var mission = PlayerDatas.GetNextAttackMission();
            var row = MasterDatas.List<AttackMissionEntity>().Get(mission.AttackMissionId);
            if (mission.Progress < row.goal)
                return;

            PlayerDatas.AddIfEnable(mission);
            Pay(() => mission.ReceivedAt = (long)MWUtil.Time.GetNow(), [((RewardType)row.reward_type_int, row.reward_params.IntArray())]);
        }
    }
}
