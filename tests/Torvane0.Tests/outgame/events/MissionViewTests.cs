/*
 * Checks that missions and battle pass steps pay the right amount, once, even when the clock
 * passes the end of their day or term. Tests add challenge progress, call the same receive methods
 * or buttons the views use, and compare the player's coins or the received flags. The constructor
 * loads the shipped master data, so fixed ids and tab results depend on that data. Moving Now is
 * what ends a term, so objects that must belong to the old term are built before it moves.
 */
namespace Torvane0.Tests;

public sealed class MissionViewTests : UiGameTest
{
    public MissionViewTests() => UseShippedMasters();

    [Fact]
    public void OnlyTheTabsWithARewardWaitingHaveABadge()
    {
        PlayerDatas.AddChallengeProgress(TaskChallenge.QuizCorrectAnswer, 3);
        PlayerDatas.AddChallengeProgress(TaskChallenge.AttackDrawGacha, 1);

        // The expected order is that of the enum, since the tabs are filtered from Enum.GetValues.
        Assert.Equal(
            [TabTypeChallenge.Special, TabTypeChallenge.AttackDaily, TabTypeChallenge.AttackBeginner],
            Enum.GetValues<TabTypeChallenge>().Where(tab => tab.HasNew(ChallengeService.PlayerDic)));
    }

    [Fact]
    public void AMissionAskedForTwiceIsPaidOnce()
    {
        var (mission, coins) = (MasterDatas.List<ChallengeDetailEntity>().Get(1), Player.Coin);
        PlayerDatas.AddChallengeProgress(mission.Task, mission.Goal);
        for (var i = 0; i < 2; i++)
        {
            // Each pass builds a new argument that still says Receivable, so the second payment
            // can be stopped only by what the first one recorded.
            ChallengeActions.Receive(new(mission, ChallengeContentStateType.Receivable), [mission], () => { });
            Settle();
        }

        Assert.Equal(coins + mission.RewardValue, Player.Coin);
    }

    [Theory]
    [InlineData(ChallengeService.DailyTitle)]
    [InlineData(ChallengeService.SeasonTitle)]
    [InlineData("特別")]
    public void AListThatOutlastsItsDayOrTermPaysAllWithTheFirstTap(string title)
    {
        var sheet = AddMaster(new ChallengeEntity { Title = title, EndDate = title == ChallengeService.DailyTitle ? "" : InDays(0.5) });
        // Integer division makes the goals 1, 1 and 5. With a progress of 1, two missions are
        // complete and one is not, so a single tap is worth 2 * 10 coins.
        ChallengeDetailEntity[] missions = [.. Enumerable.Range(0, 3).Select(i => AddMaster(new ChallengeDetailEntity
        {
            ChallengeId = sheet.id, Task = TaskChallenge.Kick, Goal = 1 + 4 * (i / 2), RewardType = RewardType.Coin, RewardValue = 10,
        }))];
        PlayerDatas.AddChallengeProgress(TaskChallenge.Kick, 1);
        var coins = Player.Coin;

        // The full day carries the clock past midnight and past the half-day end date, while the
        // list passed in below is still the old one.
        Now += TimeSpan.FromDays(1);
        ChallengeActions.Receive(new(missions[0], ChallengeContentStateType.Receivable), missions, () => { });

        Assert.Equal(coins + 20, Player.Coin);
    }

    [Fact]
    public void TheBeginnerSetEndsWithItsLastMission()
    {
        var missions = ChallengeService.GetDetails(BeginnerMissionService.GetEnable()!);
        missions.ForEach(row => PlayerDatas.AddChallengeProgress(row.Task, row.TaskParams().FirstOrDefault(), row.Goal));
        Player.Exp = MasterDatas.List<LevelUpEntity>()[^1].Exp;

        // Every mission but the last is paid here. The last has already reached its goal, yet the
        // set stays enabled: receiving the reward ends it, not completing the task.
        PopupGachaSkinMax.ReceiveAllChallenge(missions[..^1]);
        Assert.True(ChallengeService.CalcProgress(missions[^1]) >= missions[^1].Goal);
        Assert.NotNull(BeginnerMissionService.GetEnable());

        PopupGachaSkinMax.ReceiveChallenge(missions[^1]);
        Assert.Null(BeginnerMissionService.GetEnable());
    }

