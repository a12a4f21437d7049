/*
 * Checks the game's clock: day boundaries, terms, version gates, time texts, intervals, holds and
 * manual time. SetNow moves the underlying wall clock to a local time, and the tests then ask the
 * game clock, which may be held or overridden and so differ from it.
 */
using Clock = Torvane0.Core.MWUtil.Time;

namespace Torvane0.Tests;

public sealed class GameClockTests : GameTest
{
    /// <summary>
    /// A game day runs from 15:00 to 15:00, so one second before the hour still belongs with
    /// yesterday afternoon. A stamp at exactly 15:00:00 does not count as part of the day that
    /// starts there, as the third and fourth cases show, though the calendar check accepts it on
    /// the same date.
    /// </summary>
    [Theory]
    [InlineData("2024-3-5 14:59:59", "2024-3-4 15:00:01", true, false)]
    [InlineData("2024-3-5 15:00:01", "2024-3-4 15:00:01", false, false)]
    [InlineData("2024-3-5 15:00:01", "2024-3-5 15:00:00", false, true)]
    [InlineData("2024-3-5 14:00:00", "2024-3-4 15:00:00", false, false)]
    [InlineData("2024-3-5 23:00:00", "2024-3-6 1:00:00", true, false)]
    [InlineData("2024-3-5 16:00:00", "2023-3-5 16:00:00", false, false)]
    public void GameDaysChangeAtThreeAndCalendarDaysAtMidnight(string now, string stamp, bool isGameDay, bool isCalendarDay)
    {
        SetNow(now);
        var seconds = Clock.ConvertStringToDate(stamp);
        Assert.Equal((isGameDay, isCalendarDay), (Clock.IsToday15H(seconds), Clock.IsToday(seconds)));
    }

    /// <summary>
    /// The two methods differ at the boundary itself: one may return the present moment, the other
    /// looks for a strictly later one.
    /// </summary>
    [Fact]
    public void OnTheHourTheBoundaryIsNowButTheNextSwitchIsTomorrow()
    {
        SetNow("2024-3-5 15:00:00");
        Assert.Equal(new DateTime(2024, 3, 5, 15, 0, 0), Clock.GetNext15H());
        Assert.Equal(new DateTime(2024, 3, 6, 15, 0, 0), Clock.GetDateTime(Clock.GetNextSwitchTimeDaily(15)));
    }

    /// <summary>
    /// An empty end leaves the term open, but an unreadable one closes it and counts as passed. An
    /// unreadable start holds nothing back. At the very second of the end the term is still running
    /// although HasPassed is already true.
    /// </summary>
    [Theory]
    [InlineData("", "", true, false)]
    [InlineData("soon", "2024-3-5 12:00:00", true, true)]
    [InlineData("2024-03-05 12:00:01", "", false, false)]
    [InlineData("", "never", false, true)]
    [InlineData("", "2024-3-5 11:59:59", false, true)]
    public void TermsAllowOpenAndBadEnds(string start, string end, bool isDuring, bool hasPassed)
    {
        SetNow("2024-3-5 12:00:00");
        Assert.Equal((isDuring, hasPassed), (Clock.IsDuringTerm(start, end), Clock.HasPassed(end)));
    }

    /// <summary>
    /// Parts compare as numbers, so 10 is above 9. An empty target and the undotted "99" block no
    /// version.
    /// </summary>
    [Theory]
    [InlineData("1.10.0", "1.9.9", false)]
    [InlineData("1.2.3", "1.2.3", true)]
    [InlineData("1.2", "1.2.0.7", true)]
    [InlineData("", "0.0.1", true)]
    [InlineData("99", "1.0.0", true)]
    public void VersionsCompareByNumber(string target, string app, bool isEnough) =>
        Assert.Equal(isEnough, Clock.IsUnlockTargetAppVer(target, app));

