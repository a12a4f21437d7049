/*
 * Checks that a match pays into the right term when the clock passes the end of a month, race or
 * event during play. The tests place a term around the present, start the match inside it, and let
 * WinLate move the clock before the win is shown. They then read the player's rows for the old and
 * the new term, or the popups and texts on the screen.
 */
namespace Torvane0.Tests;

/// <summary>Matches that end after the month, the race or the medal event in which they began.</summary>
public sealed class OutlastedTermTests : MatchTest
{
    [Theory]
    [InlineData(-30)]
    [InlineData(3600)]
    public void AFloorIsClearedInItsOwnMonthAndPaysItsTicketsIntoTheNext(int secondsAfterMonth)
    {
        (TowerService.SelectedTower, TowerService.CurrentFloor) = (TowerService.GetTower(1), 1);
        // Starting at the last level leaves no level-up whose popup could come before the ones
        // awaited here.
        Player.Exp = MasterDatas.List<LevelUpEntity>()[^1].Exp;
        AddMaster(new GatherEntity { StartDate = InDays(-1), EndDate = InDays(60) });
        // The term is read before the clock moves, because the current term may be the next one
        // afterwards.
        var (month, end) = (TowerService.GetCurrentTerm().id, TowerService.GetCurrentTerm().EndDateTime);
        StartMatch(type: OfflineMapType.TowerNormal);
        // The win comes 30 seconds before the month's end or an hour after it. In both cases the
        // floor is cleared in the old month and the tickets go to the next.
        Now = end.AddSeconds(secondsAfterMonth);
        WinLate(days: 0);

        var (floor, reward) = (TowerService.GetPlayerTowerDetail(month, 1, 1), TowerService.GetNowTowerCurrentFloor());
        Assert.Equal((true, true), (floor.IsCleard, floor.IsReceived));
        Assert.Equal(RewardType.TowerTicket, reward.RewardType);
        Assert.Equal((0, reward.RewardValue), (TowerService.GetPlayerTerm(month).Ticket, TowerService.GetPlayerTerm(month + 1).Ticket));
        Assert.Equal(0, TowerService.GetCleardTowerFloor(month + 1, TowerService.SelectedTower));

        Tap("タップでスキップ");
        Until(() => Scene.Find<PopupCoin>() is not null);
        Assert.Contains("突破報酬", Texts);

        // The medals are told of after it, not on top of it.
        Seconds(2);
        Assert.Null(Scene.Find<PopupGatherResult>());
        Tap("OK");
        Until(() => Scene.Find<PopupGatherResult>() is not null);
    }

    [Fact]
    public void AQuizFloorTellsOfItsRewardAndLeaves()
    {
        (TowerService.SelectedTower, TowerService.CurrentFloor) = (TowerService.GetTower(7), 1);
        Player.Exp = MasterDatas.List<LevelUpEntity>()[^1].Exp;
        Now = TowerService.GetCurrentTerm().EndDateTime.AddSeconds(-30);
        StartMatch(type: OfflineMapType.TowerNormal);
        // The right answer is given again on each poll, until the reward popup shows that the
        // floor is done.
        Until(() =>
        {
            Scene.Find<QuizService>()!.QuizAnswerCellOnTapped(default, new() { IsCorrect = true });
            return Scene.Find<PopupCoin>() is not null;
        });

        Assert.Contains("突破報酬", Texts);
        Seconds(1);
        Tap("OK");
        Until(() => SceneType.Outgame.IsNow());
    }

    [Fact]
    public void ARacesPointsGoToItsOwnWeek()
    {
        // The first race ends when the second begins. A win two days on falls into the second, yet
        // its 100 points belong to the first, where the match started.
        AddMaster(
            new SpecialEventEntity(SpecialEventType.Race) { id = 301, ParamId = 1, StartDate = InDays(-6), EndDate = InDays(1) },
            new SpecialEventEntity(SpecialEventType.Race) { id = 302, ParamId = 1, StartDate = InDays(1), EndDate = InDays(8) });
        StartMatch(mode: VorgelGameMode.Race);
        WinLate(days: 2);

        Assert.Equal((100, 0), (RaceService.GetPlayerData(301).Score, RaceService.GetPlayerData(302).Score));
    }

    [Fact]
    public void MedalsArePaidAfterTheEvent()
    {
        var gather = AddMaster(new GatherEntity { StartDate = InDays(-1), EndDate = InDays(1) });
        StartMatch();
        WinLate(days: 2);

        Assert.True(gather.PlayerRow().Progress > 0);
    }

    [Fact]
    public void AGrandPrixWhoseStakeHasLapsedOffersNoVideoForItsPoints()
    {
        RaceGPService.BetTickets = 2;
        // The switch asks for the video button, so without it a missing offer would say nothing
        // about the lapsed stake.
        DebugService.Race.IsAppearVideoButton = true;
        StartMatch(mode: VorgelGameMode.RaceGP);
        WinLate(days: 0);

        Assert.Contains("0 pt獲得", Texts);
        Assert.DoesNotContain(Texts, text => text.Contains("倍に！"));
    }

    /// <summary>
    /// The clock moves before the result is made, so the whole payout sees the late time. With 0
    /// days it stays where the test put it.
    /// </summary>
    private static void WinLate(int days)
    {
        Now += TimeSpan.FromDays(days);
        Run(Driver.ShowResultWinAsync(WinReason.Debug));
    }
}
