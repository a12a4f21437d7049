/*
 * Checks the rules that settle a match: its clock, the event it counts for, the result row and Exp
 * it earns, and the coins a winning streak pays. The tests add master rows first and then drive
 * static services whose state carries over from call to call, so order matters: the game mode or
 * streak set is chosen before an outcome is asked for. Time is moved by hand, through Now or
 * WallClock.
 */
namespace Torvane0.Tests;

public sealed class MatchRulesTests : GameTest
{
    [Fact]
    public void PlayTimeStartsWhenTheCountdownEnds()
    {
        AddMaster(new MapEntity { MapId = 7, TimeLimit = 60, LastVersionAndroid = "99.0.0" });
        IngameService.SetMapId(7);
        IngameService.Init();
        Now += TimeSpan.FromSeconds(30);
        Assert.Equal(0, IngameService.GetPastTime());

        // The first update after the countdown fixes the start, so the 30 seconds before it are
        // not counted, and the 61 that follow pass the limit of 60.
        IngameService.HasCompletedCountDown = true;
        IngameService.UpdatePastTime();
        Assert.False(IngameService.HasTimedUp);
        Now += TimeSpan.FromSeconds(61);
        IngameService.UpdatePastTime();
        Assert.Equal(61, IngameService.PastTime, 1);
        Assert.True(IngameService.HasTimedUp);
    }

    /// <summary>
    /// Both times are 01:59:50 in Los Angeles. Twenty seconds later the local clock reads 03:00:10
    /// in March and 01:00:10 in November, a difference of 3620 or -3580 seconds, while the match
    /// must still have lasted 20.
    /// </summary>
    [Theory]
    [InlineData("2030-03-10T09:59:50Z")]
    [InlineData("2030-11-03T08:59:50Z")]
    public void AMatchRunsThroughAChangeToOrFromDaylightSaving(string tenSecondsBefore)
    {
        WallClock.Set(DateTimeOffset.Parse(tenSecondsBefore), TimeZoneInfo.FindSystemTimeZoneById("America/Los_Angeles"));
        var local = WallClock.Now;
        IngameService.Init();
        IngameService.HasCompletedCountDown = true;
        IngameService.UpdatePastTime();
        WallClock.Advance(TimeSpan.FromSeconds(20));
        IngameService.UpdatePastTime();
        Assert.Equal(20, IngameService.PastTime, 1);
        // Proves that the local clock did jump, without which the check above would show nothing.
        Assert.NotEqual(20, (WallClock.Now - local).TotalSeconds, 1);
    }

    /// <summary>
    /// TeamId 2 sends the first two modes to the team battle, event 7, and TeamId 0 sends them to
    /// event 8. Race belongs to neither and gives 0, although the player is on a side.
    /// </summary>
    [Theory]
    [InlineData(VorgelGameMode.Vs100, 2, 7)]
    [InlineData(VorgelGameMode.Vs100, 0, 8)]
    [InlineData(VorgelGameMode.Gati, 2, 7)]
    [InlineData(VorgelGameMode.Gati, 0, 8)]
    [InlineData(VorgelGameMode.Race, 2, 0)]
    public void SurvivalAndThePartyBattleCountForTheTeamBattleOnASideAndElseForTheSeason(VorgelGameMode mode, int teamId, int eventId)
    {
        AddMaster(new EventEntity(7) { IsTeamBattle = true }, new EventEntity(8));
        PlayerDatas.GetOrAdd<PlayerEventEntity>(7).TeamId = teamId;
        IngameService.SetGameMode(mode);
        Assert.Equal(eventId, EventGameService.EventIdInOneGame);
    }

    [Fact]
    public void TheInfectingMonsterIsPlacedByItsCatches()
    {
        AddMaster(new BattleResultEntity { NecessaryKillCount = 10, Exp = 101, GatiExp = 7 }, new() { NecessaryKillCount = 4, Exp = 50 });
        SetParam("rate_exp_infection", 1.5f);

        // A row's count works as an upper bound: 4 catches fit row 2, 5 exceed it and fall to row
        // 1, and 11 exceed even the 10 of row 1, which marks the highest result. Exp is multiplied
        // by 1.5 and cut to a whole number, so 101 gives 151.
        Assert.Equal([(2, 75, false), (1, 151, false), (1, 151, true)],
            new[] { 4, 5, 11 }.Select(IngameResultService.GetCopiedResultInfection).Select(it => (it.id, it.Exp, it.IsHighestResult)));
        IngameService.SetGameMode(VorgelGameMode.Gati);
        Assert.Equal(7, IngameResultService.GetCopiedResult(1).Exp);
        Assert.Equal(0, IngameResultService.GetCopiedResult(3).Exp);
    }

    /// <summary>
    /// Steps 2 and 3 pay once. The repeating step of 3 counts on from there and pays at 6 and 9, so
    /// four payments of 100 make 400.
    /// </summary>
    [Fact]
    public void AStreakPaysEachStepOnceAndThenRepeats()
    {
        AddStreakSet();
        IngameResultService.Init();
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival);
        var coins = Player.Coin;
        List<int> paidAt = [];
        for (var wins = 1; wins <= 9; wins++)
        {
            IngameResultService.IncreaseCurrentConsecutiveWinsCount();
            foreach (var step in IngameResultService.GetReceivableConsecutiveWinsRewards(ConsecutiveWinGameMode.Survival, true))
            {
                // Passes the win count of the step, not of the loop, so that this step is on
                // record as paid and the next win does not offer it again.
                IngameResultService.ApplyConsecutiveWinsReward(step.Detail, step.WinCount, 1);
                paidAt.Add(wins);
            }
        }

        IngameResultService.ResetCurrentConsecutiveWinsCount();
        Reload();
        Assert.Equal([2, 3, 6, 9], paidAt);
        Assert.Equal(coins + 400, Player.Coin);
        Assert.Equal(0, IngameResultService.GetConsecutiveWinCount(1));
        // After the payment at 9 the next repeat is due at 12, even though the running count is
        // back at 0.
        Assert.Equal(12, Assert.Single(IngameResultService.GetUnreceivedConsecutiveWinsRewards(1)).WinCount);
    }

    [Fact]
    public void AnOldStreakIsTakenOverWithTheStepsAlreadyPaid()
    {
        AddStreakSet();
        SetParam("continuous_1st_reward_count_1", 7);
        Player.ContinuousWinCount = 12;
        // Init takes over the player field and these flags, so they must be set before it runs.
        // The new counter keeps the 12 wins and takes the 7 of the parameter as the last step
        // paid.
        Preferences.SetInt("GotFirstContinuousRewardOnce", 1);
        Preferences.SetInt("GotSecondContinuousRewardOnce", 1);
        IngameResultService.Init();

        var counter = IngameResultService.GetPlayerConsecutiveWinsRewardEntity(1)!;
        Assert.Equal((12, 7), (counter.WinCount, counter.LastReceivedWinCount));
    }

    private static void AddStreakSet()
    {
        // Becomes row 1 of its table, the id by which the steps below refer to it.
        AddMaster(new ConsecutiveWinsRewardEntity { IsPermanent = true });
        AddMaster(Step(2), Step(3), Step(3, isRepeat: true));

        static ConsecutiveWinsRewardDetailEntity Step(int wins, bool isRepeat = false) =>
            new() { ConsecutiveWinsRewardId = 1, WinCount = wins, IsRepeat = isRepeat, RewardType = RewardType.Coin, RewardValue = 100 };
    }
}
