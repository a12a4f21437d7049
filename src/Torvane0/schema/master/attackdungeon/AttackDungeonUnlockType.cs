namespace Torvane0.Database;

/// <summary>What opens a dungeon.</summary>
public enum AttackDungeonUnlockType
{
    StageProgress = 0,
    SkinCount = 1,
}
