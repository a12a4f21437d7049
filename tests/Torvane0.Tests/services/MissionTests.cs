/*
 * Checks how missions gain progress, when that progress is dropped, and when a reward becomes
 * receivable. The tests build a sheet and its missions, report deeds through
 * PlayerDatas.AddChallengeProgress, which returns how many missions moved, and read the outcome
 * through ChallengeService. One such report also reaches campaign and attack missions, which keep
 * their progress in player rows of their own. Limits of a day or a season are tested by moving Now
 * between reports.
 */
namespace Torvane0.Tests;

public sealed class MissionTests : GameTest
{
    /// <summary>
    /// StartTime is noon: a switch hour of 0 is 12 hours away, and one of 15 is 3 hours away.
    /// </summary>
    [Theory]
    [InlineData(0, 12)]
    [InlineData(15, 3)]
    public void DailyMissionsStartOverAtTheSwitchHour(int switchHour, int hoursAhead)
    {
        SetParam("challenge_next_switch_hour_daily", switchHour);
        var daily = Mission(Sheet(ChallengeService.DailyTitle), TaskChallenge.Battle, goal: 2);
        var total = Mission(Sheet(ChallengeService.TotalTitle), TaskChallenge.Battle, goal: 9);
        // Run once before any progress, so that the next reset time is already set when the
        // missions start to count.
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        Assert.Equal(2, PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 3));
        // Progress 3 reaches the goal of 2 but not that of 9, so the daily mission alone can be
        // received.
        Assert.Equal([daily], ChallengeService.GetAllCanReceives([daily, total]));
        Receive(daily);
        SaveAndReload();

        // One second before the switch hour the reset must leave both the progress and the receipt
        // alone.
        Now = StartTime.AddHours(hoursAhead).AddSeconds(-1);
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        Assert.True(ChallengeService.GetPlayerData(daily.id) is { Progress: 3, IsReceived: true });

