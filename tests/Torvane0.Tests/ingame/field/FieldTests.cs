/*
 * Checks the field built from small text maps: walls, roofs, gimmicks, monsters, start cells and
 * the 3D view. A map is drawn from the top row down, while cells count from (1, 1) at the lower
 * left, and H marks where the player starts. Most tests call StartMatch with such a map, act on
 * Field or Me, run some frames and then query Field or the scene. The race test builds its map
 * through MapLoader instead.
 */
namespace Torvane0.Tests;

public class FieldTests : MatchTest
{
    [Fact]
    public void TheLegendSetsNumbersAndLinksOfMarkersAndLaidGimmicks()
    {
        // A legend line gives a letter its tile and settings, and @ links to the cells of another
        // letter. The two cells of a link to each other, so the warp at (5, 4) leads to (3, 2).
        StartMatch("""
            [legend]
            a = WarpGrid WarpTargets=@a
            d = PrisonDoor Console=@c RemainTimeForOpen=90.5
            c = Floor
            b = TilemapBelt Left Id=2
            [map]
            ##########
            #VV.a..c.#
            #H..===d.#
            #.a.>.b..#
            ##########
            """);

        Assert.Equal([1, 2], Field.Valves.Select(valve => valve.Id));
        Assert.Equal(new GridCell(3, 2), Field.GetWarpGrid(new GridCell(5, 4))!.CurGrid);
        Assert.True(Field.PrisonDoors.Single().IsExistsConsole(new GridCell(8, 4)));
        Assert.Equal(90.5f, Field.PrisonDoors[0].RemainTimeForOpen);
        // Of the three rail cells 5 to 7, only the two outer ones have a rail end.
        Assert.Equal([true, false, true], Enumerable.Range(5, 3).Select(x => Field.GetRailEnd(new GridCell(x, 3)) is not null));
        Assert.Equal((Direction.Right, Direction.Left), (Field.GetBeltDirection(new(5, 2)), Field.GetBeltDirection(new(7, 2))));
        Assert.Equal([new(1, 1), new(10, 5)], Field.GetCameraVertGrids().Select(corner => corner.Position));
    }

    [Fact]
    public void WallsAreTilesAndObjectsUntilTheyAreIgnoredOrBlownUp()
    {
        StartMatch("[map]\n#O!P%T.H");

        // Cells 0 and 9 lie outside the eight drawn and count as walls. Inside, only the floor at
        // 7 and the start at 8 are free.
        Assert.Equal("#######..#", string.Concat(Enumerable.Range(0, 10).Select(x => Field.IsExistsWall(new(x, 1)) ? '#' : '.')));
        // With pushable objects ignored, P at 4 no longer blocks, but T at 6 still does.
        Assert.False(Field.IsExistsWall(new(4, 1), WallObjectType.Pushable));
        Assert.True(Field.IsExistsWall(new(6, 1), WallObjectType.Pushable));

        Field.Burst(new GridCell(5, 1).GenerateAroundCells());
        Assert.False(Field.IsExistsWall(new(5, 1)));
        Assert.False(Me.IsDead);
    }

    [Fact]
    public void TheWallsInViewAreDrawnOnEveryFrameOfALongWarp()
    {
        StartMatch("[map]\n" + string.Concat(Enumerable.Repeat("#...#\n", 80)) + "#.H.#");
        var slices = Field.GetComponentsInChildren<TilemapRenderer>(includeInactive: true).FindAll(slice => slice.Name.StartsWith("wall_"));
        Seconds(2);
        // Some slice must be hidden before the warp, or the check below could pass with the walls
        // simply left on.
        Assert.Contains(slices, slice => !slice.Node.Active);

        Put(Me, 3, 75);
        // Each frame of the camera's journey is checked, since a slice that appears late would be
        // missing for only a few of them.
        for (var frame = 0; frame < 90; frame++)
        {
            GameLoop.Step();
            var inView = slices.Where(slice => Camera.Main.IsInScreen(3, slice.Tilemap.Origin.Y, 0));
            Assert.All(inView, slice => Assert.True(slice.Node.Active, $"{slice.Name} on frame {frame}"));
        }
    }

    [Fact]
    public void ARoofLiftsOnlyOverThePlayer()
    {
        StartMatch("[map]\nH.RR.RR");
        // The roofs cover 3 to 4 and 6 to 7. Standing at 3 lifts the whole first roof, including
        // 4, and leaves the second.
        Put(Me, 3, 1);
        Seconds(1);

        Assert.False(Field.IsUnderTheActiveRoof(new(4, 1)));
        Assert.True(Field.IsUnderTheActiveRoof(new(6, 1)));
    }

    [Fact]
    public void TimedMonstersComeOneAFrameAndStopAtThree()
    {
        StartMatch();
        // All four are due at once, but one comes per frame and three is the limit. The fourth
        // leaves the queue without appearing.
        Field.BlueAppearInfos = new(Enumerable.Repeat(new BlueAppearInfo(MasterDatas.GetBlue(1), -1), 4));

        GameLoop.Step();
        Assert.Single(Field.Blues);
        GameLoop.Step(5);
        Assert.Equal((3, 0), (Field.Blues.Count, Field.BlueAppearInfos.Count));
    }

    [Fact]
    public void ABossesRingOfBulletsKillsThePlayerAndThenClearsAway()
    {
        var row = new MapEntity(TestMapId) { TowerBossType = 1, BlueAppearTimes = [], BarrierTime = 0, LastVersionAndroid = "99.0.0" };
        // The wall next to M keeps the boss from walking to the player, so the death has to come
        // from the bullets.
        StartMatch("[map]\nM#.....H", row: row);
        var boss = AddMonster();
        Until(() => boss.CurGrid.IsValid);

        Field.AddBullet(boss);
        Assert.Equal(18, Scene.FindAll<Bullet>().Count);
        Until(() => Me.IsDead, seconds: 3);
        Until(() => Scene.Find<Bullet>() is null, seconds: 45);
    }

