/*
 * Plays survival matches as a series of short decisions, each taken from the state of the field at
 * that moment. UntilWon drives Hide and Stroll, calling their move once a round and throwing on
 * death or when time is up. Keep drives Survive, HoldFlag and Loot, using a Dodger to approach
 * goal cells that may change on the way. Hide and Stroll pick their cells from a flood around the
 * player and test them against the mist. Persevere wraps another command and repeats it in a new
 * match if the match ended first.
 */
namespace Torvane0.Playtest;

/// <summary>Playing a survival match with the keys, as a sensible player would.</summary>
internal static class SurvivalCommands
{
    /// <summary>A monster within this many cells is worth watching.</summary>
    private const float Wary = 7;

    /// <summary>A hider leaves his locker when the mist is this many cells away.</summary>
    private const int MistMargin = 3;

    private const int IdleFrames = 10;
    private const int MostAttempts = 6;

    /// <summary>
    /// Measured in a straight line, so a monster behind a wall counts too.
    /// </summary>
    private static bool IsThreatened =>
        Field.Blues.Exists(monster => Vector2.Distance(monster.AnchoredPosition, Me.AnchoredPosition) < Wary);

    [ScriptCommand("persevere", "plays a command, and again in a new survival match if the match ends first: persevere survive")]
    private static void Persevere(ScriptRun run, Word[] command)
    {
        // The counter numbers the try that was just lost. The sixth loss throws, so a new match is
        // entered at most five times.
        for (var attempt = 1; !Holds(run, string.Join(' ', command)); attempt++)
        {
            if (attempt == MostAttempts)
                throw new ScriptException($"{MostAttempts} matches ended first");
            run.Do("reach-home");
            ScriptLine.Read(Path.Combine(Repository.Journeys, "steps", "into-survival.play")).ForEach(run.Do);
        }
    }

    /// <summary>False when the match ended for the player before the command did.</summary>
    public static bool Holds(ScriptRun run, string command)
    {
        // A failure is put down to the match only if the player is dead or the result is shown. A
        // logged error is passed on even then, so that Persevere does not play over it.
        try
        {
            run.Do(command);
            return true;
        }
        catch (ScriptException failure) when (!failure.Message.Contains("logged an error") && (Me.IsDead || IngameService.IsResultShown))
        {
            // The command may have broken off with a key held down, which would go on steering in
            // the next match.
            Array.ForEach([Key.Up, Key.Down, Key.Left, Key.Right, Key.Space], Input.Queue.KeyUp);
            return false;
        }
    }

    [ScriptCommand("survive", "keeps to the eye of the mist and away from the monsters, until the match is won")]
    private static void Survive(ScriptRun run, float seconds = 300) =>
        Keep(run, () => [Field.Barrier!.Center], () => IngameService.IsResultWin, seconds);

    [ScriptCommand("hide", "sits in the nearest locker, and changes it when the mist is near or somebody pushes him out, until the match is won")]
    private static void Hide(ScriptRun run, float seconds = 300) => UntilWon(run, seconds, () =>
    {
        // A locker with at least three clear cells around it is kept.
        if (Me.IsHiddenInBox && !IsMistWithin(Me.CurGrid.Position, MistMargin))
            return;

        var cells = CellsByDistance();
        var refuge = FirstBelow(Field.HideBoxes, cells);
        // FirstBelow returns the default cell, 0 0, when it finds nothing, so that value means
        // there is no refuge.
        var isLastLocker = refuge == default;
        // With nowhere better to hide, he stays until the mist is on his own cell.
        if (isLastLocker && Me.IsHiddenInBox && !IsMistWithin(Me.CurGrid.Position, 0))
            return;

        // Each round takes one action: he first gets out, and walks to the refuge in a later
        // round. Without a refuge he heads for the nearest cell free of mist, for 2 seconds at
        // most, so that the choice is soon made again.
        if (Me.IsHiddenInBox)
            PressAtLocker(run);
        else if (isLastLocker)
            CharaCommands.TryWalkTo(run, new GridCell(cells.Find(cell => !IsMistWithin(cell, 0))), seconds: 2);
        else if (CharaCommands.TryWalkTo(run, new GridCell(refuge), seconds: 5))
            PressAtLocker(run);
    });

