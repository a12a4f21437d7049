/*
 * Works out which doors, loads, levers, belts and beams the walker can affect from the cells
 * reached so far. Explore calls WorkGimmicks before each flood of the floor, and the sets filled
 * here feed IsOpen, IsStuck and BeltWays. New floor can thus free new gimmicks, which in turn open
 * more floor.
 */
namespace Torvane0.Playtest;

// What the walker can change from where it has got to.
partial class MapReach
{
    /// <summary>
    /// Default for a door without an opening time; only a value below it counts as opening by
    /// itself.
    /// </summary>
    private const float NeverOpens = 3000;

    /// <summary>
    /// _pushedTo and _blasted only grow, and _pushedTo includes the cells where loads begin.
    /// _barred is rebuilt every round, because doors and beams may give way.
    /// </summary>
    private readonly HashSet<Vector2Int> _pushedTo = [], _blasted = [], _barred = [];
    private readonly HashSet<int> _levers = [];

    private HashSet<Vector2Int> Loads =>
        field ??= [.. _map.All(nameof(PushableTile)).Concat(Lonely(nameof(TNTTile))).Select(load => load.Cell)];

    public bool CanBlast(Vector2Int cell) => _blasted.Contains(cell);

    private IEnumerable<Vector2Int> ConsolesOf(MapPlacement door) => door.Targets(_map, nameof(PrisonDoor.AddConsole));

    /// <summary>
    /// Doors are settled before loads are pushed, because pushing asks IsOpen, which reads _barred.
    /// Beams are collected in full before being added, so one beam does not cut another short.
    /// </summary>
    private void WorkGimmicks()
    {
        _levers.UnionWith(_map.All(nameof(SwitchConsoleTile)).Where(CanWork).Select(lever => lever.Id()));
        _barred.Clear();
        _barred.UnionWith(_map.All(nameof(PrisonDoor)).Where(door => !CanOpen(door)).Select(door => door.Cell));

        _pushedTo.UnionWith(Push(_map.All(nameof(PushableTile))));
        // A barrel must have the walker beside it to count, and its blast is taken around every
        // cell it could be brought to.
        var barrels = Push(Lonely(nameof(TNTTile)).Where(CanWork));
        _pushedTo.UnionWith(barrels);
        _blasted.UnionWith(barrels.SelectMany(cell => new GridCell(cell).GenerateAroundCells()).Select(cell => cell.Position));

        // Statues and barrels pass through beams, so those are drawn last.
        _barred.UnionWith([.. Lonely(nameof(LaserStatueTile)).Where(laser => !_levers.Contains(laser.Id(1))).SelectMany(Beam)]);
    }

    /// <summary>
    /// A load moves one cell when the walker can stand right behind it: from x=2, a load at x=3
    /// goes to x=4 if that is open. Belts move it without the walker.
    /// </summary>
    private HashSet<Vector2Int> Push(IEnumerable<MapPlacement> loads) => Flood(
        loads.Select(load => load.Cell),
        cell => Ways.Where(way => StandsOn(cell - Step(way))).Concat(BeltWays(cell)).Select(way => cell + Step(way)).Where(IsOpen));

    /// <summary>A statue with its back to a wall bars the way. A barrel can always be blown away.</summary>
    private bool IsStuck(Vector2Int cell, Direction heading) =>
        Loads.Contains(cell) && !_blasted.Contains(cell) && !Ways.Any(way => _pushedTo.Contains(cell + Step(way)))
        && !IsOpen(cell + Step(heading));

    /// <summary>
    /// Doors with the same positive ConsoleId open together, so a console beside the walker at one
    /// of them is enough. Group 0 means the door stands alone, and plate 0 matches no floor switch.
    /// </summary>
    private bool CanOpen(MapPlacement door)
    {
        var group = door.Setting<int>(nameof(PrisonDoor.ConsoleId));
        var plate = door.Setting<int>(nameof(PrisonDoor.FloorSwitchId));
        return door.Setting<bool>(nameof(PrisonDoor.IsReverse))
            || _map.All(nameof(TileFloorSwitch)).Any(at => plate > 0 && at.Setting<int>(nameof(TileFloorSwitch.DoorId)) == plate
                && (Passes(at.Cell) || _pushedTo.Contains(at.Cell)))
            || _map.All(nameof(PrisonDoor))
                .Where(other => other == door || group > 0 && other.Setting<int>(nameof(PrisonDoor.ConsoleId)) == group)
                .Any(other => other.Setting(nameof(PrisonDoor.RemainTimeForOpen), NeverOpens) < NeverOpens
                    || ConsolesOf(other).Any(IsBeside) || other.Targets(_map, nameof(PrisonDoor.AddFloor)).Any(_pushedTo.Contains));
    }

    // Each lever is thrown once as the match is set up.
    private int LeverCount(int id) => _map.All(nameof(SwitchConsoleTile)).Count(lever => lever.Id() == id);

    private Direction[] BeltWays(Vector2Int cell)
    {
        if (!_belts.TryGetValue(cell, out var belt))
            return [];

        var way = belt.Thing.BeltDirection;
        // A lever within reach makes both directions possible. Otherwise the setup throws decide:
        // one lever with this id reverses the belt, two cancel out.
        return _levers.Contains(belt.Id()) ? [way, way.GetReverseDir()] : [LeverCount(belt.Id()) % 2 == 0 ? way : way.GetReverseDir()];
    }

    /// <summary>
    /// The beam is first turned clockwise once per matching lever, then runs until a cell that is
    /// closed or that a load could occupy.
    /// </summary>
    private IEnumerable<Vector2Int> Beam(MapPlacement laser)
    {
        var way = laser.Setting(nameof(LaserStatueTile.DefaultDirection), Direction.Down);
        for (var turns = LeverCount(laser.Id(1)); turns > 0; turns--)
            way = way.GetClockWiseDir();

        for (var cell = laser.Cell + Step(way); IsOpen(cell) && !_pushedTo.Contains(cell); cell += Step(way))
            yield return cell;
    }
}
