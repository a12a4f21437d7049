/*
 * Checks how a character's state travels from its owner to a copy on another client. Written turns
 * an owner into a stream ready for reading, and the copy takes it in through the same OnStream
 * method. Between two such snapshots the tests change the owner, let time pass or act on the copy
 * itself, to see which side prevails. They need StartMatch first, because the helpers hang new
 * characters into the running Field.
 */
namespace Torvane0.Tests;

public sealed class CharaStreamTests : MatchTest
{
    /// <summary>
    /// One letter per value in the order of writing: s string, i int, b bool, f float, d double. A
    /// value added to or moved within OnStream must be matched here.
    /// </summary>
    private const string Layout = "sisiiiibiiiisifiiffiiiisiiissbsiibbbiffifffiiiiiissssd";

    [Fact]
    public void TheStreamHasIts54ValuesInTheirPlaces()
    {
        StartMatch();
        var stream = Written(Me);

        foreach (char type in Layout)
        {
            // The first 53 values are not compared, so a misplaced one shows only if ReceiveNext
            // fails on its type. The cast to object gives the arms a common type, without which
            // the switch would not compile.
            _ = type switch
            {
                's' => stream.ReceiveNext<string>(),
                'i' => stream.ReceiveNext<int>(),
                'b' => stream.ReceiveNext<bool>(),
                'f' => stream.ReceiveNext<float>(),
                _ => (object)Assert.Single([stream.ReceiveNext<double>()], logout => logout == -1),
            };
        }
    }

    [Fact]
    public void ACopyWalksAfterItsOwnerWarpsOverAGapAndDiesWithIt()
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        var (owner, copy) = (NewHuman(x, y), NewHuman(x, y));
        (owner.PlayerId, owner.CharaName, owner.KillCount, owner.Enabled) = ("a-friend-far-away", "こはく", 2, false);

        owner.RefreshNextGoalGrid(new GridCell(x + 2, y));
        copy.OnStream(Written(owner));
        // At about four cells a second, a quarter of a second covers one cell. The range around x
        // + 1 thus tells walking from both standing still and jumping to the goal at x + 2.
        Seconds(0.25);
        Assert.InRange(copy.AnchoredPosition.X, x + 0.5f, x + 1.5f);
        Assert.Equal(("a-friend-far-away", "こはく", 2), (copy.PlayerId, copy.CharaName, copy.KillCount));

        owner.RefreshNextGoalGrid(new GridCell(x + 9, y - 2));
        copy.OnStream(Written(owner));
        // A tenth of a second is far too short to walk this distance, so being in the goal already
        // means that the copy warped.
        Seconds(0.1);
        Assert.True(copy.IsInNextGoal);

