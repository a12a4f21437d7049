namespace Torvane0.Ingame.Gimmick;

partial class MoveObject
{
    private const double DeferredMoveSeconds = 1;

    private (SpeedState State, GridCell From, GridCell To, double Expiry)? _deferredMove;

    /// <summary>The cell that a dash or a warp aims at.</summary>
    public GridCell DashGoalGrid { get; set; }

    public virtual void Warp(GridCell target) => SpeedMove(SpeedState.Warp, target);

    /// <summary>Dashes or warps to a cell in a straight line, on every client.</summary>
    public void SpeedMove(SpeedState speedState, GridCell target)
    {
        if (IsMine)
            RPC(nameof(NotifySpeedMove), CallTarget.Others, (int)speedState, CurGrid.X, CurGrid.Y, target.X, target.Y);
        NotifySpeedMove((int)speedState, CurGrid.X, CurGrid.Y, target.X, target.Y);
    }

    [RemoteCall]
    public void NotifySpeedMove(int speedStateInt, int x1, int y1, int x2, int y2)
    {
        var state = (SpeedState)speedStateInt;
        var (from, to) = (Cell(x1, y1), Cell(x2, y2));

        // A copy that is a step behind dashes once it has caught up, or it would cut through walls.
        if (state == SpeedState.Warp || CurGrid.IsSameGrid(from))
            StartSpeedMove(state, to);
        else
            _deferredMove = (state, from, to, Time.Now + DeferredMoveSeconds);
    }

    protected static GridCell Cell(int x, int y) => new(x, y, Direction.None);

    private void StartDeferredSpeedMove(GridCell arrival)
    {
        if (_deferredMove is var (state, from, to, expiry) && Time.Now <= expiry && arrival.IsSameGrid(from))
            StartSpeedMove(state, to);
        _deferredMove = null;
    }

    private void StartSpeedMove(SpeedState state, GridCell target)
    {
        SpeedState = state;
        DashGoalGrid = target;
        _nextTargetPos = target.Position;
        RefreshRendererActive();
    }
}
