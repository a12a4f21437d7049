/*
 * Drives the player by keys, pointer and network calls and compares the cell reached with the one
 * expected. Held keys are followed by some idle time, because a step that has begun is finished
 * before the character stops.
 */
namespace Torvane0.Tests;

public sealed class MovementTests : MatchTest
{
    /// <summary>
    /// (10, 5) is still inside the dead zone, and (12, 12) is a tie, which goes to Up.
    /// </summary>
    [Theory]
    [InlineData(10, 5, Direction.None)]
    [InlineData(12, 12, Direction.Up)]
    [InlineData(-20, -3, Direction.Left)]
    public void ThePadHasADeadZoneAndGivesTiesToTheVertical(float x, float y, Direction expected) =>
        Assert.Equal(expected, GamePadController.DirectionOf(new Vector2(x, y)));

    [Theory]
    [InlineData(8)]
    [InlineData(6, PassiveStatusType.SpeedDown)]
    [InlineData(9, PassiveStatusType.SpeedDown, PassiveStatusType.SpeedUp)]
    [InlineData(0, PassiveStatusType.Confusion)]
    [InlineData(0, PassiveStatusType.Captured)]
    public void TwoSecondsOfAKeyWalkAsFarAsTheStatusesAllow(int cells, params PassiveStatusType[] statuses)
    {
        StartMatch();
        int start = Me.CurGrid.X;
        Array.ForEach(statuses, Me.PassiveStatus.Activate);

        // At a quarter second per cell, 1.95 seconds cover seven cells and most of the eighth,
        // which is finished after the key is up.
        HoldKey(Key.Right, 1.95);
        Seconds(0.5);

        Assert.Equal(new Vector2(start + cells, Me.CurGrid.Y), Me.AnchoredPosition);
        Assert.Equal(CharaState.Stop, Me.CurState);
    }

    [Fact]
    public void TheMouseSteersWithThePictureHiddenAndAWallStopsTheWalk()
    {
        Player.IsGamePadVisible = false;
        StartMatch();
        var start = Me.CurGrid;

        Input.Queue.PointerDown(new Vector2(320, 400));
        GameLoop.Step();
        // The drag is 5 across and 60 down, so Down wins. Two seconds would be enough for eight
        // cells, but the wall ends the walk after four.
        Input.Queue.PointerMove(new Vector2(325, 340));
        Seconds(2);

        Assert.Equal(new GridCell(start.X, start.Y - 4, Direction.Down), Me.CurGrid);
        Assert.Equal(0, Scene.Find<GamePadAnimator>()!.GetComponent<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void AnArrowKeyWalksAwayFromALockerWithoutEnteringIt()
    {
        StartMatch("[map]\n######\n#L..M#\n#H...#\n######");
        int start = Me.CurGrid.X;
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Right, 0.1);
        Seconds(1);

        Assert.Equal((start + 1, CharaState.Stop), (Me.CurGrid.X, Me.CurState));
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(2, 1)]
    public void ACopyDashesOnlyIfItsNextCellIsWhereTheOwnerSetOff(int ownerAhead, int endsAhead)
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        HoldKey(Key.Right, 0.1);

        // The short key press has set the player off towards x + 1. A dash starting there matches
        // and runs on to x + 5; one starting at x + 2 is ignored, and the walk ends at x + 1.
        Me.NotifySpeedMove((int)SpeedState.Dash, x + ownerAhead, y, x + 5, y);
        Seconds(2);

        Assert.Equal(x + endsAhead, Me.CurGrid.X);
    }
}
