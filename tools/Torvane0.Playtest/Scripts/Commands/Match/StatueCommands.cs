/*
 * Each command makes a Dodger with a limit in seconds and leaves the movement to it. BreakStatues
 * and Spin ask for the unfinished statues before every try and end when the list is empty, while
 * Push, TakeCover and Slide carry out one order.
 */
namespace Torvane0.Playtest;

/// <summary>Barrels, statues, pillars and ice, played with the keys and out of harm's way.</summary>
internal static class StatueCommands
{
    [ScriptCommand("push", "sneaks behind the barrel or stone on a cell and pushes it one way, by some cells")]
    private static void Push(ScriptRun run, int x, int y, Direction way, int cells = 1)
    {
        // The load must stand on exactly this cell now; barrels are looked through before the
        // other pushables.
        var load = Field.TNTs.Concat(Field.Pushables).FirstOrDefault(load => load.CurGrid.Position == new Vector2Int(x, y))
            ?? throw new ScriptException("there is nothing to push there");
        new Dodger(run, 60).Push(load, way, cells);
    }

    /// <summary>
    /// The goal is the cell underfoot, so he returns there after fleeing. With no barrels on the
    /// field the condition holds at once.
    /// </summary>
    [ScriptCommand("take-cover", "keeps out of harm's way until every lit barrel has burst")]
    private static void TakeCover(ScriptRun run) =>
        new Dodger(run, 30).Approach([Field.MyChara!.CurGrid.Position], () => Field.TNTs.TrueForAll(tnt => tnt.State == TNTState.Default));

    [ScriptCommand("slide", "takes a step each way in turn, and lets the ice carry it: slide Up Left Up")]
    private static void Slide(ScriptRun run, Word[] ways)
    {
        var dodger = new Dodger(run, 30);
        // One Dodger serves all the steps. A misspelt direction throws only when its turn comes,
        // after the earlier steps were taken.
        foreach (var way in ways)
            dodger.Slide(Enum.Parse<Direction>(way.Text));
    }

    [ScriptCommand("break-statues", "taps the nearest stone statue, five times a second, until none is left in reach")]
    private static void BreakStatues(ScriptRun run, float seconds = 120)
    {
        var dodger = new Dodger(run, seconds);
        while (Unfinished(Field.RendaStatues).Where(dodger.CanReach).ToList() is [_, ..] cells)
            dodger.Strike(cells);
    }

    [ScriptCommand("spin", "plays the roulette of the nearest pillar until none is left")]
    private static void Spin(ScriptRun run, float seconds = 150)
    {
        var dodger = new Dodger(run, seconds);
        // Reach is not checked here, unlike in BreakStatues, so a pillar that cannot be reached
        // yet keeps the loop going.
        while (Unfinished(Field.SpinStatues).ToList() is [_, ..] cells)
            dodger.Spin(cells);
    }

    private static IEnumerable<Vector2Int> Unfinished<T>(List<T> statues) where T : StageGimmick, ICompleteCountable =>
        statues.Where(statue => !statue.IsCompleted).Select(statue => statue.CurGrid.Position);
}