    /// <summary>
    /// Seconds disappear once hours are shown, and a zero hour stays between days and minutes. The
    /// short form stops at 59:59, negative time reads as zero and fractions are cut off.
    /// </summary>
    [Theory]
    [InlineData(-5, "0秒", "00:00")]
    [InlineData(59.9, "59秒", "00:59")]
    [InlineData(303, "5分3秒", "05:03")]
    [InlineData(7230, "2時間0分", "59:59")]
    [InlineData(86700, "1日0時間5分", "59:59")]
    public void RemainingTimeDropsItsSmallUnits(double seconds, string words, string minSec) =>
        Assert.Equal((words, minSec), (TimeSpan.FromSeconds(seconds).ToRemainTimeString(), seconds.ToRemainTimeStringMinSecOnly()));

    /// <summary>
    /// The end carries its year when it differs from the start's and the format has one; an empty
    /// end makes the whole text empty.
    /// </summary>
    [Theory]
    [InlineData(TimeFormatType.Full, "2024-12-31 23:59:59", "2024 12/25 10:00:00 〜 12/31 23:59:59")]
    [InlineData(TimeFormatType.YearMonthDay, "2025-1-5 0:00:00", "2024 12/25 〜 2025 01/05")]
    [InlineData(TimeFormatType.HourMinute, "2025-1-5 23:59:00", "10:00 〜 23:59")]
    [InlineData(TimeFormatType.YearMonthDayHourMinute, "", "")]
    public void PeriodsRepeatTheYearOnlyWhenItChanges(TimeFormatType type, string end, string expected) =>
        Assert.Equal(expected, Clock.ConvertDateToString("2024-12-25 10:00:00", end, type));

    [Fact]
    public void AnIntervalCompletesOnceUntilItHasPassedAgain()
    {
        SetNow("2024-3-5 12:00:00");
        // The odd 0.7 seconds show that fractions do not matter: a full 60 seconds later is
        // enough. The refused calls in between do not restart the interval.
        WallClock.Advance(TimeSpan.FromSeconds(0.7));
        Assert.True(Clock.IsCompletedInterval("bonus", 60));
        Assert.False(Clock.IsCompletedInterval("bonus", 60));
        WallClock.Advance(TimeSpan.FromSeconds(59));
        Assert.False(Clock.IsCompletedInterval("bonus", 60));
        WallClock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(Clock.IsCompletedInterval("bonus", 60));
    }

    [Fact]
    public void AHeldClockKeepsTheMomentOfTheFirstHoldUntilTheLastOneEnds()
    {
        SetNow("2024-3-5 14:59:00");
        var match = Clock.Hold();
        SetNow("2024-3-5 15:10:00");
        var video = Clock.Hold();
        match.Dispose();
        // Disposing the same hold twice must not release the video's hold, so the time stays at
        // 14:59, the moment of the first. GetRunningNow looks past the holds.
        match.Dispose();
        Assert.Equal(new DateTime(2024, 3, 5, 14, 59, 0), Clock.GetNowDateTime());
        Assert.Equal(new DateTime(2024, 3, 5, 15, 10, 0), Clock.GetDateTime(Clock.GetRunningNow()));

        // A clock that is put right meanwhile leaves no stamp ahead of it.
        SetNow("2024-3-4 12:00:00");
        Assert.Equal(new DateTime(2024, 3, 4, 12, 0, 0), Clock.GetNowDateTime());

        video.Dispose();
        SetNow("2024-3-5 15:20:00");
        Assert.Equal(new DateTime(2024, 3, 5, 15, 20, 0), Clock.GetNowDateTime());
    }

    [Fact]
    public void ManualTimeSurvivesARestartUntilItIsSwitchedOff()
    {
        SetNow("2024-3-5 12:00:00");
        Clock.UpdateManualTime(new DateTime(2030, 1, 1));
        // Init does what a restart would; the manual time has to come back from storage.
        Clock.Init();
        Assert.Equal("<color=lime>2030/01/01 00:00:00 Tue (Manual)</color>", Clock.GetDebugMenuHeaderDateTimeString());

        Clock.IsManualDateTime = false;
        Assert.Equal("2024/03/05 12:00:00 Tue (Server)", Clock.GetDebugMenuHeaderDateTimeString());
    }

    /// <summary>
    /// Times in these tests are local at nine hours ahead of UTC.
    /// </summary>
    private static void SetNow(string local) => WallClock.Set(new DateTimeOffset(Clock.GetDateTime(local), TimeSpan.FromHours(9)));
}
