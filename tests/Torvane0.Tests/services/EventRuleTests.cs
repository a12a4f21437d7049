/*
 * Checks the rules of timed events: titles, team ranks, medal rewards and boxes, races, offers,
 * login bonuses, restores and run stages. A test adds master rows, writes the player's progress
 * through PlayerDatas, moves Now where time matters, and asks the static service. Rows added
 * without an id are numbered from 1 in the order of adding, and later rows refer to those numbers,
 * so the order of AddMaster calls matters. The last test runs on the shipped tables instead of
 * hand-made rows.
 */
namespace Torvane0.Tests;

public sealed class EventRuleTests : GameTest
{
    /// <summary>
    /// The title depends on the place relative to the field: second of 4 is AA, second of 1000 is
    /// Master. Ranks 2 and 3 of 1000 lie on either side of the Master limit, 799 and 800 on either
    /// side of the limit for C. Rank 0 gets the lowest title.
    /// </summary>
    [Theory]
    [InlineData(1, 3, RankTitle.Master)]
    [InlineData(2, 4, RankTitle.AA)]
    [InlineData(3, 10, RankTitle.S)]
    [InlineData(2, 1000, RankTitle.Master)]
    [InlineData(3, 1000, RankTitle.SS)]
    [InlineData(150, 1000, RankTitle.S)]
    [InlineData(799, 1000, RankTitle.B)]
    [InlineData(800, 1000, RankTitle.C)]
    [InlineData(0, 100, RankTitle.C)]
    public void TitlesGoByPercentile(int rank, int players, RankTitle title) =>
        Assert.Equal(title, PlayerEventEntityExtension.GetRankTitle(rank, players));

    [Fact]
    public void ATeamKeyGivesTheTeamsNameAndRank()
    {
        AddMaster(new EventDetailEntity { EventId = 12, TeamId = 2, Name = "月" }, new() { EventId = 12, TeamId = 3, Name = "星" });
        var mine = PlayerDatas.GetOrAdd<PlayerEventEntity>(12);
        mine.TeamId = 3;

        // The last two numbers of a team key are the event and the team. Team 3 of event 12
        // therefore matches the second row and takes its rank, 2.
        EventGameService.SetRankForMyTeam([new() { Rank = 1, Name = "7-12-2" }, new() { Rank = 2, Name = "7-12-3" }], 12);
        Assert.Equal(2, mine.TeamRank);
        // A key with only two parts and a team without a row both give an empty name instead of
        // failing.
        Assert.Equal(["星", "", ""], new[] { "7-12-3", "12-3", "7-12-9" }.Select(EventGameService.ConvertTeamName));
    }

    [Fact]
    public void RepeatingMedalRewardsGoOnHoweverManyWereTaken()
    {
        var gather = AddMaster(new GatherEntity { loop_reward_score = 200 });
        AddMaster(new GatherRewardEntity { gather_id = 1, score = 100 }, new() { gather_id = 1, score = 500 });
        PlayerDatas.GetOrAdd<PlayerGatherEntity>(1).Progress = 2150;
        // Marks ids 2 to 8 as received and leaves a hole at id 1.
        foreach (var id in Enumerable.Range(2, 7))
            PlayerDatas.GetOrAdd<PlayerGatherRewardEntity>(1, id).ReceivedAt = 1;

        // After 500 a reward comes at every 200 points, so id 8 is 500 + 6 * 200 = 1700. Still
        // open are the skipped 100, then 1900 and 2100, while 2300 lies above the progress of
        // 2150.
        Assert.Equal([100, 1900, 2100], GatherService.GetUnreceivedItems(gather).Select(reward => reward.score));
    }

