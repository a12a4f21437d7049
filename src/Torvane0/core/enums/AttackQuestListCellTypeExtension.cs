namespace Torvane0.Common.Enum;

/// <summary>Classifies the attack mode's quests.</summary>
public static class AttackQuestListCellTypeExtension
{
    public static AttackBossTimeType ToAttackBossTimeType(this AttackQuestListCellType cellType) => cellType switch
    {
        AttackQuestListCellType.AttackQuestListCellType_SeasonAllOutWar => AttackBossTimeType.AllOutWar,
        AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar => AttackBossTimeType.AllOutWar,
        _ => AttackBossTimeType.Normal,
    };
}
