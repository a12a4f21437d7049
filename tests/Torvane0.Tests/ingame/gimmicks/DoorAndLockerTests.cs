/*
 * Presses keys in a small drawn room to check lockers and doors, reading the outcome from the
 * player's hidden flag and from whether a door's cell counts as a wall. A test draws its room with
 * Play, steers with Walk, presses with Act and lets time run before it asserts. Coordinates follow
 * the drawing: character n of the top row, counted from zero, is cell (n + 2, 4), and the middle
 * row lies at y = 3.
 */
namespace Torvane0.Tests;

public sealed class DoorAndLockerTests : GimmickTest
{
    /// <summary>
    /// The locker stands at (3, 4). The first approach is from the side, at (2, 4), and does
    /// nothing; the second walk ends at (3, 3), facing it from below.
    /// </summary>
    [Fact]
    public void ALockerHidesFromBelowOnlyAndLetsOutAgain()
    {
        Play(".L", "H");
        Walk(Key.Up, Key.Right);
        Act();
        Seconds(1.1);
        Assert.False(Me.IsHiddenInBox);

        Walk(Key.Down, Key.Right, Key.Up);
        Act();
        Seconds(1.1);
        Assert.True(Me.IsHiddenInBox);
        Assert.Equal(1, Me.GetResultChallenge(TaskChallenge.Locker));

        Act();
        Seconds(1.1);
        Assert.False(Me.IsHiddenInBox);
    }

    [Fact]
    public void WithSpaceStillHeldOnlyAnotherArrowLeadsOutAgain()
    {
        Play("L", "H");
        Input.Queue.KeyDown(Key.Up);
        Seconds(0.3);
        Input.Queue.KeyDown(Key.Space);
        Seconds(1.2);
        // Space stays down to the end of the test, so the way out cannot come from a fresh press
        // of it, only from the down arrow.
        Input.Queue.KeyUp(Key.Up);
        Seconds(1.1);
        Assert.True(Me.IsHiddenInBox);

        Input.Queue.KeyDown(Key.Down);
        Seconds(1.1);
        Assert.False(Me.IsHiddenInBox);
    }

    [Fact]
    public void AConsoleSwitchesEachDoorOfItsGroupOnceAndTheClockOnlyWhatNobodyHas()
    {
        Play("c.d.e.t", "H", """
            c = Floor
            d = PrisonDoor Console=@c ConsoleId=3 RemainTimeForOpen=6
            e = PrisonDoor ConsoleId=3 IsReverse=true
            t = PrisonDoor RemainTimeForOpen=6
            """);
        Assert.Equal((true, false, true), (IsWall(4, 4), IsWall(6, 4), IsWall(8, 4)));

        Walk(Key.Up);
        Act(1.5);
        Assert.Equal((false, true, true), (IsWall(4, 4), IsWall(6, 4), IsWall(8, 4)));

        // This wait runs past the 6 of both timed doors. Only t opens by it; d was already opened
        // by the console and must not be switched a second time.
        Seconds(7);
        Assert.Equal((false, true, false), (IsWall(4, 4), IsWall(6, 4), IsWall(8, 4)));
    }

    [Fact]
    public void APressThatTheDoorHasMovedDuringLeavesItAsItIs()
    {
        Play("c.d", "H", "c = Floor\nd = PrisonDoor Console=@c RemainTimeForOpen=6");
        Walk(Key.Up);
        // Starting after 5 makes the 1.5 second press span the moment at which the clock opens the
        // door, so finishing the press must not shut it again.
        Until(() => IngameService.PastTime > 5);
        Act(1.5);
        Assert.False(IsWall(4, 4));

        Act(1.5);
        Assert.True(IsWall(4, 4));
    }

    [Fact]
    public void AFloorSwitchHoldsItsDoorOpenOnlyWhileItIsStoodOn()
    {
        Play("...d", "Hs", "d = PrisonDoor FloorSwitchId=1\ns = TileFloorSwitch DoorId=1");
        Walk(Key.Right);
        Assert.False(IsWall(5, 4));
        Walk(Key.Right);
        Assert.True(IsWall(5, 4));
    }

    [Fact]
    public void AStatueSwitchesADoorOnAndOffItsPlateAndStopsAtAWall()
    {
        // The plate is at x = 4. The first push takes the statue from 3 to 4 and opens the door,
        // the second to 5 and shuts it, and the third fails against the wall at 6.
        Play("d", "HPf.#", "d = PrisonDoor Floor=@f\nf = Floor");
        foreach (var (x, isShut) in new[] { (4, false), (5, true), (5, true) })
        {
            Walk(Key.Right);
            Act();
            Seconds(0.5);
            Assert.Equal((x, isShut), (Field.Pushables.Single().CurGrid.X, IsWall(2, 4)));
        }
    }

    [Fact]
    public void TheStrangeDoorOfABossStageOffersAChallengeThatCanBeDeclined()
    {
        Play("", "H");
        Field.GoalDoors.Add(Field.GenerateDoor(new GridCell(2, 4), DoorType.ExBoss)!);
        Seconds(0.1);
        Walk(Key.Up);
        Act(1.5);
        Settle();
        Assert.Contains("挑戦する", Texts);
        Tap(GlobalWord.Cancel);
        Settle();
        Assert.Null(Scene.Find<PopupExStageChallenge>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHorrorLockerKeepsOnlyThePlayerWithTheCursedName(bool isCursed)
    {
        // The horror hour is set to the current one, so the outcome depends on the name alone.
        SetParam("time_horror", MWUtil.Time.GetNowDateTime().Hour);
        Play("l", "H", "l = HideBoxTile IsHorror=true");
        if (isCursed)
            Me.CharaName = MasterDatas.GetWord("player_name_horror");
        Walk(Key.Up);
        Act();
        Seconds(1.1);
        Act();
        Seconds(1.1);
        Assert.Equal(isCursed, Me.IsHiddenInBox);

        Seconds(3);
        Assert.Equal(isCursed, Scene.Find<HorrorController>() is not null);
    }

    [Fact]
    public void NobodyLeavesALockerOnAQuizFloor()
    {
        Play("L", "H");
        TowerService.SelectedTower = new TowerEntity { GameModeType = TowerGameModeType.Quiz };
        Walk(Key.Up);
        Act();
        Seconds(1.1);
        Act();
        Seconds(1.1);
        Assert.True(Me.IsHiddenInBox);
    }
}
