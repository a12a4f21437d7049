/*
 * Checks how stages, tower floors, races, parties, escapes and wolf games end, and what a match
 * may leave behind for the next. The tests set parameters, tickets or the network first, start or
 * load a match, then bring on a death, a timeout, a lost line or a vote. Wins and losses are read
 * from IngameService, errors from IngameResultService. Wolf games need the parameter that blocks a
 * lonely result before they start, because a lone player would otherwise win within moments.
 */
namespace Torvane0.Tests;

public sealed class ModeEndingTests : MatchTest
{
    /// <summary>
    /// The same death is a win on a Weekday stage and a loss on a tower floor, and just one of the
    /// two flags may be set.
    /// </summary>
    [Theory]
    [InlineData(OfflineMapType.Weekday, true)]
    [InlineData(OfflineMapType.TowerNormal, false)]
    public void DeathEndsAStagePlayedAlone(OfflineMapType type, bool isWin)
    {
        StartMatch(type: type);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.Equal((isWin, !isWin), (IngameService.IsResultWin, IngameService.IsResultLose));
    }

    [Fact]
    public void ATowerFloorIsLostWhenItsTimeIsOver()
    {
        StartMatch(type: OfflineMapType.TowerNormal, row: new MapEntity(TestMapId) { TimeLimit = 3, BarrierTime = 0 });
        // The limit is 3 seconds: at 2.5 the player still lives, and the loss must have come by
        // 4.5.
        Seconds(2.5);
        Assert.False(Me.IsDead);
        Until(() => IngameService.IsResultLose, 2);
    }

    [Theory]
    [InlineData(VorgelGameMode.Race)]
    [InlineData(VorgelGameMode.Gati)]
    public void ARacerOrAPartyComesBackFromADeath(VorgelGameMode mode)
    {
        StartMatch(mode: mode);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.True(Me.IsDead);
        int column = Me.CurGrid.X;
        // The key goes down while the player is dead and is not pressed again, so getting right of
        // the old column shows that a key held through the death still moves him.
        Input.Queue.KeyDown(Key.Right);
        Until(() => !Me.IsDead || IngameService.IsResultLose, 5);
        Assert.False(IngameService.IsResultLose);
        Until(() => Me.CurGrid.X > column, 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APartyWinsByOutlastingOthersButNotByBeingAlone(bool hasRival)
    {
        SetParam("is_enable_online_only_error", 1);
        StartMatch(mode: VorgelGameMode.Gati);
        DebugService.IsSkipGameOverWhenNoOtherSurvivors = false;
        // A second entry of the same player stands for the rival. With it the match is won;
        // without it the wait ends through HasError and no win is recorded.
        if (hasRival)
            Field.Survivors.Add(Me);
        Until(() => IngameService.IsResultWin || IngameResultService.IngameResultInfo.HasError, 3);
        Assert.Equal(hasRival, IngameService.IsResultWin);
    }

    [Fact]
    public void AFaintedEscaperWhomNobodyRevivesLoses()
    {
        StartMatch(mode: VorgelGameMode.DravikFive);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.Equal(30, Me.RevivableTime);
        // Two seconds more than the 30 in which a revival is possible.
        Until(() => IngameService.IsResultLose, 32);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AloneOnTheMapEitherSideOfTheWolfModeHasWon(bool isWolf)
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        StartMatch(mode: VorgelGameMode.Wolf);
        WolfService.WolfPlayerIds = [isWolf ? Player.OldPlayerId : "a-wolf-who-has-left"];
        // The roles are set while the lonely result is still blocked. Taking the parameter away
        // afterwards lets the match judge the player by the role under test.
        MasterDatas.ParameterDictionary.Remove("is_enable_block_lonely_wolf_result");
        Until(() => IngameService.IsResultWin, 2);
    }

    [Theory]
    [InlineData(VorgelGameMode.Race)]
    [InlineData(VorgelGameMode.DravikFive)]
    [InlineData(VorgelGameMode.RaceGP)]
    public void ALineThatBreaksDuringTheCountDownLeadsHomeWithNoResultAndNothingStaked(VorgelGameMode mode)
    {
        PlayerDatas.GetOrAdd<PlayerRaceEntity>(RaceGPService.SpecialEventId()).Ticket = 3;
        RaceGPService.BetTickets = 2;
        LoadMatch(OpenRoom, mode, OfflineMapType.None, 0, null);
        // The line must break after the countdown starts and before it is over. No stake is taken
        // by then: 3 tickets stay 3, where a paid stake of 2 would leave 1.
        Until(() => IngameService.HasStartedCountDown);
        Multiplayer.Disconnect();
        Until(() => IngameResultService.IngameResultInfo.HasError);
        Assert.Equal(ErrorTypeIngame.OnPhotonError, IngameResultService.IngameResultInfo.ErrorType);
        Assert.False(IngameService.IsResultShown);
        Assert.Equal(3, RaceGPService.CurrentTicket);
    }

    [Theory]
    [InlineData(ErrorTypeIngame.FailedToLoadMap)]
    [InlineData(ErrorTypeIngame.NetworkNotReachable)]
    public void AnErrorBeforeTheCountDownCostsNoStake(ErrorTypeIngame error)
    {
        PlayerDatas.GetOrAdd<PlayerRaceEntity>(RaceGPService.SpecialEventId()).Ticket = 3;
        RaceGPService.BetTickets = 2;
        Device.IsNetworkReachable = error != ErrorTypeIngame.NetworkNotReachable;
        LoadMatch(OpenRoom, VorgelGameMode.RaceGP, OfflineMapType.None, 0, null);
        // With the network up, the failure comes from an id one past the test map. In the other
        // case the unreachable network is the cause.
        if (Device.IsNetworkReachable)
            IngameService.SetMapId(TestMapId + 1);
        Until(() => IngameResultService.IngameResultInfo.HasError);
        Assert.Equal(error, IngameResultService.IngameResultInfo.ErrorType);
        Until(() => SceneType.Outgame.IsNow());
        Assert.Equal(3, RaceGPService.CurrentTicket);
        TakeErrors();
    }

    [Fact]
    public void AMeetingCastsOneVoteWhichCanBeTakenBackAndThenMakesThePlayerWait()
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        StartMatch(mode: VorgelGameMode.Wolf);
        IngameCharaService.SetIngamePlayerInfo(new IngamePlayerInfo("suspect-one", "あかね", false, 2, ZurezovTeam.None));
        IngameCharaService.SetIngamePlayerInfo(new IngamePlayerInfo("suspect-two", "みなと", false, 3, ZurezovTeam.None));
        Seconds(2);

        Tap("投票");
        Settle();
        // The labels hold the name and the votes shown before the tap. The first tap gives あかね a
        // vote. The second changes nothing, as the only vote is spent, so みなと still shows 0 at the
        // fourth. The third takes the vote back from あかね, and the fourth gives it to みなと.
        foreach (var cell in new[] { "あかね\n0票", "みなと\n0票", "あかね\n1票", "みなと\n0票" })
            Tap(cell);
        Assert.Contains("残り2/3", Texts);
        Tap("投票する");
        Settle();

        Assert.Equal("suspect-two", Multiplayer.LocalPlayer.GetSourceVotedPlayerIds());
        Assert.False(Scene.Find<ButtonMeeting>()!.CanInteractableButton());
    }

    [Fact]
    public void VotesOfAMatchLeftWithoutAResultDoNotCountInTheNext()
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        StartMatch(mode: VorgelGameMode.Wolf);
        // The vote is cast directly and no result follows, so only the start of the next match can
        // clear it.
        WolfVotes.Cast(["suspect"]);
        StartMatch(mode: VorgelGameMode.Wolf);
        Assert.Equal(0, WolfVotes.CountMineAgainst("suspect"));
    }

