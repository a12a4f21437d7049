namespace Torvane0.Ingame;

// Where humans and monsters enter the map.
partial class GridController
{
    private const int StartRetries = 9;
    private const int MinionGroup = 2;
    private const int MinionReachSqr = 64;

    private List<StartGridData>[] _gridsHumanStart = [];

    /// <summary>The monsters' start cells, by start index.</summary>
    public List<StartGridData>[] GridsBlueStart { get; private set; } = [];

    /// <summary>A random cell of the group, whose number wraps round; no cell when the group is empty.</summary>
    public GridCell GetStartGrid(HumanOrBlue team, int index) => StartGroup(team, index)?.GetRandom().CurGrid ?? default;

    /// <summary>Like <see cref="GetStartGrid"/>, but an empty group passes on to the next after a second.</summary>
    public async Task<GridCell> GetStartGridAsync(HumanOrBlue team, int index, int retryCount = 0)
    {
        for (; StartGroup(team, index) is not { Count: > 0 }; index++, retryCount++)
        {
            if (retryCount >= StartRetries || await Wait.Seconds(1, Lifetime).SuppressCancellation())
                return default;
        }

        return GetStartGrid(team, index);
    }

    /// <summary>A boss's minion comes in near the player where it can.</summary>
    public GridCell GetTowerEnemyStartGrid()
    {
        if (GridsBlueStart.Length <= MinionGroup || !MyChara.IsAlive)
            return default;

        var near = GridsBlueStart[MinionGroup].Find(start => start.CurGrid.SqrDistanceTo(MyChara.CurGrid) < MinionReachSqr).CurGrid;
        return near.IsValid ? near : GetStartGrid(HumanOrBlue.Blue, MinionGroup);
    }

    private List<StartGridData>? StartGroup(HumanOrBlue team, int index) =>
        (team == HumanOrBlue.Human ? _gridsHumanStart : GridsBlueStart) is { Length: > 0 } groups
            ? groups.ElementAtOrDefault(index % groups.Length)
            : null;

    private void InitStartGrids()
    {
        var starts = Take<StartGrid>().ConvertAll(marker =>
            new StartGridData(marker.Name.Contains("blue") ? HumanOrBlue.Blue : HumanOrBlue.Human, marker.StartIndex, marker.CurGrid));
        (_gridsHumanStart, GridsBlueStart) = (Groups(HumanOrBlue.Human), Groups(HumanOrBlue.Blue));

        List<StartGridData>[] Groups(HumanOrBlue team)
        {
            var byIndex = starts.Where(start => start.Team == team).ToLookup(start => start.StartIndex);
            var count = byIndex.Select(group => group.Key).DefaultIfEmpty().Max() + 1;
            return [.. Enumerable.Range(0, count).Select(index => byIndex[index].ToList())];
        }
    }
}
