/*
 * Steers the character through a dangerous field by weighing, at each cell, where the possible
 * moves lead within ten steps. Approach is the main loop: whenever the character is at rest,
 * Choose joins the walking distances from Roads with the danger foreseen by Hazards, and ArrowKeys
 * holds the result. Work builds on it to stand beside a gimmick and hold Space. Frames pass
 * through Step, which first notes bullets and spikes, since the forecasts are read from those
 * notes.
 */
namespace Torvane0.Playtest;

/// <summary>Presses the keys for <see cref="DodgeCommands"/>. At every cell it looks a few steps ahead for the safest way on.</summary>
internal sealed partial class Dodger(ScriptRun run, float seconds)
{
    private const int Horizon = 10;
    private const float Unreachable = 500;

    /// <summary>The steps that must be free of danger before a gimmick is touched, and while it is held.</summary>
    private const int CalmToStart = 6, CalmToGoOn = 3;

    private static readonly Direction[] Ways = [Direction.Up, Direction.Down, Direction.Left, Direction.Right];
    private static readonly Direction[] Moves = [Direction.None, .. Ways];

    private readonly double _deadline = Time.Now + seconds;
    private readonly Hazards _hazards = new();
    private readonly ArrowKeys _keys = new();

    private static Vector2Int Here => Me.CurGrid.Position;

    private static float StepSeconds => 1 / Me.GetDefaultMoveStep();

    private static bool IsWorking => ProgressBarController.Instance is { IsActive: true };

    public bool CanReach(Vector2Int gimmick) => Roads([.. Beside(gimmick)]).ContainsKey(Here);

    public void Approach(IReadOnlyList<Vector2Int> goals, Func<bool> isThere)
    {
        // A win ends the walk wherever the character stands, so a caller cannot take arrival for
        // granted. The direction is chosen anew only at rest.
        while (!IngameService.IsResultWin && !(Me.IsAtRest && isThere()))
        {
            if (Me.PassiveStatus.HasStatus(PassiveStatusType.Captured))
                Tap();
            else if (Me.IsAtRest)
                _keys.Hold(Choose(goals));
            Step();
        }

        _keys.Hold(Direction.None);
        Step();
    }

    /// <param name="isMoot">True once somebody else, or the last tap, has done the work.</param>
    /// <returns>False when it had to let go early.</returns>
    public bool Work(IReadOnlyList<Vector2Int> gimmicks, Func<bool>? isMoot = null)
    {
        List<Vector2Int> stands = [.. gimmicks.SelectMany(Beside)];
        Approach(stands, () => isMoot?.Invoke() == true || (stands.Contains(Here) && IsCalm(CalmToStart)));
        if (isMoot?.Invoke() == true)
            return true;
        if (!stands.Contains(Here))
            throw new ScriptException("the match was won before the gimmick was reached");

        Face(Ways.First(way => gimmicks.Contains(Here.NextByDir(way))));

        Input.Queue.KeyDown(Key.Space);
        Step(2);
        var hasStarted = IsWorking;
        // A ripe skill check ends the hold just as danger does, and the result is then false, so
        // whoever wants the work finished must call again.
        while (IsWorking && IsCalm(CalmToGoOn) && !IsSkillCheckRipe() && isMoot?.Invoke() != true)
            Step();

        var isDone = hasStarted && !IsWorking;
        Input.Queue.KeyUp(Key.Space);
        Step(2);
        return isDone;
    }

    private static IEnumerable<Vector2Int> Beside(Vector2Int cell) => Ways.Select(way => cell.NextByDir(way)).Where(IsOpen);

    private static bool IsOpen(Vector2Int cell) =>
        !Me.IsExistsWall(new GridCell(cell)) && !Field.IsInDeath(new GridCell(cell));

    private static bool IsSkillCheckRipe() =>
        Scene.Find<SkillCheck>()?.GetComponentInChildren<BaseAnimator>()?.Node.AnchoredPosition.X is > -10 and < -4;

