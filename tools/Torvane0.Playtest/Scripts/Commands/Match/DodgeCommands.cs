/*
 * These script commands steer the player's character through a Dodger, which is given the run and
 * a number of seconds and does the moving. Sneak only has to reach a cell, Work finishes the
 * gimmick on one cell, and WorkAll goes on choosing among the gimmicks of one kind. WorkAll reads
 * its cells from the live field in each round, so progress shows as cells dropping out of the
 * list.
 */
namespace Torvane0.Playtest;

/// <summary>Playing a dangerous map with the keys, as a careful player would: round monsters, iron balls, bullets and thunder.</summary>
internal static class DodgeCommands
{
    /// <summary>
    /// With no tower selected the left side is null and the result false, so outside a tower only
    /// an empty list ends WorkAll.
    /// </summary>
    private static bool IsTaskDone => TowerService.SelectedTower?.GameModeType.HasCompletedGimmicks() == true;

    [ScriptCommand("sneak", "steers to a cell out of harm's way; a warp or a goal on it counts as arriving")]
    private static void Sneak(ScriptRun run, int x, int y, float seconds = 90)
    {
        var (dodger, goal) = (new Dodger(run, seconds), new Vector2Int(x, y));
        var hasArrived = false;
        // Remembers that the cell was touched, because a warp or goal may have taken the character
        // off it before Approach looks at the position again.
        void Note(GridCell cell) => hasArrived |= cell.Position == goal;

        Me.OnPreMove += Note;
        dodger.Approach([goal], () => hasArrived || Me.CurGrid.Position == goal);
        Me.OnPreMove -= Note;
    }

    [ScriptCommand("work",
        "sneaks up to the lever, search spot or valve on a cell and holds Space on it until it is done, fleeing if need be")]
    private static void Work(ScriptRun run, int x, int y, float seconds = 90)
    {
        var (dodger, cell) = (new Dodger(run, seconds), new Vector2Int(x, y));
        while (!dodger.Work([cell]))
            continue;

        // Doors and beams count as walls only after a few frames.
        run.Step(8);
    }

    [ScriptCommand("work-all", "works the nearest Valve, GatePanel or CheckedObject in reach until none is left or the floor's exit opens")]
    private static void WorkAll(ScriptRun run, string kind, float seconds = 180)
    {
        var dodger = new Dodger(run, seconds);
        // Turns moot as soon as one of the offered cells is no longer unfinished: with A and B on
        // offer, completing B is enough, and the next round starts from a fresh list.
        while (!IsTaskDone && Unfinished(kind).Where(dodger.CanReach).ToList() is [_, ..] cells)
            dodger.Work(cells, isMoot: () => cells.Except(Unfinished(kind)).Any());
    }

    /// <summary>
    /// Valves and panels carry their own completion, while a search spot is judged by this player's
    /// Checks.
    /// </summary>
    private static IEnumerable<Vector2Int> Unfinished(string kind) => kind switch
    {
        nameof(Valve) => Field.Valves.Where(valve => !valve.IsCompleted).Select(valve => valve.CurGrid.Position),
        nameof(GatePanel) =>
            Field.GatePanels.Where(panel => !panel.IsCompleted).Select(panel => panel.CurGrid.Position),
        nameof(CheckedObject) =>
            Field.CheckedObjects.Where(spot => !Me.Checks.Contains(spot.CheckId)).Select(spot => spot.CurGrid.Position),
        _ => throw new ScriptException($"work-all takes Valve, GatePanel or CheckedObject, not {kind}"),
    };
}
