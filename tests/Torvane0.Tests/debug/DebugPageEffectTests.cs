/*
 * Works debug menu rows by their titles and checks what they leave in the player's data. Most
 * tests prepare player or master rows, open a menu, press or fill rows with Choose and Enter, and
 * then call Reload, so that the assertion sees what was stored and not what was still in memory.
 * The last two tests open no menu and call the ranking export and the tool's data loader directly.
 */
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;
using Torvane0.Csv;

namespace Torvane0.Tests;

public class DebugPageEffectTests : DebugTest
{
    /// <summary>
    /// The expected values fit ten times the old value plus 500: 0 gives 500 and 1000 gives 10500.
    /// Half of int.MaxValue would overflow that way, so the result has to stop at int.MaxValue.
    /// </summary>
    [Theory]
    [InlineData(0, 500)]
    [InlineData(1000, 10500)]
    [InlineData(int.MaxValue / 2, int.MaxValue)]
    public void ExperienceGrowsTenfoldAndIsSaved(int before, int after)
    {
        Player.Exp = before;
        OpenMenu<OutgameDebugController>();
        Choose("プレーヤーデータ", "経験値大幅アップ");
        Reload();
        Assert.Equal(after, Player.Exp);
    }

    [Fact]
    public void OnlyEndedEventsAreFilledAndDummiesSpareRealRecords()
    {
        // Seasons 1 and 2 have ended and season 3 still runs, so no record may appear for 3.
        // Season 1 already has rank 7, which the dummy fill must keep, while season 2 gets the
        // dummy rank 100.
        AddMaster(Season(1, endsInDays: -9), Season(2, endsInDays: -1), Season(3, endsInDays: 1));
        PlayerDatas.GetOrAdd<PlayerEventEntity>(1).Rank = 7;
        PlayerDatas.FillDummyDatas();
        Assert.Equal([(1, 7), (2, 100)], PlayerDatas.List<PlayerEventEntity>().Select(row => (row.EventId, row.Rank)));

        OpenMenu<OutgameDebugController>();
        Choose("イベント", "イベント参加履歴追加");
        // Unlike the dummy fill, this row overwrites: both ended seasons take the typed rank 5, a
        // score of 3000 and an unclaimed reward.
        Enter("シーズン(未受取)", "5");
        Reload();
        Assert.Equal(
            [(1, 5, 3000, false), (2, 5, 3000, false)],
            PlayerDatas.List<PlayerEventEntity>().Select(row => (row.EventId, row.Rank, row.GetScore(), row.HasRewarded)));

        static EventEntity Season(int id, int endsInDays) => new(id) { StartDate = InDays(-30), EndDate = InDays(endsInDays) };
    }

    [Fact]
    public void ALostPremiumPassStaysLostAndEarlierOnesStay()
    {
        // Only pass 2 has a term around today, which is how the menu row can tell it from pass 1.
        AddMaster(new BattlePassTermEntity { id = 2, StartDate = InDays(-1), EndDate = InDays(1) });
        PlayerDatas.GetOrAdd<PlayerBattlePassEntity>(1);
        PlayerDatas.GetOrAdd<PlayerBattlePassEntity>(2);
        // Both passes are stored first. Otherwise pass 2 could be missing after the later Reload
        // just because it had never been saved.
        SaveAndReload();
        OpenMenu<OutgameDebugController>();
        Choose("パス", "青", "現期間のプレミアム青パスを消失");
        Reload();
        Assert.Equal(1, Assert.Single(PlayerDatas.List<PlayerBattlePassEntity>()).PassId);
    }

    [Fact]
    public void ApologiesAreForgottenButNotThatTheBooksWereRecounted()
    {
        (Player.EvolveBookCount, PlayerDatas.GetOrAdd<PlayerCompensationEntity>(3).IsReceived) = (3, true);
        // This first run turns 3 books into 12. The second run below must leave 12 alone, which
        // shows that the reset clears the received flag but not the record of the recount.
        RestoreService.ApplyRestores();
        OpenMenu<OutgameDebugController>();
        Choose("補填", "通常お詫び受け取りリセット");
        Reload();
        RestoreService.ApplyRestores();
        Assert.Equal((12, false), (Player.EvolveBookCount, PlayerDatas.GetPlayerCompensation(3).IsReceived));
    }

