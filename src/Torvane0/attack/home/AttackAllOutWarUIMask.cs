/*
 * Combines two streams: dungeon data sets the title, tries and visibility through Refresh, and the
 * health of the watched enemy wall drives the bar through RefreshEnemyHealth. The reward marks
 * live in the progress view's data; they are made at the first health value, updated as health
 * changes and dropped when the dungeon is no all-out war.
 */
namespace Torvane0.Outgame;

/// <summary>An all-out war's title and its boss's health, with the rewards that the damage has earned.</summary>
public sealed class AttackAllOutWarUIMask : Component
{
    /// <summary>
    /// Assigning a new subscription disposes the previous one, so only one wall drives the bar at a
    /// time.
    /// </summary>
    private readonly SerialDisposable _watchedWall = new();
    private Node _content = null!;
    private Label _textTitle = null!;
    private Label _textChallengeCount = null!;
    private Label _textDescription = null!;
    private AttackAllOutWarProgressView _progressView = null!;

    public AttackAllOutWarProgressViewData AttackAllOutWarProgressViewData => _progressView.Data.Value;

    public void Refresh(PlayerAttackDungeonData playerDungeonData)
    {
        if (playerDungeonData.PlayerAttackDungeonEntity is not { } mine)
            return;

        var (dungeon, level) = (MasterDatas.List<AttackDungeonEntity>().Get(mine.DungeonId), mine.CurrentLevel());
        // Without a current level the tries are read from the row with id 1.
        var tries = PlayerDatas.List<PlayerAttackAllOutWarDetailEntity>().Get(level?.id ?? 1).CurrentTurnChallengeCount;
        _textTitle.Text = $"{dungeon.title} {level?.title}";
        _textChallengeCount.Text = $"挑戦回数 {$"{tries}".Size(40)} 回目";
        _textDescription.Text = level?.description ?? "";
        var isAway = AttackFlagService.I.Data.Value.CurrentDungeonId > AttackDungeonEntity.MainId;
        // A limited war shows only while the party is in a dungeon above MainId; one that is not
        // limited also shows from the main dungeon.
        _content.SetActive(dungeon.IsAllOutWar() && (isAway || !dungeon.IsLimited()));
        // With the marks gone, the next health value builds them afresh from the level then
        // current.
        if (!dungeon.IsAllOutWar())
            _progressView.Data.OnNext(_progressView.Data.Value with { CellDatas = null });
    }

    public void RefreshEnemy(AttackEnemyWall? enemyWall)
    {
        // A null wall is ignored, so the bar stays tied to the last one when the party has none
        // near.
        if (enemyWall is not null)
            _watchedWall.Disposable = enemyWall.Health.Data.Subscribe(RefreshEnemyHealth);
    }

    public void RefreshEnemyHealth(AttackHealthData enemyHealthData)
    {
        var (hp, maxHp) = (enemyHealthData.Hp, enemyHealthData.MaxHp);
        // A maximum below 1 would break the division further down, and without a level there are
        // no marks to make.
        if (maxHp < 1 || AttackDataService.I.PlayerAttackDungeonData.Value.PlayerAttackDungeonEntity?.CurrentLevel() is not { } level)
            return;

        // Existing marks are reused, so those that were OldGet when first made stay so through the
        // fight.
        var cells = _progressView.Data.Value.CellDatas ?? level.RewardMarks(maxHp, hp);
        // By reference, so that the assignment changes the array's own element and not a copy.
        foreach (ref var cell in cells.AsSpan())
        {
            // A mark is earned once health falls below its rate: at 450 of 1000, 45 < 50 earns the
            // mark at 50, while exactly 500 leaves it open. Healing back above the rate opens it
            // again.
            if (cell.State != AttackAllOutWarProgressViewRewardCellState.OldGet)
                cell = cell with { State = StateInFight(hp * 100 / maxHp < cell.ProgressRate) };
        }

        _progressView.Data.OnNext(new() { CurrentValue = hp, MaxValue = maxHp, CellDatas = cells });
    }

    protected override Node Layout() => Column(_content = Column(
        Row(
            _textTitle = GoldText(size: Theme.TextLarge).Aligned(Anchor.Left).Growing(),
            _textChallengeCount = Outlined(size: Theme.TextSmall)).Wide(560),
        _progressView = Node.Create<AttackAllOutWarProgressView>(),
        // Below the fighters, whose damage numbers rise under the bar.
        _textDescription = Outlined(size: Theme.TextSmall).At(Anchor.Top, 88, -476)).Gap(0).Hidden());

    protected override void OnStart()
    {
        // Ends the health subscription together with this component.
        _watchedWall.AddTo(this);
        // The character may still be inactive here, so the search includes inactive objects.
        Scene.Find<AttackMyChara>(includeInactive: true)?.NearEnemyWall.Subscribe(RefreshEnemy).AddTo(this);

        // The bar is full from the start, not only once the party has walked up to the boss.
        Scene.Find<AttackEnemyWall_Spawner>()?.Data.Subscribe(_ => RefreshEnemy(Scene.Find<AttackEnemyWall>())).AddTo(this);
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(Refresh).AddTo(this);
    }

    private static AttackAllOutWarProgressViewRewardCellState StateInFight(bool isEarned) =>
        isEarned ? AttackAllOutWarProgressViewRewardCellState.NewGet : AttackAllOutWarProgressViewRewardCellState.Open;
}