    [Fact]
    public void ABoxRefillsAfterItsMainPrizesAndTheLastOneOnlyWhenEmpty()
    {
        AddMaster(new GatherEntity());
        AddMaster([.. Enumerable.Range(0, 2).Select(loop =>
            new GatherGachaEntity { loop_count = loop, main_group_ids = "1", normal_group_ids = "2" })]);
        // A full box holds 3 main and 5 normal prizes, 8 in all.
        AddMaster(new GatherGachaDetailEntity { group_id = 1, count = 3 }, new() { group_id = 2, count = 5 });
        var mainDrawn = PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(1, 1);
        Assert.False(GatherService.CanResetGacha());

        mainDrawn.Progress = 3;
        // Ten are asked for but only the 5 normal prizes remain. The main group is empty, which is
        // enough to allow the reset while another box follows.
        Assert.Equal((5, true), (GatherService.GetDrawnGachaDetails(10).Count, GatherService.CanResetGacha()));
        GatherService.ResetGacha();
        Assert.Equal(8, GatherService.GetDrawnGachaDetails(10).Count);
        mainDrawn.Progress = 3;
        // This is the second and last box, so five normal prizes left over still block the reset.
        Assert.False(GatherService.CanResetGacha());
    }

    [Fact]
    public void AnEndedRaceOwesItsOwnRewardsForAWeek()
    {
        AddMaster(new RaceDetailEntity { reward_group_id = 1, reward_point_interval = 50 }, new() { reward_group_id = 2 });
        // The running race has a reward group of its own. Rewards taken from the current race
        // instead of the ended one would show up as wrong ids.
        AddMaster(new RaceRewardEntity { group_id = 1, score = 10 }, new() { group_id = 1, score = 20 }, new() { group_id = 2 });
        AddMaster(
            new SpecialEventEntity(SpecialEventType.Race) { id = 301, ParamId = 1, StartDate = InDays(-9), EndDate = InDays(-6) },
            new(SpecialEventType.Race) { ParamId = 2, StartDate = InDays(-1), EndDate = InDays(9) });
        RaceService.GetPlayerData(301).Score = 75;
        RaceService.GetPlayerReward(301, 1).IsReceived = true;

        var owed = RaceService.GetReceivableRewardsOnPastRaces(SpecialEventType.Race);
        // Reward 1 was received, so 2 remains. With 75 points and an interval of 50 one repeating
        // reward is earned as well, and its ids begin at 1001.
        Assert.Equal([(301, 2), (301, 1001)], owed.Select(reward => (reward.race_id, reward.id)));
        // The race ended six days ago. Two more days make eight, which is past the week.
        Now += TimeSpan.FromDays(2);
        Assert.Empty(RaceService.GetReceivableRewardsOnPastRaces(SpecialEventType.Race));
    }

    [Fact]
    public void AnOfferKeepsItsIntervalAndComesBackAfterTheDailyReset()
    {
        // This offer must not appear in any step, not even where the other one is held back and
        // null is expected.
        AddMaster(new SpecialChanceEntity { Lot = 100, Priority = 9, Reward = RewardType.TowerTicket });
        var offer = AddMaster(new SpecialChanceEntity { Lot = 100, DisplayInterval = 3600, MaxDisplayCount = 2, MaxReceiveCount = 1 });
        // At the end the clock, which was ahead, is put right.
        foreach (var (hours, isOffered) in new[] { (0, true), (0, false), (1, true), (2, false), (12, true), (-2, true) })
        {
            Now += TimeSpan.FromHours(hours);
            // The hours add up. At 0 the offer shows once and then waits for its interval of 3600
            // seconds; at 1 it shows a second time, which uses up the daily count, so hour 3 gives
            // nothing. Hour 15 is after the reset. Going back to 13 leaves the last display in the
            // future, and that must not block the offer.
            Assert.Equal(isOffered ? offer : null, SpecialChanceService.GetEnableCampaign());
            if (!isOffered)
                continue;
            // The service does not record a display when asked for an offer, so the count and the
            // time are written here, as a caller showing it has to do.
            SpecialChanceService.AddDisplayCount(offer.id);
            SpecialChanceService.RefreshBeforeDisplayedAt(offer.id);
        }

        // Unlike the display count, the received count does not start again with a new day, and it
        // has to survive saving.
        SpecialChanceService.AddCountReceived(offer.id);
        Now += TimeSpan.FromDays(2);
        SaveAndReload();
        Assert.Null(SpecialChanceService.GetEnableCampaign());
    }

