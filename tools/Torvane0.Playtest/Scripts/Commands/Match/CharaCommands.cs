/*
 * Moves the own character by real input and watches its state to know when to let go. The walking
 * commands end in TryWalkTo, which searches the road again at each rest and holds the arrow key
 * for its first step, so a changed field is taken into account on the way. Steer and Act bypass
 * the search, and work the pad and the gimmick in front directly.
 */
namespace Torvane0.Playtest;

/// <summary>Playing the own character with the keys or the mouse, through the real pad.</summary>
internal static class CharaCommands
{
    private static readonly Vector2 PadPoint = new(320, 300);

    /// <summary>A racer who is caught gets up again, and walks on.</summary>
    private static bool IsOut => Me.IsDead && !IngameService.CurrentGameMode.IsRace();

    [ScriptCommand("walk", "steers the own character to a cell with the arrow keys, along a found road")]
    private static void Walk(ScriptRun run, int x, int y, float seconds = 60) => WalkTo(run, new GridCell(x, y, Direction.None), seconds);

    [ScriptCommand("walk-to", "walks to the cell below the nearest gimmick of a class, such as TreasureBox or HideBox, and faces it")]
    private static void WalkToGimmick(ScriptRun run, string kind, float seconds = 60)
    {
        // Opened treasure boxes and cells inside walls are left out; the rest are sorted by
        // straight distance, not by length of road.
        var cells = Scene.FindAll<LongTapObject>()
            .Where(gimmick => gimmick.GetType().Name == kind && gimmick is not TreasureBox { CurState: TreasureBox.State.Open })
            .Select(gimmick => gimmick.CurGrid.GetNextGrid(Direction.Down))
            .Where(cell => !Me.IsExistsWall(cell))
            .OrderBy(cell => Vector2.DistanceSquared(cell.Position, Me.AnchoredPosition))
            .ToList();

        // The nearest may stand behind bars.
        var goal = cells.Find(cell => cell.IsSameGrid(Me.CurGrid) || StepTowards(cell) != Direction.None);
        // Without any road, Find returns the default cell, which does not count as valid. The
        // nearest cell is then tried all the same, as a road may open while WalkTo keeps
        // searching.
        if (!goal.IsValid)
            goal = cells.FirstOrDefault();
        WalkTo(run, goal.IsValid ? goal : throw new ScriptException($"there is no {kind}"), seconds);
        // The gimmick is in the cell above, and the short press turns the character towards it.
        if (Me.CurGrid.Direction != Direction.Up)
            run.Do("key Up 0.05");
    }

    [ScriptCommand("steer", "drags the pad one way with the mouse, and holds it there")]
    private static void Steer(ScriptRun run, Direction direction, float seconds)
    {
        Input.Queue.PointerDown(PadPoint);
        // The press needs a frame of its own before the move, so that the pad sees a drag starting
        // at PadPoint.
        run.Step();
        Input.Queue.PointerMove(PadPoint + direction.ToVector2() * 60);
        run.Seconds(seconds);
        Input.Queue.PointerUp(PadPoint + direction.ToVector2() * 60);
        run.Step();
    }

    [ScriptCommand("act", "holds Space on the gimmick in front until its bar has filled, or for that long at most")]
    private static void Act(ScriptRun run, float seconds = 40)
    {
        Input.Queue.KeyDown(Key.Space);
        // Gives the bar time to appear; otherwise the wait below could find none active and end at
        // once.
        run.Step(2);
        run.TryUntil(() => ProgressBarController.Instance is not { IsActive: true }, seconds);
        Input.Queue.KeyUp(Key.Space);
        run.Step(2);
    }

    private static void WalkTo(ScriptRun run, GridCell goal, float seconds)
    {
        if (!TryWalkTo(run, goal, seconds))
            throw new ScriptException($"the character {(Me.IsDead ? "died" : "is still")} at {Me.CurGrid}");
    }

    /// <summary>
    /// False means that the time ran out or the character is out for good; the caller decides
    /// whether that is a failure.
    /// </summary>
    public static bool TryWalkTo(ScriptRun run, GridCell goal, float seconds)
    {
        var keys = new ArrowKeys();
        bool hasEnded = run.TryUntil(() =>
        {
            // Keys change only at rest, between cells they stay as they are. A caught racer lets
            // go until it is up again.
            if (Me.IsAtRest)
                keys.Hold(Me.IsDead ? Direction.None : StepTowards(goal));
            // Passing over the goal is not enough: the character must have come to rest there.
            return IsOut || (Me.IsAtRest && Me.CurGrid.IsSameGrid(goal));
        }, seconds);
        keys.Hold(Direction.None);
        run.Step(2);
        return hasEnded && !IsOut;
    }

    /// <summary>
    /// None stands for no road, so the character waits in place and the search is repeated.
    /// </summary>
    private static Direction StepTowards(GridCell goal)
    {
        const int Reach = 200;
        // The search covers a square that starts 200 cells before the character on both axes and
        // is 400 wide.
        var (here, reach) = (Me.CurGrid, Vector2Int.One * Reach);
        var result = RoadSearch.Shared.Search(here.Position, goal.Position, here.Position - reach, reach * 2, int.MaxValue, new Walls());
        if (result != RoadResult.Found)
            return Direction.None;

        var step = RoadSearch.Shared.FirstStep;
        var direction = GridCellExtension.CalcDirectionSimple(new GridCell(step.X, step.Y, Direction.None), here, false);
        // While movement is reversed, the opposite key leads along the road.
        return Me.IsReverseMove ? direction.GetReverseDir() : direction;
    }

    /// <summary>
    /// Roads are judged by the own character's wall test, so they avoid just what would stop it.
    /// </summary>
    private sealed class Walls : IRoadRules
    {
        public bool Blocks(Vector2Int cell) => Me.IsExistsWall(new GridCell(cell.X, cell.Y, Direction.None));
    }
}
