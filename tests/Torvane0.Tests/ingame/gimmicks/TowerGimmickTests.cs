/*
 * Checks the tasks that open the goal door of a tower floor, and the levers that turn lasers and
 * belts. The floor's kind, given to PlayTower, goes with the task drawn in its room: ice to blow
 * up, a statue to tap, a pillar with a roulette or spots to search. A test works the object with
 * the keys and then reads the door, which opens once the task is done. The roulette is also tested
 * directly, by handing its popup a wheel and a pin.
 */
namespace Torvane0.Tests;

public sealed class TowerGimmickTests : GimmickTest
{
    private const string Pillar = "s = SpinStatueTile SpinNum=2";

    private static bool IsDoorOpen => Field.GoalDoors.Single().IsOpen;

    [Fact]
    public void ABarrelBurstsWhereItWasPushedAndTheBrokenIceOpensTheDoor()
    {
        // The push takes the barrel from (3, 3) to (4, 3). From there the burst reaches the ice at
        // (5, 4) and the block at (5, 3), but not the player two cells away at (2, 3).
        PlayTower(TowerGameModeType.Cave, "...i....D", "HB.%", "i = FragileStatueTile");
        Walk(Key.Right);
        Act();
        Seconds(4);
        Assert.False(IsDoorOpen);
        Assert.NotNull(Scene.Find<TntFloatingTimer>());

        Seconds(2.5);
        Assert.Equal((true, false, false), (IsDoorOpen, IsWall(5, 3), Me.IsDead));
        Assert.Empty(Field.TNTs);
    }

    [Fact]
    public void AStoneStatueBreaksOnItsLastTap()
    {
        PlayTower(TowerGameModeType.Temple, "r..D", "H", "r = TilemapRendaStatue StatueHp=3");
        Walk(Key.Up);
        // The statue has 3 points, so two taps must leave the door shut and the third opens it.
        Act();
        Act();
        Seconds(1.1);
        Assert.False(IsDoorOpen);
        Assert.Contains("ボタンを連打しろ", Texts);
        Assert.Contains("石像解除数", Texts);

        Act();
        Seconds(1.1);
        Assert.True(IsDoorOpen);
    }

    [Fact]
    public void APillarRestsAfterAMissAndIsClearedByPassingEveryWheel()
    {
        PlayTower(TowerGameModeType.Hell, "s..D", "H", Pillar);
        Walk(Key.Up);
        // The first press opens the roulette and the second stops the wheel at once, before the
        // pin has reached it, which counts as a miss. Act would add a pause after each press.
        HoldKey(Key.Space, 0.05);
        HoldKey(Key.Space, 0.05);
        Seconds(1.2);
        Act();
        Assert.Null(Scene.Find<PopupIngameSpin>());

        // The pillar refused to open just before; this wait is long enough for its rest to end.
        Seconds(5);
        Act();
        foreach (var cell in Scene.FindAll<CellPopupIngameSpin>())
        {
            // Pressing as soon as the pin reaches the wheel's angle stops it close to the middle
            // of the range that passes.
            Until(() => cell.Data.Value.PinAngle >= cell.Data.Value.WheelAngle);
            HoldKey(Key.Space, 0.02);
        }

        Seconds(2);
        Assert.True(IsDoorOpen);
    }

    [Fact]
    public void ACatchClosesTheRouletteThatThePlayerHadOpen()
    {
        PlayTower(TowerGameModeType.Hell, "s..D", "H", Pillar);
        Walk(Key.Up);
        Act();
        Assert.NotNull(Scene.Find<PopupIngameSpin>());

        MainController.KillMeOnDebug();
        Seconds(0.5);
        Assert.True(IngameService.IsResultLose);
        Assert.Null(Scene.Find<PopupIngameSpin>());
    }

