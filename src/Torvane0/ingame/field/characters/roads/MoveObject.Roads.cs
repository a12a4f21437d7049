namespace Torvane0.Ingame.Gimmick;

// How computer humans choose a goal and plan the road to it.
partial class MoveObject
{
    public const int SEARCH_MAX_NPC = 80;

    protected Stack<GridCell> _roadStackToNextGoal = [];

    /// <summary>The cell of the road that the walker is steering to.</summary>
    protected GridCell nextRoad;

    private readonly List<GridCell> _ignoreList = [];
    private Stack<GridCell> _stackRoad = [];
    private int _searchRangeNPC;

    /// <summary>Where the walker is going. The other clients steer their copy of it towards this cell.</summary>
    public GridCell NextGoalGrid { get; private set; }

    public bool IsInNextGoal => CurGrid.IsSameGrid(NextGoalGrid);

    /// <summary>Whether a computer human heads for a warp after choosing its goal.</summary>
    public bool IsUseWarp { get; set; }

    /// <summary>Seconds for which a computer human rests. Only its owner's copy does; the others follow the stream.</summary>
    public float NpcSleepTime
    {
        get;
        set => field = IsLogging ? 0 : IsMine ? value : field;
    }

    // A template may make its walker shun these cells when it steps round an obstacle.
    public bool IsBarrierIgnore { get; init; }
    public bool IsIceIgnore { get; init; }
    public bool IsSpiderNetIgnore { get; init; }

    public void RefreshNextGoalGrid(GridCell target) => NextGoalGrid = target;

    public void ForceRefreshNextAIGoal(GridCell goal)
    {
        _stackRoad.Clear();
        RefreshNextAIGoal(goal, _stackRoad, isForce: true);
    }

    /// <summary>A box not yet visited, else such a locker, else any free cell nearby.</summary>
    public GridCell GetNextGoal(GridCell curGrid)
    {
        float range = _searchRangeNPC * 0.5f;
        return Field is not { } field
            ? curGrid
            : CellBelow(field.GetGimmickGrid(curGrid, range, field.Treasures, _ignoreList))
                ?? CellBelow(field.GetGimmickGrid(curGrid, range, field.HideBoxes, _ignoreList))
                ?? field.GetNextGoalRandom(curGrid, range);
    }

    /// <summary>Plans a straight run.</summary>
    public void RefreshEasyRoad(GridCell curGrid)
    {
        if (Rng.Range(0, 10) == 0)
        {
            NpcSleepTime = Rng.Range(3f, 6f);
            return;
        }

        var goal = Field?.GetNextGoalStraight(curGrid, Direction.None, 0) ?? curGrid;
        RefreshNextAIGoal(goal, SearchRoadEasy(goal, curGrid));
    }

    /// <summary>Plans a road round walls.</summary>
    public void RefreshStrongRoad(GridCell curGrid)
    {
        if (Rng.Range(0, 10) != 0)
        {
            var goal = GetNextGoal(curGrid);
            RefreshNextAIGoal(goal, SearchRoadAStar(goal, curGrid));
            if (IsUseWarp && Field?.GetNearestWarp(curGrid) is { IsValid: true } warp)
                RefreshNextAIGoal(warp, SearchRoadAStar(warp, curGrid));
        }

        NpcSleepTime = 1;
    }

    /// <summary>The step towards a cell of the road, or round whatever has come to stand in the way.</summary>
    public Direction CalcDirectionAdvancedSimple(GridCell target)
    {
        var first = DirectionTo(target);
        if (!IsWallAhead(first))
            return first;

        var second = DirectionTo(nextRoad, isSecondAnswer: true);
        return IsWallAhead(second) ? CalcClockwiseDirection(second) : second;
    }

    public bool IsAbleToGo(GridCell target) => !IsExistsWall(target)
        && !(IsSpiderNetIgnore && Field?.IsExistsSpiderNet(target) == true)
        && !(IsIceIgnore && Field?.IsExistsIce(target) == true)
        && !(IsBarrierIgnore && IsExistsBarrier(target));

    public bool IsExistsBarrier(GridCell target) => !IsWarpNow && (Field is not { } field || field.IsBarrierTileExists(target));

    private Direction CalcClockwiseDirection(Direction dir)
    {
        dir = dir == Direction.None ? Direction.Up : dir;
        for (int turns = 0; turns < 3 && !IsAbleToGo(CurGrid.GetNextGrid(dir)); turns++)
            dir = dir.GetClockWiseDir();
        return dir;
    }

    private GridCell? CellBelow(GridCell gimmick)
    {
        var below = Cell(gimmick.X, gimmick.Y - 1);
        if (!gimmick.IsValid || IsExistsWall(below))
            return null;

        _ignoreList.Add(gimmick);
        return below;
    }

    private Stack<GridCell> SearchRoadEasy(GridCell goal, GridCell curGrid)
    {
        _stackRoad.Clear();
        for (var cell = curGrid; !cell.IsSameGrid(goal); _stackRoad.Push(cell))
            cell = cell.GetNextGrid(GridCellExtension.CalcDirectionSimple(goal, cell, false));
        return _stackRoad;
    }

    private Stack<GridCell> SearchRoadAStar(GridCell goal, GridCell curGrid)
    {
        _stackRoad.Clear();
        var reach = Vector2Int.One * (_searchRangeNPC / 2);
        if (Search(curGrid, goal, curGrid.Position - reach, reach * 2 + Vector2Int.One, SEARCH_MAX_NPC) == RoadResult.Found)
            RoadSearch.Shared.CopyRoadTo(_stackRoad);
        return _stackRoad;
    }

    private void RefreshNextAIGoal(GridCell goal, Stack<GridCell> roadStack, bool isForce = false)
    {
        if (!isForce && roadStack.Count == 0)
            return;

        // The old road's stack takes the next search, so planning allocates nothing.
        (_roadStackToNextGoal, _stackRoad) = (roadStack, _roadStackToNextGoal);
        (NextGoalGrid, nextRoad) = (goal, default);
    }
}
