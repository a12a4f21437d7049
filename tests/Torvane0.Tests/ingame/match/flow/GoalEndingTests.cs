/*
 * Checks when a match ends and who has won it, on one small map with a goal at (5, 3) and a valve.
 * The player is put on the goal or the valves are opened by a debug command, and the result is
 * then read from IngameService. The same map serves tower, race and wolf matches, so the
 * differences come from the mode.
 */
namespace Torvane0.Tests;

public sealed class GoalEndingTests : MatchTest
{
    private const string GoalAndValve = """
        [map]
        #########
        #H..G..V#
        #.......#
        #########
        """;

    [Fact]
    public void AFortressFloorIsWonOnItsGoalOnlyOnceTheValvesAreOpen()
    {
        TowerService.SelectedTower = new TowerEntity { GameModeType = TowerGameModeType.Fortress };
        StartMatch(GoalAndValve, type: OfflineMapType.TowerNormal);
        Put(Me, 5, 3);
        Seconds(2);
        Assert.False(IngameService.IsResultShown);

        // The player is already standing on the goal, so opening the valves alone must bring the
        // win.
        IngameDebugCommands.OnTapCompleteValves();
        Until(() => IngameService.IsResultWin, 2);
    }

    [Fact]
    public void ARacerNeedsTheFlagToFinishAndIsThenOutOfDanger()
    {
        StartMatch(GoalAndValve, VorgelGameMode.Race);
        Put(Me, 5, 3);
        Seconds(2);
        Assert.False(IngameService.IsResultShown);

        TreasureEffects.AddTreasureHuman(Me, new ObtainedTreasure(TreasureType.RaceGoalKey, 1));
        Until(() => IngameService.IsResultWin, 5);
        // Even running out of time must not kill a racer who has finished.
        Me.KillIfEnable(CauseOfDeath.Timeup);
        Assert.False(Me.IsDead);
    }

    [Theory]
    [InlineData(VorgelGameMode.Race, true)]
    [InlineData(VorgelGameMode.RaceGP, false)]
    public void TheLastRacerRunsOnOnlyWhereHisTimeIsRanked(VorgelGameMode mode, bool isOver)
    {
        StartMatch(GoalAndValve, mode);
        // Adds a second racer who has already finished, which leaves the player as the last one on
        // the track.
        Node.Create(new PlayerChara { Team = HumanOrBlue.Human, IsGatiPlayer = true, HasRaceGoaled = true }, Field.Node);
        Seconds(3);
        Assert.Equal(isOver, IngameService.IsResultLose);
    }

    /// <summary>
    /// Open valves win for a human and lose for the wolf. With a deadline of 0 votes the human
    /// loses too, although the valves are open.
    /// </summary>
    [Theory]
    [InlineData(false, 4, false)]
    [InlineData(true, 4, true)]
    [InlineData(true, 0, false)]
    public void OpenValvesDecideAWolfMatchUnlessTheVotesHave(bool isHuman, int deadline, bool isWin)
    {
        SetParam("wolf_deadline_voted_count", deadline);
        SetParam("is_enable_block_lonely_wolf_result", 1);
        StartMatch(GoalAndValve, VorgelGameMode.Wolf);
        Driver._debugParams = new DebugParameters { IsSkipJudgeResult = true };
        WolfService.WolfPlayerIds = [isHuman ? "another-player" : Player.OldPlayerId];
        IngameDebugCommands.OnTapCompleteValves();
        Seconds(1);

        // The result is awaited only after this parameter is gone, when the valves have already
        // been open for a second.
        MasterDatas.ParameterDictionary.Remove("is_enable_block_lonely_wolf_result");
        Until(() => IngameService.IsResultShown, 2);
        Assert.Equal((isWin, !isWin), (IngameService.IsResultWin, Me.IsDead));
    }
}
