namespace Torvane0.Outgame;

/// <summary>After a loss the party trains, unhurt and with no boss, until the player asks for revenge.</summary>
public enum AttackTrainingState
{
    None,
    TrainingNow,
    ReadyToRevenge,
}

/// <summary>The wave to build, with the damage that earlier attempts have dealt to its walls.</summary>
public readonly record struct AttackEnemyWall_SpawnerData(
    AttackDungeonEntity? Dungeon, AttackWaveEntity? Wave, AttackTrainingState TrainingState, BigInteger PreDamage);

public interface IAttackEnemyWall_SpawnerDelegate
{
    Task OnWaveClearAsync(AttackEnemyWall_Spawner spawner, AttackEnemyWall defeated, CancellationToken cancellationToken);

    void DefeatEnemy(AttackEnemyWall_Spawner spawner, AttackEnemyWall defeated, AttackEnemyWall? next);
}
