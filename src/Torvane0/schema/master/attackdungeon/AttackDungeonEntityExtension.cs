/*
 * Converts a dungeon's integer columns to enums and tests the player's progress against an unlock
 * threshold.
 */
namespace Torvane0.Database;

/// <summary>The kind of a dungeon and whether it is still locked.</summary>
public static class AttackDungeonEntityExtension
{
    public static AttackQuestListCellType DungeonType(this AttackDungeonEntity dungeon) =>
        (AttackQuestListCellType)dungeon.dungeon_type_int;

    public static AttackDungeonUnlockType UnlockType(this AttackDungeonEntity dungeon) => (AttackDungeonUnlockType)dungeon.unlock_type_int;

    /// <summary>
    /// Locked while progress is below the threshold: with 10, nine monsters above level 0 keep the
    /// mask and a tenth removes it. Types without a case are not masked.
    /// </summary>
    public static bool CanShowLockMask(this AttackDungeonUnlockType unlockType, int unlockParam) => unlockType switch
    {
        AttackDungeonUnlockType.SkinCount => PlayerDatas.List<PlayerAttackBlueEntity>().Count(blue => blue.Level > 0) < unlockParam,
        AttackDungeonUnlockType.StageProgress =>
            PlayerDatas.List<PlayerAttackDungeonEntity>().Get(AttackDungeonEntity.MainId).MaxWaveId < unlockParam,
        _ => false,
    };
}