    [Fact]
    public void TheDailyBonusComesBeforeASpecialOneWhichEndsAfterItsLastDay()
    {
        SetParam("is_enable_login_bonus", 1);
        AddMaster(new LoginBonusEntity(), new LoginBonusEntity());
        AddMaster(new LoginDetailEntity { LoginBonusId = 1, LoginDayIndex = 1 }, new() { LoginBonusId = 2, LoginDayIndex = 1 });
        // Until the clock is marked as fixed no bonus is offered, even though both are due.
        Assert.Equal(OutgameScreenType.Home, LoginBonusService.GetLoadTypeLoginBonusIfEnable());

        NTPClient.IsFixedDiffTime = true;
        Assert.Equal(OutgameScreenType.NormalLoginBonus, LoginBonusService.GetLoadTypeLoginBonusIfEnable());
        // Moving the next receipt to the coming daily switch makes bonus 1 wait, which lets the
        // special one through.
        PlayerDatas.GetOrAdd<PlayerLoginBonusEntity>(1).NextReceivedAt = (int)MWUtil.Time.GetNextSwitchTimeDaily(0);
        Assert.Equal(OutgameScreenType.SpecialLoginBonus, LoginBonusService.GetLoadTypeLoginBonusIfEnable());
        Assert.Equal(2, LoginBonusService.GetCurLoginDetail(LoginBonusService.GetLatestLoginBonus()).id);
        // Bonus 2 has a single day, so one receipt completes it.
        PlayerDatas.GetOrAdd<PlayerLoginBonusEntity>(2).CountReceived = 1;
        Assert.Equal(OutgameScreenType.Home, LoginBonusService.GetLoadTypeLoginBonusIfEnable());

        // Beside a campaign that is complete, a streak still has its own screen.
        AddMaster(new LoginBonusEntity { IsContinuous = true });
        AddMaster(new LoginDetailEntity { LoginBonusId = 3, LoginDayIndex = 1 });
        Assert.Equal(OutgameScreenType.ContinuousLoginBonus, LoginBonusService.GetLoadTypeLoginBonusIfEnable());
    }

    [Fact]
    public void EarnedSkinsComeBackAndNoOthers()
    {
        AddMaster([.. Enumerable.Range(1, 30).Select(_ => new SkinEntity())]);
        // The first row asks for no experience and is already reached, so skin 11 is owed. Skin 12
        // needs 100.
        AddMaster(
            new LevelUpEntity { RewardType = RewardType.Skin, RewardParam = 11 },
            new() { Exp = 100, RewardType = RewardType.Skin, RewardParam = 12 });
        // A season skin is owed only when the season has ended and was marked as rewarded. Skin 14
        // fails on the date, 17 on the mark.
        foreach (var (days, skinId, isPaid) in new[] { (-1, 13, true), (1, 14, false), (-1, 17, false) })
        {
            var season = AddMaster(new EventEntity(200 + skinId) { EndDate = InDays(days) });
            AddMaster(new EventRewardEntity { EventId = season.id, Type1 = RewardType.Skin, Param1 = skinId });
            PlayerDatas.AddIfEnable(new PlayerEventEntity(season.id) { Rank = 1, Pn = 5, Score = 10, HasRewarded = isPaid });
        }
        PlayerDatas.AddIfEnable(new PlayerGachaHistoryEntity { ItemType = RewardType.Skin, ItemParam = 15 });
        PlayerDatas.AddIfEnable(new PlayerGachaHistoryEntity { ItemType = RewardType.Skin, ItemParam = 16, IsHidden = true });
        Preferences.SetInt(nameof(PlayerPrefsKey.GotSecondContinuousRewardOnce), 1);

        RestoreService.ApplyRestores();
        // A second run must add nothing. The check below looks for a count of exactly 1, so a skin
        // granted twice would drop out of the list.
        RestoreService.ApplyRestores();
        Reload();
        // Skin 15 comes from the visible history row, 30 from the preference set above. The hidden
        // row for 16 gives nothing.
        Assert.Equal([11, 13, 15, 30], Enumerable.Range(10, 21).Where(id => SkinService.OwnedCount(id) == 1));
    }