    [Fact]
    public void FiftyTicketsAreIssuedAndAResetTakesThemAway()
    {
        UseShippedMasters();
        OpenMenu<OutgameDebugController>();
        Choose("くじ", "くじ50枚発行");
        // Issuing takes a number of frames, so the loop runs on before the tickets are counted.
        GameLoop.Step(600);
        Assert.Equal(50, PlayerDatas.List<PlayerPossessionLotteryEntity>().Count);
        Choose("全リセット");
        Assert.Equal(0, LotterySampleAdapter.I.LotterySampleSceneStarter.GetPossessionLotteriesCount());
    }

    [Fact]
    public void AttackQuestsCanBeSkippedAndRewoundForGood()
    {
        UseShippedMasters();
        OpenMenu<AttackDebugController>();
        Choose("クエスト");
        // Goes forward to 9 and then back to 4, so the final 4 proves that the row can also lower
        // the progress.
        Enter("指定idまで進める", "9");
        Enter("指定idまで進める", "4");
        Reload();
        Assert.Equal(4, PlayerDatas.GetNextAttackMission().AttackMissionId);
    }

    [Fact]
    public void ExportsAreAppendedToTheChecklist()
    {
        UseShippedMasters();
        var map = MasterDatas.List<MapEntity>().First(MasterDatas.IsUnlock);
        // The shipped rows of this map are removed, so the export lists only the two added below.
        MasterDatas.List<BlueAppearEntity>().RemoveAll(row => row.MapId == map.MapId);
        AddMaster(
            new BlueAppearEntity { MapId = map.MapId, AppearOrder = 1, BlueName = "甲" },
            new BlueAppearEntity { MapId = map.MapId, AppearOrder = 2, BlueName = "乙" });
        var title = $"{map.MapId}.{map.Title}";
        OpenMenu<OutgameDebugController>();
        // The map's title is given twice, and the file must end up with the block twice, the
        // second behind the first.
        Choose(".csv出力", "マップ", title, title);
        var block = $"マップ{Environment.NewLine}{title}, (1)甲→(2)乙{Environment.NewLine}";
        // Comparing bytes also pins the line endings and the lack of a byte order mark, which a
        // text comparison could hide.
        Assert.Equal(System.Text.Encoding.UTF8.GetBytes(block + block), File.ReadAllBytes(Checklist.FilePath));
    }

    [Fact]
    public void TheRankingExportListsEachBandOverItsRewards()
    {
        Assert.Empty(GatherRankingCsvService.GenerateCsvLines());
        // The rows link by value: group 4 joins the event to its band, and detail_ids "1" joins
        // the band to the coin reward.
        AddMaster(new GatherEntity { ranking_reward_group_id = 4, StartDate = InDays(-1), EndDate = InDays(1) });
        AddMaster(new GatherRankingRewardDetailEntity { id = 1, item_type = (int)RewardType.Coin, item_params = "300" });
        AddMaster(new GatherRankingRewardEntity { group_id = 4, top_rank = 1, bottom_rank = 10, detail_ids = "1" });
        Assert.Equal(["ギャザランキングリワード 2030 06/11 〜 06/13", "1-10位", "・青銭: 300 枚"], GatherRankingCsvService.GenerateCsvLines());
    }

    [Fact]
    public void AToolLoadsItsDataOnlyOnce()
    {
        MasterDatas.IsSkipFetchMasterDatas = true;
        Run(ToolDataUtil.InitMaster());
        Assert.Equal((int)MainTutorialPhase.CompletedMainTutorial, Player.MainTutorialPhase);
        // A second load that ran in full would replace the player and lose this 77.
        Player.Coin = 77;
        Run(ToolDataUtil.InitMaster());
        Assert.Equal(77, Player.Coin);
    }
}