    [Fact]
    public void ABigFlagCompletedTwiceInItsPauseIsHandedOutOnce()
    {
        StartMatch();
        MWGameManager.ActiveBigFlagId = Me.BigFlagIdOnStanding;
        Me.CurTeam = ZurezovTeam.Red;
        // Both teams' progress is filled twice within about two seconds, and the flag under the
        // player's feet must still be counted once.
        for (var i = 0; i < 2; i++)
        {
            (BigFlagService.ProgressRed, BigFlagService.ProgressBlue) = (10, 10);
            Seconds(1.1);
        }

        Assert.Equal(1, IngameCharaService.GetIngamePlayerInfo(Me).BigFlagCount);
    }

    [Fact]
    public void AMapWithoutABigFlagForgetsThatOfTheLastMatch()
    {
        MWGameManager.ActiveBigFlagId = 1;
        LoadMatch(OpenRoom, VorgelGameMode.Vs100, OfflineMapType.TowerNormal, npcs: 0, row: null);
        EventGameService.PlayerEventEntityInOneGame.TeamId = 1;
        // The field's creation is enough to wait for: the stale id of 1 must be gone by then,
        // before play begins.
        Until(() => ThisMatch.Field is not null);
        Assert.Equal(0, MWGameManager.ActiveBigFlagId);
    }

    [Fact]
    public void TheEscapeResultShowsTheLastLevelOnceAndStopsAtTheTop()
    {
        var top = MasterDatas.List<LevelUpEntity>()[^1];
        var isCompleted = false;
        // Experience runs from one below the top level's threshold to 50 above it. That crosses
        // one level, so one level popup appears, and the callback must wait until it is hidden.
        BasePopup.Open<PopupDravikFiveResultWin>()!.Init(5, 0, 100, 10, top.Exp - 1, top.Exp + 50, () => isCompleted = true);
        Until(() => Scene.Find<PopupLvUp>() is not null);
        Assert.False(isCompleted);

        Scene.Find<PopupLvUp>()!.Hide();
        Until(() => isCompleted, 2);
        Assert.Null(Scene.Find<PopupLvUp>());
    }

    [Theory]
    [InlineData(VorgelGameMode.DravikFive, true)]
    [InlineData(VorgelGameMode.Wolf, false)]
    public void FiveMinutesEndTheEscapeButNotTheWolfGame(VorgelGameMode mode, bool dies)
    {
        SetParam("is_enable_block_lonely_wolf_result", 1);
        StartMatch(mode: mode);
        // The two waits lie on both sides of 300 seconds: alive at 295, and at 303 dead in the
        // escape but alive in the wolf game.
        Seconds(295);
        Assert.False(Me.IsDead);
        Seconds(8);
        Assert.Equal(dies, Me.IsDead);
    }
}
