/*
 * Checks the sample's starter from issuing a ticket to paying its prizes, including draws that are
 * cut short and saves that are read again. The class acts as the starter's delegate:
 * ExecuteLotteryAsync leads to LotteryEffectCompleted, which adds the prizes to _coins and saves.
 * Tests that draw set Now to day 7, inside the presentation of event 1. Relaunch replaces the
 * running game but keeps the master rows and the saved data.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

namespace Torvane0.Tests;

public sealed class LotteryStarterTests : LotteryTest, ILotterySampleSceneStarterDelegate
{
    /// <summary>
    /// Kept in the test and not in the save, so it survives Relaunch and would show a prize that
    /// was paid twice.
    /// </summary>
    private int _coins;

    void ILotterySampleSceneStarterDelegate.LotteryEffectCompleted(IReadOnlyList<GrantedGrade> instanceLastWinningLotteryDTOs)
    {
        // Reads the first item of each prize without a check, so a prize with no items would throw
        // here.
        _coins += instanceLastWinningLotteryDTOs.SelectMany(grade => grade.Winners)
            .Sum(win => win.LotteryPrize.LotteryPrizeItemSet.PrizeItemSets[0].Quantity);
        RewardService.SaveData();
    }

    [Fact]
    public void TicketsThatComeBeforeStartUpAreIssuedAndSaved()
    {
        AddEvent(1, sets: 2);

        // No Setup has been run by the test, so the requests must cope with a lottery that is not
        // ready.
        Run(Task.WhenAll(Enumerable.Range(0, 3).Select(_ => Starter.PublishLotteryTicketAsync())));
        var held = Held();
        GameLoop.Step();
        Reload();

        Assert.Equal(3, Starter.GetPossessionLotteriesCount());
        // The tickets noted before Reload must come back equal and in the same order.
        Assert.Equal(held, Held());
    }

    [Fact]
    public void TicketsAreListedByMarkAndNumberWithoutThoseThatHaveNoMark()
    {
        AddEvent(1);
        Hold(1, (1, 9), (3, 1), (2, 7), (1, 4));
        Run(Setup());

        // Set 1 has option 5 and set 2 has option 3, so the order is by option and then by number.
        // Set 3 has no option, which drops ticket (3, 1).
        Assert.Equal([(3, 7), (5, 4), (5, 9)],
            new LotteryModel().GetPossessionLotteries().Select(pair => (pair.OptionId, pair.Ticket.LotteryNumber)));
    }

    [Fact]
    public void AKillDuringTheAnnouncementLosesNoPrizeAndNoneIsPaidTwice()
    {
        AddEvent(1);
        Hold(1, (1, 2));
        Now = Day(7);
        Starter.Delegate = this;
        var draw = Starter.ExecuteLotteryAsync(None);
        Settle();
        // The draw must still be in its announcement, or the relaunch below would interrupt
        // nothing.
        Assert.False(draw.IsCompleted);

        for (var launch = 0; launch < 2; launch++)
        {
            Relaunch();
            Run(Starter.ExecuteLotteryAsync(None));
            // Ticket (1, 2) wins 1000, 100 and 10. The first launch must bring the total to 1110,
            // and the second must not add to it.
            Assert.Equal(1110, _coins);
        }
    }

    [Fact]
    public void LeavingDuringTheAnnouncementPaysAtOnce()
    {
        AddEvent(1);
        Hold(1, (2, 2));
        Now = Day(7);
        Starter.Delegate = this;
        using var leaving = new CancellationTokenSource();
        var draw = Starter.ExecuteLotteryAsync(leaving.Token);
        Settle();

        leaving.Cancel();
        // The cancelled draw must end without an exception. Ticket (2, 2) matches the number alone
        // and earns 10.
        Run(draw);
        Assert.Equal(10, _coins);
        Run(Starter.ExecuteLotteryAsync(None));
        Assert.Equal(10, _coins);
    }

    [Fact]
    public void PrizesOfAFailedDrawArePaidByTheNext()
    {
        AddEvent(1);
        Hold(1, (1, 3));
        Now = Day(7);
        Starter.Delegate = this;
        GameLoop.Step();
        // Event 99 has no master row, which makes the draw fail with a logged error and no
        // payment.
        Adapter.SamplePlayerParticipatedLotteryEvents.Add(new() { LotteryEventId = 99 });

        Run(Starter.ExecuteLotteryAsync(None));
        Assert.Contains("LotteryEvent is not found. id:99", Assert.Single(TakeErrors()));
        Assert.Equal(0, _coins);

        Adapter.SamplePlayerParticipatedLotteryEvents.Clear();
        Run(Starter.ExecuteLotteryAsync(None));
        // Ticket (1, 3) wins by its set alone, so the repeated draw pays 100.
        Assert.Equal(100, _coins);
    }

    [Fact]
    public void RowsOfAnEventThatLeftTheCalendarAreNeitherReadNorOverwritten()
    {
        AddEvent(2);
        Hold(1, (1, 2), (1, 3));
        Now = Day(11);

        Run(Starter.PublishLotteryTicketAsync());

        Assert.True(LotteryProvider.ValidateWinnerLottery(Day(16)).HasWinningLotteryByLotteryEvent(2));
        // The two saved rows of event 1 stay in place beside the new row of event 2, although
        // event 1 has no master row.
        Assert.Equal([1, 1, 2], PlayerDatas.List<PlayerLotteryTicketEntity>().Select(row => row.LotteryEventId));
    }

    [Fact]
    public void TheTestTicketWinsAndLeavesNothingForALaterTicketToInherit()
    {
        AddEvent(1);
        Starter.PublishWinningLotteryTicket();
        LotteryProvider.ValidateWinnerLottery(Day(6));
        // The test ticket wins in all three grades.
        Assert.Equal(3, Adapter.PlayerWinningLotteries.Count);
        Settle();

        Relaunch();
        Run(Starter.PublishLotteryTicketAsync());
        Settle();
        Relaunch();

        // One is the ordinary ticket alone. A test ticket or a win left in the save would raise
        // the total.
        Assert.Equal(1, Adapter.PlayerPossessionLotteries.Count + Adapter.PlayerWinningLotteries.Count);
    }

    [Fact]
    public void TheShippedMissionsEarnTicketsOfTheShippedLottery()
    {
        UseShippedMasters();
        // Connects the reward event to the starter, so that applying a mission's reward issues
        // tickets.
        GlobalEventDispatcher.Register(DispatchEventType.PublishLotteryTicket, _ => Starter.PublishLotteryTicketAsync().Forget());
        var missions = ChallengeService.GetCurrentSeasons()
            .SelectMany(sheet => MasterDatas.List<ChallengeDetailEntity>().Where(mission => mission.ChallengeId == sheet.id))
            .Where(mission => mission.RewardType == RewardType.LotteryTicket);

        foreach (var mission in missions)
            PlayerDatas.ApplyReward((int)mission.RewardType, mission.RewardValue);
        // The issues were started without being awaited, so they must finish before the tickets
        // are counted.
        Settle();

        var summary = Starter.FetchCurrentLotteryEvent()!;
        var (id, drawn) = (summary.LotteryEventDTO.LotteryEventId, summary.LotteryEventDTO.PresentationLotteryStartAt);
        Assert.Equal(30, Starter.GetPossessionLotteriesCount());
        Assert.Equal(6, summary.LotteryPrizeDTOs.Count(prize => prize.LotteryPrizeItemSet.PrizeItemSets.Count > 0));
        Assert.Contains(LotteryProvider.ValidateWinnerLottery(drawn).WinningLotteries[id].Values, grade => grade.Winners.Count > 0);
    }

    /// <summary>A new process with event 1 and whatever had been saved.</summary>
    private void Relaunch()
    {
        // The tables are set aside as a list and put back after Restart, and then Reload brings in
        // the save. The delegate has to be set again because Starter is looked up anew.
        var masters = MasterDatas.MasterDic.ToList();
        Restart();
        masters.ForEach(table => MasterDatas.MasterDic[table.Key] = table.Value);
        Reload();
        Starter.Delegate = this;
        GameLoop.Step();
    }
}
