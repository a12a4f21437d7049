/*
 * Checks which popups come up on the home screen, in what order, and what is remembered once they
 * are answered. A typical test adds master and player rows, calls Arrive to load the scene, then
 * calls Answer for each popup expected. Answer insists on a single visible popup, so it also
 * proves that they do not overlap. Arriving again or reloading afterwards shows whether an answer
 * was stored.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.View;

namespace Torvane0.Tests;

public sealed class ArrivalTests : HomeTest
{
    [Fact]
    public void AnErrorForcedArticlesAndACompensationComeOneAtATimeAndOnlyOnce()
    {
        Unlock("new_info");
        IngameResultService.IngameResultInfo = new IngameResult(ErrorTypeIngame.FailedToLoadMap);
        // Article 82 has passed its end date and is left out. The other two come with the higher
        // id first, so 83 is answered before 81.
        AddMaster(Forced(81, "古い告知", InDays(1)), Forced(82, "期限切れ", InDays(-1)), Forced(83, "新しい告知", InDays(1)));
        // The first compensation pays coins and brings a second popup with the amount. The second
        // has the default reward type and brings only its message, so the balance ends at 300.
        AddMaster(Compensation(1, RewardType.Coin), Compensation(2, default));

        Arrive();
        Answer("-104", GlobalWord.OK);
        Answer("新しい告知");
        Answer("古い告知");
        Answer("お詫び1");
        Answer("300", GlobalWord.OK);
        Answer("お詫び2");
        Assert.Empty(Popups);

        SaveAndReload();
        Arrive();
        Assert.Empty(Popups);
        Assert.Equal(300, Player.Coin);

        static InfoNewsEntity Forced(int id, string title, string until) =>
            new() { id = id, Title = title, IsForce = true, ForceEndDate = until };

        static CompensationEntity Compensation(int id, RewardType type) => new()
        {
            id = id,
            CompensationId = id,
            Title = $"お詫び{id}",
            RewardType = type,
            RewardValue = 300,
            StartDate = InDays(-1),
            EndDate = InDays(1),
        };
    }

    [Fact]
    public void AGachaAppealWaitsForWhateverIsUnderWay()
    {
        AddMaster(new GachaTermEntity(50) { Title = "空と海", PurchaseGachaGroupIds = "7", HomeBannerId = 1 });
        // The appeal needs a pick-up prize in the term's group, so group 7 links this row to the
        // term above.
        AddMaster(new GachaDetailEntity { id = 1, group_id = 7, _item_type = nameof(RewardType.Skin), item_value = 1, is_pick_up = 1 });
        SceneType.Outgame.Load();
        // Arrive would settle the scene and let the appeal open first. Stepping only until the
        // home screen exists leaves room to put another popup in front of it.
        GameLoop.StepUntil(() => Scene.FindAll<HomeScreen>().Count > 0);
        PopupCommon.Show("", "先の用事", GlobalWord.OK);
        Settle();

        Tap(GlobalWord.OK);
        // The hold is taken straight after the tap, before the scene settles, so that the closed
        // popup leaves no gap for the appeal to open in.
        using (CommonLoading.I.Hold())
            Settle();
        Assert.Empty(Popups);

        // The animator is inactive until the test switches it on, so the search has to include
        // inactive nodes.
        var hatching = Scene.Find<HomeEggAnimator>(includeInactive: true)!;
        hatching.SetActive(true);
        Settle();
        Assert.Empty(Popups);
        hatching.SetActive(false);
        Settle();
        Answer("空と海");
        Assert.Empty(Popups);
    }

    [Fact]
    public void TheLotteryDrawWaitsForAPopupThatIsAlreadyOpen()
    {
        LotteryTest.AddSharedRows();
        LotteryTest.AddEvent(1);
        Arrive();
        PopupCommon.Show("", "先の用事", GlobalWord.OK);
        Now = StartTime.AddDays(7);
        // The same 180 frames are used before and after the popup is answered. Since they are
        // enough for the announcement afterwards, its absence here comes from the open popup.
        GameLoop.Step(180);
        Assert.Empty(Scene.FindAll<WinnerAnnouncementPopup>());

        Answer("先の用事", GlobalWord.OK);
        GameLoop.Step(180);
        Assert.Single(Scene.FindAll<WinnerAnnouncementPopup>());
    }

    [Fact]
    public void OnlyTheTickedBannerStaysHiddenAndTheOtherComesBackAfterTheInterval()
    {
        AddMaster(new NewsEntity { id = 1, ImageName = "season" }, new NewsEntity { id = 2, ImageName = "season" });

        Arrive();
        Answer("お知らせ");
        // The first banner was closed without the tick and the second with it, so only id 2 is
        // stored. An immediate return shows neither, and an hour later banner 1 comes back alone.
        Tap("次から表示しない");
        Answer("お知らせ");
        Assert.Equal("2", Preferences.GetString("ignore_news"));

        Arrive();
        Assert.Empty(Popups);
        Now += TimeSpan.FromHours(1);
        Arrive();
        Answer("お知らせ");
        Assert.Empty(Popups);
    }

    [Fact]
    public void LeavingDuringTheJobRewardsApologyOffersItAgain()
    {
        SetWord("popup_compensation_for_first_zurezov_job_reward", "役職報酬");
        var entry = PlayerDatas.GetOrAdd<PlayerEventEntity>(48);
        (entry.Rank, entry.Pn) = (1, 10);
        entry.SetScore(5);
        // The reward row must carry the job that the player's rank and number lead to, so it is
        // computed with the same values as the entry.
        var job = (int)MWGameManager.GetTeamJob(1, 10);
        AddMaster(new EventJobRewardEntity { EventId = 48, Job = job, RewardType = RewardType.Gem, RewardValue = 7 });

        Arrive();
        // The flag is still unset while the apology is on screen. Setting it earlier would lose
        // the reward of a player who leaves at this point.
        Assert.False(Player.HasFirstZurezovJobRewardCompensated);
        Answer("役職報酬");
        GameLoop.Step(90);
        Answer("7", GlobalWord.OK);

        Reload();
        Assert.Equal((true, 7), (Player.HasFirstZurezovJobRewardCompensated, Player.Gem));
    }

    [Fact]
    public void ATeamsMissedMilestonesAreMadeGoodOnce()
    {
        SetWord("popup_compensation_for_second_zurezov_progress_reward", "旗の報酬");
        var entry = PlayerDatas.GetOrAdd<PlayerEventEntity>(51);
        (entry.TeamId, entry.FlagProgress) = (2, 20);
        // The amounts differ so that the total tells which rows were paid. Team 0 rows count for
        // team 2 as well, giving 3 + 4 = 7; the 50 belongs to another team and the 500 lies beyond
        // progress 20.
        foreach (var (team, progress, gems) in new[] { (0, 10, 3), (2, 20, 4), (1, 20, 50), (0, 30, 500) })
            AddMaster(new EventProgressRewardEntity { EventId = 51, TeamId = team, Progress = progress, RewardType = RewardType.Gem, Param = gems });

        Arrive();
        GameLoop.Step(90);
        Answer("旗の報酬");
        Answer("3");
        Arrive();
        GameLoop.Step(90);
        Assert.Empty(Popups);
        Reload();
        Assert.Equal((true, 7), (Player.HasSecondZurezovProgressRewardCompensated, Player.Gem));
    }

    [Fact]
    public void TheChainGoesOnAfterAnAcceptedStageFailsToStart()
    {
        SetWord("desc_challenge_gold_map", "宝の地図");
        IngameService.CurExStageTypeReady = ExStageType.Weekday;
        Player.EnableReview = CommonService.CanShowReviewPopup = true;

        Arrive();
        // The network goes only after the home screen has loaded, so it is the start of the stage
        // that fails and not the arrival.
        Device.IsNetworkReachable = false;
        Run(Wait.Until(() => Popups is [PopupDailyExstage]));
        Scene.Find<PopupDailyExstage>()!.OkEvent!();
        // The pattern matches exactly one popup, so this waits until the stage offer has gone and
        // the error stands alone.
        Run(Wait.Until(() => Popups is [PopupCommon]));
        Settle();
        Answer("通信");

        Answer("レビュー");
        Assert.Equal(ExStageType.Weekday, IngameService.CurExStageTypeReady);
    }

    [Fact]
    public void ReadingAllMarksArticlesButNotTheGachaThatSharesAnId()
    {
        UseShippedMasters();
        var gachaIds = GachaService.GetGachaAppealInfoNewsDatas().ConvertAll(item => item.id);

        BasePopup.Open<PopupInfoNewsMain>();
        Settle();
        Tap("すべて既読");

        Assert.False(InfoNewsService.HasUnread());
        Assert.NotEmpty(gachaIds);
        // One player row per unlocked article is expected. A row written for a gacha entry as well
        // would raise the count.
        Assert.Equal(MasterDatas.List<InfoNewsEntity>().Count(MasterDatas.IsUnlock), PlayerDatas.List<PlayerInfoNewsEntity>().Count);
    }

    [Fact]
    public void ATutorialComesByItselfUntilItIsClosedWithTheTick()
    {
        TutorialTypeExtension.ShowDravikFiveTutorialIfNeeded().Forget();
        Settle();
        var pages = Scene.Find<PopupTutorial>()!;
        // The calls run from left to right on three pages: no way back from the first, two steps
        // forward, and none past the last.
        Assert.Equal([false, true, true, false], new[] { pages.OnTapBack(), pages.OnTapNext(), pages.OnTapNext(), pages.OnTapNext() });
        // The toggle starts ticked, so this tap clears it and the tutorial comes back. The second
        // showing is closed untouched, and the third call then completes at once.
        Tap("次から表示しない");
        Answer("チュートリアル");

        var second = TutorialTypeExtension.ShowDravikFiveTutorialIfNeeded();
        Settle();
        Answer("チュートリアル");

        Assert.True(second.IsCompleted);
        Assert.True(TutorialTypeExtension.ShowDravikFiveTutorialIfNeeded().IsCompleted);
    }
}
