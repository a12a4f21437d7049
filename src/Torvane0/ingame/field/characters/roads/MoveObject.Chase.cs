namespace Torvane0.Ingame.Gimmick;

// The search of those who follow a moving cell, and so ask again at every step.
partial class MoveObject : IRoadRules
{
    public const int SEARCH_MAX_BLUE = 800;

    /// <summary>Closer than this squared distance, a target is approached without a search.</summary>
    private const int NoSearchDistance = 5;

    /// <summary>Half the side of the searched square on a map that has no mist to bound it.</summary>
    private const int OpenMapReach = 64;

    private GridCell _warp;
    private bool _avoidsBarrier;

    /// <summary>The first step towards a cell. One that no road reaches may be sought through a warp.</summary>
    public Direction CalcAdvancedAStarNpcDirectionByGrid(GridCell target, bool withWarp)
    {
        if (CurGrid.IsSameGrid(target))
            return Direction.None;
        if (_warp.IsValid)
            return HeadForWarp();
        if (SqrDistance(CurGrid, target) < NoSearchDistance && DirectionTo(target) is var straight && !IsWallAhead(straight))
            return straight;

        var direction = CalcAStarDirectionByGrid(target);
        if (direction == Direction.None && withWarp)
            _warp = FindReachableWarp();
        return direction;
    }

    public Direction CalcAStarDirectionByGrid(GridCell targetGrid) =>
        CalcAStarGridByGrid(targetGrid) is { IsValid: true } step ? DirectionTo(step) : Direction.None;

    /// <summary>The first cell of the road to the goal, or towards it when it is too far; the invalid cell when there is no road.</summary>
    public GridCell CalcAStarGridByGrid(GridCell goal)
    {
        var reach = Vector2Int.One * OpenMapReach;
        var (origin, size) = Field?.Barrier.IfAlive() is { MapSizeBarrier.X: > 0 } barrier
            ? (barrier.BottomLeftPosition, barrier.MapSizeBarrier)
            : (CurGrid.Position - reach, reach * 2);
        if (Search(CurGrid, goal, origin, size, SEARCH_MAX_BLUE) == RoadResult.NoRoad)
            return default;

        var step = RoadSearch.Shared.FirstStep;
        return Cell(step.X, step.Y);
    }

    bool IRoadRules.Blocks(Vector2Int cell) =>
        IsExistsWall(Cell(cell.X, cell.Y)) || (_avoidsBarrier && IsExistsBarrier(Cell(cell.X, cell.Y)));

    private RoadResult Search(GridCell start, GridCell goal, Vector2Int origin, Vector2Int size, int maxExpansions)
    {
        // A human keeps out of the mist, unless it has to find its way out of it.
        _avoidsBarrier = IsHumanTeam && !IsExistsBarrier(CurGrid);
        var result = RoadSearch.Shared.Search(start.Position, goal.Position, origin, size, maxExpansions, this);
        if (IsLogging && Field?.TilemapDebug is { } debugMap)
            RoadSearch.Shared.Paint(debugMap);
        return result;
    }

    private Direction HeadForWarp()
    {
        var direction = CalcAStarDirectionByGrid(_warp);
        if (direction == Direction.None || CurGrid.GetNextGrid(direction).IsSameGrid(_warp))
            _warp = default;
        return direction;
    }

    private GridCell FindReachableWarp()
    {
        foreach (var entry in Field?.WarpGrids ?? [])
        {
            if (CalcAStarDirectionByGrid(entry.CurGrid) != Direction.None)
                return entry.CurGrid;
        }

        return default;
    }
}
