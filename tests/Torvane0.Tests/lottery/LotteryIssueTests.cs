/*
 * Checks how tickets are issued: no repeats, the publish limit, the distribution period, and
 * requests that overlap with Setup. A test adds its events, may save tickets with Hold, and runs
 * Setup before or alongside its requests. The Issue helper asks for tickets of event 1 on day 1
 * without the period check, and results are read from the returned object or from Held.
 */
using Fenmoor.SharedOutGame.Lottery.Scripts.Application;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.Exception;

namespace Torvane0.Tests;

public sealed class LotteryIssueTests : LotteryTest
{
    [Fact]
    public void OnlyTicketsNotYetHeldAreIssuedUntilTheEventRunsOut()
    {
        // One set of five numbers with 2 and 4 taken leaves 1, 3 and 5, so a request for four must
        // throw and one for three takes the rest.
        AddEvent(1, sets: 1, numbers: 5);
        Hold(1, (1, 2), (1, 4));
        Run(Setup());

        Assert.Throws<LotteryDataMismatchException>(() => Run(Issue(4)));
        var issued = Run(Issue(3)).PublishedPossessionLotteries!;

        Assert.Equal([1, 3, 5], issued.Select(held => held.Lottery.LotteryNumber).Order());
        // Ids go on from the two rows that Hold saved, and a null attached info comes back as an
        // empty string.
        Assert.Equal([(3, Day(1), ""), (4, Day(1), ""), (5, Day(1), "")],
            issued.Select(held => (held.PossessionLotteryId, held.AcquisitionAt, held.AttachedInfo)));
        Assert.False(Run(Issue(0)).IsSuccess);
    }

    [Fact]
    public void ARequestIsCutToTheLimitWhichNeverPassesTheEventsMaximum()
    {
        AddEvent(1);
        Run(Setup());
        LotteryProvider.UpdatePublishLimit(1, 3);

        // Five are asked for and three issued, which uses up the limit. The next request is
        // refused but still reports its own count of 2.
        Assert.Equal(3, Run(Issue(5)).RequestCount);
        Assert.Equal((false, 2), Run(Issue(2)) is var refused ? (refused.IsSuccess, refused.RequestCount) : default);
        // Limit 11 has a master row but exceeds the event's maximum of 10, while limit 4 has no
        // row at all.
        Assert.Throws<LotteryDataMismatchException>(() => LotteryProvider.UpdatePublishLimit(1, 11));
        Assert.Throws<LotteryDataMismatchException>(() => LotteryProvider.UpdatePublishLimit(1, 4));
        // A second Setup must keep the limit of 3 and not fall back to the default of 10.
        Run(Setup());
        Assert.Equal(new PublishLimitDTO(1, 3), LotteryProvider.GetLotteryStatus(1).PublishLimitDTO);

        LotteryProvider.UpdatePublishLimit(1, 10);
        // Three tickets are held under a limit of 10, so 50 is cut to 7.
        Assert.Equal(7, Run(Issue(50)).RequestCount);
    }

    [Theory]
    [InlineData(-0.001, false)]
    [InlineData(0, true)]
    [InlineData(5, true)]
    [InlineData(5.001, false)]
    public void ThePeriodBoundIssueIncludesBothEnds(double day, bool isIssued)
    {
        AddEvent(1);
        Run(Setup());

        Assert.Equal(isIssued, Run(LotteryProvider.PublishLotteryInDistributionPeriod(1, 1, 1, Day(day), "", None)).IsSuccess);
        Assert.Equal(isIssued ? 1 : 0, Held().Length);
    }

    [Fact]
    public void IssuesThatWaitForTheCacheTogetherKeepToTheLimitAndNeverRepeat()
    {
        AddEvent(1, sets: 1, numbers: 10);

        // Fifteen requests start before Setup has finished, yet only ten tickets exist. The
        // surplus must neither throw nor repeat a number.
        Run(Task.WhenAll([Setup(), .. Enumerable.Range(0, 15).Select(_ => Issue(1))]));

        Assert.Equal(Enumerable.Range(1, 10), Held().Select(ticket => ticket.Number).Order());
    }

    [Fact]
    public void AnIssueNeverWaitsWhileItsEventIsDrawnOrOnceTheNextHasBegun()
    {
        AddEvent(1);
        AddEvent(2);
        Run(Setup(day: 7));

        // The task is not run first: it must already be complete when the call returns.
        Assert.True(Issue(1).IsCompletedSuccessfully);
        Assert.True(LotteryProvider.PublishLotteryIgnorePeriod(2, 1, 1, Day(11), null, None).IsCompletedSuccessfully);
    }

    [Fact]
    public void AnIssueDuringARebuildIsNotIssuedAgain()
    {
        AddEvent(1, sets: 1, numbers: 10);
        Run(Setup());

        Run(Task.WhenAll(Setup(), Issue(5)));
        // Takes the other five numbers. If the rebuild had lost the first five, some could be
        // handed out twice and fewer than ten would be distinct.
        Run(Issue(5));

        Assert.Equal(10, Held().Distinct().Count());
    }

    [Fact]
    public void AFailingListenerDoesNotUndoTheIssue()
    {
        AddEvent(1);
        Run(Setup());
        // Throws from the publish callback. The ticket must stay, and the error must reach the log
        // lines.
        OnHostCall = _ => throw new InvalidOperationException("listener");

        Assert.True(Run(Issue(1)).IsSuccess);
        Assert.Single(Held());
        Assert.Contains(Lines, line => line.Contains("listener"));
    }

    [Fact]
    public void OneEventAtMostIsOn()
    {
        AddEvent(1);
        var second = AddEvent(2);
        Run(Setup());
        double[] days = [-1, 0, 5, 5.5, 6, 9, 10];
        // Day 5.5 falls in the gap between distribution and presentation, and days 5, 6 and 9 show
        // that the ends count as inside.
        Assert.Equal([null, 1, 1, null, 1, 1, 2],
            days.Select(day => LotteryProvider.FetchCurrentLotteryEvent(Day(day))?.LotteryEventDTO.LotteryEventId));

        // Moving the start of event 2 to day 0 makes it overlap event 1, so the next Setup must
        // throw and name both ids.
        second.distribution_start_date_time = InDays(0);
        Assert.Contains("LotteryEventIds : 1,2", Assert.Throws<LotteryDataMismatchException>(() => Run(Setup(day: 1))).Signature);
        Assert.Equal([1, 2], Adapter.PlayerParticipatedLotteryEvents.Select(part => part.ParticipatedLotteryEventId));
    }

    private static Task<LotteryPublishResult> Issue(int count) =>
        LotteryProvider.PublishLotteryIgnorePeriod(1, 1, count, Day(1), null, None);
}
