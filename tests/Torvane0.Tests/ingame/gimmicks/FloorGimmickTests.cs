/*
 * Checks what the floor does to whoever is on it: trolleys, warps, belts, cracks, spikes, snares,
 * iron balls and search lights. The gimmicks run on the match clock, so the tests either wait for
 * a state with Until or let a fixed time pass, then compare cells. Where a hazard comes and goes,
 * the test first waits for a known point in its cycle. The last test swaps in a boss's attack
 * values to see whether it lays snares.
 */
namespace Torvane0.Tests;

public sealed class FloorGimmickTests : GimmickTest
{
    [Fact]
    public void ATrolleyCarriesToTheFarEndAndAfterItsRestBackAgain()
    {
        // Five track cells run from x = 2 to x = 6, and the rider is set down in the row below the
        // far end. The wait of 3.1 seconds outlasts the trolley's rest, so the same keys work for
        // the way back.
        Play("=====", "H");
        foreach (var arrival in new Vector2Int[] { new(6, 3), new(2, 3) })
        {
            Walk(Key.Up);
            Act();
            Until(() => Here == arrival && !Me.IsRiding, 5);
            Seconds(3.1);
        }

        Assert.Equal(2, Me.GetResultChallenge(TaskChallenge.RideTrolley));
    }

    [Fact]
    public void AFloorWhoseTimeEndsDuringARideIsLostAfterIt()
    {
        PlayTower(TowerGameModeType.Fortress, "==========", "H");
        Walk(Key.Up);
        // Rounding down puts the limit at most one second ahead: at 1.6 it becomes 2. The ten
        // cells of track keep the ride going beyond that, so the loss has to wait for its end.
        IngameService.CurMapEntity.TimeLimit = (int)IngameService.PastTime + 1;
        Act();
        Until(() => IngameService.PastTime > IngameService.CurMapEntity.TimeLimit + 0.5, 2);
        Assert.True(Me.IsRiding);
        Until(() => IngameService.IsResultLose, 5);
    }

    [Fact]
    public void AWarpTakesOnlyThoseWhoEnterItsWay()
    {
        // Warp a at x = 3 takes only those moving left. Walking right passes over it to 4, and
        // stepping back left onto it leads to b at x = 9.
        Play("", "Ha.....b", "a = WarpGrid WarpTargets=@b Direction=Left\nb = WarpGrid WarpTargets=@a");
        Assert.Equal([true, false], Field.WarpGrids.OrderBy(warp => warp.CurGrid.X).Select(warp => warp.Node.Find("bg")!.Active));
        Walk(Key.Right, Key.Right);
        Assert.Equal(4, Here.X);
        Walk(Key.Left);
        Assert.Equal(9, Here.X);
    }

    [Fact]
    public void ABeltCarriesThePlayerAndAStatue()
    {
        // Both are set down one cell past their last belt: the player's belts end at x = 5, the
        // statue's at x = 4. The statue starts on a belt of its own, hence the combined legend
        // entry.
        Play("P>>", "H>>>", "P = PushableTile + TilemapBelt Right Id=0");
        Walk(Key.Right);
        Seconds(2);
        Assert.Equal((6, 5), (Here.X, Field.Pushables.Single().CurGrid.X));
    }

    [Fact]
    public void ACrackedFloorGivesWayBehindTheWalker()
    {
        Play("", "Hc", "c = TilemapCrack");
        // The crack at x = 3 bears the first crossing but is gone afterwards, so the step back
        // left fails and the player stays at 4.
        Walk(Key.Right, Key.Right, Key.Left);
        Assert.Equal(4, Here.X);
    }

    [Fact]
    public void SpikesKillOnlyWhileTheyAreUp()
    {
        PlayTower(TowerGameModeType.Tower, "", "Hs", "s = TilemapDeathInterval");
        var spikes = Scene.Find<TilemapDeathInterval>()!;
        // Waiting for the spikes to be up and then down again catches the start of a harmless
        // phase. Stepping on at any other moment could kill before the two seconds are over.
        Until(() => spikes.IsIn(new GridCell(3, 3)));
        Until(() => !spikes.IsIn(new GridCell(3, 3)));
        Walk(Key.Right);
        Seconds(2);
        Assert.False(Me.IsDead);
        Until(() => Me.IsDead, 2);
    }