    [ScriptCommand("stroll", "walks from box to box and opens them, heeding the mist but no monster, until the match is won")]
    private static void Stroll(ScriptRun run, float seconds = 300) => UntilWon(run, seconds, () =>
    {
        var cells = CellsByDistance();
        var box = FirstBelow(Field.Treasures.Where(box => box.CurState == TreasureBox.State.Close), cells);
        // A walk that fails just ends the round, and the next one chooses afresh. The mist is
        // heeded here only when no box is left to open, as FirstBelow already leaves out boxes
        // near it.
        if (box != default && CharaCommands.TryWalkTo(run, new GridCell(box), seconds: 10))
        {
            // The walk ended below the box, so he has to face up before he can open it.
            run.Do("key Up 0.05");
            run.Do("act");
        }
        else if (box == default && IsMistWithin(Me.CurGrid.Position, MistMargin))
        {
            CharaCommands.TryWalkTo(run, new GridCell(cells.Find(cell => !IsMistWithin(cell, MistMargin))), seconds: 2);
        }
    });

    [ScriptCommand("idle", "stands where the match began, until it is won")]
    private static void Idle(ScriptRun run, float seconds = 300) =>
        run.Until(() => IngameService.IsResultWin || (Me.IsDead ? throw new ScriptException("the idler died") : false), "the match is not won", seconds);

    [ScriptCommand("take-steps", "walks to and fro, as far as the mist leaves room, for so many steps of this match")]
    private static void TakeSteps(ScriptRun run, int steps)
    {
        while (Me.GetResultChallenge(TaskChallenge.WalkCount) is var made && made < steps)
        {
            if (Me.IsDead || IngameService.IsResultShown)
                throw new ScriptException($"the match ended after {made} steps");

            // Cells near the mist block the flood, so a road never leads through it.
            var roads = Hazards.Flood([Me.CurGrid.Position], cell => !Me.IsExistsWall(new GridCell(cell)) && !IsMistWithin(cell, MistMargin));
            // The cell with the highest flood value is the farthest, which gives the most steps
            // per walk. If there is no cell but his own, he makes for the centre of the mist.
            var end = roads.Count > 1 ? roads.MaxBy(road => road.Value).Key : Field.Barrier!.Center;
            CharaCommands.TryWalkTo(run, new GridCell(end), seconds: 10);
        }
    }

    /// <summary>
    /// While no flag is up, the goal is the cell underfoot and he merely keeps away from monsters.
    /// When one goes up the goals change, and Keep starts a new approach.
    /// </summary>
    [ScriptCommand("hold-flag", "stays by whichever big flag is up, until the own team has taken one with the player there")]
    private static void HoldFlag(ScriptRun run, float seconds = 300) => Keep(
        run,
        () => [.. (Field.BigFlags.Find(flag => flag.IsActive)?.ValidGridList ?? [Me.CurGrid]).Select(cell => cell.Position)],
        () => IngameCharaService.GetIngamePlayerInfo(Me).BigFlagCount > 0,
        seconds);

    [ScriptCommand("open-key-box", "searches furniture until it has the keys, and opens the key festival's box with them")]
    private static void OpenKeyBox(ScriptRun run, float seconds = 300)
    {
        var dodger = new Dodger(run, seconds);
        while (!Field.IsBlueKeyBoxOpen)
        {
            var box = Scene.Find<BlueKeyTreasureBox>()!;
            // Empty as soon as he holds enough keys, which makes the box the next goal. If 3 are
            // required and he has 2, he searches furniture that no human has checked; with 3 he
            // goes to the box.
            var spots = Field.CheckedObjects.FindAll(spot => Me.BlueKeyCount < box.RequiredKeyCount && !Field.IsCheckedByAnyHuman(spot));
            dodger.Work(spots.Count > 0 ? spots.ConvertAll(spot => spot.CurGrid.Position) : [box.CurGrid.Position]);
        }
    }

    [ScriptCommand("loot", "waits for a body that holds such an item, walks onto it and takes it: loot Virus")]
    private static void Loot(ScriptRun run, TreasureType item, float seconds = 120)
    {
        List<Vector2Int> Bodies() => [.. Field.Humans.Where(human => human.DeadItem.Type == item).Select(human => human.CurGrid.Position)];

        // Only a few matches have the virus.
        if (item == TreasureType.Virus)
            run.Do("set GridController.Instance._judgeVirusState OK");

        // He waits here until a body turns up, and comes back if it is gone before he reaches it.
        var home = Me.CurGrid.Position;
        Keep(run, () => Bodies() is [_, ..] bodies ? bodies : [home], () => Bodies().Contains(Me.CurGrid.Position), seconds);
        run.Do("key Space 0.05");
    }

