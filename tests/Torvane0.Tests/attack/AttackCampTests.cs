/*
 * Covers what happens between battles: idle rewards, the special chance, hints, war tickets and
 * the party screen. The idle tests set the time of the last reward on the player's row, start the
 * offer without awaiting it and answer or cancel its popup. The party tests go through ShowParty,
 * which saves a party before opening the screen, and then tap nodes as a player would. Expected
 * results are read back from the rows and services, with a few checks of the popups and markers on
 * screen.
 */
using Torvane0.Attack.Main.Idle;
using Torvane0.Attack.Main.Party;

namespace Torvane0.Tests;

public sealed class AttackCampTests : UiGameTest
{
    public AttackCampTests()
    {
        UseShippedMasters();
        GameInitializer.InitDispatchEvents();
    }

    private static PlayerAttackEntity Row => AttackDataService.I.PlayerAttack.Value!;

    /// <summary>
    /// Stamps on the player's row are whole seconds, so the expected values are cut the same way.
    /// </summary>
    private static long Second => (long)MWUtil.Time.GetNow();

    /// <summary>
    /// An interval is three hours: 10790 seconds pay nothing, 10800 pay one level, and three days
    /// are cut to one day, 24 / 3 = 8 levels.
    /// </summary>
    [Theory]
    [InlineData(3 * 3600 - 10, 0)]
    [InlineData(3 * 3600, 1)]
    [InlineData(3 * 86400, 8)]
    public void TheIdleRewardPaysALevelForEachIntervalOfAtMostADay(int secondsAway, int levels)
    {
        var (leftAt, offeredAt) = (Row.LastIdleRewardGotAt = Second - secondsAway, Second);
        AttackHome.ApplyIdleRewardAsync(default).Forget();
        Settle();
        // The popup stays open for twelve hours. The stamp checked below is still the moment of
        // the offer, so the time spent waiting counts towards the next reward.
        Now = Now.AddHours(12);
        Assert.Equal(levels > 0, AttackFlagService.I.Data.Value.CanStopCoinEffect);
        if (levels > 0)
            Tap("OK");
        Settle();

        // The reward equals the prices of the first levels added up, from level 1 to the number of
        // intervals; with no interval the sum is 0.
        Assert.Equal(Enumerable.Range(1, levels).Sum(lv => (long)MyPowerType.Attack.Cost(lv)), Row.Coin);
        Assert.Equal(levels == 0 ? leftAt : offeredAt, Row.LastIdleRewardGotAt);
        Assert.False(AttackFlagService.I.Data.Value.CanStopCoinEffect);
    }

    [Fact]
    public void ALevelPastTheLastPriceCountsAsMuchAsThat()
    {
        // One level below the top a single price is left, and asking for three levels counts that
        // price three times instead of reading past the table.
        Row.AttackLv = MasterDatas.List<AttackPowerEntity>().Count - 1;
        Assert.Equal(3 * MyPowerType.Attack.Cost(), MyPowerType.Attack.CostOfNextLevels(3));
    }

    [Fact]
    public void TheIdleClockRestartsIfTheLastRewardLiesAhead()
    {
        Row.LastIdleRewardGotAt = Second + 30 * 86400;
        AttackHome.ApplyIdleRewardAsync(default).Forget();
        // No frame is stepped after the call, so the stamp has to be corrected before the method
        // first waits.
        Assert.Equal(Second, Row.LastIdleRewardGotAt);
    }

    [Fact]
    public void AnIdleRewardThatIsLeftUnansweredIsKeptForTheNextVisit()
    {
        using var visit = new CancellationTokenSource();
        var leftAt = Row.LastIdleRewardGotAt = Second - 6 * 3600;
        AttackHome.ApplyIdleRewardAsync(visit.Token).Forget();
        Settle();
        Assert.NotNull(Scene.Find<PopupAttackIdleReward>());
        // Cancelling stands for leaving the screen: the popup closes, nothing is paid, and the old
        // stamp remains so that the same six hours can be offered again.
        visit.Cancel();
        Settle();

        Assert.Null(Scene.Find<PopupAttackIdleReward>());
        Assert.Equal((leftAt, 0, false), (Row.LastIdleRewardGotAt, (int)Row.Coin, AttackFlagService.I.Data.Value.CanStopCoinEffect));
    }

    /// <summary>
    /// Level 20 opens the chance. The countdown has ended by 610 seconds but not by 590, and after
    /// a reward was taken the fifth showing uses up the day. With both stamps at 0 even a count of
    /// 9 does not block it.
    /// </summary>
    [Theory]
    [InlineData(19, 0, 0, 0, AttackSpecialChanceState.LessLv)]
    [InlineData(20, 0, 0, 9, AttackSpecialChanceState.ReadyToShow)]
    [InlineData(20, 590, 0, 1, AttackSpecialChanceState.CountDown)]
    [InlineData(20, 610, 0, 1, AttackSpecialChanceState.ReadyToShow)]
    [InlineData(20, 0, 1, 4, AttackSpecialChanceState.Interval)]
    [InlineData(20, 0, 1, 5, AttackSpecialChanceState.RemainCountZero)]
    public void TheSpecialChanceFollowsLevelTimeAndCount(int level, int shownAgo, int takenAgo, int count, AttackSpecialChanceState state)
    {
        (Row.AttackLv, Row.TodaySpecialChanceShownCount) = (level, count);
        Row.LastSpecialChanceShownAt = shownAgo > 0 ? Second - shownAgo : 0;
        Row.LastSpecialChanceGotAt = takenAgo > 0 ? Second - takenAgo : 0;

        Assert.Equal(state, PopupAttackAdSpecialChance.GetSpecialChanceState());
    }