    [Fact]
    public void BooksFromBeforeTheDearerEvolutionsAreRecountedOnce()
    {
        Player.EvolveBookCount = 3;

        // The first call turns 3 books into 12. Reloading before the second shows that the mark of
        // having recounted is saved, otherwise the count would change again.
        RestoreService.ApplyRestores();
        Reload();
        RestoreService.ApplyRestores();

        Assert.Equal(12, Player.EvolveBookCount);
    }

    [Fact]
    public void RunStagesOpenOneAfterAnother()
    {
        AddMaster([.. Enumerable.Range(0, 12).Select(_ => new RunMapEntity { group_id = 1 })]);
        var run = AddMaster(new RunEntity { normal_map_group_ids = "1", hard_map_group_ids = "1" });
        // Stage 2 gets the value 2, which counts as completed, while 1 and 3 are merely cleared.
        foreach (var stage in new[] { 1, 2, 3 })
            PlayerDatas.GetOrAdd<PlayerRunMapEntity>(run.id, stage, 0).HasCleardInt = stage == 2 ? 2 : 1;

        // The order of the tests matters: a locked stage is drawn as locked whatever else is set,
        // then a badge wins over completion.
        var map = RunGameService.GenerateDatas(run, RunSelectMode.Normal).Select(row =>
            string.Concat(row.Datas.Select(stage => stage.HasLocked ? '#' : stage.HasBadged ? '!' : stage.HasCompleted ? '*' : 'o')));
        // Twelve stages make rows of 5, 5 and 2. Stage 4 follows the last cleared one and is open
        // with a badge, and from 5 on they are locked.
        Assert.Equal(["o*o!#", "#####", "##"], map);
        Assert.False(RunGameService.CanShowBadge(run, RunSelectMode.Hard));
    }

    [Fact]
    public void TheShippedCalendarAlwaysHasASeasonARaceAndADailyBonus()
    {
        UseShippedMasters();
        NTPClient.IsFixedDiffTime = true;

        // In the evenings, since a team battle takes the season's place on three afternoons.
        Now += TimeSpan.FromHours(7);
        // Walks four weeks a day at a time, so a gap in the calendar fails on the day it occurs.
        for (var day = 0; day < 28; day++, Now += TimeSpan.FromDays(1))
        {
            var rewards = EventGameService.GetEventRewardList(RankingType.Season.GetNowEventId());
            // The current season needs one reward row for every title, in the order of the enum.
            Assert.Equal(Enum.GetValues<RankTitle>(), rewards.Select(row => row.RankTitle));
            // Goes from type to current event id and back, which fails if no such event is
            // running.
            Assert.Equal(RankingType.DravikFive, EventGameService.GetRankingType(RankingType.DravikFive.GetNowEventId()));
            Assert.True(RaceService.GetNextReward(SpecialEventType.Race).id > 0);
            Assert.Equal(OutgameScreenType.NormalLoginBonus, LoginBonusService.GetLoadTypeLoginBonusIfEnable());
            Assert.True(InfoNewsService.HasUnread());
        }
        Assert.Equal("攻撃力が10%アップ", AttackPartyService.I.CurrentPartyInfo.Value.AttackBlueDtoList[0].LeaderSkillDatas.Description);
    }
}
