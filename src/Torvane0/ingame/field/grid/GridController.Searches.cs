namespace Torvane0.Ingame;

// Finding things on the map, and places to walk to.
partial class GridController
{
    /// <summary>Forty cells, squared: monsters farther off than this all count as equally far.</summary>
    public const float MinDistanceSqr = 1600;

    private const int RandomGoalTries = 15;
    private const int StraightRedraws = 4;
    private const int StraightRetries = 3;

    private static readonly Direction[] SearchOrder = [Direction.Up, Direction.Down, Direction.Right, Direction.Left];

    public RailTile? GetRailEnd(GridCell g)
    {
        foreach (var end in _railEnds)
        {
            if (end.CurGrid.IsSameGrid(g))
                return end;
        }

        return null;
    }

    /// <summary>Where someone who arrives on this cell, facing as it does, is sent.</summary>
    public WarpGrid? GetWarpGrid(GridCell grid)
    {
        foreach (var warp in WarpGrids)
        {
            if (warp.CurGrid.IsSameGrid(grid) && (warp.Direction == Direction.None || warp.Direction == grid.Direction))
                return warp.GetWarpTarget();
        }

        return null;
    }

    /// <summary>The warp that a monster with no road heads for. Despite the name it is the farthest one.</summary>
    public GridCell GetNearestWarp(GridCell curGrid)
    {
        var found = WarpGrids.Length == 0 ? default : WarpGrids[0].CurGrid;
        foreach (var warp in WarpGrids)
        {
            if (!warp.CurGrid.IsSameGrid(curGrid) && warp.CurGrid.SqrDistanceTo(curGrid) >= found.SqrDistanceTo(curGrid))
                found = warp.CurGrid;
        }

        return found;
    }

    public bool IsIgnore(IEnumerable<GridCell> ignores, GridCell target) => target.IsInGrids(ignores);

    /// <summary>A locker is entered from below only.</summary>
    public HideBox? SearchHideBox(GridCell target) => ObjectsDic.Get<HideBox>(target.GetNextGrid(Direction.Up));

    public T? SearchObjectArround<T>(GridCell target) where T : LongTapObject
    {
        foreach (var direction in SearchOrder)
        {
            if (ObjectsDic.Get<T>(target.GetNextGrid(direction)) is { } found)
                return found;
        }

        return null;
    }

    public CheckedObject? SearchCheckedObjectAround(GridCell target)
    {
        foreach (var spot in CheckedObjects)
        {
            foreach (var direction in SearchOrder)
            {
                if (spot.CurGrid.IsSameGrid(target.GetNextGrid(direction)) && !spot.IsLockedLookFromChara(direction))
                    return spot;
            }
        }

        return null;
    }

    /// <summary>From the player's character to the nearest monster.</summary>
    public float GetSqrMinDistance()
    {
        var nearest = MinDistanceSqr;
        foreach (var blue in Blues)
        {
            if (MyChara.IsAlive && blue.IsAlive)
                nearest = Math.Min(nearest, blue.CurGrid.SqrDistanceTo(MyChara.CurGrid));
        }

        return nearest;
    }

    public List<BarrierVertGrid> GetCameraVertGrids() => GetComponentsInChildren<BarrierVertGrid>(includeInactive: true);

    public GridCell GetNextGoalRandom(GridCell curGrid, float range)
    {
        var reach = range / 2;
        for (var i = 0; i < RandomGoalTries; i++)
        {
            var goal = new GridCell(Rng.Range(curGrid.X - reach, curGrid.X + reach), Rng.Range(curGrid.Y - reach, curGrid.Y + reach));
            if (goal.IsValid && IsFreeToWander(goal))
                return goal;
        }

        return GetNextGoalStraight(curGrid);
    }

    public GridCell GetNextGoalStraight(GridCell curGrid, int retryCount = 0) => GetNextGoalStraight(curGrid, Direction.None, retryCount);

    /// <summary>As far as one can walk in a straight line.</summary>
    public GridCell GetNextGoalStraight(GridCell current, Direction dir, int retryCount = 0)
    {
        if (dir is Direction.None or Direction.End)
            dir = DirectionExtension.GetRandomDirWithoutNone();
        for (var i = 0; i < StraightRedraws && IsExistsWall(current.GetNextGrid(dir)); i++)
            dir = DirectionExtension.GetRandomDirWithoutNone();

        var goal = current;
        while (IsFreeToWander(goal.GetNextGrid(dir)))
            goal = goal.GetNextGrid(dir);

        return goal.IsSameGrid(current) && retryCount <= StraightRetries
            ? GetNextGoalStraight(current, dir.GetClockWiseDir(), retryCount + 1)
            : goal;
    }

    /// <summary>A tower boss walks the cells of a monster start group in turn.</summary>
    public GridCell GetNextTowerBossGoal(GridCell nextGoalGrid, int index)
    {
        if (GridsBlueStart.ElementAtOrDefault(index) is not { Count: > 0 } route)
            return nextGoalGrid;
        return route[(route.FindIndex(stop => stop.CurGrid == nextGoalGrid) + 1) % route.Count].CurGrid;
    }

    private bool IsFreeToWander(GridCell g) => !IsExistsWall(g) && !IsBarrierTileExists(g);
}