    /// <summary>Steps to the nearest goal from every cell, never through a warp.</summary>
    private static Dictionary<Vector2Int, int> Roads(IReadOnlyList<Vector2Int> goals)
    {
        var warps = Scene.FindAll<WarpGrid>().Select(warp => warp.CurGrid.Position).ToHashSet();
        var roads = Hazards.Flood(goals, cell => IsOpen(cell) && !warps.Contains(cell));
        // A character on a warp gets no road from the flood, so it takes one from its neighbours:
        // with 4 and 6 beside it, it gets 5.
        if (Beside(Here).Where(roads.ContainsKey).ToList() is [_, ..] next)
            roads.TryAdd(Here, next.Min(cell => roads[cell]) + 1);
        return roads;
    }

    /// <summary>
    /// Both ends count: 3 steps mean four moments, the first of them now. A snare or venom alone
    /// stays below Deadly and does not break the calm.
    /// </summary>
    private bool IsCalm(int steps) =>
        _hazards.Survey() is var danger && Enumerable.Range(0, steps + 1).All(step => danger(Here, step * StepSeconds) < Hazards.Deadly);

    /// <summary>
    /// Adds up the costs of the best path to the horizon for each first move. Two steps from a goal
    /// and without danger, walking costs 1 + 0, while waiting one step first costs 2 + 1 + 0, so it
    /// walks. MinBy keeps the first of equals, so standing still wins a tie.
    /// </summary>
    private Direction Choose(IReadOnlyList<Vector2Int> goals)
    {
        var (roads, danger) = (Roads(goals), _hazards.Survey());
        var costs = new Dictionary<(Vector2Int, Direction, int), float>();
        var best = Options(Here, Direction.None).MinBy(move => Cost(Here.NextByDir(move), move, 1) + Passing(Here, move, 0));
        return Me.IsReverseMove ? best.GetReverseDir() : best;

        IEnumerable<Direction> Options(Vector2Int cell, Direction heading) => Forced(cell, heading) is not Direction.None and var forced
            ? [forced]
            : Moves.Where(move => move == Direction.None || roads.ContainsKey(cell.NextByDir(move)));

        // Looks at the midpoint at half time: a monster that swaps cells with the character shares
        // no cell with it at a whole step.
        float Passing(Vector2Int cell, Direction move, int step) =>
            danger(cell.ToVector2() + move.ToVector2() / 2, (step + 0.5f) * StepSeconds) / (step + 1);

        float Cost(Vector2Int cell, Direction heading, int step)
        {
            // Where the floor does not steer, the heading becomes None, so paths from different
            // sides share one stored cost.
            heading = Forced(cell, heading);
            if (costs.TryGetValue((cell, heading, step), out var known))
                return known;

            // Near dangers weigh more: 5000 at step 5 counts as 1000. The search starts at step 1,
            // so this never divides by zero.
            var own = danger(cell, step * StepSeconds) / step + (roads.TryGetValue(cell, out var steps) ? steps : Unreachable);
            var onward = step == Horizon ? 0
                : Options(cell, heading).Min(move => Cost(cell.NextByDir(move), move, step + 1) + Passing(cell, move, step));
            return costs[(cell, heading, step)] = own + onward;
        }
    }

    private void Face(Direction way)
    {
        if (Me.CurGrid.Direction == way)
            return;

        _keys.Hold(Me.IsReverseMove ? way.GetReverseDir() : way);
        Step(3);
        _keys.Hold(Direction.None);
        Step();
    }

    private void Step(int frames = 1)
    {
        _hazards.NoteBullets();
        FloorHazards.WatchSpikes();
        run.Step(frames);
        if (Me.IsDead || Time.Now > _deadline)
            throw new ScriptException(
                $"the character {(Me.IsDead ? "died" : "is still")} at {Me.CurGrid}, {IngameService.PastTime:0.0} s into the match");
    }
}
