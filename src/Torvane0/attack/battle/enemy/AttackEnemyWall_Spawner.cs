/*
 * Keeps the row of standing walls in _walls, nearest the party first, and rebuilds it whenever
 * Data gets a value with both a wave and a dungeon. Refresh destroys the old row, asks
 * GenerateEnemyDatas for the wave's walls and has Place put up each one. A falling wall comes back
 * through Death, which reports the next wall to Delegate and, once the list is empty, the cleared
 * wave. A wave that yields no walls is replaced by FallBack, which pushes another wave into Data
 * and so runs Refresh again.
 */
namespace Torvane0.Outgame;

/// <summary>Lines up a wave's walls ahead of the party, and reports each one that falls.</summary>
public sealed class AttackEnemyWall_Spawner : Component, IAttackEnemyWallDelegate
{
    private const int LeadInSteps = 3;
    private const float BossDistanceRate = 1.3f;

    private readonly Vector3 _offset = new(5, 0, 0);
    private readonly List<AttackEnemyWall> _walls = [];
    private AttackBackground? _background;
    private AttackMyChara_EffectContainer? _effectContainer;

    /// <summary>
    /// The starting value has neither wave nor dungeon, so Refresh ignores it until a real one is
    /// pushed.
    /// </summary>
    public ReactiveProperty<AttackEnemyWall_SpawnerData> Data { get; } = new();
    public IAttackEnemyWall_SpawnerDelegate? Delegate { get; set; }

    /// <summary>The last wall of a final wave is the boss, which training leaves out.</summary>
    public static List<AttackEnemyWallData> GenerateEnemyDatas(
        AttackDungeonEntity? dungeon, AttackWaveEntity wave, BigInteger preDamage, AttackTrainingState trainingState)
    {
        var rows = MasterDatas.List<AttackEnemyWallEntity>().FindAll(row => row.enemy_wall_group_id == wave.enemy_wall_group_id);
        var isFinalStage = wave.IsFinalWave();
        var walls = rows.Select((row, i) => new AttackEnemyWallData(
            dungeon,
            row,
            IsBoss: isFinalStage && i == rows.Count - 1,
            DebugMetaData: $"wave{wave.wave_id}\n{i + 1}/{rows.Count}\nid: {row.id}",
            preDamage,
            [.. MasterDatas.List<AttackEnemyHumanEntity>().Where(human => human.enemy_human_group_id == row.enemy_human_group_id)]));
        // The boss is dropped only after numbering, so the debug text still counts it. A final
        // wave of one wall is left empty in training, which sends Refresh to FallBack.
        return [.. walls.Where(wall => !wall.IsBoss || trainingState != AttackTrainingState.TrainingNow)];
    }

    public void Death(AttackEnemyWall wall)
    {
        // Removal comes first, so that the first wall left in the list is the next target, or null
        // after the last one.
        _walls.Remove(wall);
        Delegate?.DefeatEnemy(this, wall, _walls.FirstOrDefault());
        if (_walls.Count == 0)
            Delegate?.OnWaveClearAsync(this, wall, Lifetime).Forget();
        else
            PlayerDatas.SaveAsync<PlayerAttackEntity>().Forget();

        AttackEffects.Play(AttackEffects.Explosion, _effectContainer);
        foreach (var human in wall.Humans)
        {
            // The humans move to the spawner because the wall's node is destroyed as soon as its
            // health has reported the death, and its children would vanish with it.
            human.Node.SetParent(Node, keepWorldPosition: true);
            human.Death();
        }
    }

    protected override void OnStart()
    {
        _effectContainer = GetComponentInChildren<AttackMyChara_EffectContainer>();
        _background = Scene.Find<AttackBackground>();
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Refresh(AttackEnemyWall_SpawnerData data)
    {
        if (data is not { Wave: { } wave, Dungeon: { } dungeon })
            return;

        // Destroying the nodes directly bypasses Death, so a rebuild reports no defeats.
        _walls.ForEach(wall => wall.Node.Destroy());
        _walls.Clear();
        var enemyDatas = GenerateEnemyDatas(dungeon, wave, data.PreDamage, data.TrainingState);
        if (enemyDatas.Count == 0)
        {
            FallBack(data, wave);
            return;
        }

        enemyDatas.ForEach(Place);
        var flags = AttackBattle.Flags.Value;
        if (flags.CanPlayGame && wave.IsFinalWave() && enemyDatas[0].BossSkin is { } skin)
        {
            AttackBossCutin.DestroyAll();
            AttackBossCutin.Show(dungeon.DungeonType().CutinPrefabsType(), new(skin, AttackBossCutinType.Normal));
            GAM.I?.PlayOneShotSeAsync("se_attack0_cutin").Forget();
        }

        _background?.Refresh(wave.background_id);
        if (flags.IsNow)
            GAM.I?.PlayBGMAsync($"bgm_attack{dungeon.sound_id}", BgmType.Main, Lifetime).Forget();
        GlobalEventDispatcher.Invoke(DispatchEventType.ReloadIngameAttackParty, dungeon.DungeonType());
    }

    // It only ever goes back, so it ends at the table's first wave.
    private void FallBack(AttackEnemyWall_SpawnerData data, AttackWaveEntity wave)
    {
        Log.Warning($"敵がいません: stageId={wave.id}, enemy_wall_group_id={wave.enemy_wall_group_id}, training={data.TrainingState}");
        var back = AttackDataService.GetBeforeStageWave1(wave.id) ?? MasterDatas.List<AttackWaveEntity>().FirstOrDefault();
        // OnNext re-enters Refresh, so the same wave must not be pushed again: it would come up
        // empty again and recurse without end.
        if (back is not null && back != wave)
            Data.OnNext(data with { Wave = back });
    }

    private void Place(AttackEnemyWallData data)
    {
        if (MWResourceLoad.Load<Template>(AttackEnemyWall.TemplatePath(data.EnemyWall!.wall_resource_id)) is not { } template)
            return;

        var wall = template.Instantiate<AttackEnemyWall>(Node.Parent);
        wall.Data.Value = data;
        wall.Delegate = this;
        // The wall's slot is the count before it is added: the first stands at 5 * (0 + 3) = 15
        // units, the second at 20, and a boss in third place at 25 * 1.3 = 32.5. A wall whose
        // template is missing is not counted, so the next one takes its slot.
        wall.Node.Position = Node.Position + _offset * (_walls.Count + LeadInSteps) * (data.IsBoss ? BossDistanceRate : 1);
        _walls.Add(wall);
    }
}