    [Fact]
    public void ALongTapIsOfferedWhatIsInFront()
    {
        StartMatch("[map]\n.L.\nTH.");
        var offers = new List<LongTapObject>();
        Field.OnPlayLongTap = offers.Add;

        // A treasure is to the left of the player, nothing to the right and a locker above, so
        // three taps bring two offers.
        foreach (var facing in (Direction[])[Direction.Left, Direction.Right, Direction.Up])
        {
            Me.CurGrid = Me.CurGrid with { Direction = facing };
            Field.PlayLongTap(Me);
        }

        Assert.Equal([Field.Treasures[0], Field.HideBoxes[0]], offers);
    }

    [Fact]
    public void AnEmptyStartGroupPassesOnToTheNext()
    {
        StartMatch("[legend]\nh = Human StartIndex=2\n[map]\nH.h");

        Assert.False(Field.GetStartGrid(HumanOrBlue.Human, 1).IsValid);
        // Group 1 has no cell, so the search moves on and ends at the cell of group 2. With no
        // Blue start at all, it must still finish and return an invalid cell.
        Assert.Equal(new GridCell(3, 1), Run(Field.GetStartGridAsync(HumanOrBlue.Human, 4)));
        Assert.False(Run(Field.GetStartGridAsync(HumanOrBlue.Blue, 0)).IsValid);
    }

    [Fact]
    public void ARaceCourseIsNumberedAwayFromTheGate()
    {
        var row = new MapEntity(TestMapId) { MapType = "Race", LastVersionAndroid = "99.0.0" };
        AddMaster(row);
        // The row is registered and its map id selected before the build, so that the map is built
        // as a race course.
        IngameService.SetMapId(TestMapId);
        MapLoader.Build("[legend]\ng = GoalGateTile\n[map]\n.g...\n.-.-.\n.---H");

        GridCell[] course = [new(2, 2), new(2, 1), new(3, 1), new(4, 1), new(4, 2), new(5, 1)];
        // Numbers grow with the distance from the gate at (2, 3). The start at (5, 1) is not drawn
        // as course, yet gets 3, the same as (4, 1) beside it.
        Assert.Equal([0, 1, 2, 3, 4, 3], course.Select(Field.GetRaceCheckPointIndex));
    }

    [Fact]
    public void BossRewardsFallBackToThePlayersRowWhenTheColumnIsAllWall()
    {
        // The map is one cell wide, so a column beside the player lies outside and is all wall.
        StartMatch("[map]\n.\n.\nH\n.");
        Seconds(2);
        IngameService.CurOfflineMapType = OfflineMapType.ExEx;

        Field.InitBossTreasures();

        Assert.Equal(Me.CurGrid.Y, Field.Treasures.Single().CurGrid.Y);
    }

    [Fact]
    public void AFinishedLookDoesNotCutShortTheNextAction()
    {
        // A look lasts one second and entering a locker is certain, which takes chance out of the
        // test.
        SetParam("npc_checked_to_interval_time", 1);
        SetParam("npc_enter_hidebox_rate", 1);
        StartMatch("[map]\n?.L\nH..");
        var updater = new NPCGimmickActUpdater(Me);

        // 1.1 seconds is just enough for the look to finish. Anything left of its timer would then
        // break off the hiding that follows.
        WorkFrom(new GridCell(1, 1), seconds: 1.1);
        Assert.Equal(GimmickActionState.None, updater.State);
        WorkFrom(new GridCell(3, 1), seconds: 2);
        Assert.Equal(GimmickActionState.HidingInLocker, updater.State);

        void WorkFrom(GridCell cell, double seconds)
        {
            Me.CurGrid = cell;
            // The order matters: observing picks the gimmick for the cell, arriving starts the
            // action, and the updates carry it on frame by frame.
            updater.UpdateObserve(cell);
            Assert.True(updater.IsGimmickGrid);
            updater.ArrivedGimmick();
            for (var frame = 0; frame < seconds * Time.StepsPerSecond; frame++, GameLoop.Step())
                updater.UpdateAction();
        }
    }

    [Fact]
    public void VenomGoesWithItsTimeAndSparesItsNeighbour()
    {
        StartMatch();
        var now = MWUtil.Time.GetUtcNow();
        // Each venom covers three by three cells. The two overlap in two columns, so together they
        // fill 4 by 3, or 12. When the first expires, the shared cells must stay, which leaves 9.
        Field.VenomInfoList.AddRange([new(now, 1, new(6, 4)), new(now, 60, new(7, 4))]);
        Field.RefreshVenom();
        Assert.Equal(12, Field.GetTilemap("Venom")!.GetTilePositions().Length);

        Seconds(3);
        Assert.Equal(9, Field.GetTilemap("Venom")!.GetTilePositions().Length);
        Assert.False(Field.IsStandingOnVenomTile(new(5, 4)));
    }

    [Fact]
    public void TheBlocksRiseInA3DViewAndEndWithTheField()
    {
        StartMatch("[map]\nH!%");
        // The switch does nothing until a handler is attached, which happens some time after the
        // start.
        Until(() => Field.OnSwitchMode3D is not null);
        Assert.Empty(Scene.FindAll<WallBlock>());

        Field.SwitchMode3D(Mode3DType.TPS);
        Assert.Equal(13, Scene.FindAll<WallBlock>().Count);

        Field.Node.DestroyImmediate();
        // Inactive blocks are searched too, and being marked for destruction is enough.
        Assert.All(Scene.FindAll<WallBlock>(includeInactive: true), block => Assert.True(block.IsDestroying));
    }
}