    /// <summary>
    /// The limit itself fails: 33 is 27 degrees from 60 and passes, while 30 is exactly 30 away. In
    /// the last case 690 is one whole turn plus 330, again 30 from the wheel at 300.
    /// </summary>
    [Theory]
    [InlineData(180, 183, IngameSpinResult.Success)]
    [InlineData(60, 33, IngameSpinResult.Success)]
    [InlineData(60, 30, IngameSpinResult.Failed)]
    [InlineData(300, 690, IngameSpinResult.Failed)]
    public void ThePinPassesWithinThirtyDegreesOnEitherSide(float wheel, float pin, IngameSpinResult expected)
    {
        CellPopupIngameSpinData[] wheels = [new(0, StateIngameSpinWheel.Now, Angle.FromDegree(wheel), Angle.FromDegree(pin))];
        // The popup is started without being awaited, because it ends only after StopCell; Run
        // then fetches its result.
        var spin = PopupIngameSpin.ShowAsync(new(wheels, IngameSpinResult.Now), default);
        Scene.Find<PopupIngameSpin>()!.StopCell();
        Assert.Equal(expected, Run(spin));
    }

    [Fact]
    public void ALeverTurnsEveryLaserAndReversesEveryBeltOfItsId()
    {
        Play("c..a.b.e", "H..u.v.w", """
            c = SwitchConsoleTile Id=1
            a = LaserStatueTile Id=1 DefaultDirection=Right
            b = LaserStatueTile Id=2 DefaultDirection=Up
            e = LaserStatueTile Id=1 DefaultDirection=Up
            u = TilemapBelt Left Id=1
            v = TilemapBelt Left Id=2
            w = TilemapBelt Right Id=1
            """);

        // Setting the lever up has already thrown it once.
        Assert.Equal([Direction.Down, Direction.Up, Direction.Right], Lasers());
        Assert.Equal([Direction.Right, Direction.Left, Direction.Left], Belts());
        // A beam counts as a wall. The laser at x = 5 points down through (5, 2), while the one at
        // x = 9 points right and leaves (9, 2) free; the next throw swaps the two.
        Assert.Equal((true, false), (IsWall(5, 2), IsWall(9, 2)));

        Walk(Key.Up);
        Act(1.5);
        Assert.Equal([Direction.Left, Direction.Up, Direction.Down], Lasers());
        Assert.Equal([Direction.Left, Direction.Left, Direction.Right], Belts());
        Assert.Equal((false, true), (IsWall(5, 2), IsWall(9, 2)));

        var gone = Field.LaserStatues[0];
        // A throw after a statue is destroyed must still work and must pass that statue by, so its
        // direction stays Left.
        gone.Node.DestroyImmediate();
        Act(1.5);
        Assert.Equal(Direction.Left, gone.Data.Value.Direction);

        // Lasers of id 1 go a quarter turn clockwise with each throw, from Right to Down to Left;
        // the one of id 2 stays Up.
        static Direction[] Lasers() => [.. Field.LaserStatues.Select(statue => statue.Data.Value.Direction)];
        // Every belt tilemap is asked about the cell and the highest value wins. This holds only
        // while a tilemap without a belt there answers lower than the real direction.
        static Direction[] Belts() =>
            [.. new[] { 5, 7, 9 }.Select(x => Scene.FindAll<TilemapBelt>().Max(belt => belt.GetBeltDirection(new GridCell(x, 3))))];
    }

    [Fact]
    public void InARuinASpotGlittersUntilItHasBeenSearched()
    {
        PlayTower(TowerGameModeType.Ruin, "?.?", "H");
        Assert.Equal([true, true], Glitters());

        Walk(Key.Up);
        Act();
        Seconds(2.5);
        Assert.Equal([false, true], Glitters());

        // Glitter is judged by whether a spot still has a particle system below it.
        static bool[] Glitters() => [.. Field.CheckedObjects.Select(spot => spot.GetComponentInChildren<ParticleSystem>() is not null)];
    }
}
