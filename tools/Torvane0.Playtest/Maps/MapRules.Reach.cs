/*
 * Reports what the human starts cannot get to. OutOfReach builds a MapReach for a start, and
 * Missed questions it about the pieces to work, then about the goal. Starts joined by plain floor
 * share one search.
 */
namespace Torvane0.Playtest;

partial class MapRules
{
    private static readonly string[] Worked =
    [
        nameof(TreasureTile), nameof(BlueKeyTreasureBox), nameof(VirusBoxTile), nameof(BigFlagTile), nameof(CheckedObject),
        nameof(ValveTile), nameof(GatePanelTile), nameof(TilemapRendaStatue), nameof(SpinStatueTile),
    ];

    private IEnumerable<MapException> OutOfReach()
    {
        var starts = map.All(MapThing.Human).Select(start => start.Cell).ToList();
        while (starts is [var start, ..])
        {
            var reach = new MapReach(map, use, start);
            // The stroll includes its own start, so every pass shortens the list and the loop
            // ends.
            starts.RemoveAll(reach.StrollFrom(start).Contains);

            // Never reported itself; it only supplies the start's line and column for the
            // messages.
            var from = map.ErrorAt(start, "");
            foreach (var (cell, problem) in Missed(reach))
                yield return map.ErrorAt(cell, $"{problem} from the start at {from.Line}:{from.Column}");
        }
    }

    private IEnumerable<(Vector2Int Cell, string Problem)> Missed(MapReach reach)
    {
        foreach (var thing in Worked.SelectMany(map.All).Where(thing => !reach.CanWork(thing)))
            yield return (thing.Cell, $"this {thing.Thing.Name.Text} cannot be reached");
        foreach (var locker in map.All(nameof(HideBoxTile)).Where(locker => !reach.StandsOn(locker.Cell + Vector2Int.Down)))
            yield return (locker.Cell, "this locker cannot be reached");
        // Only the Cave task asks for statues to be blown up, so other uses skip this.
        foreach (var statue in map.All(nameof(FragileStatueTile)).Where(statue => use.Task == TowerGameModeType.Cave))
        {
            if (!reach.CanBlast(statue.Cell))
                yield return (statue.Cell, "no barrel can be brought to this statue");
        }

        // The task comes first, so nothing that it needs may lie beyond the way out.
        reach.OpenExits();
        var exits = use.Kind switch
        {
            MapKind.Escape or MapKind.Race => map.All(nameof(GoalGateTile)).ToList(),
            MapKind.BossStage or MapKind.Tower => [.. map.All(nameof(Terrain.Goal))],
            _ => [],
        };
        // One reachable exit is enough, and passing over it counts even if the walker cannot stop
        // there. A failure is reported at the first exit.
        if (exits.Count > 0 && !exits.Exists(exit => reach.Passes(exit.Cell)))
            yield return (exits[0].Cell, "the goal cannot be reached");
    }
}
