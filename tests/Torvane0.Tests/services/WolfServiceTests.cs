/*
 * Checks the vote limits and the way wolf pass points are stored, spread over levels and repaired.
 * AddPass builds the levels, and each goal is the cost of that level alone, not a running total. A
 * player row holds the points that reached its level, including those that flow on to the next.
 */
namespace Torvane0.Tests;

public sealed class WolfServiceTests : GameTest
{
    [Fact]
    public void VotesAreLimitedPerMeetingAndPerGame()
    {
        WolfService.Init();
        // The calls share a count, so their order matters: 1 is refused at once, and 0 is accepted
        // three times before the fourth is refused.
        Assert.Equal([true, false, true, true, false], new[] { 0, 1, 0, 0, 0 }.Select(WolfService.VoteIfEnable).ToList());
    }

    [Fact]
    public void PointsPourFromLevelToLevelAndTheLastOneRepeats()
    {
        AddPass(100, 200, 300);
        Assert.Equal(2, WolfService.GetPassDataDetail(100)!.id);
        Assert.Equal((100, 300), (WolfService.GetTotalExpBefore(100), WolfService.GetTotalExpAfter(100)));

        WolfService.AddPassProgresses(350);
        // Each level passes on what exceeds its goal: 350 - 100 = 250, then 250 - 200 = 50.
        Assert.Equal([350, 250, 50], PlayerDatas.List<PlayerWolfPassDetailEntity>().Select(row => row.Progress));
        WolfService.AddPassProgresses(850);
        SaveAndReload();
        Assert.Equal(1200, WolfService.GetPastTotalWp());
        // 1200 points fill 100 + 200 + 3 x 300, so the last level is used three times and a sixth
        // stands open.
        Assert.Equal(6, WolfService.GetCurrentPassDataDetails().Count);
    }

    [Fact]
    public void PointsWithNowhereToGoAreDropped()
    {
        WolfService.AddPassProgresses(10);
        Assert.Empty(PlayerDatas.List<PlayerWolfPassDetailEntity>());

        // A repeating last level with goal 0 would never use up any points, so they are dropped.
        AddPass(0);
        WolfService.AddPassProgresses(10);
        Assert.Equal(0, WolfService.GetPastTotalWp());
    }

    [Fact]
    public void AReceivedLevelIsRepairedToItsGoal()
    {
        AddPass(100, 200);
        // A received reward proves that the goal of 100 was met, so the repair lifts 30 to 100.
        PlayerDatas.AddIfEnable(new PlayerWolfPassDetailEntity { DataTableId = 1, DetailId = 1, Progress = 30, IsFreeReceived = true });
        BattlePassService.CurrentType = BattlePassType.Wolf;
        WolfService.RestoreWolfPointsIfNeeded();
        Reload();
        Assert.Equal(100, WolfService.GetPastTotalWp());
    }

    private static void AddPass(params int[] goals)
    {
        AddMaster(new WolfPassEntity { lv_table_id = 1 });
        AddMaster([.. goals.Select(goal => new WolfPassLvEntity { table_id = 1, exp = goal })]);
    }
}