        Now = StartTime.AddHours(hoursAhead);
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();
        // Nothing saves explicitly before this reload, so the reset has to have stored its own
        // result. It clears the daily row but not the 3 of the total mission.
        Reload();
        Assert.True(ChallengeService.GetPlayerData(daily.id) is { Progress: 0, IsReceived: false });
        Assert.Equal(3, ChallengeService.CalcProgress(total));
    }

    /// <summary>
    /// With the stamp one day ahead, the reset falls due exactly when the clock has moved. With 30
    /// days it still lies 29 days off then, and must not hold the new day back.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(30)]
    public void WhatIsDoneBeforeTheHomeScreenHasBegunTheDayStays(int daysToStampedReset)
    {
        var daily = Mission(Sheet(ChallengeService.DailyTitle), TaskChallenge.Battle, goal: 9);
        Player.DailyChallengeNextResetAt = Now.AddDays(daysToStampedReset).ToUnixTime();
        PlayerDatas.GetOrAdd<PlayerChallengeDetailEntity>(daily.id).Progress = 5;
        Now += TimeSpan.FromDays(1);

        // The report itself has to begin the new day: it drops the 5 of yesterday before adding 1.
        // The reset that follows must then see the day as begun, or it would wipe that 1.
        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 1);
        ChallengeService.ResetPlayerDailyReceiveStateIfNeeded();

        Assert.Equal(1, ChallengeService.GetPlayerData(daily.id).Progress);
    }

    [Fact]
    public void AMissionReceivedAfterMidnightLeavesThatOfTheNewDay()
    {
        var daily = Mission(Sheet(ChallengeService.DailyTitle), TaskChallenge.Battle, goal: 1);
        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 1);
        Now += TimeSpan.FromDays(1);

        // Yesterday's mission is marked received only after the date has changed. The receipt must
        // not stick to the new day, or the progress added next could not make the mission
        // receivable again.
        RewardService.Pay(() => ChallengeService.MarkReceived(daily), (RewardType.Coin, 5));
        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 1);

        Assert.Equal([daily], ChallengeService.GetAllCanReceives([daily]));
    }

    /// <summary>
    /// A date left out leaves that end of the term open. The first report falls before june ends
    /// and gives it 1; three days later june is over and july has begun, so the 5 go to july alone.
    /// </summary>
    [Fact]
    public void ASeasonsMissionsCountOnlyDuringItsTerm()
    {
        var june = AddMaster(new ChallengeEntity { Title = ChallengeService.SeasonTitle, EndDate = InDays(1) });
        var july = AddMaster(new ChallengeEntity { Title = ChallengeService.SeasonTitle, StartDate = InDays(2) });
        var (first, second) = (Mission(june, TaskChallenge.Treasure), Mission(july, TaskChallenge.Treasure));

        PlayerDatas.AddChallengeProgress(TaskChallenge.Treasure, 1);
        Now += TimeSpan.FromDays(3);
        PlayerDatas.AddChallengeProgress(TaskChallenge.Treasure, 5);

        Assert.Equal((1, 5), (ChallengeService.CalcProgress(first), ChallengeService.CalcProgress(second)));
        Assert.Equal([july], ChallengeService.GetCurrentSeasons());
    }

    /// <summary>
    /// SkinWin takes its whole list as targets. With several numbers MapWin treats the last one
    /// differently: it is no map, as target 1 fails against "3,4,5,1", and it can rule a win out,
    /// as map 7 counts under "7,1" but not under "7,120".
    /// </summary>
    [Theory]
    [InlineData(TaskChallenge.Battle, "", 0, true)]
    [InlineData(TaskChallenge.SkinWin, "", 4, true)]
    [InlineData(TaskChallenge.SkinWin, "3,4", 4, true)]
    [InlineData(TaskChallenge.SkinWin, "3,4", 5, false)]
    [InlineData(TaskChallenge.MapWin, "", 7, true)]
    [InlineData(TaskChallenge.MapWin, "7", 8, false)]
    [InlineData(TaskChallenge.MapWin, "7,1", 7, true)]
    [InlineData(TaskChallenge.MapWin, "7,120", 7, false)]
    [InlineData(TaskChallenge.MapWin, "3,4,5,1", 4, true)]
    [InlineData(TaskChallenge.MapWin, "3,4,5,1", 1, false)]
    public void ParametersChooseTheTargets(TaskChallenge task, string parameters, int target, bool counts)
    {
        AddMaster(new ChallengeDetailEntity { ChallengeId = Sheet("特別").id, Task = task, _TaskParamsString = parameters });

        Assert.Equal(counts ? 1 : 0, PlayerDatas.AddChallengeProgress(task, target, 1));
    }

    [Fact]
    public void TheListPutsRewardsFirstAndRevealsAChainStepByStep()
    {
        var sheet = Sheet(ChallengeService.TotalTitle);
        var complete = Mission(sheet, TaskChallenge.CompDaily, goal: 2);
        var first = Mission(sheet, TaskChallenge.Skin);
        var next = AddMaster(new ChallengeDetailEntity { ChallengeId = sheet.id, Task = TaskChallenge.Skin, Goal = 1, IsDependent = true });
        Mission(sheet, TaskChallenge.GetBlueFlag);
        // Owning one skin is what the refresh turns into progress 1 for the Skin missions, with no
        // report made.
        PlayerDatas.GetOrAdd<PlayerSkinEntity>(5);

        Run(ChallengeService.RefreshProgressesAsync());
        // The receivable mission comes before the unfinished one. The dependent mission stays
        // hidden until the one before it is received, and the GetBlueFlag mission is not listed at
        // all.
        Assert.Equal([first, complete], ChallengeService.GetDetailsByChallengeList(sheet));
        Assert.Equal([first], ChallengeService.GetCanReceives(sheet, ChallengeService.PlayerDic));

        Receive(first);
        // The receipt reveals the dependent mission, which leads the list because the same skin
        // already fulfils it, while the received one drops to the end. CompDaily now stands at 1
        // of 2.
        Assert.Equal([next, complete, first], ChallengeService.GetDetailsByChallengeList(sheet));
        Assert.Equal(1, ChallengeService.CalcProgress(complete));
    }

    [Fact]
    public void CampaignMissionsCountOccasionsAndAttackMissionsAmounts()
    {
        AddMaster(new Ip2DetailEntity { Ip2Id = AddMaster(new Ip2Entity()).id, TaskId = TaskChallenge.Kick });
        AddMaster(new AttackMissionEntity { mission_type_int = (int)TaskChallenge.Kick });

        // Both missions move, hence 2, but the same report of 10 counts as one occasion for the
        // campaign and as 10 for the attack mission.
        Assert.Equal(2, PlayerDatas.AddChallengeProgress(TaskChallenge.Kick, 10));
        Assert.Equal((1, 10), (IpService.GetPlayerData(1).Progress, PlayerDatas.GetNextAttackMission().Progress));
    }

    [Fact]
    public void ADungeonMissionAsksForTheDungeonThatItNames()
    {
        AddMaster(new AttackMissionEntity { mission_type_int = (int)TaskChallenge.WinAttackDungeon, mission_params = "3" });

        // Dungeon 2 is not the one in mission_params, so the report must leave the mission at 0;
        // the same report for dungeon 3 then sets it to 1.
        PlayerDatas.AddChallengeProgress(TaskChallenge.WinAttackDungeon, 2, 1, isSet: true);
        Assert.Equal(0, PlayerDatas.GetNextAttackMission().Progress);
        PlayerDatas.AddChallengeProgress(TaskChallenge.WinAttackDungeon, 3, 1, isSet: true);
        Assert.Equal(1, PlayerDatas.GetNextAttackMission().Progress);
    }

    [Fact]
    public void ALevelPaysOnceWhateverReachesItAndShowsItsMissionAsReady()
    {
        AddMaster(new LevelUpEntity { id = 1 }, new() { id = 2, Exp = 50, RewardType = RewardType.Gem, RewardParam = 7 });
        var sheet = Sheet(ChallengeService.TotalTitle);
        var mission = Mission(sheet, TaskChallenge.ReachLv, goal: 2);

        PlayerDatas.ApplyReward((int)RewardType.Exp, 50);
        // Level 2 is reached with the first 50 Exp. The second 50 must not pay its reward again,
        // so Gem ends at 7 and not at 14.
        PlayerDatas.ApplyReward((int)RewardType.Exp, 50);

        Assert.Equal(7, PlayerDatas.PlayerEntity.Gem);
        // No refresh is called here: gaining the level has to bring the ReachLv mission up to date
        // by itself.
        Assert.Equal([mission], ChallengeService.GetCanReceives(sheet, ChallengeService.PlayerDic));
    }

    /// <summary>
    /// The first template row belongs to Battle. Its {map} takes the title of map 4, the first
    /// parameter, and its {goal} takes the 3.
    /// </summary>
    [Fact]
    public void ATitleIsFilledFromTheTemplateAtItsTasksPosition()
    {
        AddMaster(new ChallengeEmptyTitleEntity { title = "{map}で{goal}回" });
        AddMaster(new MapEntity { MapId = 4, Title = "庭" });

        Assert.Equal("庭で3回", TaskChallenge.Battle.AltTitle(3, [4, 0]));
        Assert.Equal("", TaskChallenge.Login.AltTitle(3, [0, 0]));
    }

    private static ChallengeEntity Sheet(string title) => AddMaster(new ChallengeEntity { Title = title });

    private static ChallengeDetailEntity Mission(ChallengeEntity sheet, TaskChallenge task, int goal = 1) =>
        AddMaster(new ChallengeDetailEntity { ChallengeId = sheet.id, Task = task, Goal = goal });

    /// <summary>
    /// Sets only the flag and pays nothing, which is enough for tests of order and reset.
    /// </summary>
    private static void Receive(ChallengeDetailEntity mission) => ChallengeService.GetPlayerData(mission.id).IsReceived = true;
}
