/*
 * Turns a stat's published value into the one that counts in a fight, by adding the skill of the
 * party's leader. Attack is taken ready-made from the party info instead, and which total is used
 * depends on the kind of dungeon.
 */
namespace Torvane0.Database.Service;

partial class MyPowerTypeExtension
{
    /// <summary>The value used in battle, with the leader's skill and the video bonuses.</summary>
    public static BigInteger GetTotalValue(this MyPowerType type)
    {
        var party = AttackPartyService.I.CurrentPartyInfo.Value;
        // The leader is the first entry, so the party list must not be empty, whichever stat is
        // asked for.
        var skills = party.AttackBlueDtoList[0].LeaderSkillDatas.Datas;
        var value = type.CurrentValue();
        return type switch
        {
            MyPowerType.Attack => IsInAllOutWar() ? party.AllBlueAttackValue : party.PartyAttackValue,
            MyPowerType.Hp => RaisedBy(AttackLeaderSkillType.HpPlus) * AttackPartyService.VideoBonusRate(CellAttackVideoRewardType.Stamina),
            MyPowerType.CriticalAppear => RaisedBy(AttackLeaderSkillType.CriticalRatePlus),
            MyPowerType.CriticalDamage => value + skills.SkillValue(AttackLeaderSkillType.CriticalDamagePlus),
            MyPowerType.AttackSpeed => RaisedBy(AttackLeaderSkillType.AttackSpeedPlus),
            _ => 0,
        };

        // Multiplies before dividing, so whole-number division loses less: 1005 with a skill of 10
        // gives 1005 + 100 = 1105.
        BigInteger RaisedBy(AttackLeaderSkillType skill) => value + value * skills.SkillValue(skill) / 100;
    }

    /// <summary>
    /// When the current dungeon has no master row, the type is null, matches neither pattern, and
    /// the party value is used.
    /// </summary>
    private static bool IsInAllOutWar() =>
        MasterDatas.List<AttackDungeonEntity>().FindById(AttackFlagService.I.Data.Value.CurrentDungeonId)?.DungeonType()
            is AttackQuestListCellType.AttackQuestListCellType_SeasonAllOutWar
            or AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar;
}
