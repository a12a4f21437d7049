namespace Torvane0.Ingame.Gimmick;

/// <summary>A barred door, switched by its consoles, its floor plates, a floor switch or the match clock.</summary>
public sealed partial class PrisonDoor : StageGimmick
{
    private const float Never = 10000;
    private const float ClockSkewSeconds = 2;

    /// <summary>Longer than news is on its way, and shorter than a press.</summary>
    private const float NewsSeconds = 1;

    private GridCell[] _consoleGridList = [];
    private GridCell[] _floorGridList = [];
    private GridCell[] _closedGrids = [];
    private FloorSwitch? _floorSwitch;
    private bool _hasMovedSincePress;
    private double _canTakeBackUntil;

    public enum State { Open, Close }

    /// <summary>The floor switch that holds it open; 0 for none.</summary>
    public int FloorSwitchId { get; set; }

    /// <summary>The match time at which the master client switches it, unless a player already has.</summary>
    public float RemainTimeForOpen { get; set; } = 3000;

    /// <summary>It starts open, and its floor switch closes it.</summary>
    public bool IsReverse { get; set; }

    /// <summary>Doors that share one above 0 switch together.</summary>
    public int ConsoleId { get; set; }

    public State CurState { get; private set; }

    private State InitialState => IsReverse ? State.Open : State.Close;

    public override GridCell[] CurGrids => CurState == State.Open ? _consoleGridList : _closedGrids;

    /// <summary>Call once the field's floor switches exist.</summary>
    public void Init()
    {
        SetState(InitialState);
        InitConsoles();
        InitFloors();
        _floorSwitch = FloorSwitchId == 0 ? null : Field?.FloorSwitches.Find(plate => plate.Id == FloorSwitchId);
    }

    public bool IsExistsConsole(GridCell target) => target.IsInGrids(_consoleGridList);

    public bool IsExistsFloors(GridCell target) => target.IsInGrids(_floorGridList);

    public void Open() => SetState(State.Open);

    public void Close() => SetState(State.Close);

    public void SwitchState()
    {
        // A guest takes this for the timed switch, or it would switch the door back on becoming master.
        if (!Multiplayer.IsMasterClient && IngameService.GetPastTime() > RemainTimeForOpen - ClockSkewSeconds)
            RemainTimeForOpen = Never;
        SetState(CurState == State.Close ? State.Open : State.Close);
    }

    /// <summary>Two presses that end before either client has heard of the other would cancel out, so one of the two is taken back.</summary>
    public void TakeBackPressFor(PlayerChara other)
    {
        if (IngameService.GetPastTime() >= _canTakeBackUntil || Field?.MyChara is not { IsAlive: true } me
            || string.CompareOrdinal(other.PlayerId, me.PlayerId) >= 0)
        {
            return;
        }

        _canTakeBackUntil = 0;
        me.TouchDoorToggle(this);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _spriteRenderers = [_frame, _bars];
        ProgressMaxValue = 40;
        OnStartCB = _ => _hasMovedSincePress = false;
        OnCompleteCB = Press;
    }

    protected override void OnUpdate()
    {
        if (_floorSwitch is not null)
            SetState(_floorSwitch.IsOn != IsReverse ? State.Open : State.Close);

        if (IngameService.PastTime > RemainTimeForOpen && Multiplayer.IsMasterClient && Field?.MyChara is { IsAlive: true } me)
        {
            RemainTimeForOpen = Never;
            if (CurState == InitialState)
                me.TouchDoorToggle(this);
        }

        base.OnUpdate();
    }

    private void Press(PlayerChara chara)
    {
        if (_hasMovedSincePress)
            return;

        // The timed switch is nobody's press. Where it comes within that time, it opens the door for two friends as well.
        var now = IngameService.GetPastTime();
        _canTakeBackUntil = now < RemainTimeForOpen && now + NewsSeconds > RemainTimeForOpen ? 0 : now + NewsSeconds;
        chara.TouchDoorToggle(this);
    }

    private void InitConsoles()
    {
        _consoleGridList = [.. _consoles.Select(console => CellOf(console.Offset))];
        _closedGrids = [.. _consoleGridList, CurGrid];
    }

    private void InitFloors() => _floorGridList = [.. _floors.Select(floor => CellOf(floor.Offset))];

    private GridCell CellOf(Vector2Int offset) => new(CurGrid.X + offset.X, CurGrid.Y + offset.Y, Direction.None);

    private void SetState(State state)
    {
        if (state == CurState)
            return;

        CurState = state;
        _hasMovedSincePress = true;
        _animator.Play(state == State.Open ? "door_open" : "door_close");
        if (IsVisible && IngameService.HasCompletedCountDown)
            GimmickArt.PlaySe("se_prison_door");
    }
}
