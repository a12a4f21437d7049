/*
 * Checks the arithmetic of attack levels, bonuses, unit copies and waves on tiny master tables.
 * The constructor fills those tables, and the sums in the tests can be worked out from them by
 * hand. Purchases and party changes go through the services and are then read back from the
 * player's rows or the party totals.
 */
namespace Torvane0.Tests;

public sealed class AttackServiceTests : GameTest
{
    public AttackServiceTests()
    {
        AddMaster([.. Enumerable.Range(1, 3).Select(lv => new AttackPowerEntity
        {
            attack_value = $"{100 * lv}", hp = "10", critical_value = "50", critical_rate = 7, attack_speed = 250,
        })]);
        // Two prices, 40 and 60, lead from level 1 to level 3, the last row of the power table.
        AddMaster(new AttackPowerCostEntity { attack_value = "40" }, new AttackPowerCostEntity { attack_value = "60" });
        AddMaster([.. Enumerable.Range(1, 2).Select(_ => new AttackBlueEntity { lv_type_id = 1, rarity = 1, leader_skill_id = 1 })]);
        AddMaster([.. Enumerable.Range(1, 5).Select(lv => new AttackBlueLvEntity { attack_value_type_1 = $"{50 * lv}" })]);
        AddMaster([.. Enumerable.Range(1, 5).Select(lv => new AttackBlueLvExpEntity { rarity = 1, lv = lv, exp = lv })]);
        AddMaster(new AttackBlueLeaderSkillEntity { skill_type_0 = (int)AttackLeaderSkillType.AttackPlus, detail_group_id_0 = 1 });
        AddMaster(new AttackBlueLeaderSkillDetailEntity { detail_group_id = 1, skill_value = "10" });
    }

    [Fact]
    public void LevelsAreBoughtWithCoinsUpToTheEndOfTheTable()
    {
        var row = AttackDataService.I.PlayerAttack.Value!;
        // 99 coins pay the first 40 and leave 59, one short of the second price. The extra coin
        // makes exactly 60, which buys level 3 and leaves nothing.
        row.Coin = 99;
        Assert.Equal([PowerErrorType.NoError, PowerErrorType.NoCoin], [MyPowerType.Attack.LvUp(), MyPowerType.Attack.LvUp()]);
        row.Coin++;
        Assert.Equal([PowerErrorType.NoError, PowerErrorType.AlreadyMaxLv], [MyPowerType.Attack.LvUp(), MyPowerType.Attack.LvUp()]);

        Assert.Equal((3, 0), (row.AttackLv, (int)row.Coin));
        // Level 3 gives 300; the unit's 50 and the leader skill's 10 are percentages of it, adding
        // 150 and 30.
        Assert.Equal(300 + 150 + 30, MyPowerType.Attack.GetTotalValue());
        // Both rows are stored in thousandths: 7 reads as 0.7 %, and 250 is added to one attack a
        // second.
        Assert.Equal(("0.7 %", "1.250 /s"), (MyPowerType.CriticalAppear.ValueText(), MyPowerType.AttackSpeed.ValueText()));
    }

    [Fact]
    public void BonusesAddUpBeforeTheVideoDoublesThem()
    {
        SetParam("attack_win_bonus_add_rate", 50);
        SetParam("attack_win_bonus_max_rate", 1000);
        // 25 × 50 = 1250 is cut to the maximum of 1000, which counts as 10 percent. All
        // percentages are taken from the base 100, and the video then doubles the sum: 170 × 2 =
        // 340.
        AttackDataService.I.PlayerAttack.Value!.DravikCount = 25;
        var video = PlayerDatas.GetOrAdd<PlayerAttackVideoRewardEntity>((int)RewardType.AttackTimeBonus_Attack);
        video.LastAppliedAt = (long)MWUtil.Time.GetNow();

        Assert.Equal((100 + 50 + 10 + 10) * 2, AttackPartyService.I.CurrentPartyInfo.Value.PartyAttackValue);
    }

    [Fact]
    public void CopiesRaiseSeveralLevelsAtOnce()
    {
        // Three more copies lift unit 1 from level 1 to 4, while the one copy of unit 2 raises
        // nothing, so a single unit is reported.
        AttackPartyService.I.AddAttackBlue(1, 1, 1, 2);
        AttackPartyService.I.EnhanceAllAttackBlue(out var units, out var party, out var all);

        Assert.Equal(4, Assert.Single(units.Risen).CurrentLevel);
        // Before: 100 + 50 + 10 = 160. At level 4 the unit gives 200, so the party has 310; the
        // total over all units adds 50 for unit 2.
        Assert.Equal((160, 310, 360), ((int)party.Before, (int)party.After, (int)all.After));
    }

    [Fact]
    public void ASwappedPartySurvivesAServiceThatWakesBeforeTheSave()
    {
        AttackPartyService.I.AddAttackBlue(2);
        // Unit 2 goes into slot 3, then takes slot 1 from unit 1, which moves to slot 3: [1, 0, 2,
        // 0, 0] becomes [2, 0, 1, 0, 0].
        AttackPartyService.SwapPartyMember(2, 3, out _, out _);
        AttackPartyService.SwapPartyMember(2, 1, out _, out _);

        Restart();
        // The service is woken before Reload on purpose; starting up must not write a default
        // party over the swapped one.
        Assert.NotNull(AttackPartyService.I);
        Reload();
        Assert.Equal([2, 0, 1, 0, 0], AttackPartyService.CurrentPartyAttackBlueIds);
    }

    /// <summary>
    /// Past the end, 10 or 11, play returns to wave 6, where the last stage begins. Training goes
    /// from 7 to 8, but from 9 back to 6, so it does not enter the boss wave 10.
    /// </summary>
    [Theory]
    [InlineData(5, false, 6, 6)]
    [InlineData(10, false, 6, 11)]
    [InlineData(11, false, 6, 11)]
    [InlineData(7, true, 8, 10)]
    [InlineData(9, true, 6, 6)]
    public void TrainingAndTheLastStageGoRound(int wave, bool isTraining, int next, int max)
    {
        // Wave ids restart in each stage while the player's row counts straight through: its wave
        // 7 is stage 2, wave 2.
        AddMaster([.. Enumerable.Range(0, 10).Select(i =>
            new AttackWaveEntity { dungeon_id = 1, stage_id = 1 + i / 5, wave_id = 1 + i % 5 })]);
        var dungeon = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(1);
        (dungeon.WaveId, dungeon.MaxWaveId, dungeon.IsTrainingNow) = (wave, 10, isTraining);

        Assert.Equal((next, max), AttackDataService.GetTupleNextWaveIdAndMaxWaveId());
    }
}
