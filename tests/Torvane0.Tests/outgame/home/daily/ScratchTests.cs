/*
 * Checks the scratch lottery from the draw to the record of a win. The constructor sets up term 7
 * with three tickets, and each test adds its own prizes. Real presents have a stock shared between
 * profiles, so those tests post scores through the event service and compare the stock with the
 * player's tickets and history.
 */
namespace Torvane0.Tests;

public sealed class ScratchTests : ConnectedGameTest
{
    public ScratchTests()
    {
        UseShippedMasters();
        MasterDatas.List<ScratchTermEntity>().Clear();
        MasterDatas.List<ScratchRewardEntity>().Clear();
        AddMaster(new ScratchTermEntity { id = 7, main_id = 1, StartDate = InDays(-1), EndDate = InDays(9), limit_date = InDays(8) });
        PlayerDatas.GetOrAdd<PlayerScratchEntity>(7).TicketCount = 3;
    }

    /// <summary>
    /// Builds a new object on every read, so assertions see the current tickets and history. A test
    /// that needs one fixed view keeps it in a local.
    /// </summary>
    private static PopupScratchData Data => ScratchService.GeneratePopupScratchData()!;

    [Fact]
    public void PrizesAreDrawnByWeightAndTheLastIsTheMiss()
    {
        // The present has no remaining count stored, so it is never drawn. Coins and misses share
        // the draws 5 to 15, about 500 and 1500 of 2000, and the bounds leave 100 either way.
        AddPrizes((RewardType.Coin, 5), (RewardType.RealPresent, 3), (RewardType.Hazure, 15));
        var data = Data;

        var draws = Enumerable.Range(0, 2000).Select(_ => ScratchService.ExecuteScratch(data)!.Rank).ToList();

        Assert.DoesNotContain(ScratchRewardRank.B, draws);
        Assert.InRange(draws.Count(rank => rank == ScratchRewardRank.A), 400, 600);
        Assert.InRange(draws.Count(rank => rank == ScratchRewardRank.Hazure), 1400, 1600);
    }

    [Fact]
    public void ARealPresentIsRecordedAsSoonAsItLeavesTheStock()
    {
        AddPresentInStock(maxWin: 1);
        using var leaving = new CancellationTokenSource();

        ButtonHomeScratch.ExecuteScratchAsync(Data, false, leaving.Token).Forget();
        // The execute popup marks the moment to leave: the ticket and the history entry must
        // already be stored when the token is cancelled.
        Run(Wait.Until(() => Scene.FindAll<PopupAnime_ScratchExecute>().Any()));
        leaving.Cancel();
        Reload();

        Assert.Equal((2, 1), (Data.PlayerScratch.TicketCount, Data.PlayerScratchHistories.Length));
        Assert.Equal(0, Run(ScratchService.FetchStockAsync(Data, Data.ScratchRewardCellDatas[0], default)));
    }

    [Fact]
    public void APresentFoundSoldOutIsNotDrawnAgainAndCostsNoTicket()
    {
        AddPresentInStock(maxWin: 1);
        // Takes the only present while the player's own remaining count still says 1, so the draw
        // picks it and only then finds it gone.
        Win(Data);
        var messages = Listen(DispatchEventType.ShowMessagePopup);

        Run(ButtonHomeScratch.ExecuteScratchAsync(Data, false, default));

        Assert.EndsWith(" -1", (string?)Assert.Single(messages)[1]);
        Assert.Equal((3, 0), (Data.PlayerScratch.TicketCount, Data.PlayerScratchHistories.Length));
        Assert.False(CommonLoading.I.IsShown);
    }

    [Fact]
    public void WinnersBeyondTheTenthAreCounted()
    {
        AddPrizes((RewardType.RealPresent, 13), (RewardType.Hazure, 0));
        var data = Data;
        for (var winner = 0; winner < 12; winner++)
        {
            // Each win needs a profile of its own to count as another winner. Thirteen presents
            // less twelve winners leave 1; counting only ten would leave 3.
            UseNewProfile();
            Win(data);
        }

        Assert.Equal(1, Run(ScratchService.FetchStockAsync(data, data.ScratchRewardCellDatas[0], default)));
    }

    [Fact]
    public void PastItsLimitTheTermOnlyShows()
    {
        AddPrizes((RewardType.Coin, 1), (RewardType.Hazure, 1));
        // Half a day past the limit date but still before the end date, when the popup opens
        // without the button to scratch.
        Now = Now.AddDays(8.5);

        BasePopup.Open<PopupScratch>();
        GameLoop.Step(35);

        var texts = Scene.FindAll<Label>().Select(label => label.PlainText).ToList();
        Assert.Contains("今回のくじは終了しました", texts);
        Assert.DoesNotContain("けずる", texts);
    }

    private static void Win(PopupScratchData data) => Assert.Equal(
        RankAPIResult.Success,
        Run(EventGameService.PostScoreAsync(70001, RealPresentUtil.GetScoreValue(data.ScratchTerm.StartDateTime), -1, false)));

    /// <summary>
    /// Ids follow the order given, starting at 1. The number is a weight for coins and misses but a
    /// stock for a real present.
    /// </summary>
    private static void AddPrizes(params (RewardType Type, int MaxWin)[] prizes) => AddMaster([.. prizes.Select((prize, i) =>
        new ScratchRewardEntity { id = i + 1, reward_group_id = 1, reward_type_int = (int)prize.Type, max_win = prize.MaxWin })]);

    private static void AddPresentInStock(int maxWin)
    {
        // The miss has weight 0, so the present is certain to be drawn while its count lasts.
        AddPrizes((RewardType.RealPresent, maxWin), (RewardType.Hazure, 0));
        PlayerDatas.GetOrAdd<PlayerScratchRewardEntity>(7, 1).RemainCount = maxWin;
    }
}
