/*
 * Judges one parsed map against one use. Mistakes gathers missing pieces, bad starts, broken links
 * and conflicts with the map's row, and turns to OutOfReach only when those find nothing. Needs
 * and TaskNeeds supply the required pieces as data, and the remaining methods yield mistakes
 * without changing the map.
 */
namespace Torvane0.Playtest;

/// <summary>What a map must hold for one use, and that every start leads to all of it.</summary>
internal sealed partial class MapRules(MapFile map, MapUse use)
{
    private const int BossStartGroups = 3;

    /// <summary>
    /// Pairs of a thing and the setting that must differ between things of that kind; LinkMistakes
    /// walks this list.
    /// </summary>
    private static readonly (string Thing, string Setting)[] UniqueNumbers =
    [
        (nameof(ValveTile), nameof(ValveTile.Id)),
        (nameof(BigFlagTile), nameof(BigFlagTile.BigFlagId)),
        (nameof(BlueKeyTreasureBox), nameof(BlueKeyTreasureBox.Id)),
        (nameof(CheckedObject), nameof(CheckedObject.CheckId)),
    ];

    /// <summary>
    /// The names must match the names used by the map's things, hence nameof. A Quiz tower falls
    /// through to the empty list and needs only the human start that Lacks adds.
    /// </summary>
    private IEnumerable<(string Thing, int Count)> Needs => use.Kind switch
    {
        MapKind.Survival => [(nameof(TreasureTile), 1), (nameof(HideBoxTile), 1)],
        MapKind.Escape => [(nameof(ValveTile), 1), (nameof(GatePanelTile), 1), (nameof(GoalGateTile), 1)],
        MapKind.Race => [(nameof(Terrain.Race), 1), (nameof(GoalGateTile), 1), (nameof(TreasureTile), 1)],
        MapKind.Party => [(nameof(VirusBoxTile), 1)],
        MapKind.Wolf => [(nameof(ValveTile), 1)],
        MapKind.Weekday => [(nameof(TreasureTile), 1)],
        MapKind.BossStage => [(nameof(Terrain.Goal), 1)],
        MapKind.Tower when use.Task != TowerGameModeType.Quiz => [(nameof(Terrain.Goal), 1), (nameof(DoorTile), 1), .. TaskNeeds],
        _ => [],
    };

    /// <summary>
    /// Added to the goal and door that a tower needs. For Ruin the count comes from the floor's
    /// key_amount, so 3 keys with 2 CheckedObjects is a mistake.
    /// </summary>
    private IEnumerable<(string Thing, int Count)> TaskNeeds => use.Task switch
    {
        TowerGameModeType.Ruin => [(nameof(CheckedObject), use.Keys)],
        TowerGameModeType.Fortress => [(nameof(ValveTile), 1)],
        TowerGameModeType.Cave => [(nameof(FragileStatueTile), 1)],
        TowerGameModeType.Temple => [(nameof(TilemapRendaStatue), 1)],
        TowerGameModeType.Hell => [(nameof(SpinStatueTile), 1)],
        _ => [],
    };

    /// <summary>Roads are followed only on a map that has its pieces, so that one mistake is named once.</summary>
    public List<MapException> Mistakes()
    {
        List<MapException> mistakes = [.. Lacks(), .. StartMistakes(), .. LinkMistakes(), .. RowMistakes()];
        return mistakes.Count > 0 ? mistakes : [.. OutOfReach()];
    }

    /// <summary>
    /// For mistakes of the map as a whole, which have no cell of their own.
    /// </summary>
    private MapException Error(string problem) => map.ErrorAt(map.Origin, problem);

    private IEnumerable<MapException> Lacks()
    {
        foreach (var (thing, count) in Needs.Prepend((MapThing.Human, 1)))
        {
            if (map.All(thing).Count() < count)
                yield return Error($"as a {use.Kind} map it needs {count} {thing}");
        }
        // A count in Needs cannot express this, because only search spots with the flag set
        // qualify.
        if (use.Kind == MapKind.Race && !map.All(nameof(CheckedObject)).Any(MapReach.IsCheckPoint))
            yield return Error("a race needs a search spot with IsRaceCheckPoint=true");
        if (use.Kind == MapKind.Weekday && !use.HasMonsters && !use.HasMist)
            yield return Error("with neither monsters nor mist this stage never ends");
    }

