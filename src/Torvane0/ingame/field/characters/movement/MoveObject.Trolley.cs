/*
 * Carries a walker along rails to a goal station. Ride checks the station, creates a hidden
 * trolley, warps the walker to the rail and, after the boarding delay, fills _rideRails. From then
 * on IsOnRails holds and FollowRails steers toward the front rail. Each arrival takes one rail off
 * through PassRail, and taking the last one ends the ride.
 */
namespace Torvane0.Ingame.Gimmick;

partial class MoveObject
{
    private const double BoardingSeconds = 0.7;

    private Queue<RailTile> _rideRails = [];
    /// <summary>
    /// Set only while boarding, when the queue is still empty and OnDestroy cannot find the station
    /// to restore from its last rail.
    /// </summary>
    private Trolley? _boarded;

    public TrolleyState TrolleyState { get; set; }
    public bool IsRiding => TrolleyState != TrolleyState.None;

    /// <summary>The trolley that runs with this walker, as opposed to those that wait at the stations.</summary>
    protected Trolley? Trolley { get; private set; }

    protected bool IsOnRails => _rideRails.Count > 0;

    /// <summary>Boards at a station. <paramref name="preRide"/> runs just before the walker is put on it.</summary>
    public void Ride(RailTile? rail, PlayerChara chara, Action preRide, Action onFailRide)
    {
        if (rail.IfAlive()?.StationTrolley.IfAlive() is not { IsCoolDownNow: false, IsTaken: false } station)
        {
            onFailRide();
            return;
        }

        var trolley = Trolley = GenerateTrolley(chara);
        _boarded = station;
        station.Take(chara.Skin);
        preRide();
        Warp(rail!.CurGrid);
        station.Open(null);
        // The warp has to arrive before the queue is filled, as its arrival would already take one
        // rail off. The trolley or rail may be gone after the delay, so both are checked again.
        After(BoardingSeconds, () =>
        {
            _boarded = null;
            if (!trolley.IsAlive || !rail.IsAlive)
            {
                RemoveTrolley();
                onFailRide();
                return;
            }

            trolley.Node.AnchoredPosition = AnchoredPosition;
            trolley.SetActive(true);
            _rideRails = rail.GetRailQueue();
            station.SetActive(false);
        });
    }

    protected virtual void OnArrivedGoalTrolley(RailTile lastTile) { }

    protected override void OnDestroy()
    {
        // Its rider has left the match, and the next one must find it.
        if ((IsOnRails ? _rideRails.Last().StationTrolley : _boarded).IfAlive() is { } trolley)
        {
            trolley.RefreshChara(null);
            trolley.SetActive(true);
        }

        RemoveTrolley();
        base.OnDestroy();
    }

    private static Trolley? GenerateTrolley(PlayerChara chara)
    {
        var trolley = PrefabsType.gimmick_trolley.InstantiateThis<Trolley>(Field?.Node);
        trolley?.RefreshChara(chara.Skin);
        trolley?.SetActive(false);
        trolley?.Node.Name = "tr_running";
        return trolley;
    }

    /// <summary>
    /// Needs a filled queue, or Peek throws. A rail under the walker gives no direction, so it is
    /// dropped and the next call steers for the one after.
    /// </summary>
    private Direction FollowRails()
    {
        var direction = DirectionTo(_rideRails.Peek().CurGrid);
        if (direction == Direction.None)
            PassRail();
        return direction;
    }

    /// <summary>
    /// An ordinary arrival finds the queue empty and does nothing. With three rails, the first two
    /// calls leave 2 and 1, and the third leaves 0 and ends the ride.
    /// </summary>
    private void PassRail()
    {
        if (_rideRails.TryDequeue(out var rail) && !IsOnRails)
            ArriveGoalTrolley(rail);
    }

    private void ArriveGoalTrolley(RailTile lastTile)
    {
        lastTile.StationTrolley.IfAlive()?.SetActive(true);
        RemoveTrolley();
        OnArrivedGoalTrolley(lastTile);
    }

    private void RemoveTrolley()
    {
        Trolley.IfAlive()?.Node.Destroy();
        Trolley = null;
    }
}
