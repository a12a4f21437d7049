/*
 * Stops the party, takes its blows and carries the humans who defend it. The collider reports
 * contact here, and the wall then enters itself as the party's nearest wall, which starts the
 * fighting. Data brings the master row, from which Refresh sets the hit points, the picture and a
 * random set of humans. When the hit points run out, the health component calls Death, and the
 * wall passes this on to its own delegate with itself as the argument.
 */
namespace Torvane0.Outgame;

public interface IAttackEnemyWallDelegate
{
    void Death(AttackEnemyWall wall);
}

/// <summary>A barricade with humans on it, which blocks the party until it is broken.</summary>
public sealed partial class AttackEnemyWall : Component, IAttackEnemyWall_ColliderDelegate, IAttackBase_HealthDelegate
{
    private AttackFloatingWindow? _floatingWindow;

    public ReactiveProperty<AttackEnemyWallData> Data { get; } = new();
    public List<AttackEnemyHuman> Humans { get; } = [];
    public IAttackEnemyWallDelegate? Delegate { get; set; }
    public AttackEnemyWall_Health Health { get; } = new();

    public void TriggerEnter2D(Collider other)
    {
        // Other colliders may touch the wall too, and those are ignored.
        if (other.Tag == AttackMyChara.Tag)
            other.GetComponent<AttackMyChara>()?.NearEnemyWall.Value = this;
    }

    public void Death() => Delegate?.Death(this);

    public void Flinch() => GetComponent<Animator>()!.Play(Shake.Name, 0);

    protected override void OnStart()
    {
        // The delegate is set before the data subscription, which fills in the hit points.
        Health.Delegate = this;
        if (!ApplicationExtension.IsPrd && DebugService.Attack.CanShowEnemyInfoWindow)
            _floatingWindow = AttackFloatingWindow.Over(this);
        GetComponentInChildren<AttackEnemyWall_Collider>()!.Delegate = this;
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static SkinSize SizeOf(AttackEnemyHumanEntity human) => SkinService.GetSkin(human.human_skin_id).SkinSize;

    private void Refresh(AttackEnemyWallData enemyWallWallData)
    {
        // Data is empty until a wave assigns a wall, and there is nothing to build before that.
        if (enemyWallWallData.EnemyWall is not { } row)
            return;

        _floatingWindow?.Data.Value = enemyWallWallData.DebugMetaData;

        // Damage stored against a stronger version of this wall must not fell it before it is met.
        var hp = row.hp.ToBigInteger();
        var type = enemyWallWallData.IsBoss ? AttackCharaType.Boss : AttackCharaType.Enemy;
        // With 1000 points, earlier damage of 300 leaves 700, while 1200 leaves 1.
        var left = BigInteger.Max(hp - enemyWallWallData.PreDamage, 1);
        Health.Data.Value = new(hp, left, type, enemyWallWallData.Dungeon?.IsAllOutWar() == true);
        // An id of 7 loads picture 007; zero or less keeps the picture from the layout.
        if (row.wall_skin_id > 0)
            _spriteRenderer.Sprite = MWResourceLoad.Load<Sprite>($"Textures/Attack/Wall/{row.wall_skin_id:000}");
        PlaceHumans(enemyWallWallData.EnemyHumans, row.enemy_human_group_id);
    }

    private void PlaceHumans(AttackEnemyHumanEntity[] candidates, int groupId)
    {
        var containers = GetComponentsInChildren<AttackEnemyWall_HumanContainer>(includeInactive: true);
        // Data can arrive again for the same wall, so the humans of the last time are removed
        // first.
        containers.ForEach(container => container.Node.DestroyChildren());
        Humans.Clear();

        // A single container is always used; with more, the number is drawn at random from one
        // upwards.
        var count = containers.Count > 1 ? Rng.Range(1, containers.Count) : 1;
        // A container qualifies only if some candidate has a skin of its size, which the choice of
        // a human below relies on.
        var picked = containers.GetRandoms(null, count, container => candidates.Any(human => SizeOf(human) == container.Size));
        // A null among the picks means that no container qualified for it; this is logged, and the
        // loop below skips it.
        if (picked.Contains(null!))
            Log.Warning($"該当スキンがありませんでした groupId:{groupId} size:{containers[0].Size}");

        foreach (var container in picked.OfType<AttackEnemyWall_HumanContainer>())
        {
            var human = PrefabsType.AttackHuman.InstantiateThis<AttackEnemyHuman>(container)!;
            human.Node.SetLocalZPosition(2);
            // The human is drawn at random from the candidates that fit this container, so the
            // same one may appear twice.
            human.Data.Value = candidates.GetRandom(validator: row => SizeOf(row) == container.Size);
            Humans.Add(human);
        }
    }
}
