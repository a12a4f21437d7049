/*
 * Maps a quest kind to the boss time limit it plays under and to the tutorial that introduces it.
 * Both switches accept any value and fall back to a default instead of throwing.
 */
namespace Torvane0.Common.Enum;

/// <summary>Classifies the attack mode's quests.</summary>
public static class AttackQuestListCellTypeExtension
{
    /// <summary>
    /// Both all-out wars share one time type; the coin, gem and Aozeni dungeons get Normal, as do
    /// None and NotUsed.
    /// </summary>
    public static AttackBossTimeType ToAttackBossTimeType(this AttackQuestListCellType cellType) => cellType switch
    {
        AttackQuestListCellType.AttackQuestListCellType_SeasonAllOutWar => AttackBossTimeType.AllOutWar,
        AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar => AttackBossTimeType.AllOutWar,
        _ => AttackBossTimeType.Normal,
    };

    /// <summary>
    /// Unlike the time type, the season and limited wars stay apart here, each with its own
    /// tutorial.
    /// </summary>
    public static TutorialType ToTutorialType(this AttackQuestListCellType type) => type switch
    {
        AttackQuestListCellType.AttackQuestListCellType_Coin => TutorialType.AttackCoinDungeon,
        AttackQuestListCellType.AttackQuestListCellType_Gem => TutorialType.AttackGemDungeon,
        AttackQuestListCellType.AttackQuestListCellType_Aozeni => TutorialType.AttackAozeniDungeon,
        AttackQuestListCellType.AttackQuestListCellType_SeasonAllOutWar => TutorialType.AttackAllOutWarSeason,
        AttackQuestListCellType.AttackQuestListCellType_LimitedAllOutWar => TutorialType.AttackAllOutWarLimited,
        _ => TutorialType.Unknown,
    };
}
