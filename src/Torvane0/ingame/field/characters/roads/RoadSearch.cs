namespace Torvane0.Ingame;

public enum RoadResult
{
    Found,

    /// <summary>The expansions ran out first.</summary>
    GaveUp,

    /// <summary>Everything within reach was searched.</summary>
    NoRoad,
}

/// <summary>
/// A* over a rectangle of cells. One table serves every walker: a search runs to its end within the call, and stamps its nodes
/// instead of clearing the last one's, so it costs only what it visits and allocates nothing.
/// </summary>
public sealed class RoadSearch
{
    private static readonly Vector2Int[] Steps = [Vector2Int.Left, Vector2Int.Right, Vector2Int.Down, Vector2Int.Up];

    private readonly PriorityQueue<Vector2Int, long> _openList = new();
    private AStarNode[] _aStarMap = [];
    private Vector2Int _origin, _size, _start, _goal, _end;
    private int _stamp, _opened;

    public static RoadSearch Shared { get; } = new();

    /// <summary>The first cell of the last road; the start itself when that road is empty.</summary>
    public Vector2Int FirstStep
    {
        get
        {
            var cell = _end;
            while (cell != _start && GetAStarNode(cell).Parent != _start)
                cell = GetAStarNode(cell).Parent;
            return cell;
        }
    }

    /// <summary>Short of the goal, the road leads to the nearest cell to it that the search has passed.</summary>
    public RoadResult Search(Vector2Int start, Vector2Int goal, Vector2Int origin, Vector2Int size, int maxExpansions, IRoadRules rules)
    {
        ResetAStarMap(start, goal, origin, size);
        Open(start, start, cost: 0);
        for (int expansions = 0; _openList.TryDequeue(out var cell, out _); expansions++)
        {
            if (cell == goal)
            {
                _end = goal;
                return RoadResult.Found;
            }

            if (expansions == maxExpansions)
                return RoadResult.GaveUp;
            if (!rules.Blocks(cell))
                SearchAStar(cell);
        }

        return RoadResult.NoRoad;
    }

    /// <summary>Pushes the last road: its first step ends on top, and the start is left out.</summary>
    public void CopyRoadTo(Stack<GridCell> road)
    {
        for (var cell = _end; cell != _start; cell = GetAStarNode(cell).Parent)
            road.Push(new GridCell(cell.X, cell.Y, Direction.None));
    }

    /// <summary>Tints the last search's area yellow, and what it touched red.</summary>
    public void Paint(Tilemap map)
    {
        var tile = new Tile(Sprite.White);
        map.Clear();
        for (int i = 0; i < _size.X * _size.Y; i++)
        {
            var cell = _origin + new Vector2Int(i % _size.X, i / _size.X);
            map.SetTile(cell, tile);
            map.SetColor(cell, _aStarMap[i].Stamp == _stamp ? Color.Red : Color.Yellow);
        }
    }

    private void ResetAStarMap(Vector2Int start, Vector2Int goal, Vector2Int origin, Vector2Int size)
    {
        (_start, _end, _goal, _origin, _size, _opened) = (start, start, goal, origin, size, 0);
        if (_aStarMap.Length < size.X * size.Y)
            _aStarMap = new AStarNode[size.X * size.Y];
        _stamp++;
        _openList.Clear();
    }

    private void SearchAStar(Vector2Int cell)
    {
        if (Estimate(cell) < Estimate(_end))
            _end = cell;

        int cost = GetAStarNode(cell).Cost + 1;
        foreach (var step in Steps)
            Open(cell + step, cell, cost);
    }

    private void Open(Vector2Int cell, Vector2Int parent, int cost)
    {
        if ((uint)(cell.X - _origin.X) >= _size.X || (uint)(cell.Y - _origin.Y) >= _size.Y || GetAStarNode(cell).Stamp == _stamp)
            return;

        GetAStarNode(cell) = new AStarNode(_stamp, cost, parent);

        // The shortest estimate goes first, then the fewest steps taken, then the earliest opened.
        _openList.Enqueue(cell, (long)(cost + Estimate(cell)) << 40 | (long)cost << 20 | (long)_opened++);
    }

    private int Estimate(Vector2Int cell) => Math.Abs(cell.X - _goal.X) + Math.Abs(cell.Y - _goal.Y);

    private ref AStarNode GetAStarNode(Vector2Int cell) => ref _aStarMap[(cell.Y - _origin.Y) * _size.X + cell.X - _origin.X];

    private readonly record struct AStarNode(int Stamp, int Cost, Vector2Int Parent);
}
