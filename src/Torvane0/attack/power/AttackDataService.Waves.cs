/*
 * Works out which wave the party fights now, may fight at most, and fights next, from the current
 * dungeon row and the wave table. Each lookup gives null when there is no dungeon row or no
 * matching wave. In the main dungeon, wave ids are held to the last released wave through
 * Released; other dungeons use their ids as stored.
 */
namespace Torvane0.Database.Service;

partial class AttackDataService
{
    /// <summary>
    /// This and BossWave are compared with wave_id, the place within a stage, and not with the
    /// row's id.
    /// </summary>
    private const int FirstWave = 1;
    private const int BossWave = 5;

    private static List<AttackWaveEntity> Waves => MasterDatas.List<AttackWaveEntity>();
    private static PlayerAttackDungeonEntity? Dungeon => I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity;
    private static int LastReleasedWave => (int)MasterDatas.GetParam("attack_final_stage_id", 10);

    public static AttackWaveEntity? GetCurrentWave() => Dungeon is { } dungeon ? Waves.FindById(dungeon.WaveId) : null;

    /// <summary>The furthest wave to fight. The record goes one beyond the last of the released stages.</summary>
    public static AttackWaveEntity? GetMaxWave() => Dungeon is { } dungeon ? Waves.FindById(Released(dungeon, dungeon.MaxWaveId)) : null;

    /// <summary>The first wave of the stage before a wave's own.</summary>
    public static AttackWaveEntity? GetBeforeStageWave1(int nowWaveId) => Waves.FindById(nowWaveId) is { } now
        ? Waves.FindLast(wave =>
            wave.dungeon_id == now.dungeon_id && wave.id < now.id && wave.stage_id != now.stage_id && wave.wave_id == FirstWave)
        : null;

    /// <summary>
    /// The comparison is strict, so from a boss wave this finds the boss of a later stage. Find
    /// takes the first match in table order, which is the nearest boss as long as rows are sorted
    /// by id.
    /// </summary>
    public static AttackWaveEntity? GetNextFinalWave(AttackWaveEntity nowWave) =>
        Waves.Find(wave => wave.id > nowWave.id && wave.dungeon_id == nowWave.dungeon_id && wave.wave_id == BossWave);

    /// <summary>Where a cleared wave leads. Training, and the end of the released stages, go round the current stage.</summary>
    public static (int NextWaveId, int MaxWaveId) GetTupleNextWaveIdAndMaxWaveId()
    {
        if (Dungeon is not { } dungeon)
            return (1, 1);
        // Outside the main dungeon a cleared wave leads to itself, and neither id moves.
        if (dungeon.DungeonId > AttackDungeonEntity.MainId)
            return (dungeon.WaveId, dungeon.MaxWaveId);
        // FirstRow reads Waves[0], so an empty table has to leave before any fallback below.
        if (Waves.Count == 0)
            return (1, Math.Max(1, dungeon.MaxWaveId));

        var waveId = Released(dungeon, dungeon.WaveId);
        var now = Waves.FindById(Math.Max(1, waveId)) ?? FirstRow(Log.Warning, $"wave id:{dungeon.WaveId}が見つかりませんでした");
        var stageStart = (StageStartOf(now) ?? FirstRow(Log.Warning, "現在ステージのwave1が見つかりませんでした")).id;
        var boss = GetNextFinalWave(now);
        var next = waveId + 1;
        // Training turns back before the boss. With the stage start at id 1 and the boss at id 5,
        // wave 3 leads to 4, but wave 4 gives 5, which is not below 5, and leads to 1. Without a
        // boss the comparison is false, so it also goes back to the start.
        if (dungeon.IsTrainingNow)
            return next < boss?.id ? (next, dungeon.MaxWaveId) : (stageStart, stageStart);
        if (DebugService.Attack.IsAlwaysBossStage)
        {
            boss ??= FirstRow(Log.Error, "[デバッグ]ボスステージが見つかりませんでした");
            return (boss.id, boss.id);
        }

        if (next <= LastReleasedWave)
            return (next, next);

        Log.Warning($"リリースされている最後のステージに到達しました: {LastReleasedWave}");
        // With 10 as the last released wave, clearing 10 replays the stage but records 11, which
        // GetMaxWave cuts back to 10.
        return (stageStart, next);
    }

    private static int Released(PlayerAttackDungeonEntity dungeon, int waveId) =>
        dungeon.DungeonId > AttackDungeonEntity.MainId ? waveId : Math.Min(waveId, LastReleasedWave);

    private static AttackWaveEntity? StageStartOf(AttackWaveEntity now) => Waves.Find(wave => wave.wave_id == FirstWave
        && (wave.dungeon_id, wave.world_id, wave.area_id, wave.stage_id) == (now.dungeon_id, now.world_id, now.area_id, now.stage_id));

    private static AttackWaveEntity FirstRow(Action<string> log, string reason)
    {
        log(reason);
        return Waves[0];
    }
}
