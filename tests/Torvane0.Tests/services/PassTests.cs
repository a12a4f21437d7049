/*
 * Checks the level-by-level progress and the two reward tracks of a pass, running the same steps
 * for the Normal and the Attack type. The constructor lays out two terms that meet one day from
 * now, with levels 2001 and 2002 in the first and 2003 in the second. The tests then report
 * progress, buy the premium pass, and read states through the extension methods of BattlePassType.
 */
namespace Torvane0.Tests;

public sealed class PassTests : GameTest
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so these rows are added anew before every
    /// one. Both types get the same ids and goals, which lets one set of expected values serve them
    /// both.
    /// </summary>
    public PassTests()
    {
        AddMaster(new BattlePassTermEntity { ChallengeId = 1, EndDate = InDays(1) }, new() { ChallengeId = 2, StartDate = InDays(1) });
        AddMaster(new AttackBattlePassTermEntity { ChallengeId = 1, EndDate = InDays(1) });
        AddMaster(new AttackBattlePassTermEntity { ChallengeId = 2, StartDate = InDays(1) });
        var levels = new[] { (2001, 1, TaskChallenge.Battle), (2002, 1, TaskChallenge.Kick), (2003, 2, TaskChallenge.Battle) };
        foreach (var (id, term, task) in levels)
        {
            AddMaster(new BattlePassChallengeDetailEntity { id = id, ChallengeId = term, Task = task, Goal = 10 });
            AddMaster(new AttackBattlePassDetailEntity { id = id, ChallengeId = term, Task = task, Goal = 10 });
        }
    }

    [Theory]
    [InlineData(BattlePassType.Normal)]
    [InlineData(BattlePassType.Attack)]
    public void OnlyTheCurrentLevelCountsAndANewTermStartsAfresh(BattlePassType type)
    {
        // Level 2001 asks for Battle, so this Kick is lost and is not saved up for level 2002.
        PlayerDatas.AddChallengeProgress(TaskChallenge.Kick, 5);
        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 9);
        // Runs past midnight without dropping the 9, since a level keeps its progress for longer
        // than a day. The 5 that follow make 14, which is not capped at the goal of 10.
        Now += TimeSpan.FromHours(13);
        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 5);
        BattlePassService.CreatePremiumPass(type, type.GetPassPriceId());
        Reload();

        Assert.Equal((14, 0), (type.GetPlayerDetailData(2001)!.Progress, type.GetPlayerDetailData(2002)!.Progress));
        Assert.Equal(2002, type.GetCurrentPassDataDetail().id);
        Assert.Equal(
            [BattlePassChallengeState.Clear, BattlePassChallengeState.Open],
            type.GetCurrentPassDataDetails().Select(level => type.GetPlayerPassDetailState(level)));
        Assert.True(type.HasPremiumPass());

        // Clears 2002, the last level of the term, so the next report finds nothing to advance and
        // returns false.
        PlayerDatas.AddChallengeProgress(TaskChallenge.Kick, 10);
        Assert.False(BattlePassService.AddBattlePassChallengeProgress(type, TaskChallenge.Kick, 1));

        // Now 37 hours in, the first term is over. Its premium pass no longer holds, and its
        // unclaimed rewards no longer show as new.
        Now += TimeSpan.FromDays(1);
        Assert.Equal((2003, false, false), (type.GetCurrentPassDataDetail().id, type.HasPremiumPass(), type.IsExistsNew()));
    }

    [Theory]
    [InlineData(BattlePassType.Normal)]
    [InlineData(BattlePassType.Attack)]
    public void EachTrackPaysOnceAndThePremiumOneNeedsThePass(BattlePassType type)
    {
        // GetBattlePassRewardState is given no type, so the type has to be selected here first.
        BattlePassService.CurrentType = type;
        var level = type.GetCurrentPassDataDetail();
        (BattlePassRewardState, BattlePassRewardState, bool) State() => (
            BattlePassService.GetBattlePassRewardState(PassType.Free, level),
            BattlePassService.GetBattlePassRewardState(PassType.Pay, level),
            type.IsExistsNew());
        Assert.Equal((BattlePassRewardState.UnReceive, BattlePassRewardState.Lock, false), State());

        PlayerDatas.AddChallengeProgress(TaskChallenge.Battle, 10);
        Assert.Equal((BattlePassRewardState.CanReceive, BattlePassRewardState.Lock, true), State());

        type.ReceivePassReward(level, isPayType: false);
        Assert.Equal((BattlePassRewardState.Received, BattlePassRewardState.Lock, false), State());

        // Bought after the level was cleared, the pass still opens the paid reward of that level.
        BattlePassService.CreatePremiumPass(type, type.GetPassPriceId());
        Assert.Equal((BattlePassRewardState.Received, BattlePassRewardState.CanReceive, true), State());

        type.ReceivePassReward(level, isPayType: true);
        RewardService.SaveData();
        Reload();
        Assert.Equal((BattlePassRewardState.Received, BattlePassRewardState.Received, false), State());
    }
}