    [Fact]
    public void EachHintIsGivenOnceAndOnlyWhileThePartyFightsInTheMainDungeon()
    {
        int? Next(int dungeonId, bool isTraining = false) =>
            AttackHomeMessageView.GetMessage(new() { DungeonId = dungeonId, MaxWaveId = 6, IsTrainingNow = isTraining })?.id;

        // The elements are evaluated from left to right. The first two calls are refused and must
        // not use up a hint, so 1 and 2 still follow before the hints run out.
        Assert.Equal([null, null, 1, 2, null], [Next(2), Next(1, isTraining: true), Next(1), Next(1), Next(1)]);
    }

    /// <summary>
    /// Holding 5 and keeping 3 means the chosen level costs 2 tickets. With 1 ticket the entry is
    /// refused, nothing is taken and the how-to popup appears.
    /// </summary>
    [Theory]
    [InlineData(5, true, 3)]
    [InlineData(1, false, 1)]
    public void ALimitedWarTakesTheChosenLevelsTicketsOrIsRefused(int held, bool isEntered, int left)
    {
        // Marks the first-war tutorial as seen, so that it does not come up between the taps.
        Preferences.SetInt("has_shown_first_all_out_war_tutorial", 1);
        var cell = AttackQuestList.GenerateDatas().Single(data => data.Dungeon!.IsLimited());
        var mine = PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(cell.Dungeon!.id);
        (mine.TicketCount, mine.MaxCleardLv) = (held, 3);
        Node.Create<AttackQuestList>().AttackQuestListCellTapped(cell);
        Settle();
        Tap(Scene.Find<AttackSelectDungeonLevelView>()!.Node.Find("Back")!);
        Assert.Contains("上級", Texts);
        Tap("挑戦");
        Settle();

        Assert.Equal((left, isEntered), (mine.TicketCount, AttackFlagService.I.Data.Value.CurrentDungeonId == mine.DungeonId));
        Assert.Equal(isEntered, Scene.Find<PopupTowerHowTo>() is null);
    }

    /// <summary>
    /// Two filled slots swap, and a member moved to an empty slot leaves a gap, as in "1,0,5,0,0".
    /// Moving the leader to an empty slot would leave slot 1 without a member, so that party stays
    /// unchanged.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "5,1,0,0,0")]
    [InlineData(2, 3, "1,0,5,0,0")]
    [InlineData(1, 3, "1,5,0,0,0")]
    public void MembersSwapOrMoveButTheLeadersSlotIsNeverEmptied(int from, int to, string party)
    {
        ShowParty([1, 5, 0, 0, 0]);
        Tap(Slot(from));
        Tap(Slot(to));

        Assert.Equal(party, AttackPartyService.CurrentPlayerAttackParty.AttackBlueIds);
        Assert.Null(Scene.Find<AttackPartySelectedMemberInfo>());
    }

    [Fact]
    public void TheStepTutorialLetsOnlyItsControlBeTappedAndLeadsIntoTheParty()
    {
        ShowParty([1, 0, 0, 0, 0]);
        DebugService.Attack.CanShowMaskTutorial = true;
        Row.TutorialStep = AttackTutorialStep.GoToParty_5_End;
        AttackTutorial.ShowAfter(AttackTutorialStep.GoToParty_5_End);
        Settle();
        // While the step is showing, a tap at the centre of slot 2 must not get through to it.
        Assert.False(HitTest.Reaches(Slot(2), HitTest.ScreenCenter(Slot(2))));

        foreach (var control in (string[])["Unit5", "Join", "Slot2", "Next"])
        {
            Tap(Scene.Nodes().Last(node => node.Name == control));
            // The next control becomes tappable once its tutorial step is up, so frames must run
            // between the taps.
            Settle();
        }

        Assert.Equal("1,5,0,0,0", AttackPartyService.CurrentPlayerAttackParty.AttackBlueIds);
        Assert.Equal(AttackTutorialStep.DescriptParty_9_End, Row.TutorialStep);
    }

    [Theory]
    [InlineData("Slot1", false)]
    [InlineData("Slot2", true)]
    public void AnEmptySlotInvitesAnybodyButTheLeader(string picked, bool isInviting)
    {
        ShowParty([1, 5, 0, 0, 0]);
        Tap(Scene.Nodes().Last(node => node.Name == picked));
        Settle();
        // The plus marks slot 3 as a possible target. It stays hidden for the leader, who may not
        // move to an empty slot.
        Assert.Equal(isInviting, Slot(3).Find("Plus")!.ActiveInHierarchy);
    }

    [Fact]
    public void TheStartingUnitIsOwnedEvenWhenAnotherCameFirst()
    {
        // Unit 5 is granted before this test touches the party service, yet unit 1 must still be
        // in the list.
        PlayerDatas.ApplyReward((int)RewardType.AttackSkin, 5);

        Assert.Equal([1, 5], AttackPartyService.I.CurrentAttackBlueDTOList.Select(unit => unit.AttackBlueEntity!.id).Order());
    }

    /// <summary>
    /// Slots are numbered from 1 and rely on the order in which the scene returns the member views.
    /// </summary>
    private static Node Slot(int number) => Scene.FindAll<AttackPartyMemberView>()[number - 1];

    private static void ShowParty(int[] ids)
    {
        PlayerDatas.GetOrAdd<PlayerAttackDungeonEntity>(AttackDungeonEntity.MainId).MaxWaveId = 26;
        // The unit and the party are in place before the screen is created, so it opens on the
        // party under test.
        AttackPartyService.I.AddAttackBlue(5);
        AttackPartyService.SaveParty(ids).Forget();
        Canvas.Create("Canvas", children: Node.Create<AttackPartyScreen>());
        Settle();
    }
}