    private IEnumerable<MapException> StartMistakes()
    {
        foreach (var side in (string[])[MapThing.Human, MapThing.Monster])
        {
            // Groups are gathered per side, so a human group cannot fill a gap among the monsters.
            var groups = map.All(side).Select(GroupOf).ToHashSet();
            foreach (var start in map.All(side))
            {
                if (map.Has(start.Cell, Terrain.Solid))
                    yield return map.ErrorAt(start.Cell, "this start is not on the floor");
                // Only the group just before is looked up: with groups 0, 1 and 3, each start in
                // group 3 reports that group 2 is empty.
                if (GroupOf(start) > 0 && !groups.Contains(GroupOf(start) - 1))
                    yield return map.ErrorAt(start.Cell, $"start group {GroupOf(start) - 1} is empty");
            }
        }

        // A tower boss takes precedence and asks for three groups. Otherwise one is needed if
        // monsters come, except in the four kinds listed.
        var needed = use.HasTowerBoss ? BossStartGroups
            : use.HasMonsters && use.Kind is not (MapKind.Practice or MapKind.Party or MapKind.Wolf or MapKind.BossStage) ? 1
            : 0;
        // Groups are counted, not starts, so four monster starts with the same index count as one.
        if (map.All(MapThing.Monster).DistinctBy(GroupOf).Count() < needed)
            yield return Error($"its row sends monsters, which need {needed} start group(s)");
        if (!map.Has(Vector2Int.Zero, Terrain.Solid))
            yield return map.ErrorAt(Vector2Int.Zero, "cell (0, 0) means \"no cell\", so it must not be floor");

        static int GroupOf(MapPlacement start) => start.Setting<int>(nameof(StartGrid.StartIndex));
    }

    private IEnumerable<MapException> LinkMistakes()
    {
        foreach (var (thing, setting) in UniqueNumbers)
        {
            // The first holder of a number is accepted and each later one reported, so three
            // valves with Id 2 give two mistakes.
            foreach (var repeat in map.All(thing).GroupBy(at => at.Setting<int>(setting)).SelectMany(same => same.Skip(1)))
                yield return map.ErrorAt(repeat.Cell, $"another {thing} has this {setting}");
        }
        // The panel ids are collected once, but a gate is held to them only on an Escape map.
        var panels = map.All(nameof(GatePanelTile)).Select(panel => panel.Id()).ToHashSet();
        foreach (var gate in map.All(nameof(GoalGateTile)).Where(gate => use.Kind == MapKind.Escape && !panels.Contains(gate.Id())))
            yield return map.ErrorAt(gate.Cell, "no panel has this gate's Id");
        // A warp without targets is accepted as an arrival point if some other warp leads to it.
        foreach (var warp in map.All(nameof(WarpGrid)).Where(warp => !warp.Targets(map, nameof(WarpGrid.WarpTargets)).Any()))
        {
            if (!map.All(nameof(WarpGrid)).Any(other => other.Targets(map, nameof(WarpGrid.WarpTargets)).Contains(warp.Cell)))
                yield return map.ErrorAt(warp.Cell, "this warp leads nowhere, and none leads to it");
        }
        foreach (var locker in map.All(nameof(HideBoxTile)).Where(locker => map.Has(locker.Cell + Vector2Int.Down, Terrain.Solid)))
            yield return map.ErrorAt(locker.Cell, "a locker is entered from below, and that cell is blocked");
    }

    /// <summary>
    /// Compares the use with what the row supplies, so the remedy may lie in the master data rather
    /// than in the map.
    /// </summary>
    private IEnumerable<MapException> RowMistakes()
    {
        if (use.Kind == MapKind.Survival && !use.HasMist)
            yield return Error("a survival map's row needs a barrier_time");
        if (use.Kind == MapKind.Tower && use.HasMist)
            yield return Error("a tower floor's row needs barrier_time 0");
        // Take(1) reports the first such cell only, since a single camera_param_id settles it for
        // the whole map.
        foreach (var cell in map.Cells().Where(cell => !use.HasCamera && map.Has(cell, Terrain.TPS | Terrain.FPS)).Take(1))
            yield return map.ErrorAt(cell, "this cell switches the view, so the map's row needs a camera_param_id");
    }
}
