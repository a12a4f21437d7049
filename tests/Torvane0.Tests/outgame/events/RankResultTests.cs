/*
 * Checks that ended rankings pay their rewards once and not too early. Ended gives a master row a
 * past period and Ranked fills the player's row; where a ranking has to be known to the server,
 * its score is posted as well. Close then drives one result flow to its end, and PayAll does so
 * for all four flows in turn. Reloading between passes shows that the paid state was saved and not
 * just held in memory.
 */
namespace Torvane0.Tests;

public sealed class RankResultTests : ConnectedGameTest
{
    public RankResultTests() => UseShippedMasters();

    [Fact]
    public void EndedSeasonsArePaidOnePerPassAndOnlyOnceAndOtherRankingsAreLeftAlone()
    {
        AddMaster(Ended(new EventEntity(300)), Ended(new EventEntity(301)), Ended(new EventEntity(302)));
        // This ties event 302 to a grand prix, so the season flow has to pass over it although it
        // has ended too.
        AddMaster(new RaceDetailEntity { id = 900, gp_event_id = 302 });
        foreach (var id in new[] { 300, 301, 302 })
        {
            AddMaster(new EventRewardEntity { id = id, EventId = id, RankTitle = RankTitle.Master, Type1 = RewardType.Coin, Param1 = 100 });
            Run(EventGameService.PostRankingScoreAsync(id, Ranked(id, rank: 50).Score));
        }

        var coins = Player.Coin;
        // Each pass pays one season of 100 coins. The third finds only event 302 left and adds
        // nothing.
        foreach (var paid in new[] { 100, 200, 200 })
        {
            Close(PopupSeasonRankResult.ShowSeasonIfEnable(default));
            Reload();
            Assert.Equal(coins + paid, Player.Coin);
        }
    }

    /// <summary>
    /// A score of 0 stands for no finished race: no gems are paid, but the ranking is still marked
    /// as rewarded.
    /// </summary>
    [Theory]
    [InlineData(916500, 300)]
    [InlineData(0, 0)]
    public void AGrandPrixPaysOnceAndOnlyForAFinishedRace(int score, int gems)
    {
        AddMaster(Ended(new SpecialEventEntity(SpecialEventType.RaceGP) { id = 9, ParamId = 900 }));
        AddMaster(new RaceDetailEntity { id = 900, gp_event_id = 302, rank_reward_group_id = 1 });
        Ranked(302, rank: 1).Score = score;
        var before = Player.Gem;

        Close(PopupGPRaceRankResult.ShowIfEnable());
        Reload();
        Close(PopupGPRaceRankResult.ShowIfEnable());

        Assert.Equal(before + gems, Player.Gem);
        Assert.True(PlayerDatas.List<PlayerEventEntity>().Get(302).HasRewarded);
    }

    [Fact]
    public void NoRankingIsFinalWhileAMatchOfItsLastMinuteMayStillRun()
    {
        // Ended counts in days, so ten minutes are passed as a fraction of a day.
        const double minutes = 1.0 / (24 * 60);
        AddMaster(Ended(new EventEntity(300), -10 * minutes));
        AddMaster(Ended(new DravikFiveRankingEntity { RankingId = 950 }, -10 * minutes));
        AddMaster(Ended(new GatherEntity { ranking_id = 301, ranking_reward_group_id = 2 }, -10 * minutes));
        AddMaster(Ended(new SpecialEventEntity(SpecialEventType.RaceGP) { id = 9, ParamId = 900 }, -10 * minutes));
        AddMaster(new RaceDetailEntity { id = 900, gp_event_id = 302 });
        AddMaster(Ended(new AttackDungeonEntity { ranking_id = 303, dungeon_type_int = 6 }, -10 * minutes));
        foreach (var id in new[] { 300, 950, 301, 302 })
            Run(EventGameService.PostRankingScoreAsync(id, Ranked(id, rank: 1).Score));
        PlayerDatas.GetOrAdd<PlayerEventEntity>(303);

        PayAll();
        Assert.DoesNotContain(PlayerDatas.List<PlayerEventEntity>(), row => row.HasRewarded);

        // The rankings are now 20 minutes past their end. At 10 minutes none of them was final.
        Now += TimeSpan.FromMinutes(10);
        PayAll();
        // PayAll runs four flows for five rankings, and the season flow pays one per pass, so a
        // second round is needed.
        PayAll();
        Assert.All(PlayerDatas.List<PlayerEventEntity>(), row => Assert.True(row.HasRewarded, $"{row.EventId}"));
    }

