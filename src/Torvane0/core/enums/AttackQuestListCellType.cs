/*
 * Numbers the quest kinds from 0 to 6; 5 and 6 are the two all-out wars, which share a boss time
 * type.
 */
namespace Torvane0.Database;

/// <summary>The kind of a dungeon.</summary>
public enum AttackQuestListCellType
{
    None = 0,
    NotUsed = 1,
    AttackQuestListCellType_Coin = 2,
    AttackQuestListCellType_Gem = 3,
    AttackQuestListCellType_Aozeni = 4,
    AttackQuestListCellType_SeasonAllOutWar = 5,
    AttackQuestListCellType_LimitedAllOutWar = 6,
}
