namespace Torvane0.Database;

/// <summary>Places a wave within its stage and dungeon.</summary>
public static class AttackStageEntityExtension
{
    /// <summary>Whether it is the boss wave: the first row with the highest wave number of its stage.</summary>
    public static bool IsFinalWave(this AttackWaveEntity wave) => wave.StageWaves().MaxBy(row => row.wave_id)?.id == wave.id;

    public static IEnumerable<AttackWaveEntity> StageWaves(this AttackWaveEntity wave) => MasterDatas.List<AttackWaveEntity>().Where(row =>
        (row.dungeon_id, row.world_id, row.area_id, row.stage_id) == (wave.dungeon_id, wave.world_id, wave.area_id, wave.stage_id));

    /// <summary>The level of a dungeon that this wave is played at.</summary>
    public static AttackDungeonDetailEntity? LevelIn(this AttackWaveEntity wave, int dungeonId) =>
        MasterDatas.List<AttackDungeonDetailEntity>().Find(level => level.dungeon_id == dungeonId && level.level == wave.stage_id);
}
