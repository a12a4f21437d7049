/*
 * Moves the party to the right, holds the wall it has met and builds its members. Every frame the
 * state is worked out from NearEnemyWall, which the walls fill in on contact, and the party steps
 * forward while it walks, stands and the battle runs. The attack component beside it reads that
 * state, the wall and the Units. A global event rebuilds the members whenever the party or the
 * dungeon calls for it, and a timer refreshes the marching speed.
 */
namespace Torvane0.Outgame;

public enum AttackCharaState
{
    Walk,
    Attack,
    Idle,
}

/// <summary>The whole party as one fighter, which marches right until it touches a wall.</summary>
public sealed class AttackMyChara : Component
{
    /// <summary>
    /// Walls compare the tag of whatever enters their collider with this one to know the party.
    /// </summary>
    public const string Tag = "AttackMyChara";

    /// <summary>
    /// Distance moved in one update at speed 1.
    /// </summary>
    private const float StepPerFrame = 0.1f;

    private static readonly Vector2[] Formation =
        [new(-0.67f, -1.54f), new(-1.37f, -0.9f), new(-2.17f, -0.46f), new(-1.47f, -2.26f), new(-2.12f, -2.81f)];
    private static readonly Vector2[] Squads = [new(0, 0), new(-2.5f, 0), new(-1.5f, 0), new(-2, 1.5f), new(2, 1.5f), new(-0.5f, -0.5f)];
    /// <summary>
    /// Six squads of five give 30 places, filled squad by squad: index 5 is the first place of the
    /// second squad, (-3.17, -1.54).
    /// </summary>
    private static readonly Vector2[] Places = [.. Squads.SelectMany(squad => Formation.Select(place => squad + place))];

    private AttackMyChara_Health _health = null!;
    private float speedValue = 1;

    public AttackCharaState State { get; private set; }
    public ReactiveProperty<AttackEnemyWall?> NearEnemyWall { get; } = new();
    public AttackMyChara_Unit[] Units { get; private set; } = [];

    /// <summary>
    /// A destroyed wall may still be held in NearEnemyWall; it does not count as alive, so the
    /// march goes on without anyone clearing it.
    /// </summary>
    public AttackCharaState GetState() =>
        State == AttackCharaState.Idle ? State : NearEnemyWall.Value.IsAlive ? AttackCharaState.Attack : AttackCharaState.Walk;

    protected override Node Layout() => new Node("", Node.Create(new AttackMyChara_EffectContainer(new(3, -1.4f)))) { Tag = Tag }
        .With(new Body())
        .With(new BoxCollider { Size = new(2, 4) })
        .With(new AttackMyChara_Health())
        .With(new AttackMyChara_Attack())
        .With(new AttackEnemyWall_Spawner())
        .With(new AttackGame());

    protected override void OnStart()
    {
        _health = GetComponent<AttackMyChara_Health>()!;
        // The handler is registered before the line below can raise the event, or the first party
        // would be missed.
        GlobalEventDispatcher.RegisterFor(this, DispatchEventType.ReloadIngameAttackParty, args => ReloadMembers(args.Safe(0)));
        MasterDatas.OnMasterInited(this, () => GlobalEventDispatcher.Invoke(DispatchEventType.ReloadIngameAttackParty));
        // Speed is polled, so a bonus that starts or ends takes effect within about a second.
        Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => RefreshSpeed()).AddTo(this);
    }

    protected override void OnUpdate()
    {
        State = GetState();
        if (AttackBattle.IsRunning && State == AttackCharaState.Walk && _health.Data.Value.Hp > 0)
            Node.LocalPosition += Vector3.UnitX * (StepPerFrame * speedValue);
    }

    private void RefreshSpeed()
    {
        // The bonus and the leader skill need both the player's data and the master data.
        if (!PlayerDatas.HasInit || !MasterDatas.IsInited)
            return;

        // The skill counts in whole hundreds: 250 becomes 2, which makes the party three times as
        // fast.
        var skill = (int)(AttackBattle.LeaderSkill(AttackLeaderSkillType.MoveSpeedPlus) / 100);
        speedValue = AttackPartyService.VideoBonusRate(CellAttackVideoRewardType.Speed) * (1 + skill);
    }

    /// <summary>An all-out war brings out every monster owned, the rarest first.</summary>
    private void ReloadMembers(object? dungeonType)
    {
        // Without a dungeon type in the event, the current party is used.
        var monsters = MasterDatas.List<AttackBlueEntity>();
        var isWar = dungeonType is AttackQuestListCellType type && type.ToAttackBossTimeType() == AttackBossTimeType.AllOutWar;
        IEnumerable<AttackBlueEntity?> chosen = isWar
            ? PlayerDatas.List<PlayerAttackBlueEntity>().Select(row => monsters.FindById(row.AttackBlueId))
                .OrderByDescending(row => row?.rarity)
            : AttackPartyService.CurrentPartyAttackBlueIds.Select(id => monsters.FindById(id));
        // The cut at 30 keeps the loop below inside Places. An id with no master row stays as null
        // and still takes up a place.
        var members = chosen.Take(Places.Length).ToList();

        Units = Node.FitCells<AttackMyChara_Unit, AttackBlueEntity?>(PrefabsType.AttackMyChara_Unit, members);
        for (var i = 0; i < Units.Length; i++)
        {
            // The place is set before the data, because the unit derives its drawing order from
            // its height when the data arrives.
            Units[i].Node.LocalPosition = Places[i].WithZ(0);
            Units[i].Data.OnNext(new(members[i]));
        }
    }
}
