/*
 * Sets the clock to either side of a boundary and reads the same row again. The dates lie in March
 * 2040, where Unix time no longer fits a signed 32-bit number, so the rows are also tested on
 * large timestamps.
 */
namespace Torvane0.Tests;

/// <summary>Row rules that turn at midnight, at 15:00 or with the player's own dates.</summary>
public sealed class DatedRowTests : GameTest
{
    [Fact]
    public void DailyTowerTicketsDoNotComeBackWithTheFirstAdditionOfANewDay()
    {
        var tower = new PlayerTowerDailyEntity(1);
        Now = March(10, 23, 59);
        tower.AddTicket(3);
        tower.AddTicket(2);
        Assert.Equal(5, tower.GetTicket());

        Now = March(11, 0, 1);
        // The 5 tickets of the day before must not be added in, so 1 remains. Taking 4 from it
        // then stops at 0 and does not go negative.
        tower.AddTicket(1);
        Assert.Equal(1, tower.GetTicket());

        tower.AddTicket(-4);
        Assert.Equal(0, tower.GetTicket());
    }

    [Fact]
    public void TheFreeHighLowPlayReturnsAtThreeInTheAfternoon()
    {
        // Without a high-low term there is nothing to play, free or not.
        Assert.False(GachaTermEntityExtension.CanPlayFreeHighLow());

        AddMaster(new GachaTermEntity(2) { rule_type_int = (int)GachaRuleType.HighLow });
        Now = March(10, 14, 59);
        Assert.True(GachaTermEntityExtension.CanPlayFreeHighLow());

        PlayerDatas.AddIfEnable(new PlayerHighLowGachaEntity { GachaTermId = 2, LastChallengedAt = March(10, 14).ToUnixTime() });
        Assert.False(GachaTermEntityExtension.CanPlayFreeHighLow());

        // The play at 14:00 came before today's 15:00 boundary, so two minutes after 14:59 it no
        // longer counts.
        Now = March(10, 15, 1);
        Assert.True(GachaTermEntityExtension.CanPlayFreeHighLow());
    }

    [Theory]
    [InlineData(GachaRuleType.Infinite, GlobalBadgeType.Infinite)]
    [InlineData(GachaRuleType.RendaLimited, GlobalBadgeType.Renda)]
    public void AMachineWearsItsBadgeWhileTheDaysFreePlayIsOpen(GachaRuleType rule, GlobalBadgeType badge)
    {
        var machine = AddMaster(new GachaTermEntity(2) { rule_type_int = (int)rule });
        PlayerDatas.AddIfEnable(new PlayerInfiniteGachaEntity { GachaTermId = 2, LastPlayedAt = March(10, 14).ToUnixTime() });
        PlayerDatas.AddIfEnable(
            new PlayerConsecutiveTapGachaEntity { GachaTermId = 2, MaxScore = 9, LastTappedAt = March(10, 14).ToUnixTime() });

        // Both plays were at 14:00. Passing 15:00 does not bring the badge back for these
        // machines, but midnight does.
        Now = March(10, 16);
        Assert.Equal(GlobalBadgeType.None, machine.GetBadgeType());
        Now = March(11, 0);
        Assert.Equal(badge, machine.GetBadgeType());
    }

    /// <summary>
    /// The day turns at 15:00, so a tutorial at 16:00 on the 10th counts from the 10th and one at
    /// 10:00 from the 9th. Type 2 starts on that day and each higher type a day later: type 8 from
    /// the 9th gives the 15th. The end is 15 days after the counted day, whatever the type. Type 1
    /// keeps the dates of its row.
    /// </summary>
    [Theory]
    [InlineData(16, 2, 10, 25)]
    [InlineData(16, 3, 11, 25)]
    [InlineData(10, 2, 9, 24)]
    [InlineData(10, 8, 15, 24)]
    [InlineData(10, 1, 1, 2)]
    public void BeginnerMissionsCountTheirDaysFromTheTutorial(int tutorialHour, int attackType, int startDay, int endDay)
    {
        var group = new ChallengeEntity { attack_type = attackType, StartDate = "2040-3-1 15:00:00", EndDate = "2040-3-2 15:00:00" };
        // Until a tutorial date is set, type 2 also uses the dates of its row.
        Assert.Equal(March(1, 15), group.StartDateTime);

        PlayerDatas.GetOne<PlayerAttackEntity>();
        PlayerDatas.GetOne<PlayerAttackEntity>().LastMainTutorialShownAt = March(10, tutorialHour).ToUnixTime();

        Assert.Equal((March(startDay, 15), March(endDay, 15)), (group.StartDateTime, group.EndDateTime));
    }

    [Fact]
    public void TheDailyTicketOfferRunsForTheCalendarDay()
    {
        Now = March(10, 16);
        var offer = new GemShopEntity(new TowerDailyDetailEntity { id = 7 });

        // Made at 16:00, the offer still starts at 0:00 and ends one second before the next
        // midnight.
        Assert.Equal((March(10, 0), March(11, 0).AddSeconds(-1)), (offer.StartDateTime, offer.EndDateTime));
    }

    [Fact]
    public void NewsKeepsItsOrderAcrossTheYear2038()
    {
        var earlier = new InfoNewsData(new InfoNewsEntity { id = 82, StartDate = "2037-1-1 0:00:00" });
        var later = new InfoNewsData(new InfoNewsEntity { id = 81, StartDate = "2039-1-1 0:00:00" });

        // The dates lie on either side of January 2038, where signed 32-bit seconds run out. The
        // later item has the lower id, so the date has to decide.
        Assert.True(later.SortOrder > earlier.SortOrder);
    }

    private static DateTime March(int day, int hour, int minute = 0) => new(2040, 3, day, hour, minute, 0);
}
