/*
 * Keeps a gate shut until this client finds it open, checking twice a second. Outside a race the
 * answer comes from the GatePanel given to Init; in a race, or with no panel, it is whether this
 * client's own player has the goal key, so it can differ between clients. IsFront picks the pair
 * of pictures in use and has to be set before Init.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>The way out. It opens with its panel, or in a race for a player who carries the flag.</summary>
public sealed class GoalGate(string picture) : StageGimmick
{
    private SpriteRenderer _frontClose = null!;
    private SpriteRenderer _frontOpen = null!;
    private SpriteRenderer _behindClose = null!;
    private SpriteRenderer _behindOpen = null!;
    private GatePanel? _gatePanel;

    public bool IsFront { get; set; }
    public bool IsCompleted { get; private set; }
    public SpriteRenderer Close => IsFront ? _frontClose : _behindClose;
    public SpriteRenderer Open => IsFront ? _frontOpen : _behindOpen;

    /// <summary>
    /// Fixed at the first read, so CurGrid must be set by then. With CurGrid.X at 10, a race gate
    /// covers 9 to 11 and an exit 8 to 11.
    /// </summary>
    public GridCell[] Walls =>
        field ??= IsRace ? CellsAcross(CurGrid, 3) : [.. CellsAcross(CurGrid, 3), new(CurGrid.X - 2, CurGrid.Y, Direction.Left)];

    public override GridCell[] CurGrids => IsCompleted ? _dummyGridArray : Walls;

    /// <summary>
    /// The middle of cells 8 to 11 is the left edge of cell 10, hence 0; cells 9 to 11 centre on
    /// cell 10 itself, hence 0.5.
    /// </summary>
    protected override float CenterX => IsRace ? 0.5f : 0;

    private static bool IsRace => IngameService.CurrentGameMode.IsRace();

    [Prefab(PrefabsType.gimmick_goal_gate, BuiltIn = true)]
    public static GoalGate CreateExit() => Node.Create(new GoalGate("gimmick_goal_gate"));

    [Prefab(PrefabsType.gimmick_race_startgoal, BuiltIn = true)]
    public static GoalGate CreateFinishLine() => Node.Create(new GoalGate("gimmick_race_gate"));

    public void Init(GatePanel? panel)
    {
        _gatePanel = panel;
        _frontClose.SetActive(IsFront);
        _behindClose.SetActive(!IsFront);
        Poll(Refresh);
    }

    /// <summary>
    /// Asks Walls rather than CurGrids, which stops naming these cells once the gate opens.
    /// </summary>
    public bool IsInGoal(GridCell target) => target.IsInGrids(Walls);

    // Behind whoever walks through.
    public override int RefreshSortOrder(int sortingOrder) => base.RefreshSortOrder(sortingOrder - 1);

    protected override Node Layout() => new("",
        _frontClose = GimmickArt.Upright($"{picture}_front_close", CenterX),
        _frontOpen = GimmickArt.Upright($"{picture}_front_open", CenterX).Hidden(),
        _behindClose = GimmickArt.Upright($"{picture}_behind_close", CenterX).Hidden(),
        _behindOpen = GimmickArt.Upright($"{picture}_behind_open", CenterX).Hidden());

    private void Refresh()
    {
        // With neither a panel to follow nor a living player of one's own, the last state stays.
        if (!IsRace && _gatePanel is not null)
            IsCompleted = _gatePanel.IsCompleted;
        else if (Field?.MyChara is { IsAlive: true } me)
            IsCompleted = me.HasGoalKey;

        Close.SetActive(!IsCompleted);
        Open.SetActive(IsCompleted);
    }
}
