/*
 * Checks the race popups: the reward list, the daily opening hours and the ticket stake. AddRace
 * supplies the event and its detail row and returns the player's row, on which a test sets the
 * score or tickets before it opens a popup. The tests then work the popup through taps and read
 * the texts on screen, stepping the game loop in between so that the popup can react.
 */
namespace Torvane0.Tests;

public sealed class RacePopupTests : UiGameTest
{
    private const int RaceId = 301;

    [Fact]
    public void TheListEndsWithTheNextRepeatingRewardAndPaysEachOnce()
    {
        RewardThumbnailEventInitializer.Init();
        // A score of 75 covers the fixed reward at 10 and the first repeat at 10 + 50 = 60, but
        // not the next at 110.
        AddRace(SpecialEventType.RaceGP).Score = 75;
        AddMaster(new RaceRewardEntity { group_id = 1, score = 10, reward_type = (int)RewardType.Coin, value = 5 });
        var popup = BasePopup.Open<PopupRaceRewardSelect>()!;
        popup.RaceType = SpecialEventType.RaceGP;
        popup.RaceType = SpecialEventType.KeyFes;
        Settle();
        Assert.Equal(["10pt", "60pt(以降繰り返し)"], Scores());

        TapReward(1);
        Assert.Equal(["10pt", "110pt(以降繰り返し)"], Scores());
        // Repeat taps pay nothing: 110 is out of reach and the fixed reward is paid once, so the
        // total is 300 + 5.
        TapReward(1);
        TapReward(0);
        TapReward(0);
        SaveAndReload();
        Assert.Equal(305, Player.Coin);
        Assert.False(RaceService.IsExistsReceivableReward(SpecialEventType.RaceGP));

        static string[] Scores() => [.. Texts.Where(text => text.Contains("pt"))];

        void TapReward(int row)
        {
            // Rows are looked up again for each tap, because a receipt changes the list.
            Tap(Scene.FindAll<RaceRewardContent>()[row].GetComponentInChildren<RewardThumbnail>()!);
            Settle();
            // Any popup the tap opened is closed, leaving the list free for the next tap.
            foreach (var other in Scene.FindAll<BasePopup>().Where(other => other != popup))
                other.Hide();
            Settle();
        }
    }

    [Fact]
    public void TheRaceButtonFollowsTheDailyWindow()
    {
        AddRace(SpecialEventType.Race);
        var popup = BasePopup.Open<PopupRaceSelect>()!;
        // The hours add up: the checks fall 0, 7 and 10 hours after the start, which is before,
        // inside and after the window from 18:00 to 21:00.
        foreach (var (hours, isOpen, text) in new[] { (0, false, "次回レース準備中\n06/12 18:00"), (7, true, "に参加する"), (3, false, "開催は終了") })
        {
            Now += TimeSpan.FromHours(hours);
            GameLoop.Step(301);
            Assert.Equal(isOpen, popup.OkButton.Interactable);
            Assert.Contains(Texts, shown => shown.Contains(text));
        }
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(250, 100)]
    public void TheStakeStopsAtTheTicketsHeldOrAHundred(int held, int most)
    {
        AddRace(SpecialEventType.RaceGP).Ticket = held;
        var staked = 0;
        BasePopup.Open<PopupGPRaceCount>()!.OnStartGPRace = tickets => staked = tickets;
        Settle();
        Tap("−");
        Assert.Contains("獲得GP 1 倍", Texts);

        // Neither a slider value far beyond the range nor one more step may pass the limit, which
        // is the smaller of the tickets held and 100.
        Scene.Find<Slider>()!.Value = 999;
        Tap("＋");
        Assert.Contains($"獲得GP {most} 倍", Texts);
        Tap("参加する");
        Assert.Equal((most, most), (staked, RaceGPService.BetTickets));
    }

    /// <summary>Its last window is this evening, from six to nine.</summary>
    private static PlayerRaceEntity AddRace(SpecialEventType type)
    {
        const int Coin = (int)RewardType.Coin;
        AddMaster(new RaceDetailEntity { reward_group_id = 1, reward_point_interval = 50, item_type = Coin, item_value = 300 });
        AddMaster(new SpecialEventEntity(type)
        {
            id = RaceId,
            ParamId = 1,
            StartDate = InDays(-1),
            EndDate = InDays(0.49),
            StartTime = "18:00:00",
            EndTime = "21:00:00",
        });
        return RaceService.GetPlayerData(RaceId);
    }
}