        owner.CurState = CharaState.Killed;
        copy.OnStream(Written(owner));
        Assert.True(copy.IsDead);
    }

    [Fact]
    public void APlayerHasOneLookAllThroughAMatchWithATheme()
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        MatchRoomService.CurSkinChangeId = 2;
        StartMatch(mode: VorgelGameMode.Wolf);
        // The set starts with the skin in the player info and gains the one on the field every
        // half second. Assert.Single then fails if any of the eleven readings differs.
        HashSet<int> looks = [IngameCharaService.GetIngamePlayerInfo(Me).SkinId];
        for (var look = 0; look < 10; look++)
        {
            looks.Add(Me.SkinId);
            Seconds(0.5);
        }

        Assert.NotEqual(Player.SkinId, Assert.Single(looks));
    }

    [Fact]
    public void AFriendWhoHasBeenAMonsterLooksAsBefore()
    {
        StartMatch(mode: VorgelGameMode.Race);
        var (owner, copy) = (NewHuman(1, 1), NewHuman(1, 1));
        (owner.PlayerId, owner.SkinId, owner.Enabled) = ("a-friend-far-away", 11, false);
        copy.OnStream(Written(owner));
        copy.ChangeToBlue();
        // Both waits are needed: without the first, the second would pass at once, because the
        // copy is still human when the change begins.
        Until(() => copy.Skin.IsBlue);
        Until(() => copy.IsHumanTeam);
        Assert.Equal(11, copy.SkinId);
    }

    [Fact]
    public void LevelRacersHaveOneOrderOnAllClients()
    {
        StartMatch("[legend]\ng = GoalGateTile\n[map]\n.g...\n.-.-.\n.---H", VorgelGameMode.Race);
        var rival = NewHuman(5, 1);
        // Both racers are level, so the id has to break the tie. An exclamation mark sorts before
        // letters and digits, which puts the rival first.
        rival.PlayerId = "!";
        Field.GatiPlayers.Add(rival);

        rival.RefreshRaceCheckPointIfEnable();
        Seconds(0.5);

        Assert.Equal((2, 1), (Me.RacePlace, rival.RacePlace));
    }

    [Fact]
    public void AFriendPushedOutOfALockerStaysOutThoughHisOwnerHasYetToHearOfIt()
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        var (owner, copy) = (NewHuman(x, y), NewHuman(x, y));
        (owner.PlayerId, owner.CurState, owner.Enabled) = ("a-friend-far-away", CharaState.Hidden, false);
        Field.Humans.Add(copy);
        copy.OnStream(Written(owner));
        Assert.True(copy.IsHiddenInBox);

        Me.EnterBox();
        // This is the first stale snapshot after the push. It still says Hidden, yet must not put
        // the copy back into the locker.
        copy.OnStream(Written(owner));
        Assert.Equal((true, false), (Me.IsHiddenInBox, copy.IsHiddenInBox));

        // However long he is away, he can only say so again once he is back.
        Seconds(10);
        // Counting goes by snapshots received and not by time, so the ten seconds change nothing.
        // Snapshots 2 to 14 leave the copy outside, and the 15th is believed.
        for (var state = 2; state <= 15; state++)
        {
            Assert.False(copy.IsHiddenInBox);
            copy.OnStream(Written(owner));
        }

        Assert.True(copy.IsHiddenInBox);
    }

    [Fact]
    public void AFriendWhoIsCaughtAgainRightAfterHisRescueLiesThereForEverybody()
    {
        StartMatch(mode: VorgelGameMode.DravikFive);
        var (x, y) = Me.CurGrid.Position;
        var (owner, copy) = (NewHuman(x, y), NewHuman(x, y));
        (owner.PlayerId, owner.CurState, owner.Enabled) = ("a-friend-far-away", CharaState.Killed, false);
        copy.OnStream(Written(owner));
        copy.Revive();
        // The owner still reports the old death here, which must not undo the rescue.
        copy.OnStream(Written(owner));
        Assert.False(copy.IsDead);

        // A state other than Killed has to arrive in between; only then does the next Killed count
        // as a new death.
        foreach (var state in (CharaState[])[CharaState.Stop, CharaState.Killed])
        {
            owner.CurState = state;
            copy.OnStream(Written(owner));
        }

        Assert.True(copy.IsDead);
    }

    [Fact]
    public void TheDeadLieWhereTheirMasterSawThemFallAndANewOneMovesNobodyWhomHeHasDrivenHimself()
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        var (owner, fallen, walker) = (NewHuman(x + 4, y), NewHuman(x, y), NewHuman(x, y));
        owner.InitNpc(NpcAIType.Strong, gimmickTouchable: false, isInfectionGame: true);
        // No time passes between the two snapshots, so the fallen copy has had no chance to walk
        // the four cells to its owner.
        fallen.OnStream(Written(owner));
        owner.CurState = CharaState.Killed;
        fallen.OnStream(Written(owner));
        walker.PlayerId = "a-human-of-this-master";
        walker.RefreshNextGoalGrid(new GridCell(x + 9, y));
        Field.RefreshPlayers();

        Field.OnMasterSwitched();

        // The switch moves the dead copy to its owner's cell at x + 4, while the walker, whose
        // goal was set on this client, keeps walking without a warp.
        Assert.Equal((x + 4, false), (fallen.CurGrid.X, walker.IsWarpNow));
    }

    [Fact]
    public void AComputerPlayerWhoFellOnlyForTheLastMasterLivesOnForHimToo()
    {
        StartMatch();
        var (x, y) = Me.CurGrid.Position;
        var (owner, copy) = (NewHuman(x, y), NewHuman(x, y));
        owner.InitNpc(NpcAIType.Strong, gimmickTouchable: false, isInfectionGame: true);
        copy.OnStream(Written(owner));
        copy.Killed(CauseOfDeath.Blue);
        // The owner's snapshot still shows a living character, and that outweighs the death that
        // happened only on the copy.
        copy.OnStream(Written(owner));
        Assert.False(copy.IsDead);
    }

    /// <summary>
    /// The helper itself does not enter the character in Field's lists; tests that depend on Humans
    /// or GatiPlayers add it there.
    /// </summary>
    private static PlayerChara NewHuman(int x, int y)
    {
        var human = Node.Create(new PlayerChara { Team = HumanOrBlue.Human }, Field.Node);
        human.PlaceAt(new GridCell(x, y));
        return human;
    }

    /// <summary>
    /// OnStream writes or reads according to the mode of the stream it is given. The result is a
    /// snapshot, so after a change to the owner it has to be called again.
    /// </summary>
    private static StateStream Written(PlayerChara chara)
    {
        var stream = new StateStream().BeginWrite();
        chara.OnStream(stream);
        return new StateStream().BeginRead(stream.Written.ToArray());
    }
}
