/*
 * Tests how pad, key and mouse input become steps on the grid, and how a copy follows its owner's
 * dash. Each match test starts a match, feeds input for a set time, lets the walk settle and
 * compares the cell reached with the starting cell.
 */
namespace Torvane0.Tests;

public sealed class MovementTests : MatchTest
{
    [Theory]
    [InlineData(10, 5, Direction.None)]
    [InlineData(12, 12, Direction.Up)]
    [InlineData(-20, -3, Direction.Left)]
    public void The_pad_has_a_dead_zone_and_gives_ties_to_the_vertical(float x, float y, Direction expected) =>
        Assert.Equal(expected, GamePadController.DirectionOf(new Vector2(x, y)));

    /// <summary>
    /// Eight cells in two seconds is the plain pace. SpeedDown cuts it to six, and adding SpeedUp
    /// more than makes up for that.
    /// </summary>
    [Theory]
    [InlineData(8)]
    [InlineData(6, PassiveStatusType.SpeedDown)]
    [InlineData(9, PassiveStatusType.SpeedDown, PassiveStatusType.SpeedUp)]
    [InlineData(0, PassiveStatusType.Confusion)]
    [InlineData(0, PassiveStatusType.Captured)]
    public void Two_seconds_of_a_key_walk_as_far_as_the_statuses_allow(int cells, params PassiveStatusType[] statuses)
    {
        StartMatch();
        int start = Me.CurGrid.X;
        Array.ForEach(statuses, Me.PassiveStatus.Activate);

        // The key is let go just short of two seconds, so no further cell is begun. The extra half
        // second lets the last step finish on a whole cell.
        HoldKey(Key.Right, 1.95);
        Seconds(0.5);

        Assert.Equal(new Vector2(start + cells, Me.CurGrid.Y), Me.AnchoredPosition);
        Assert.Equal(CharaState.Stop, Me.CurState);
    }

    [Fact]
    public void The_mouse_steers_with_the_picture_hidden_and_a_wall_stops_the_walk()
    {
        Player.IsGamePadVisible = false;
        StartMatch();
        var start = Me.CurGrid;

        Input.Queue.PointerDown(new Vector2(320, 400));
        GameLoop.Step();
        // The drag is 60 down and only 5 across, so it reads as Down. The pointer is never
        // released, so it is the wall that ends the walk.
        Input.Queue.PointerMove(new Vector2(325, 340));
        Seconds(2);

        Assert.Equal(new GridCell(start.X, start.Y - 4, Direction.Down), Me.CurGrid);
        Assert.Equal(0, Scene.Find<GamePadAnimator>()!.GetComponent<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void An_arrow_key_walks_away_from_a_locker_without_entering_it()
    {
        StartMatch("[map]\n######\n#L..M#\n#H...#\n######");
        int start = Me.CurGrid.X;
        // The locker is directly above the start. Two presses towards it must not hide the player,
        // or the press to the right would not move one cell.
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Up, 0.1);
        HoldKey(Key.Right, 0.1);
        Seconds(1);

        Assert.Equal((start + 1, CharaState.Stop), (Me.CurGrid.X, Me.CurState));
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(2, 1)]
    public void A_copy_dashes_only_if_its_next_cell_is_where_the_owner_set_off(int ownerAhead, int endsAhead)
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        // The short press starts a step to x + 1. A dash from x + 1 is accepted and ends at x + 5,
        // while one from x + 2 is ignored and only the step is completed.
        HoldKey(Key.Right, 0.1);

        Me.NotifySpeedMove((int)SpeedState.Dash, x + ownerAhead, y, x + 5, y);
        Seconds(2);

        Assert.Equal(x + endsAhead, Me.CurGrid.X);
    }
}
