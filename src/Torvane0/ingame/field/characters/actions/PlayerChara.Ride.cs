/*
 * Runs a trolley ride from request to getting off. RideRPC asks for the ride, NotifyRide starts it
 * on each client that has a field, and OnArrivedGoalTrolley ends it with a dash off the rails.
 * TrolleyState goes from PreRide through RideNow and AfterRide back to None, and a failed ride
 * returns to None directly. While _isWaitingForResponseRPCRide is set, ConvertToEnableDirection
 * blocks steps.
 */
namespace Torvane0.Ingame;

partial class PlayerChara
{
    private const double RideAnswerSeconds = 5;

    private bool _isWaitingForResponseRPCRide;
    private IDisposable? _timerRideRPC;

    /// <summary>Online the ride starts with the relay's echo, so that all clients agree on who reached the trolley first.</summary>
    public void RideRPC(RailTile firstTile)
    {
        TrolleyState = TrolleyState.PreRide;
        RefreshInputtedDirection(Direction.None);
        if (Multiplayer.IsOffline)
        {
            Ride(firstTile);
        }
        else if (_isWaitingForResponseRPCRide)
        {
            // A repeated request isn't sent again. It starts the five seconds afresh, after which
            // GiveUpRide frees the player.
            _timerRideRPC?.Dispose();
            _timerRideRPC = Observable.Timer(TimeSpan.FromSeconds(RideAnswerSeconds)).Subscribe(_ => GiveUpRide()).AddTo(this);
        }
        else
        {
            _isWaitingForResponseRPCRide = true;
            // Buffered, so that players who join later receive the ride too.
            RPC(nameof(NotifyRide), CallTarget.AllBufferedViaServer, firstTile.CurGrid.X, firstTile.CurGrid.Y);
        }
    }

    [RemoteCall]
    public void NotifyRide(int firstRailGridX, int firstRailGridY)
    {
        // The timer has to go first; firing during the ride, it would set TrolleyState back to
        // None.
        _timerRideRPC?.Dispose();
        _isWaitingForResponseRPCRide = false;
        if (ReceiveOnField() is not { } field)
            return;

        TrolleyState = TrolleyState.PreRide;
        Ride(field.GetRailEnd(Cell(firstRailGridX, firstRailGridY)));
    }

    public void Ride(RailTile? firstTile) =>
        Ride(firstTile, this, preRide: () => SetTrolleyState(TrolleyState.RideNow), onFailRide: () => SetTrolleyState(TrolleyState.None));

    protected override void OnArrivedGoalTrolley(RailTile lastTile)
    {
        // Counts only on the rider's own client, as SetResultChallenge ignores copies.
        AddResultChallenge(TaskChallenge.RideTrolley, 1);
        if (lastTile.StationTrolley.IfAlive() is { } station)
        {
            station.RefreshChara(null);
            station.Open(station.Stop);
            station.StartCoolTime();
        }

        // AfterRide lasts until the dash reaches the platform, where GetOff sets None and removes
        // itself. Left attached, it would run again on later arrivals.
        SetTrolleyState(TrolleyState.AfterRide);
        var platform = CurGrid.GetNextGrid(Direction.Down);
        Dash(platform);
        OnArrivedAtTargetGridCB += GetOff;

        void GetOff(GridCell cell)
        {
            // The arrival at the last rail itself is reported after this handler has been added.
            if (cell.IsSameGrid(lastTile.CurGrid))
                return;

            TrolleyState = TrolleyState.None;
            OnArrivedAtTargetGridCB -= GetOff;
        }
    }

    private void GiveUpRide() => (_isWaitingForResponseRPCRide, TrolleyState) = (false, TrolleyState.None);

    private void SetTrolleyState(TrolleyState state)
    {
        TrolleyState = state;
        RefreshRendererActive();
    }
}