    [ScriptCommand("hunt", "as the infected monster, runs at the nearest human in the open until the match is over")]
    private static void Hunt(ScriptRun run, float seconds = 300)
    {
        // Running out of time ends the hunt without a failure, so the script has to check the
        // result itself.
        for (var deadline = Time.Now + seconds; !IngameService.IsResultShown && Time.Now < deadline; run.Step())
        {
            // Leaves out humans in lockers and those on cells he cannot enter. Squared distances
            // give the same order as real ones.
            var prey = Field.Survivors.Where(human => !human.IsHiddenInBox && !Me.IsExistsWall(human.CurGrid))
                .MinBy(human => Vector2.DistanceSquared(human.AnchoredPosition, Me.AnchoredPosition));
            // Prey moves, so each chase is short and the nearest human is then chosen again.
            if (prey is not null)
                CharaCommands.TryWalkTo(run, prey.CurGrid, seconds: 2);
        }
    }

    private static void UntilWon(ScriptRun run, float seconds, Action move)
    {
        // A win is tested before death and time, so one that comes at the last moment still
        // counts.
        for (var deadline = Time.Now + seconds; !IngameService.IsResultWin; run.Step())
        {
            if (Me.IsDead || Time.Now > deadline)
                throw new ScriptException($"the character {(Me.IsDead ? "died" : "is still")} at {Me.CurGrid}");
            move();
        }
    }

    /// <summary>
    /// The order matters: the callers take the first cell that fits as the nearest one.
    /// </summary>
    private static List<Vector2Int> CellsByDistance() =>
        [.. Hazards.Flood([Me.CurGrid.Position], cell => !Me.IsExistsWall(new GridCell(cell))).Keys];

    /// <summary>The first of the cells that lies below one of the gimmicks and well clear of the mist.</summary>
    private static Vector2Int FirstBelow(IEnumerable<BasePhotonObject> gimmicks, List<Vector2Int> cells)
    {
        // Lockers and boxes are used from the cell below them. Going through the cells in their
        // own order, and not through the gimmicks, is what makes the result the nearest.
        var places = gimmicks.Select(gimmick => gimmick.CurGrid.GetNextGrid(Direction.Down).Position).ToHashSet();
        return cells.Find(cell => places.Contains(cell) && !IsMistWithin(cell, MistMargin));
    }

    /// <summary>
    /// Looks at a square around the cell, corners included: a margin of 3 means 7 by 7, or 49
    /// cells, and a margin of 0 only the cell itself.
    /// </summary>
    private static bool IsMistWithin(Vector2Int cell, int cells) => Enumerable.Range(-cells, 2 * cells + 1).Any(x =>
        Enumerable.Range(-cells, 2 * cells + 1).Any(y => Field.IsBarrierTileExists(new GridCell(cell + new Vector2Int(x, y)))));

    /// <summary>Goes in or out, and waits for the door.</summary>
    private static void PressAtLocker(ScriptRun run)
    {
        run.Do("key Up 0.05");
        run.Do("key Space 0.05");
        // Without the pause the next round of Hide could still read the old IsHiddenInBox and
        // press again.
        run.Seconds(1);
    }

    /// <summary>Goes to the nearest of some cells, leaves it while a monster is near, and comes back.</summary>
    private static void Keep(ScriptRun run, Func<List<Vector2Int>> places, Func<bool> isDone, float seconds)
    {
        var dodger = new Dodger(run, seconds);
        while (!isDone())
        {
            var goals = places();
            // Goals are compared by content, since places may build a new list at each call. A
            // monster near the goal keeps the approach going, which is how he leaves the cell and
            // returns.
            dodger.Approach(
                goals, () => isDone() || !goals.SequenceEqual(places()) || (goals.Contains(Me.CurGrid.Position) && !IsThreatened));
            // Lets the game run on for a moment when there is nothing to flee from and nowhere to
            // go.
            if (!isDone() && !IsThreatened)
                run.Step(IdleFrames);
        }
    }
}
