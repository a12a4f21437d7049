/*
 * Steers by a short search that is made afresh whenever the character comes to rest. StepsToGoal
 * maps the distance of each cell to the goal once, at the start. BestMove then tries the moves of
 * the next seven steps, adding to that distance the Danger of being in a cell at the time it would
 * be reached, and only the first move is held. Danger rests on GapTo, which predicts where hands
 * and sentries will be.
 */
namespace Torvane0.Playtest;

/// <summary>Playing a boss stage with the arrow keys, from what a player can see of the hands and the sentries.</summary>
internal static class BossCommands
{
    private const int StepsAhead = 7;
    private const float StepSeconds = 1 / MoveObject.DefaultSpeed;
    private const float Deadly = 1000;
    /// <summary>
    /// The gap from which a threat is zero; GapTo returns it for whatever cannot hit the cell.
    /// </summary>
    private const float Margin = 2.6f;

    /// <summary>Rows below the middle of the view: far from the hands, and clear of the bottom edge.</summary>
    private const float SafestRow = 5;

    private static readonly Direction[] Moves = [Direction.None, Direction.Down, Direction.Left, Direction.Right, Direction.Up];

    [ScriptCommand("outrun", "steers down a boss stage to its goal, out of the way of the hands and the sentries")]
    private static void Outrun(ScriptRun run, float seconds = 120)
    {
        var (me, keys) = (Me, new ArrowKeys());
        var steps = StepsToGoal();
        run.TryUntil(() =>
        {
            if (me.IsAtRest)
                keys.Hold(BestMove(me.CurGrid.Position, 0, steps, []).Move);
            return me.IsDead || IngameService.IsResultWin;
        }, seconds);
        keys.Hold(Direction.None);
        if (me.IsDead)
            throw new ScriptException($"the character died at {me.CurGrid}");
    }

    /// <summary>By way of firm floor only: there is no dodging on ice.</summary>
    private static Dictionary<Vector2Int, int> StepsToGoal()
    {
        // A breadth-first search outwards from all goal cells, so the first count a cell gets is
        // its shortest. Blocked or cut-off cells get no entry, which is how BestMove rules them
        // out. It ends only because walls enclose the field.
        var steps = Field.GetTilemap("Goal")!.GetTilePositions().ToDictionary(cell => cell, _ => 0);
        for (var queue = new Queue<Vector2Int>(steps.Keys); queue.TryDequeue(out var cell);)
        {
            foreach (var next in Moves.Select(move => cell.NextByDir(move)))
            {
                if (!Field.IsExistsWallTile(new(next)) && !Field.IsExistsIce(new(next)) && steps.TryAdd(next, steps[cell] + 1))
                    queue.Enqueue(next);
            }
        }
        return steps;
    }

    private static (Direction Move, float Cost) BestMove(
        Vector2Int from, int step, Dictionary<Vector2Int, int> steps, Dictionary<(Vector2Int, int), (Direction, float)> known)
    {
        if (step == StepsAhead)
            return (Direction.None, 0);
        // The step is part of the key, because the same cell may be harmless now and deadly later.
        // Without this table, five moves over seven steps would mean 78125 paths.
        if (known.TryGetValue((from, step), out var found))
            return found;

        // Later steps weigh less, by 0.8 each: distances of 5, 4 and 3 without danger add 5 + 3.2
        // + 1.92. On a tie the move listed first in Moves wins.
        return known[(from, step)] = Moves
            .Select(move => (Move: move, To: from.NextByDir(move)))
            .Where(option => steps.ContainsKey(option.To))
            .Select(option => (option.Move, Cost: steps[option.To] + Danger(option.To, (step + 1) * StepSeconds)
                + 0.8f * BestMove(option.To, step + 1, steps, known).Cost))
            .MinBy(option => option.Cost);
    }

    private static float Danger(Vector2Int cell, float seconds)
    {
        var belowMiddle = Camera.Main!.Node.Position.Y - cell.Y;
        var threat = Field.BossHands.Sum(hand => Threat(GapTo(hand, cell, seconds)))
            + Field.Blues.Sum(sentry => Threat(GapTo(sentry, cell, seconds)));
        // Seven rows below the middle cost 4 * 2 = 8, while one row above it costs 1000. A gap of
        // 1.6 also costs 1000, and one of 2.5 only 10.
        return 4 * Math.Max(0, belowMiddle - SafestRow) + Deadly * (threat + Math.Max(0, -belowMiddle));
    }

    private static float Threat(float gap) => Math.Max(0, Margin - gap) * Math.Max(0, Margin - gap);

    private static float GapTo(BossHand hand, Vector2Int cell, float seconds)
    {
        var offset = cell.ToVector2() + new Vector2(0.5f) - hand.Node.AnchoredPosition;
        // Splits the offset into the part along the strike and the part across it; a cell more
        // than half a unit off the line is out of the hand's way.
        var ahead = Vector2.Dot(offset, hand.StrikeDirection);
        var isFalling = hand.StrikeDirection.X == 0 && hand.CurState != BossHand.State.Return;
        var reach = (isFalling ? hand.CurAI.AttackSpeed : hand.CurAI.MoveSpeed) * seconds;
        // A striking hand threatens all that it sweeps: with a reach of 5, a cell 3 ahead has a
        // gap of 0 and one 7 ahead a gap of 2. A returning hand backs off, so the gap to a cell
        // ahead grows by the reach.
        return hand.CurState switch
        {
            BossHand.State.Normal => offset.Length() - 0.5f,
            _ when (offset - ahead * hand.StrikeDirection).Length() > 0.5f => Margin,
            BossHand.State.Return => Math.Abs(ahead + reach),
            _ => Math.Abs(ahead - Math.Clamp(ahead, 0, reach)),
        };
    }

    private static float GapTo(PlayerChara sentry, Vector2Int cell, float seconds)
    {
        const float Left = -5, Right = 4;
        var x = sentry.AnchoredPosition.X + sentry.GetDefaultMoveStep() * seconds * (sentry.LastWalkedDir == Direction.Left ? -1 : 1);
        // Mirrors a position past the turning point, as the sentry walks back: 3.5 plus 1.5 to the
        // right gives 5, which becomes 3.
        x = x < Left ? 2 * Left - x : x > Right ? 2 * Right - x : x;
        return sentry.CurGrid.Y == cell.Y ? Math.Abs(x - cell.X) : Margin;
    }
}
