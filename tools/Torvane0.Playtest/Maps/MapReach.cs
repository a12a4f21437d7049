/*
 * Computes the cells a human can reach on a map for one use. The constructor indexes the pieces
 * and runs Explore, which alternates WorkGimmicks with a flood over Walk and Ride until nothing
 * changes. Callers then query the result through StandsOn, Passes, CanWork and CanBlast. OpenExits
 * widens the same object for good, so questions about the closed state must come first.
 */
namespace Torvane0.Playtest;

/// <summary>
/// Where a human can get to from one start. It errs on the hopeful side: what could be opened, moved or blown up once stays out of
/// the way, so it finds a sealed room but does not solve a puzzle.
/// </summary>
internal sealed partial class MapReach
{
    private static readonly Direction[] Ways = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];

    /// <summary>
    /// Pieces that block their own cells, so the walker has to work them from beside.
    /// </summary>
    private static readonly string[] Fixtures =
    [
        nameof(TreasureTile), nameof(HideBoxTile), nameof(ValveTile), nameof(BlueKeyTreasureBox), nameof(SwitchConsoleTile),
        nameof(FragileStatueTile), nameof(TilemapRendaStatue), nameof(SpinStatueTile), nameof(LaserStatueTile),
    ];

    private readonly MapFile _map;
    private readonly MapUse _use;
    private readonly HashSet<Vector2Int> _fixtures;
    /// <summary>
    /// Kept apart from _fixtures so that OpenExits can drop them without unblocking anything else.
    /// </summary>
    private readonly HashSet<Vector2Int> _exits;
    private readonly Dictionary<Vector2Int, MapPlacement> _belts, _warps;

    // Cells where the walker has a choice, and those that it only slides or rides over as well.
    private readonly HashSet<Vector2Int> _stands, _passed;

    /// <summary>
    /// The map and use are assigned first because CellsOf and Lonely read them. Explore must come
    /// last, as IsOpen and the moves depend on the sets built here. The start itself is taken as
    /// reached without a check.
    /// </summary>
    public MapReach(MapFile map, MapUse use, Vector2Int start)
    {
        (_map, _use, _stands, _passed) = (map, use, [start], [start]);
        _fixtures =
        [
            .. Fixtures.SelectMany(map.All).Concat(map.All(nameof(CheckedObject)).Where(IsCheckPoint)).SelectMany(CellsOf),
            .. map.All(nameof(PrisonDoor)).SelectMany(ConsolesOf),
        ];
        _exits = [.. map.All(nameof(GoalGateTile)).Concat(map.All(nameof(DoorTile))).SelectMany(CellsOf)];
        // ToDictionary throws on a repeated key, so only the first belt on a cell is kept; warps
        // and rails are treated likewise.
        _belts = Lonely(nameof(TilemapBelt)).DistinctBy(belt => belt.Cell).ToDictionary(belt => belt.Cell);
        _warps = map.All(nameof(WarpGrid)).DistinctBy(warp => warp.Cell).ToDictionary(warp => warp.Cell);
        Explore();
    }

    public static bool IsCheckPoint(MapPlacement spot) => spot.Setting<bool>(nameof(CheckedObject.IsRaceCheckPoint));

    public bool StandsOn(Vector2Int cell) => _stands.Contains(cell);

    public bool Passes(Vector2Int cell) => _passed.Contains(cell);

    /// <summary>
    /// True when the walker can stand directly above, below, left or right of a cell the thing
    /// covers; diagonals do not count.
    /// </summary>
    public bool CanWork(MapPlacement thing) => CellsOf(thing).Any(IsBeside);

    public void OpenExits()
    {
        _exits.Clear();
        Explore();
    }

    /// <summary>The cells that plain floor joins to this one, from which exactly as much can be reached.</summary>
    public HashSet<Vector2Int> StrollFrom(Vector2Int start)
    {
        // Doors, belts, warps, ice and fragile walls are left out because crossing them may be
        // one-way or conditional. Plain steps can be retraced, which is why the cells found share
        // one reach.
        var gimmicks = _map.All(nameof(PrisonDoor)).Select(door => door.Cell).Concat(_belts.Keys).Concat(_warps.Keys).ToHashSet();
        return Flood([start], cell => Ways.Select(way => cell + Step(way))
            .Where(next => IsOpen(next) && !gimmicks.Contains(next) && !_map.Has(next, Terrain.Ice | Terrain.FragileWall)));
    }

    private static Vector2Int Step(Direction way) => new((int)way.ToVector2().X, (int)way.ToVector2().Y);

    /// <summary>
    /// Breadth-first search whose result includes the seeds. It fills its own copy, so Explore can
    /// pass _stands as the seeds and still read it meanwhile. Add returns false for a known cell,
    /// so no cell is queued twice and loops end.
    /// </summary>
    private static HashSet<Vector2Int> Flood(IEnumerable<Vector2Int> seeds, Func<Vector2Int, IEnumerable<Vector2Int>> next)
    {
        HashSet<Vector2Int> found = [.. seeds];
        for (var open = new Queue<Vector2Int>(found); open.TryDequeue(out var cell);)
        {
            foreach (var other in next(cell).Where(found.Add))
                open.Enqueue(other);
        }
        return found;
    }

    /// <summary>
    /// Gives nothing unless the use is always played alone, so otherwise belts, barrels and laser
    /// statues are ignored.
    /// </summary>
    private IEnumerable<MapPlacement> Lonely(string name) => _use.IsAlwaysAlone ? _map.All(name) : [];

    private bool IsBeside(Vector2Int cell) => Ways.Any(way => StandsOn(cell + Step(way)));

    /// <summary>
    /// Some things are wider than the cell they are placed on: a goal gate at x=5 covers 4 to 6 in
    /// a race and 3 to 6 elsewhere.
    /// </summary>
    private IEnumerable<Vector2Int> CellsOf(MapPlacement thing)
    {
        int[] offsets = thing.Thing.Name.Text switch
        {
            nameof(GoalGateTile) => _use.Kind == MapKind.Race ? [-1, 0, 1] : [-2, -1, 0, 1],
            nameof(DoorTile) when _use.Task == TowerGameModeType.Fortress => [0, 1],
            nameof(CheckedObject) when IsCheckPoint(thing) => [-1, 0, 1],
            _ => [0],
        };
        return offsets.Select(x => thing.Cell + new Vector2Int(x, 0));
    }

    private void Explore()
    {
        // Starting from -1 forces a first round, because the sum is never negative.
        for (var known = -1; known != Progress();)
        {
            known = Progress();
            WorkGimmicks();
            _stands.UnionWith(Flood(_stands, cell => Ways.SelectMany(way => Walk(cell, way)).Concat(Ride(cell))));
            _passed.UnionWith(_stands);
        }

        // Barred cells can decrease while the other sets grow. Without the weight, one door
        // opening and one new cell would cancel out and stop the search early; with it the sum
        // changes by -65536 + 1.
        int Progress() => _stands.Count + _pushedTo.Count + _blasted.Count + _barred.Count * 0x10000;
    }

    private bool IsOpen(Vector2Int cell) =>
        !_map.Has(cell, Terrain.Solid) && !_fixtures.Contains(cell) && !_exits.Contains(cell) && !_barred.Contains(cell)
        && (!_map.Has(cell, Terrain.FragileWall) || _blasted.Contains(cell));

    /// <summary>Where one step ends, once ice, belts and warps have had their way.</summary>
    private List<Vector2Int> Walk(Vector2Int from, Direction way)
    {
        List<Vector2Int> ends = [];
        // Cell and heading together mark a state, so a cell may be crossed again in another
        // direction, but a circle of belts or ice still ends.
        HashSet<(Vector2Int, Direction)> seen = [];
        Enter(from + Step(way), way);
        return ends;

        void Enter(Vector2Int cell, Direction heading)
        {
            // A deadly cell ends the step without a place to stand, just as a blocked one does.
            if (!IsOpen(cell) || IsStuck(cell, heading) || _map.Has(cell, Terrain.Death) || !seen.Add((cell, heading)))
                return;

            _passed.Add(cell);
            var ahead = cell + Step(heading);
            // The order sets priority: a warp beats ice, and ice beats a belt. On ice at x=3 to 5
            // with a wall at 6, a walker heading right slides through and stops at 5, since the
            // cell ahead is closed.
            if (WarpsFrom(cell, heading) is [_, ..] targets)
                ends.AddRange(targets);
            else if (_map.Has(cell, Terrain.Ice) && IsOpen(ahead))
                Slide(cell, ahead, heading);
            else if (BeltWays(cell).Where(belt => IsOpen(cell + Step(belt))).ToList() is [_, ..] belts)
                belts.ForEach(belt => Enter(cell + Step(belt), belt));
            else
                ends.Add(cell);
        }

        // Whatever can be pushed there may serve as a stop, or be gone.
        void Slide(Vector2Int cell, Vector2Int ahead, Direction heading)
        {
            if (_pushedTo.Contains(ahead) || _map.Has(ahead, Terrain.FragileWall))
                ends.Add(cell);
            Enter(ahead, heading);
        }
    }

    /// <summary>
    /// A warp set to None accepts any heading. Its own cell is dropped from the targets, and an
    /// empty result lets Enter treat the cell as ordinary ground.
    /// </summary>
    private List<Vector2Int> WarpsFrom(Vector2Int cell, Direction heading) =>
        _warps.TryGetValue(cell, out var warp) && warp.Setting<Direction>(nameof(WarpGrid.Direction)) is var only
        && (only == Direction.None || only == heading)
            ? [.. warp.Targets(_map, nameof(WarpGrid.WarpTargets)).Where(target => target != cell)]
            : [];

    /// <summary>A trolley is boarded from below the end of its line, and left below the other end.</summary>
    private IEnumerable<Vector2Int> Ride(Vector2Int platform)
    {
        // Rails from x=2 to 4 in one row are boarded below x=2 and left below either end, if the
        // cell there is open. A closed loop has no end and cannot be boarded.
        var station = platform + Vector2Int.Up;
        if (!Rails.TryGetValue(station, out var rail) || rail.Setting<bool>(nameof(RailTile.IsForceEndStation)) || !IsEnd(station))
            return [];

        var line = Flood([station], Links);
        _passed.UnionWith(line);
        return line.Where(IsEnd).Select(end => end + Vector2Int.Down).Where(IsOpen);

        IEnumerable<Vector2Int> Links(Vector2Int cell) => Ways.Select(way => cell + Step(way)).Where(Rails.ContainsKey);
        // An end has exactly one neighbouring rail, so a single isolated rail is not one.
        bool IsEnd(Vector2Int cell) => Links(cell).Count() == 1;
    }

    private Dictionary<Vector2Int, MapPlacement> Rails =>
        field ??= _map.All(nameof(RailTile)).DistinctBy(rail => rail.Cell).ToDictionary(rail => rail.Cell);
}
