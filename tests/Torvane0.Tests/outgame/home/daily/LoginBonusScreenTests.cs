/*
 * Checks the login bonus screens: where the calendar opens, which video names are accepted, and
 * what a streak or campaign pays and announces. The first two are plain function calls. The other
 * two replace the shipped bonuses with bonus 9, ask the service for the screen to load, and then
 * create that screen, which pays as it runs.
 */
namespace Torvane0.Tests;

public sealed class LoginBonusScreenTests : UiGameTest
{
    [Theory]
    [InlineData(14, 30, 0.5f)]
    [InlineData(10, 30, 1)]
    [InlineData(10, 10, 1)]
    [InlineData(12, 12, 0)]
    public void TheCalendarOpensAtToday(int day, int days, float position) =>
        Assert.Equal(position, LoginBonusScreen.ScrollPosition(day, days));

    /// <summary>
    /// A name may not climb out of the folder: in the third case the first ".." cancels "a" and the
    /// second leaves. A rooted path is refused too.
    /// </summary>
    [Theory]
    [InlineData("winter", true)]
    [InlineData("../winter", false)]
    [InlineData("a/../../winter", false)]
    [InlineData("/etc/winter", false)]
    public void AVideoIsKeptOnlyInsideTheProfile(string name, bool isKept) =>
        Assert.Equal(isKept, LoginBonusScreen.VideoFilePath(name) is not null);

    /// <summary>
    /// Two days are already received. Half a day late pays day 3, a day and a half late starts
    /// again at day 1, and a due time far ahead still pays day 3. The year 2040 lies past the range
    /// of signed 32-bit Unix seconds.
    /// </summary>
    [Theory]
    [InlineData(-0.5, 3, 30)]
    [InlineData(-1.5, 1, 10)]
    [InlineData(3000, 3, 30)]
    [InlineData(-0.5, 3, 30, 2040)]
    public void AStreakPaysItsNextDayOrAfterAMissedDayItsFirst(double dueInDays, int count, int coins, int year = 2030)
    {
        Now = Now.AddYears(year - Now.Year);
        UseShippedMasters();
        MasterDatas.List<LoginBonusEntity>().Clear();
        NTPClient.IsFixedDiffTime = true;
        AddMaster(new LoginBonusEntity { id = 9, IsContinuous = true });
        // Day n pays 10 times n coins, so the amount alone tells which day was paid.
        AddMaster([.. Enumerable.Range(1, 7).Select(day =>
            new LoginDetailEntity { LoginBonusId = 9, LoginDayIndex = day, RewardType = RewardType.Coin, Value = 10 * day })]);
        var row = PlayerDatas.GetOrAdd<PlayerLoginBonusEntity>(9);
        (row.CountReceived, row.NextReceivedAt) = (2, Now.AddDays(dueInDays).ToUnixTime());
        var before = Player.Coin;
        Assert.Equal(OutgameScreenType.ContinuousLoginBonus, LoginBonusService.GetLoadTypeLoginBonusIfEnable());

        Node.Create<ContinuousLoginBonusScreen>();
        GameLoop.Step(60);
        Reload();

        Assert.Equal(count, LoginBonusService.GetPlayerLoginBonus(9).CountReceived);
        Assert.Equal(before + coins, Player.Coin);
        // Once paid, the service leads to Home, so the same day is not offered twice.
        Assert.Equal(OutgameScreenType.Home, LoginBonusService.GetLoadTypeLoginBonusIfEnable());
    }

    [Theory]
    [InlineData("2030-6-13 23:59:59", true)]
    [InlineData("2030-6-12 23:59:59", false)]
    public void ACampaignPromisesTomorrowsGiftUnlessItEndsToday(string end, bool isPromised)
    {
        UseShippedMasters();
        MasterDatas.List<LoginBonusEntity>().Clear();
        NTPClient.IsFixedDiffTime = true;
        AddMaster(new LoginBonusEntity { id = 9, StartDate = "2030-6-1 0:00:00", EndDate = end });
        // A second day exists in both cases, which leaves the end date as the only thing that
        // decides the promise.
        AddMaster([.. Enumerable.Range(1, 2).Select(day =>
            new LoginDetailEntity { id = day, LoginBonusId = 9, LoginDayIndex = day, RewardType = RewardType.Coin, Value = 10 })]);
        LoginBonusService.GetLoadTypeLoginBonusIfEnable();
        Node.Create<SpecialLoginBonusScreen>();
        GameLoop.Step(180);

        Tap("OK");
        Settle();

        Assert.Equal(isPromised, Texts.Contains("明日"));
    }
}