    [Fact]
    public void ARecycledRowKeepsItsNewLineWhenTheOldOnesProfileArrives()
    {
        Run(WembricClient.UploadParamDataAsync(1, 1, "first", exp: 0, skinId: 2, attackLeaderBlueId: 1));
        var cell = Node.Create<RankingCell>();

        cell.Data.Value = new(new RankingDto { Rank = 1, Name = "a", RankingImageId = "first" }, false, "", "");
        // The new line arrives while the profile of "first" may still be loading. If that late
        // answer were applied, the cell would show skin 2 instead of 0.
        cell.Data.Value = new(new RankingDto { Rank = 9, Name = "b", RankingImageId = "none" }, false, "", "");
        Run(Wait.Seconds(2));

        Assert.Equal((9, 0), (cell.Data.Value.Dto.Rank, cell.Data.Value.MetaData.SkinId));
    }

    [Fact]
    public void TheTotalLeavesOutMedalEventsWhoseRowsHaveGone()
    {
        Ranked(300, rank: 1);
        // Both rows score 500, but the event of this one has no master row here, so the total is
        // 500 and not 1000.
        Ranked(800001, rank: 1);

        Assert.Equal(500, EventGameService.CalcTotalSeasonScore());
    }

    /// <summary>
    /// 30 of 4000 is 0.75 percent and shows as 0.8. Rank 0 counts like the last place and gives
    /// 100.0.
    /// </summary>
    [Theory]
    [InlineData(1, 500, "0.1")]
    [InlineData(30, 4000, "0.8")]
    [InlineData(7, 7, "100.0")]
    [InlineData(0, 7, "100.0")]
    public void TheShareOfPlayersAheadHasOneDecimal(int rank, int players, string share) =>
        Assert.Equal(share, RankingDetailContent.Share(rank, players));

    private static T Ended<T>(T row, double days = -1) where T : CommonUnlockEntity
    {
        // The row itself is changed and returned, so the call can be nested inside AddMaster.
        row.RefreshDateTimes(InDays(-9), InDays(days));
        return row;
    }

    private static PlayerEventEntity Ranked(int eventId, int rank)
    {
        var row = PlayerDatas.GetOrAdd<PlayerEventEntity>(eventId);
        (row.Rank, row.Pn, row.Score) = (rank, 100, 500);
        return row;
    }

    private static void PayAll()
    {
        Close(PopupSeasonRankResult.ShowSeasonIfEnable(default));
        Close(PopupSeasonRankResult.ShowGatherIfEnable());
        Close(PopupGPRaceRankResult.ShowIfEnable());
        Close(PopupAttackAllOutWarRankResult.ShowIfEnable());
    }

    private static void Close(Task flow)
    {
        // A flow with nothing to pay completes without a popup, so waiting for the popup alone
        // could go on forever.
        Run(Wait.Until(() => flow.IsCompleted || Scene.FindAll<PopupBaseRankResult>().Any()));
        Scene.FindAll<PopupBaseRankResult>().FirstOrDefault()?.Hide();
        // The flow is run to its end only after the popup is hidden, since it may be waiting for
        // that; any exception it holds surfaces here.
        Run(flow);
        Run(Wait.Frames(2));
    }
}
