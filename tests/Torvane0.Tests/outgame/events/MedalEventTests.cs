/*
 * Checks a medal event from its reward track to its prize box. The constructor registers one
 * running event, id 7, and keeps its row in _gather for the tests to read or change. Player
 * progress is stored under that event id, so a test writes rows under 7 and then opens a popup or
 * asks a service for the outcome. OwnBonusSkin has to run before a skin bonus can be expected.
 */
namespace Torvane0.Tests;

public sealed class MedalEventTests : UiGameTest
{
    private readonly GatherEntity _gather;

    public MedalEventTests() => _gather = AddMaster(new GatherEntity
    {
        id = 7,
        is_potal = 2,
        bonus_group_id = 1,
        daily_video_bonus_rate = 3,
        loop_reward_score = 100,
        loop_reward_type = (int)RewardType.Coin,
        loop_reward_params = "5",
        StartDate = InDays(-1),
        EndDate = InDays(5),
    });

    [Fact]
    public void TheTrackEndsWithTheFirstRepeatingRewardNotYetReceived()
    {
        AddMaster(new GatherRewardEntity { id = 10, gather_id = 7, score = 50 });
        // Rewards 11 to 13 have no master row, so they count as three received repeats after the
        // last fixed score: 50 + 3 * 100 = 350, which puts the next one at 450.
        foreach (var id in new[] { 11, 12, 13 })
            PlayerDatas.GetOrAdd<PlayerGatherRewardEntity>(7, id).ReceivedAt = 1;

        Assert.Equal([(50, false), (450, true)], PopupGatherMain.Rows(_gather).Select(row => (row.score, row.is_loop)));
        // Without a repeat interval the track holds just the fixed reward.
        _gather.loop_reward_score = 0;
        Assert.Single(PopupGatherMain.Rows(_gather));
    }

    [Theory]
    [InlineData(false, "獲得数3倍にアップ")]
    [InlineData(true, "獲得数2倍にアップ")]
    public void TheResultAddsTheSkinBonusAndOnlyTheDaysFirstVideoHasTheEventsRate(bool hasWatched, string offer)
    {
        OwnBonusSkin();
        // A stamp of now means today's video is used up, so the offer drops from the event's rate
        // of 3 to 2.
        PlayerDatas.GetOrAdd<PlayerGatherEntity>(7).LastVideoBonusShownAt = hasWatched ? (long)MWUtil.Time.GetNow() : 0;
        GatherService.TmpGatherTokenCount = 12;

        BasePopup.Open<PopupGatherResult>()!.Data.Value = new(3, IsOffline: true);
        Settle();

        // The 12 tokens held, 3 from this result and 1 for the skin make 16.
        Assert.Superset(new HashSet<string> { "プレイボーナス", "+1枚", "イベントメダル16枚獲得", offer }, Texts.ToHashSet());
    }

    [Fact]
    public void ABonusTagShowsOnlyOnTheEventsSkins()
    {
        OwnBonusSkin();
        var tag = Node.Create<GatherBonusAppeal>();

        // Three copies reach the second step of "1,3", which selects 20 from "10,20". Skin -1 has
        // no bonus row, so its tag is hidden.
        GatherBonusAppealService.RefreshActive(tag, 5, ownedCount: 3);
        Assert.Contains("+20%UP", Texts);
        GatherBonusAppealService.RefreshActive(tag, -1, ownedCount: 3);
        Assert.False(tag.Node.Active);
    }

    [Fact]
    public void TheBoxResetsOnlyOnceItsMainPrizeIsOut()
    {
        AddMaster(
            new GatherGachaEntity { id = 1, loop_id = 2, main_group_ids = "1", normal_group_ids = "2" },
            new GatherGachaEntity { id = 2, loop_id = 2, loop_count = 1, normal_group_ids = "2" });
        AddMaster(
            new GatherGachaDetailEntity { id = 1, group_id = 1, count = 1, item_type = (int)RewardType.Gem, item_params = "10" },
            new GatherGachaDetailEntity { id = 2, group_id = 2, count = 4, item_type = (int)RewardType.Coin, item_params = "10" });
        var box = BasePopup.Open<PopupGatherGacha>()!;
        Settle();
        // Detail 1, the main prize, has not been drawn yet, so this tap must open no popup.
        Tap("リセット");
        Assert.Empty(Scene.FindAll<PopupGatherGachaReset>());

        PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(7, 1).Progress = 1;
        // One of the four normal prizes is gone, hence 3/4; the reset does not wait for the rest.
        PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(7, 2).Progress = 1;
        box.Refresh();
        Assert.Contains("3/4", Texts);
        Settle();
        Tap("リセット");
        Settle();
        Tap("リセットする");
        Settle();

        Assert.Superset(new HashSet<string> { "2回目の報酬", "4/4", "メダルガチャリセット" }, Texts.ToHashSet());
        Reload();
        Assert.Equal(1, _gather.PlayerRow().ResetCount);

        // A game that was closed on the last prize has left an empty box.
        PlayerDatas.GetOrAdd<PlayerGatherGachaDetailEntity>(7, 2).Progress = 4;
        // The first page finds the emptied box and resets it. The second finds a full one, so the
        // count goes from 1 to 2 and stays there.
        Node.Create<GachaContentMedal>();
        Node.Create<GachaContentMedal>();
        Assert.Equal(2, _gather.PlayerRow().ResetCount);
    }

    private static void OwnBonusSkin()
    {
        AddMaster(new SkinEntity { id = 5 });
        AddMaster(new GatherBonusEntity { id = 1, group_id = 1, skin_id = 5, owned_counts = "1,3", rate_values = "10,20" });
        SkinService.AddPlayerSkin(5);
    }
}
