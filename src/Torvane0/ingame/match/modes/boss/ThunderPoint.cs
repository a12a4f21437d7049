/*
 * Runs a strike on one grid cell as a timed sequence kept apart from the hit test. Init places the
 * node, picks the boss's marker and starts ApplyThunder without awaiting it. That task raises and
 * lowers two flags, and OnUpdate reads them to kill the target while he stands on the cell. Layout
 * must have run before Init, which writes to the marker it creates.
 */
namespace Torvane0.Ingame;

/// <summary>A tower boss's strike on one cell: a warning mark, the bolt, and for some bosses a pillar of flame.</summary>
public sealed class ThunderPoint : Component
{
    private static readonly Vector3 StrikeOffset = new(0.5f, 0.35f, 0);

    private SpriteRenderer _marker = null!;
    private PlayerChara? _playerChara;
    private GridCell _curGrid;

    public bool IsThunderEnable { get; private set; }

    public bool IsFlamePillarEnable { get; private set; }

    /// <summary>It can hit <paramref name="playerChara"/> alone.</summary>
    public void Init(PlayerChara playerChara, PlayerChara shooter, GridCell curGrid, int sortingOrder)
    {
        // A shooter without an entity gets a blank one, so the strike still has an id and a
        // parameter to read.
        var boss = shooter.BlueEntity ?? new BlueEntity();
        (_playerChara, _curGrid) = (playerChara, curGrid);
        Node.Position = new Vector3(curGrid.X, curGrid.Y, 0);
        _marker.Sprite = Art.Sprite($"{DirectoryType.Prefabs}/Ingame/{DirectoryType.Tower}/marker{boss.TowerBossResourceId}");
        _marker.SortingOrder = sortingOrder;
        ApplyThunder(boss.TowerBossResourceId, boss.GetTowerBossParam(TowerBossParamType.LifeTimeOfFlamePillar) >= 1).Forget();
    }

    protected override Node Layout() => new(
        "",
        _marker = new Node("Marker") { LocalPosition = new Vector3(0.5f, 0.5f, 0), Active = false }
            .With(new Animator(new Clip("Warn", 0.25f).Scale("", 0.9f, 1.1f, 0.9f).Looping()))
            .AddComponent<SpriteRenderer>());

    protected override void OnUpdate()
    {
        // Cells are compared, not distances, so walking in while a flag is up is as deadly as
        // having stood there.
        var isUnder = _playerChara.IsAlive && _playerChara.CurGrid.X == _curGrid.X && _playerChara.CurGrid.Y == _curGrid.Y;
        if (isUnder && (IsThunderEnable || IsFlamePillarEnable))
            _playerChara!.KillIfEnable(IsThunderEnable ? CauseOfDeath.Thunder : CauseOfDeath.FlamePillar);
    }

    /// <summary>
    /// After a random delay the mark shows for 1 s and the bolt falls; the cell kills from 0.2 s to
    /// 0.9 s after that, or until 2.4 s with a pillar.
    /// </summary>
    private async Task ApplyThunder(int resourceId, bool hasPillar)
    {
        await Wait.Seconds(Rng.Range(0.5f, 1.5f), Lifetime);
        _marker.SetActive(true);
        await Wait.Seconds(1, Lifetime);
        _marker.SetActive(false);
        PrefabsType.Thunder.InstantiateThis(resourceId, Node)?.LocalPosition = StrikeOffset;
        // Ids below 1 use the plain name; id 2 plays se_thunder2.
        GAM.I?.PlaySeAsync(resourceId < 1 ? "se_thunder" : $"se_thunder{resourceId}").Forget();
        await Wait.Seconds(0.2, Lifetime);

        IsThunderEnable = true;
        // The pillar appears while the bolt's flag is still up, so a death in this stretch counts
        // as Thunder and a later one as FlamePillar.
        if (hasPillar)
            PrefabsType.FlamePillar.InstantiateThis(resourceId, Node)?.LocalPosition = StrikeOffset;

        await Wait.Seconds(0.7, Lifetime);
        (IsThunderEnable, IsFlamePillarEnable) = (false, hasPillar);
        if (hasPillar)
            await Wait.Seconds(1.5, Lifetime);

        Node.Destroy();
    }
}