    [Theory]
    [InlineData(BattlePassType.Normal)]
    [InlineData(BattlePassType.Attack)]
    public void AStepOfAnEndedTermPaysNothing(BattlePassType pass)
    {
        BattlePassService.CurrentType = pass;
        var step = pass.GetCurrentPassDataDetails()[0];
        PlayerDatas.AddChallengeProgress(step.Task, step.Goal);
        var (reward, coins) = (Node.Create(new BattlePassChallengeReward(PassType.Free)), Player.Coin);
        // Null stands for a callback that never ran. Assert.False rejects null, so the check below
        // proves both that the callback came and that it reported a further term.
        bool? hasNoNextTerm = null;
        reward.Init(step, pass.GetCurrentPassData().id);
        reward.OnTermEnded = isLast => hasNoNextTerm = isLast;

        // The button was initialised with the id of the current term, which the new month turns
        // into an ended one.
        Now = Now.AddMonths(1);
        reward.GetComponent<Button>()!.OnClick.Invoke();
        Settle();

        Assert.False(hasNoNextTerm);
        Assert.Equal(coins, Player.Coin);
    }

    [Fact]
    public void AnAnswerAfterTheMonthLeavesTheStepOfTheNewMonthOpen()
    {
        const BattlePassType pass = BattlePassType.Wolf;
        BattlePassService.CurrentType = pass;
        var step = pass.GetCurrentPassDataDetails().Find(level => level.FreeRewardType == RewardType.Ball)!;
        PlayerDatas.ApplyReward((int)RewardType.WolfProgress, 1000);
        Player.BlueBall = 1000;
        var reward = Node.Create(new BattlePassChallengeReward(PassType.Free));
        reward.Init(step, pass.GetCurrentPassData().id);
        // The press opens a popup and leaves it unanswered, so that the month can change between
        // the question and the answer.
        reward.GetComponent<Button>()!.OnClick.Invoke();
        Settle();

        Now = Now.AddMonths(1);
        Tap("受け取る");
        Settle();

        // Player rows are looked up for the term at Now. The step is therefore open in the new
        // month, and moving the clock back shows the receipt stored in the old one.
        Assert.False(pass.GetPlayerDetailData(step.id)!.IsFreeReceived);
        Now = Now.AddMonths(-1);
        Assert.True(pass.GetPlayerDetailData(step.id)!.IsFreeReceived);
    }

    [Fact]
    public void MissedRepeatingPremiumRewardsArePaidOnce()
    {
        BattlePassService.CurrentType = BattlePassType.Wolf;
        // The sum of all goals completes every step, and the premium pass is bought only
        // afterwards, so its repeating rewards are already overdue.
        PlayerDatas.ApplyReward((int)RewardType.WolfProgress, BattlePassType.Wolf.GetCurrentPassDataDetails().Sum(step => step.Goal));
        BattlePassService.CreatePremiumPass(BattlePassType.Wolf, BattlePassType.Wolf.GetPassPriceId());
        var view = Node.Create<BattlePassView>().Hidden();

        view.ApplyMissedPremiumLoopRewards();
        // The second call must find nothing left to pay: one popup in total, and two paid steps
        // after the reload.
        view.ApplyMissedPremiumLoopRewards();

        Assert.Single(Scene.FindAll<PopupCommon>());
        Reload();
        Assert.Equal(2, PlayerDatas.List<PlayerWolfPassDetailEntity>().Count(step => step.IsPayReceived));
    }
}
