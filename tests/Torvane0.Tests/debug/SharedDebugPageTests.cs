/*
 * Covers debug pages that several menus share, along with the life of the menu itself. The tests
 * seed master and player rows, press through pages by title and compare either the stored data or
 * the exact set of labels on screen. Texts reflects what is showing at that moment, so its
 * position after each press matters.
 */
namespace Torvane0.Tests;

public class SharedDebugPageTests : DebugTest
{
    /// <summary>
    /// Doubling 0 gives 1 first, so ten rounds end at 2 to the 9th, or 512. WalkCount grows tenfold
    /// a round, and 3 would pass int.MaxValue within ten, so it stops there. CompDaily stays as it
    /// was.
    /// </summary>
    [Theory]
    [InlineData(TaskChallenge.Battle, 0, 1, 1)]
    [InlineData(TaskChallenge.Battle, 0, 10, 512)]
    [InlineData(TaskChallenge.WalkCount, 3, 1, 30)]
    [InlineData(TaskChallenge.WalkCount, 3, 10, int.MaxValue)]
    [InlineData(TaskChallenge.CompDaily, 3, 1, 3)]
    public void DoublingIsSavedAndNeverWraps(TaskChallenge kind, int progress, int times, int expected)
    {
        var mission = AddMaster(new ChallengeDetailEntity { Task = kind });
        PlayerDatas.AddIfEnable(new PlayerChallengeDetailEntity(mission.id) { Progress = progress });
        // End names no single kind here: Battle and WalkCount missions both change under it.
        MissionDoubler.Double(TaskChallenge.End, times);
        Reload();
        Assert.Equal(expected, ChallengeService.GetPlayerData(mission.id).Progress);
    }

    [Fact]
    public void TheBrowserEditsARowAndWipesItsTableWithItsIndex()
    {
        PlayerDatas.AddIfEnable(new PlayerChallengeDetailEntity(5));
        OpenMenu<OutgameDebugController>();
        Choose("DB閲覧", "プレーヤーデータ", "ChallengeDetail", "5(NotSaved)");
        Enter("Progress", "9");
        Assert.Equal(9, ChallengeService.GetPlayerData(5).Progress);
        // The row has to be in storage before the wipe, or the final check for an empty table
        // would prove nothing.
        SaveAndReload();
        Tap(Scene.FindByPath("ClosePage")!);
        Choose("全削除");
        // This lookup goes by id. An index that outlived the wipe would still return the row with
        // progress 9.
        Assert.Equal(0, ChallengeService.GetPlayerData(5).Progress);
        Reload();
        Assert.Empty(PlayerDatas.List<PlayerChallengeDetailEntity>());
    }

    [Fact]
    public void TheTowerSchedulesListTodayAndWhatFollows()
    {
        var floor = AddMaster(new TowerDetailEntity { TowerId = AddMaster(new TowerEntity { Name = "塔A" }).id, Floor = 3 });
        var today = TowerService.GetCurrentTowerDailyDetailId();
        // Yesterday's row is added only to be left out: the schedule must begin with today.
        AddMaster([.. new[] { today - 1, today }.Select(id => new TowerDailyDetailEntity { id = id, tower_detail_id = floor.id })]);
        AddMaster(new TreasureTowerDetailEntity { detail_id = floor.id });
        AddMaster(new TreasureTowerGroupEntity { tower_start_id = 1, tower_end_id = 2 });
        AddMaster(new TreasureTowerEntity { detail_ids = "1", StartDate = InDays(-1), EndDate = InDays(1) });

        var controller = OpenMenu<OutgameDebugController>();
        Choose("塔", "七曜", "スケジュール");
        Assert.Equal(["Back", "2030 06/12: 塔A 3F"], Texts);
        // Showing the menu again returns to the top page, where the next path starts.
        controller.ShowDebugMenu();
        Choose("塔", "財宝", "[今日]全クリア", "スケジュール");
        // The row's title carries dates after its number, so it is found by its beginning.
        Choose(Texts.Single(text => text.StartsWith("1 2030")));
        Assert.Equal(["Back", "塔A 3F"], Texts);
        Reload();
        Assert.True(PlayerDatas.List<PlayerTreasureTowerEntity>().Single().CleardAt2 > 0);
    }

    [Fact]
    public void TheMenuWaitsForMasterDataAndHoldsTheFooterAdvertOnlyWhileItLives()
    {
        MasterDatas.IsInited = false;
        var controller = OpenMenu<OutgameDebugController>();
        // Without master data the call draws nothing, and it has to be repeated once the data is
        // ready.
        Assert.Empty(Texts);
        MasterDatas.IsInited = true;
        controller.ShowDebugMenu();
        Assert.True(FooterBannerSwitcher.I.IsBlockFooterBanner);
        // The block is held on a shared instance, so it would outlast the menu if destruction
        // didn't release it.
        controller.Node.DestroyImmediate();
        Assert.False(FooterBannerSwitcher.I.IsBlockFooterBanner);
    }

    [Fact]
    public void AClosedTextWindowStaysClosed()
    {
        var controller = Node.Create<OutgameDebugController>();
        controller.ActivateWindowText(true, "一");
        Assert.Equal(["一"], Texts);
        Tap(Scene.FindByPath("Button_Close")!);
        // Asking for the window again, with active true, must not undo the user's closing it.
        controller.ActivateWindowText(true, "二");
        Assert.Empty(Texts);
    }

    [Fact]
    public void TheMatchMenuOffersNoWinOnTheProductionChannel()
    {
        // Set before the menu opens, so the rows are built for this channel.
        DebugService.Photon.Environment = "prd";
        OpenMenu<IngameDebugController>();
        Assert.DoesNotContain("レース", Texts);
        Choose("プレイヤー");
        // Finding 死亡 shows that the page did open, so the missing 勝利 is not just an empty page.
        Assert.Contains("死亡", Texts);
        Assert.DoesNotContain("勝利", Texts);
    }
}