    [Fact]
    public void ASnareHoldsThePlayerUntilHeHasStruggledFree()
    {
        Play("", "Hs", "s = TilemapCapture");
        Walk(Key.Right, Key.Right);
        Assert.Equal(3, Here.X);
        Assert.NotNull(Scene.Find<PlayerCharaGimmickGauge>());

        // The limit of 30 taps keeps a snare that never lets go from looping for ever; the step to
        // x = 4 then fails the test.
        for (var tap = 0; tap < 30 && Me.PassiveStatus.HasStatus(PassiveStatusType.Captured); tap++)
            Act();
        Walk(Key.Right);
        Assert.Equal(4, Here.X);
    }

    [Fact]
    public void ABossMarkWarnsAndThenCatchesRoundItsCentreUntilItExpires()
    {
        Play("", "H");
        var marks = Scene.Find<TilemapBossCapture>()!;
        marks.AddEffect(new MapEffectInfo { TimeAppearAt = MWUtil.Time.GetUtcNow(), TimeLimit = 6, CurGrid = new GridCell(7, 3) });
        Assert.False(marks.IsIn(new GridCell(7, 3)));
        // After 4 seconds the mark catches diagonally next to its centre but not two cells away.
        // The next wait brings its age to 8, past its limit of 6.
        Seconds(4);
        Assert.Equal((true, false), (marks.IsIn(new GridCell(8, 4)), marks.IsIn(new GridCell(9, 3))));
        Seconds(4);
        Assert.Empty(marks.MapEffectInfoList);
    }

    [Fact]
    public void AnIronBallRollsItsRouteAndTheMarkersAreGone()
    {
        Play("...i.....j", "H", "i = IronBallInit Roads=@ij Speed=3 IronBallId=1 + IronRoad\nj = IronRoad");
        // The list pattern matches only while the ball is the sole enemy. It goes from x = 5 to 11
        // and back, so both ends of the route are seen.
        Until(() => Field.Enemies is [{ CurGrid.X: 11 }], 10);
        Until(() => Field.Enemies is [{ CurGrid.X: 5 }], 10);
        Assert.Null(Scene.Find<IronRoad>());
    }

    [Fact]
    public void ASearchLightCirclesOverThePlayerAndDoesNoHarm()
    {
        Play("", "H.s", "s = SearchLight Length=4 Duration=2");
        var light = Scene.Find<SearchLight>()!.Node;
        var start = light.Position.XY;
        Put(Me, 11, 3);

        // Half a turn takes pi / 2 seconds and puts the light a full diameter from its start, 2 x
        // 4 = 8. After the second half it is still one radius, 4, from (13, 0).
        Seconds(Math.PI / 2);
        Assert.Equal(8, Vector2.Distance(start, light.Position.XY), 0.01);
        Seconds(Math.PI / 2);
        Assert.Equal(4, Vector2.Distance(new Vector2(13, 0), light.Position.XY), 0.01);
        Assert.False(Me.IsDead);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(30, true)]
    public void OnlyABossWithASnareMarksTheFloor(float snareSeconds, bool marks)
    {
        Play("", "H");
        var boss = AddMonster();
        Until(() => boss.Skin.IsBlue);
        // One zero for each parameter type makes the list long enough to be indexed by the enum.
        // The snare's life of 30 outlasts the 8 seconds of play, so a mark that was laid is still
        // listed at the end.
        List<float> attacks = [.. Enum.GetValues<TowerBossParamType>().Select(_ => 0f)];
        attacks[(int)TowerBossParamType.AttackInterval] = 1;
        attacks[(int)TowerBossParamType.TowerBossEnemyId] = 77;
        attacks[(int)TowerBossParamType.LifeTimeOfCapture] = snareSeconds;
        boss.BlueEntity = new BlueEntity(boss.SkinId) { TowerEnemyType = 1, TowerBossParam = attacks };

        Seconds(8);
        Assert.Equal(marks, Scene.Find<TilemapBossCapture>()!.MapEffectInfoList.Count > 0);
    }
}
