/*
 * Follows a match from its result to what the player keeps: coins, experience, gems, skins,
 * streaks and missions. The tests start a match, end it through Win, Driver.ShowResultLose or a
 * kill, then step through the popups with Close and Tap. Where a test calls Reload, it compares
 * the saved state, so a reward that exists only in memory would fail. Escapes have a second stage,
 * the final, which runs through ResultController.GetDravikFiveRewardCb and can come while other
 * screens are open.
 */
namespace Torvane0.Tests;

public class ResultFlowTests : MatchTest
{
    /// <summary>
    /// xUnit builds a new instance for each test, so the result service is set up afresh before
    /// every one.
    /// </summary>
    public ResultFlowTests() => IngameResultService.Init();

    private static int Streak => IngameResultService.GetConsecutiveWinCount(
        IngameResultService.GetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival, isPermanent: true));

    private static ResultController Panel => ResultController.I!;

    [Fact]
    public void AWinIsPaidOnceAndItsStreakEndsWithALoss()
    {
        StartMatch();
        var coins = Player.Coin;

        Win();
        // The second win and the loss after it must change nothing: coins and experience are paid
        // for the first result, and the streak stays at 1.
        Win();
        Driver.ShowResultLose();

        var first = IngameResultService.GetCopiedResult(1);
        // Beyond the place's own coins, the win pays the reward of the level reached and that of
        // the first streak row.
        var rewards = MasterDatas.GetLevelUpEntity().RewardParam + MasterDatas.List<ConsecutiveWinsRewardDetailEntity>()[0].RewardValue;
        Assert.Equal((coins + first.Coin + rewards, first.Exp, 1), (Player.Coin, Player.Exp, Streak));
        Assert.Equal(first.Score, EventGameService.PlayerEventEntityInOneGame.Score);

        StartMatch();
        // A place of 120 is shown as 99位, and this loss in a new match is the one that resets the
        // streak.
        Driver.ShowResultLose(120);
        Assert.Equal(0, Streak);
        Assert.Contains("99位", Texts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALateNoticeReachesOnlyWhoeverWatchesOn(bool isWatching)
    {
        StartMatch();
        Driver.ShowResultLose();
        // The flag is set after the loss, since the notice depends on whether the player is
        // watching when the popup opens.
        IngameCharaService.IsWatchModeNow = isWatching;
        BasePopup.Open<PopupTowerNotify>();
        Seconds(0.1);
        Assert.Equal(isWatching, Scene.Find<PassingNotice>() is not null);
    }

    /// <summary>
    /// Everybody else is still alive, so the place is their number plus one. Counting the dead
    /// player among the outlasted would give a different place.
    /// </summary>
    [Theory]
    [InlineData(1, "2位")]
    [InlineData(9, "10位")]
    public void TheDeadPlayerDoesNotCountAsHavingOutlastedThemselves(int others, string place)
    {
        StartMatch(npcs: others);
        AddMonster();

        MainController.KillMeOnDebug();

        Until(() => ResultController.I is not null);
        Assert.Contains(place, Texts);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void ASavedLevelHasItsRewardOnceHoweverEarlyTheGameIsKilled(int popupsSeen)
    {
        MasterDatas.List<LevelUpEntity>().Clear();
        // Levels start at 0, 60, 120 and 180 experience and pay 1, 2, 4 and 8 gems. The win leads
        // from level 1 to level 3, so 2 + 4 gems are due. Distinct powers of two make a missing or
        // doubled reward visible in the sum.
        AddMaster([.. Enumerable.Range(0, 4)
            .Select(i => new LevelUpEntity { id = i + 1, Exp = i * 60, RewardType = RewardType.Gem, RewardParam = 1 << i })]);
        StartMatch();
        var gems = Player.Gem;

        Win();
        for (var seen = 0; seen < popupsSeen; seen++)
            Close<PopupLvUp>();
        // Only the player's row is saved before the reload, as if the game were killed after this
        // many popups. The gems must come out the same for 0, 1 and 2.
        PlayerDatas.SaveAsync<PlayerEntity>().Forget();

        Reload();
        Assert.Equal((3, gems + 2 + 4), (MasterDatas.GetLevelUpEntity().id, Player.Gem));
    }

    [Fact]
    public void WhatTheMatchGaveIsKeptByAPlayerWhoSeesNoneOfIt()
    {
        StartMatch();
        Me.AddResultChallenge(TaskChallenge.GetVirus, 1);
        Me.ActivatePassiveStatus(PassiveStatusType.SkinOwner, 27);
        Win();

        // No popup has been closed at this point, so the infection, the skin and the count must
        // already be saved by the win itself.
        Reload();
        Assert.Equal((true, 1, 1), (Player.IsInfection, SkinService.OwnedCount(27), PlayerDatas.GetOne<PlayerAttackEntity>().DravikCount));
    }

    /// <summary>
    /// The chain grows when 5 of 5 or 3 of 3 escape, but not when 2 of 3 do, nor for a group of
    /// one. The play itself is counted in all four cases.
    /// </summary>
    [Theory]
    [InlineData(5, 5, 1)]
    [InlineData(3, 3, 1)]
    [InlineData(3, 2, 0)]
    [InlineData(1, 1, 0)]
    public void TheEscapeOfAWholeGroupIsCountedBeforeItIsCheered(int group, int escaped, int counted)
    {
        SetParam("max_player_count_dravik_five", group);
        StartMatch(mode: VorgelGameMode.DravikFive);
        IngameDebugCommands.AddEscapedPlayers(escaped);
        Win();
        // The final is called directly and its popup is left unanswered, so the reload shows that
        // counting does not wait for the player.
        ResultController.GetDravikFiveRewardCb!();

        Reload();
        Assert.Equal((counted, 1), (Player.ContinuousDravikFiveCount, Player.DravikFivePlayCount));
    }

    [Fact]
    public void AnEscapeHasOneVideoThoughItsFinalComesUpDuringIt()
    {
        // The house advert stays on screen until it ends, which gives the test time to bring up
        // the final during it. It has to be in place before AdService.Init.
        Device.Adverts = new InstantAdverts(HouseAdvert.PresentAsync);
        AdService.Init();
        DebugService.DravikFive.IsAppearVideoButton = true;
        StartMatch(mode: VorgelGameMode.DravikFive);
        Win();
        Tap("タップでスキップ");
        Settle();
        Tap(Panel.BtnVideoReward().Node);
        Until(() => Scene.Find<HouseAdvert>() is not null);
        ResultController.GetDravikFiveRewardCb!();

        // Gems are read while the advert is still open, so the later difference holds just what
        // came after it.
        var gems = Player.Gem;
        Until(() => Scene.Find<HouseAdvert>() is null);
        Settle();
        Tap("青ジェム10個獲得");
        // Twenty more seconds give a second video reward time to arrive; the gain must still be
        // 10.
        Seconds(20);
        Assert.Equal(gems + 10, Player.Gem);
    }

    [Fact]
    public void TheFinalOfALostEscapeNamesTheGemsOfTheRescuesAndLeavesTheVideoInReach()
    {
        AdService.Init();
        DebugService.DravikFive.IsAppearVideoButton = true;
        StartMatch(mode: VorgelGameMode.DravikFive);
        IngameDebugCommands.AddEscapedPlayers(1);
        Me.RescueCount = 3;
        var gems = Player.Gem;
        MainController.KillMeOnDebug();
        // A fainted player can be revived for 30 seconds, so the result may be that long in
        // coming.
        Until(() => ResultController.I is not null, 60);
        Tap("タップでスキップ");
        Tap("ホーム");
        Until(() => Scene.Find<PopupDravikFiveResultDead>() is not null, 60);
        Settle();
        Assert.Equal(gems + 3, Player.Gem);
        Assert.Contains("救助の報酬：青ジェム3個獲得", Texts);

        Tap("閉じる");
        Settle();
        Assert.Contains("脱出と救助の報酬は、最終結果で受け取れます", Texts);
        Tap(Panel.BtnVideoReward().Node);
        // Three gems for the three rescues plus ten for the video, which stays within reach after
        // the final is closed.
        Until(() => Player.Gem == gems + 13);
    }

    [Fact]
    public void AFullChainOwesATurnUntilTheWheelTurns()
    {
        Player.ContinuousDravikFiveCount = SpinService.EscapesForTurn;
        // With 7 gems in every slot the prize does not depend on where the wheel stops.
        MasterDatas.List<SpinDetailEntity>().ForEach(slot => (slot.RewardType, slot.RewardValue) = (RewardType.Gem, 7));
        MainController.PlayedDravikFive();
        Tap("ルーレットへ");
        Assert.True(SpinService.IsTurnOwed);

        Settle();
        Tap("まわす");
        // The reload comes right after the tap: the prize must be saved and the turn used up
        // before the popup tells of it. The popup must then not pay the 7 gems again.
        Reload();
        Assert.Equal((false, 7), (SpinService.IsTurnOwed, Player.Gem));
        Until(() => Scene.Find<PopupCoin>() is not null);
        Assert.Equal(7, Player.Gem);
    }

    [Fact]
    public void WhoLeavesALostEscapeBeforeTheOthersGoesHomeAtOnce()
    {
        StartMatch(mode: VorgelGameMode.DravikFive);
        Driver.ShowResultLose();
        Seconds(3);
        // A callback the match has already set is kept; otherwise a simple one stands for the
        // final still to come.
        ResultController.GetDravikFiveRewardCb ??= () => Player.DravikFivePlayCount++;

        Tap("ホーム");
        Settle();
        Tap("OK");
        Until(() => SceneType.Outgame.IsNow());
    }

    [Fact]
    public void PopupsComeInOrderAndTheResultIsSavedAfterTheLast()
    {
        // At the last level no level popup joins the sequence below.
        Player.Exp = MasterDatas.List<LevelUpEntity>()[^1].Exp;
        MasterDatas.List<ConsecutiveWinsRewardEntity>().RemoveAll(table => !table.IsPermanent);
        StartMatch();
        IngameResultService.SetCurrentConsecutiveWinsRewardId(ConsecutiveWinGameMode.Survival);
        // Nine wins before this one make the streak 10, whose reward adds a popup of its own.
        IngameResultService.SetConsecutiveWinCount(IngameResultService.CurrentPermanentConsecutiveWinRewardId, 9);
        Me.AddResultChallenge(TaskChallenge.GetVirus, 1);
        Me.ActivatePassiveStatus(PassiveStatusType.SkinOwner, 27);

        Win();
        Tap("タップでスキップ");
        // Close checks the type of the popup in front, so these four lines also fix the order:
        // streak, coins, infection, mask.
        Close<PopupConsecutiveWinsCount>();
        Close<PopupCoin>();
        Close<PopupInfection2>();
        Close<PopupMaskReward>();

        Assert.Null(Scene.Find<BasePopup>());
        Reload();
        Assert.Equal((true, 1, 10), (Player.IsInfection, SkinService.OwnedCount(27), Streak));
        Assert.Equal(1, EventGameService.PlayerEventEntityInOneGame.BattleCount);
    }

    [Fact]
    public void ASurvivalLossLeavesNoFivePlayerFinalForALaterMatch()
    {
        StartMatch();
        Driver.ShowResultLose(100);
        Seconds(5);

        // There may be no callback at all, which is fine. If there is one, calling it must not
        // count an escape for a survival match.
        ResultController.GetDravikFiveRewardCb?.Invoke();

        Assert.Equal(0, Player.DravikFivePlayCount);
    }

    [Fact]
    public void ThePetVideoNeverTakesExperienceAway()
    {
        // With the bonus row gone, the pet must still end at the plain experience of a win and not
        // below it.
        MasterDatas.List<ParameterEntity>().RemoveAll(row => row.Keyword == "pet_video_exp_bonus");
        Player.CurPetId = 1;
        StartMatch();
        Win();

        Panel.RefreshPetLv();

        Assert.Equal(MasterDatas.GetParam("pet_win_exp", 0), ResultSliderMode.Pet.GetNewExp());
    }

    [Fact]
    public void ABossSkinThatIsFullGivesWayToAnother()
    {
        var floor = MasterDatas.List<TowerDetailEntity>().First(floor => floor.ExRewardSkinId > 0);
        (TowerService.SelectedTower, TowerService.CurrentFloor) = (TowerService.GetTower(floor.TowerId), floor.Floor);
        PlayerDatas.AddIfEnable(new PlayerSkinEntity { UniqueId = $"{floor.ExRewardSkinId}", Count = 999 });
        Player.Exp = MasterDatas.List<LevelUpEntity>()[^1].Exp;
        // The sum runs over all skins, so the test need not know which one replaces the skin
        // already held 999 times.
        var owned = SkinCount();
        StartMatch(type: OfflineMapType.TowerEx);

        Win();
        Tap("タップでスキップ");
        Close<PopupCoin>();

        Assert.Equal(owned + 1, SkinCount());

        static int SkinCount() => PlayerDatas.List<PlayerSkinEntity>().Sum(skin => skin.Count);
    }

    [Fact]
    public void ALostFloorPaysLikeTheLastPlace()
    {
        StartMatch(type: OfflineMapType.TowerNormal);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Assert.Equal(IngameResultService.GetCopiedResult(100).Exp, Player.Exp);
    }

    [Theory]
    [InlineData(VorgelGameMode.Race, 1)]
    [InlineData(VorgelGameMode.Gati, 1)]
    [InlineData(VorgelGameMode.DravikFive, 0)]
    public void APlaceCountsAsOneOfTheFirstButANumberOfRescuesDoesNot(VorgelGameMode mode, int counted)
    {
        StartMatch(mode: mode);
        Win();

        var mission = ChallengeService.GetActiveChallengeDetails(TaskChallenge.Top20)[0];
        Assert.Equal(counted, ChallengeService.GetPlayerData(mission.id).Progress);
    }

    [Fact]
    public void APracticeMatchIsNotCountedThoughItsDownloadIsOver()
    {
        LoadMatch(OpenRoom, VorgelGameMode.Vs100, OfflineMapType.None, npcs: 0, row: null);
        SceneType.ResourceDL.Load();
        GameLoop.Step(2);
        Until(() => IngameService.HasCompletedCountDown);
        Assert.Equal(1, PlayerDatas.AnalyticsEntity.TotalRandomMatchCount);
    }

    [Fact]
    public void ALostFloorCanBeRetriedUpToTheLimit()
    {
        StartMatch(type: OfflineMapType.TowerNormal);
        // The retries are used up, so the label reads 0/3 and the button is there but cannot be
        // pressed.
        TowerService.RetryCount = TowerService.MaxRetryCount(isExBoss: false);

        Driver.ShowResultLose();
        Seconds(0.1f);

        Assert.Contains("0/3", Texts);
        Assert.DoesNotContain("観戦", Texts);
        Assert.False(Scene.FindAll<Button>().Single(button => button.Name.StartsWith("Button_Reward")).Interactable);
    }

    [Theory]
    [InlineData(VorgelGameMode.DravikFive)]
    [InlineData(VorgelGameMode.Race)]
    public void AWinnerIsOfferedToWatchWhileSomebodyElseIsStillTrying(VorgelGameMode mode)
    {
        StartMatch(mode: mode);
        // These two are placed in the field by hand and do nothing, so they count as still trying
        // until the loop below changes them.
        PlayerChara[] friends = [.. new[] { "first-friend", "second-friend" }.Select(id =>
            Node.Create(new PlayerChara { Team = HumanOrBlue.Human, PlayerId = id }, Field.Node))];
        Seconds(1);
        Win();
        Seconds(5);
        Assert.Contains("観戦", Texts);

        foreach (var friend in friends)
        {
            // The race looks at the goal flag and the escape at the player info. Setting both lets
            // one loop serve both modes.
            friend.HasRaceGoaled = true;
            IngameCharaService.Update(friend, info => info.IsDravikFiveEscaped = true);
        }

        Seconds(2);
        Assert.DoesNotContain("観戦", Texts);
    }

    [Fact]
    public void AWolfGamePaysNoCoinsAndItsLoserLeavesWithOneTap()
    {
        WolfService.AddPassProgresses(40);
        StartMatch(mode: VorgelGameMode.Wolf);
        Driver.ShowResultLose(2);
        // This level-up belongs to the pass, which started at 40 points; the player's own
        // experience stays at 0.
        Close<PopupLvUp>();

        Assert.Superset(new HashSet<string> { "獲得WP", "Lv. 2", "0/60" }, Texts.ToHashSet());
        Assert.Equal((0, 0), (Player.Coin, Player.Exp));
        Tap("ホーム");
        Until(() => SceneType.Outgame.IsNow());
    }

    private static void Win() => Run(Driver.ShowResultWinAsync(WinReason.Debug));

    /// <summary>
    /// Waits for a popup and lets it settle before checking it, as a tap during its opening could
    /// be lost. IsType wants the exact type, so a derived popup fails. Popups without an OK button
    /// are closed with No.
    /// </summary>
    private static void Close<T>() where T : BasePopup
    {
        Until(() => Scene.Find<BasePopup>() is not null);
        Settle();
        var popup = Assert.IsType<T>(Scene.Find<BasePopup>());
        Tap((popup.OkButton ?? popup.NoButton).Node);
        Settle();
    }
}
