/*
 * Checks what happens to tickets at the draw: who wins, what is paid and what is announced. The
 * constructor adds two events, and a test saves its tickets with Hold, runs Setup and then calls
 * Draw for chosen days. The outcome is read mainly from Granted and Announced, which the host
 * callbacks of the base class fill.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;

namespace Torvane0.Tests;

public sealed class LotteryDrawTests : LotteryTest
{
    public LotteryDrawTests()
    {
        // Event 1 is presented from day 6 to 9 and event 2 from day 16 to 19.
        AddEvent(1);
        AddEvent(2);
    }

    [Fact]
    public void TicketsAreCheckedAndPaidOnceFromThePresentationOnInEveryGradeTheyWin()
    {
        Hold(1, (1, 2), (1, 3), (2, 9));
        Run(Setup());

        Draw(day: 5.9);
        Assert.Empty(Granted);
        Draw(day: 6);
        Draw(day: 7);

        // Ticket (1, 2) wins all three grades, (1, 3) shares just the set and wins Second, and (2,
        // 9) wins nothing. The draw on day 7 adds no entry.
        Assert.Equal(["1 First x1", "1 Second x2", "1 Third x1"], Granted);
        Assert.Equal([1], Announced);
        Assert.Equal([1, 2, 1], LotteryProvider.GetWinningLotteryHistory(1).WinningLotteries.Values.Select(grade => grade.Winners.Count));
        Assert.All(LotteryProvider.GetLotteryStatus(1).PossessionLotteryDTOs, held => Assert.True(held.IsValidateWinning));
    }

    [Fact]
    public void ACopyOfATicketCannotWinButTheSameNumberInAnotherEventCan()
    {
        Hold(1, (2, 2), (2, 2));
        Hold(2, (2, 2));
        Run(Setup());

        Draw(day: 16);

        Assert.Equal(["1 Third x1", "2 Third x1"], Granted);
        Assert.Contains("SharedOutGame.Lottery:  duplicated lottery found. 20002", Lines);
    }

    [Fact]
    public void AGradeThatTheHostRefusesIsOfferedAgainAlone()
    {
        Hold(1, (1, 3), (2, 2));
        Run(Setup());
        // The failed assertion throws inside the host call, so Third is refused after Second has
        // been paid.
        OnHostCall = call => Assert.NotEqual("Third", call);

        Assert.ThrowsAny<Exception>(() => Draw(day: 6));
        OnHostCall = null;
        Draw(day: 6);

        Assert.Equal(["1 Second x1", "1 Third x1"], Granted);
    }

    [Theory]
    [InlineData(new[] { 6.0, 16 }, new[] { 1, 2 })]
    [InlineData(new[] { 9.5, 16, 7 }, new[] { 2 })]
    public void EachEventIsAnnouncedInItsOwnPresentationOnly(double[] days, int[] announced)
    {
        Run(Setup());

        Array.ForEach(days, Draw);

        Assert.Equal(announced, Announced);
    }

    [Fact]
    public void TheBannerIsBlockedForTheAnnouncementEvenWhenThatIsCutShort()
    {
        Run(Setup());
        OnHostCall = _ =>
        {
            Assert.True(FooterBannerSwitcher.I.IsBlockFooterBanner);
            throw new OperationCanceledException();
        };

        Assert.ThrowsAny<OperationCanceledException>(() => Draw(day: 6));
        Assert.False(FooterBannerSwitcher.I.IsBlockFooterBanner);
    }

    private static void Draw(double day)
    {
        // Winners must be recorded before their prizes can be granted, and the announcement comes
        // last.
        LotteryProvider.ValidateWinnerLottery(Day(day));
        Run(LotteryProvider.GrantWinnerLotteryPrize(Day(day), None));
        Run(LotteryProvider.ProvideWinnerLotteryAnnounce(Day(day), None));
    }
}
