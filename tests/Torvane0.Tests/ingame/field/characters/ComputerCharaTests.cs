/*
 * Plays out matches in small drawn maps to check how computer humans, monsters and iron balls
 * behave over time. A test sets its parameters, starts the match, puts characters on chosen cells
 * and then steps the game until something happens or a time limit fails it. Since the behaviour is
 * only observed from outside, the limits are generous and the assertions concern outcomes, not
 * exact routes. A large NpcSleepTime keeps a computer human out of the way where its own moves
 * would disturb the test.
 */
namespace Torvane0.Tests;

public sealed class ComputerCharaTests : MatchTest
{
    /// <summary>
    /// The only gap between the halves is in the bottom row. The column below M is a dead end, so
    /// the monster has to step left before it can go down and round.
    /// </summary>
    private const string Maze = """
        [map]
        #########
        #H..#..M#
        #...#...#
        #...#.#.#
        #.....#.#
        #########
        """;

    private const string Furnished = """
        [map]
        ###########
        #.T.....L.#
        #....H....#
        #........M#
        ###########
        """;

    [Fact]
    public void ComputerHumansTakeSidesThoughTheTeamBattleEndedInTheLobby()
    {
        LoadMatch(OpenRoom, VorgelGameMode.Vs100, OfflineMapType.None, npcs: 2, row: null);
        // The team is set after loading has begun but before the field and its computer humans
        // exist, so they are created with it in place.
        EventGameService.PlayerEventEntityInOneGame.TeamId = 1;
        Until(() => ThisMatch.Field is not null && Npcs.Count == 2);
        Assert.DoesNotContain(Npcs, npc => npc.CurTeam == ZurezovTeam.None);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMonsterChasesRoundWallsAndKillsAllButABeginner(bool isBeginner)
    {
        StartMatch(Maze, npcs: 1);
        IngameService.IsPamperModeNow = isBeginner;
        var (me, npc) = (Me, Npcs[0]);
        npc.NpcSleepTime = 999;
        // Six right and three down of the player is the dead end below the monster. The computer
        // human hides there, close by, and must survive in both cases.
        Put(npc, me.CurGrid.X + 6, me.CurGrid.Y - 3);
        npc.EnterBox();

        var monster = AddMonster();
        Seconds(12);

        Assert.Equal(!isBeginner, me.IsDead);
        Assert.Equal(isBeginner ? 0 : 1, monster.KillCount);
        Assert.False(npc.IsDead);
    }

    [Fact]
    public void AComputerHumanThatIsStoppedShortOfItsRoadWalksOn()
    {
        StartMatch("[map]\n#########\n#H......#\n#.......#\n#########", npcs: 1);
        var (npc, start) = (Npcs[0], Me.CurGrid);
        Put(npc, start.X + 1, start.Y - 1);
        npc.InitNpc(NpcAIType.Strong, gimmickTouchable: false, isInfectionGame: true);
        // It has to be under way first, so that the halt below interrupts a road that it has
        // already chosen.
        Until(() => !npc.IsAtRest, 30);

        // Wherever it was heading, it now stands idle short of its next cell.
        npc.PlaceAt(npc.CurGrid);
        npc.RefreshInputtedDirection(Direction.None);
        Until(() => !npc.IsAtRest, 20);
    }

    [Fact]
    public void AMonsterTurnsToSomebodyElseWhileItsHateRunsOut()
    {
        StartMatch(npcs: 1);
        IngameService.IsPamperModeNow = false;
        var monster = AddMonster();
        Seconds(1);
        // The next cell makes the computer human the nearest target. It stays there, so the later
        // turn to the player comes from the hate alone.
        Put(Npcs[0], monster.CurGrid.X - 1, monster.CurGrid.Y);
        Assert.Same(Npcs[0], monster.GetNextTargetPlayer());

        Npcs[0].PastTimeWillLogout = -1;
        Npcs[0].SetHate(monster.PlayerId, monster.BlueEntity.IgnoreTime);
        Assert.Same(Me, monster.GetNextTargetPlayer());
    }

    [Fact]
    public void AnIronBallKeepsToItsRouteUntilItSeesSomebodyAndThenReturns()
    {
        StartMatch(npcs: 1);
        IngameService.IsPamperModeNow = false;
        var (x, y) = Me.CurGrid.Position;
        var ball = AddMonster(IronBallParams.GetIronBallBlueEntity(1).id);
        var route = ball.IronBallParams = new() { Speed = 4, SpeedChase = 2, IsLoop = true };
        // The route is a straight line of four cells in one row, which lets the checks below tell
        // by position whether the ball has left it.
        route.Grids = [new(x + 5, y - 4), new(x + 9, y - 4)];
        Npcs[0].NpcSleepTime = 999;
        Seconds(8);
        // Halfway along and facing left, the ball is on its way back, so it has already turned
        // round at the far end.
        Until(() => ball.CurGrid == new GridCell(x + 7, y - 4, Direction.Left));
        Assert.Equal(ChaseState.Default, route.ChaseState);

        // This cell is in the ball's own row, two cells beyond the left end of the route. The
        // later one at x + 12 lies off the row and past the right end.
        Put(Me, x + 3, y - 4);
        Until(() => route.ChaseState == ChaseState.Now, seconds: 1);
        Put(Me, x + 12, y);
        Until(() => route.ChaseState == ChaseState.Return, seconds: 4);
        // Without this check the return could pass for a ball that had only stayed on its row
        // between the two ends.
        Assert.True(ball.CurGrid.Y > y - 4 || ball.CurGrid.X < x + 5 || ball.CurGrid.X > x + 9, "It never left its route.");

        Until(() => route.ChaseState == ChaseState.Default && ball.CurGrid.Y == y - 4);
    }

    [Fact]
    public void ComputerHumansOpenBoxesAndHide()
    {
        StartMatch(Furnished, npcs: 4);
        bool hasOpened = false, hasHidden = false;
        Npcs.ForEach(npc => npc.OnGetTreasure += _ => hasOpened = true);

        // Hiding is a passing state, so each poll latches it. It stands left of the && because it
        // must be evaluated even while no box has been opened.
        Until(() => (hasHidden |= Field.Humans.Exists(human => human.IsHiddenInBox)) && hasOpened, seconds: 120);
    }

    [Fact]
    public void AComputerHumanThatWalksPastALockerHidesInItAndNeverStandsBeforeIt()
    {
        SetParam("npc_enter_hidebox_rate", 1);
        StartMatch("[map]\n##############\n#...L....L...#\n#H...........#\n#............#\n##############", npcs: 1);
        var (npc, hides, standing) = (Npcs[0], 0, 0);
        // Single steps are needed here: a longer wait between looks could miss a short hide or
        // break the count of consecutive frames.
        for (var frame = 0; frame < 150 * Time.StepsPerSecond; frame++)
        {
            var wasHidden = npc.IsHiddenInBox;
            GameLoop.Step();
            hides += npc.IsHiddenInBox && !wasHidden ? 1 : 0;
            // Counts frames in a row in which it walks while touching the locker. Any other frame
            // resets it, and a full second of them fails the test.
            standing = npc is { IsNPCGimmickTouchingNow: true, CurState: CharaState.Walk } ? standing + 1 : 0;
            Assert.True(standing < Time.StepsPerSecond, $"It stands before the locker, after {hides} hides.");
        }

        Assert.True(hides > 2);
    }

    [Fact]
    public void AConfusedComputerHumanGetsOutOfACorner()
    {
        StartMatch("[map]\n#########\n#.......#\n#......H#\n#########", npcs: 1);
        var npc = Npcs[0];
        for (var corner = 0; corner < 8; corner++)
        {
            // Alternates between the two left corners. Confusion reverses its moves, so a step
            // meant to lead into the room runs against a wall.
            Put(npc, 2, 2 + corner % 2);
            npc.ActivatePassiveStatus(PassiveStatusType.Confusion);
            var start = npc.CurGrid;
            Until(() => !npc.CurGrid.IsSameGrid(start), 25);
        }
    }

    [Fact]
    public void AStrongComputerHumanFindsRoadsFarFromTheCornerOfTheMap()
    {
        string row = $"#{new string('.', 59)}#";
        // Every row must be 61 cells wide: the start row has two walls, M, 50 floors, H and 7
        // floors. The start thus lies 51 cells to the right of M.
        StartMatch($"[map]\n{new string('#', 61)}\n#M{new string('.', 50)}H.......#\n{row}\n{row}\n{new string('#', 61)}", npcs: 1);
        var start = Npcs[0].CurGrid;

        Assert.Equal(NpcAIType.Strong, Npcs[0].NpcAIType);
        Until(() => !Npcs[0].CurGrid.IsSameGrid(start));
    }

    [Fact]
    public void EnteringALockerPushesOutWhoeverHidesThere()
    {
        StartMatch(Furnished, npcs: 1);
        // The door is the cell below the locker, from which it is entered. Both characters are put
        // on it in turn.
        var (npc, door) = (Npcs[0], Field.HideBoxes[0].CurGrid.GetNextGrid(Direction.Down));
        npc.NpcSleepTime = 999;
        Put(npc, door.X, door.Y);
        Put(Me, door.X, door.Y);
        Seconds(0.1);
        npc.EnterBox();

        // Up turns the player to the locker, and Space then enters it.
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Space, 0.1);
        Seconds(1);

        Assert.True(Me is { IsHiddenInBox: true, IsVisible: false });
        // Whoever is pushed out lands one cell below the door, because the player came from the
        // door itself.
        Assert.True(npc.CurGrid.IsSameGrid(door.GetNextGrid(Direction.Down)));
        Assert.Equal(1, Me.GetResultChallenge(TaskChallenge.Kick));
    }

    [Fact]
    public void AComputerHumanThatIsPushedOutBesideABoxWalksOn()
    {
        SetParam("npc_enter_hidebox_rate", 1);
        StartMatch("[map]\n#######\n#..L..#\n#....H#\n#.T...#\n#######", npcs: 1);
        var (npc, door) = (Npcs[0], Field.HideBoxes[0].CurGrid.GetNextGrid(Direction.Down));
        Put(npc, door.X, door.Y);
        // Waiting for the animation as well makes sure that the locker is ready for the player's
        // key press.
        Until(() => npc.IsHiddenInBox && !Field.HideBoxes[0].IsAnimNow, 60);
        Put(Me, door.X, door.Y);
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Space, 0.1);
        Until(() => !npc.IsHiddenInBox, 2);
        Seconds(1);

        // The landing cell is right beside T, the situation in which it has to find its way on.
        var landing = npc.CurGrid;
        Until(() => !npc.CurGrid.IsSameGrid(landing), 30);
    }
}
