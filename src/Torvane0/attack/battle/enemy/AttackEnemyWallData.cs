namespace Torvane0.Outgame;

/// <summary>One wall of a wave, and the humans that may stand on it.</summary>
public readonly record struct AttackEnemyWallData(
    AttackDungeonEntity? Dungeon,
    AttackEnemyWallEntity? EnemyWall,
    bool IsBoss,
    string DebugMetaData,
    BigInteger PreDamage,
    AttackEnemyHumanEntity[] EnemyHumans)
{
    /// <summary>The look of the human who stands for this wall in a cut-in.</summary>
    public SkinEntity? BossSkin => Leader is { } human ? SkinService.GetSkin(human.human_skin_id) : null;

    private AttackEnemyHumanEntity? Leader =>
        EnemyHumans.Safe(0) ?? (ApplicationExtension.IsPrd ? null : MasterDatas.List<AttackEnemyHumanEntity>().FirstOrDefault());
}
