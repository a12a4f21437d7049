/*
 * Follows rewards from the moment they are granted to the popup that tells of them, over coins,
 * eggs, pets, skins, missions and shares. The recurring check is Reload, which replaces the data
 * in memory with what was saved: whatever is still there afterwards was stored by that point.
 * Where Reload stands in a test is therefore part of what it proves, and moving it past a Settle
 * or a tap weakens the test.
 */
namespace Torvane0.Tests;

public sealed class RewardGrantingTests : RewardFlowTest
{
    private static List<PlayerPetEntity> Pets => PlayerDatas.List<PlayerPetEntity>();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARewardAndItsReceiptAreSavedBeforeItsPopupShowsAndOnlyOnce(bool isCutShort)
    {
        var (coins, calls) = (Player.Coin, new List<string>());
        var request = RewardApplyService.ApplyAndShowResultIfEnable(
            RewardType.Coin, [100], () => calls.Add("told"), () => calls.Add("closed"), settle: () => Player.LastShareDay = 7);
        // No frame has been stepped since the request, so the coins and the share day set by
        // settle must already be stored together.
        Reload();
        Assert.Equal((coins + 100, 7), (Player.Coin, Player.LastShareDay));
        if (isCutShort)
            Scene.Find<PopupCoin>()!.Hide();
        else
            TapAndSettle("OK");
        // The request has to end whether the popup was hidden from code or closed by its button,
        // with each callback run once.
        Run(request, seconds: 1);
        Settle();

        Reload();
        Assert.Equal(coins + 100, Player.Coin);
        Assert.Equal(["told", "closed"], calls);
    }

    [Fact]
    public void APriceThatCountsForANewDaysMissionIsSavedWithItsPet()
    {
        (Player.Gem, Now) = (80, Now.AddDays(1));
        // The reload inside the payment brings back the stored balance. Reading 80 afterwards
        // means that counting the mission on a new day did not store the spent gems ahead of the
        // pet they buy.
        RewardApplyService.Sell(RewardType.Pet, 1, onSold: () => { }, pay: () =>
        {
            Player.Gem = 0;
            PlayerDatas.AddChallengeProgress(TaskChallenge.PurchaseInGemShop, 1);
            Reload();
        });
        Assert.Equal(80, Player.Gem);
    }

    [Fact]
    public void AnEggWaitsForTheNestAndNeverReplacesAnother()
    {
        (Player.LastEggGotAt, var received) = (1, 0);
        // With an egg already in the nest, closing the popup neither runs settle nor adds a pet,
        // so the reward stays unreceived.
        RewardApplyService.ApplyAndShowResultIfEnable(RewardType.Egg, [1], settle: () => received++).Forget();
        TapAndSettle("OK");
        Assert.Equal((1, 0, 0), (Player.LastEggGotAt, received, Pets.Count));

        // Applied directly, the egg cannot wait, so it becomes a pet at once and the nest keeps
        // its own egg.
        PlayerDatas.ApplyReward((int)RewardType.Egg, 1);
        Assert.Equal((1, 1), (Player.LastEggGotAt, Pets.Count));
    }

    [Theory]
    [InlineData("やめる", 0)]
    [InlineData("受け取る", 1)]
    public void ASecondVirusNeedsConsent(string answer, int expected)
    {
        var applied = 0;
        Player.IsInfection = true;
        // The request ends with null while the question is still on screen. Whether the virus is
        // applied depends on the answer tapped afterwards.
        Assert.Null(Run(RewardApplyService.ApplyAndShowResultIfEnable(RewardType.Virus, [1], () => applied++)));
        TapAndSettle(answer);
        Assert.Equal(expected, applied);
    }

    [Theory]
    [InlineData(RewardType.Exp, 30, "Lv.4→5")]
    [InlineData(RewardType.BattlePass, 0, "プレミアムパスを\n獲得しました")]
    public void AMissionTellsOfALevelThatItBringsAndOfAPass(RewardType type, int value, string told)
    {
        // At 400 the player is on level 4, and the 30 points of the first case are enough to reach
        // level 5.
        Player.Exp = 400;
        ChallengeActions.Receive(new(new() { id = 900, RewardType = type, RewardValue = value }, default), [], () => { });
        Settle();
        Assert.Contains(told, Texts);
    }

    [Fact]
    public void EachRandomSkinIsGrantedOnce()
    {
        var request = new ApplyRewardParams(RewardType.SkinRandom, [2, 3]);
        RewardApplyService.ApplyAndShowResultIfEnableWithParams(request).Forget();
        Settle();
        // The two request values, 2 and 3, are replaced by the three skins drawn.
        Assert.Equal(3, request.Values.Length);
        // The same skin may be drawn twice, so ids are counted first: draws of 12, 12 and 15 would
        // need two owned of 12 and one of 15.
        Assert.All(request.Values.CountBy(id => (int)id), drawn => Assert.Equal(drawn.Value, SkinService.OwnedCount(drawn.Key)));
    }

    [Fact]
    public void AGoldenEggsPetIsSavedBeforeItCracks()
    {
        RewardApplyService.ShowAndLotteryPet(RewardType.GoldenEgg, EggAnimator.Get((int)RewardType.GoldenEgg), null);
        // The pet is stored as opened before the animation has run a frame, so quitting while the
        // egg cracks cannot lose it.
        Reload();
        Assert.True(Assert.Single(Pets).IsOpen);
        Assert.Null(Scene.Find<PopupPetList>());
        Run(Wait.Seconds(3));
        Assert.Null(Scene.Find<EggAnimator>());
        Assert.NotNull(Scene.Find<PopupPetList>());
    }

    /// <summary>
    /// Four ways of paying out a golden egg meet in the same two checks at the end: one pet is
    /// owned, and a text on screen contains its name. Each case only has to bring its own flow to
    /// the point of paying.
    /// </summary>
    [Theory]
    [InlineData("missions")]
    [InlineData("login")]
    [InlineData("late race")]
    [InlineData("jump")]
    public void AnEggAmongOtherRewardsIsToldOfAsTheNewPet(string way)
    {
        const int Egg = (int)RewardType.GoldenEgg;
        switch (way)
        {
            case "missions":
                MultiRewardService.OnReceiveAll([new() { id = 900, RewardType = RewardType.GoldenEgg }]);
                break;
            case "login":
                // With the shipped bonuses gone, the added one, whose first day pays the egg, is
                // the only candidate.
                MasterDatas.List<LoginBonusEntity>().Clear();
                AddMaster(new LoginBonusEntity { id = 9 });
                AddMaster(new LoginDetailEntity { LoginBonusId = 9, LoginDayIndex = 1, RewardType = RewardType.GoldenEgg });
                NTPClient.IsFixedDiffTime = true;
                LoginBonusService.GetLoadTypeLoginBonusIfEnable();
                Node.Create<SpecialLoginBonusScreen>();
                break;
            case "late race":
                MainTutorialPhase.CompletedMainTutorial.Complete();
                var race = new SpecialEventEntity(SpecialEventType.Race) { id = 900, ParamId = 900 };
                // The race ended yesterday, so its reward is paid on entering the home scene. The
                // score of 10 set below just meets the reward row's score.
                race.RefreshDateTimes(InDays(-2), InDays(-1));
                AddMaster(race);
                AddMaster(new RaceDetailEntity { id = 900, reward_group_id = 900, reward_point_interval = 99 });
                AddMaster(new RaceRewardEntity { group_id = 900, score = 10, reward_type = Egg });
                RaceService.GetPlayerData(900).Score = 10;
                Preferences.SetInt("HasShownBeginnerMissionPopIfNeeded", 1);
                SceneType.Outgame.Load();
                Assert.True(GameLoop.StepUntil(() => Pets.Count > 0, 9));
                TapAndSettle(GlobalWord.Close);
                break;
            case "jump":
                MasterDatas.List<JumpEntity>().Clear();
                AddMaster(new JumpEntity { id = 9, reward_group_ids = "900" });
                AddMaster(new JumpRewardEntity { reward_group_id = 900, score = 1, reward_type_int = Egg, reward_params = "0" });
                Scene.Load(nameof(SceneType.Jump));
                Settle();
                var game = Scene.Find<GameStatement>()!;
                game.RefreshJumpPlayer(new() { MaxReachY = 1 });
                // The first state reaches height 1, the score that the reward row asks for, and
                // the death then ends the game and pays.
                game.RefreshJumpPlayer(new() { IsDead = true });
                break;
        }

        Assert.True(GameLoop.StepUntil(() => Pets.Count > 0, 9));
        var name = MasterDatas.List<PetInfoEntity>().Get(Assert.Single(Pets).PetId).Name;
        Assert.True(GameLoop.StepUntil(() => Texts.Any(text => text.Contains(name)), 9));
    }

    [Fact]
    public void TheHomeEggHatchesAPetToTakeAlong()
    {
        // The second is the pet that goes along already.
        for (var egg = 0; egg < 2; egg++)
        {
            // The same seed on both rounds hatches the same pet, which makes the second a
            // duplicate of the one taken along. The list must still hold one pet, and the nest
            // must be empty, shown by 0.
            Rng.Seed(1);
            Player.LastEggGotAt = 1;
            var hatching = PopupPetList.ShowAsync(default);
            TapAndSettle("連れて行く");
            Run(hatching, seconds: 1);
            Reload();
            Assert.Equal((0, Assert.Single(Pets).PetId), (Player.LastEggGotAt, Player.CurPetId));
        }
    }

    [Fact]
    public void AnEggWithNothingToHatchIsKeptAndHoldsNobodyUp()
    {
        // Without gacha terms no pet can be drawn. Both ways of opening the egg must then finish
        // at once, so that a flow waiting on them goes on, and the egg stays in the nest.
        MasterDatas.List<PetGachaTermEntity>().Clear();
        (Player.LastEggGotAt, var isClosed) = (1, false);
        EggType.Rainbow.ShowGetPetPop(() => isClosed = true);
        Assert.True(PopupPetList.ShowAsync(default).IsCompletedSuccessfully && isClosed);
        Assert.Equal(1, Player.LastEggGotAt);
        Assert.Null(Scene.Find<PopupPetList>());
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void ADuplicatePetLogsTheLevelThatItReaches(int level)
    {
        var row = PlayerDatas.GetOrAdd<PlayerPetEntity>(1);
        (row.IsOpen, row.Exp) = (true, MasterDatas.List<PetInfoEntity>().Get(1).GetLvNeededExp(level) - 1);
        // The row stands one point short of the level, so the duplicate's experience carries it
        // over. For level 2 the popup shows LV1 → LV2 and the one event logged is GetPetLv2.
        RewardApplyService.ShowAndApplyPet(1, null);
        Settle();
        Assert.Contains($"LV{level - 1} → LV{level}", Texts);
        Assert.Equal([$"GetPetLv{level}"], Events);
    }

    [Fact]
    public void TheWheelPaysWhatStopsUnderItsPointer()
    {
        var wheel = Node.Create<SpinWheel>(Canvas.Create("Test"));
        for (var spin = 0; spin < 5; spin++)
        {
            var hasStopped = false;
            var won = wheel.Spin(() => hasStopped = true);
            Run(Wait.Until(() => hasStopped));
            var items = wheel.GetComponentsInChildren<SpinItem>();
            // The pointer is at the top, so the winning slot is the one with the greatest height
            // once the wheel has stopped. Five spins make a chance match unlikely.
            Assert.Equal(won.RewardIndex, items.Index().MaxBy(slot => slot.Item.Node.Position.Y).Index);
        }

        var popup = BasePopup.Open<PopupSpinAnimation>()!;
        TapAndSettle("まわす");
        Run(popup.WaitForCloseAsync(), seconds: 6);
        // The wheel's popup has closed by itself, so the one found here is another that tells of
        // the prize.
        Assert.NotNull(Scene.Find<BasePopup>());
    }

    [Fact]
    public void ReceivingAllSavesTheReceiptsWithTheRewards()
    {
        var coins = Player.Coin;
        var missions = MasterDatas.List<ChallengeDetailEntity>().Where(row => row.RewardType == RewardType.Coin).Take(3).ToList();
        // Progress is raised to the goal so that the missions are complete and can be received.
        missions.ForEach(row => PlayerDatas.AddChallengeProgress(row.Task, row.Goal));
        MultiRewardService.OnReceiveAll(missions);
        Reload();
        Assert.Equal(coins + missions.Sum(row => row.RewardValue), Player.Coin);
        Assert.All(missions, row => Assert.True(PlayerDatas.List<PlayerChallengeDetailEntity>().Get(row.id).IsReceived));
    }

    [Fact]
    public void TheBossTreasureLeavesTheRoomEvenWhenClosedByItsBackground()
    {
        var left = 0;
        RewardApplyService.ApplyRewardExExStage(() => left++);
        Settle();
        // The background button closes the popup without its OK, and the callback for leaving must
        // still run once.
        Scene.Find<PopupCoin>()!.Node.Find("Blocker")!.GetComponent<Button>()!.OnClick.Invoke();
        Reload();
        Assert.Equal((1, 1), (left, SkinService.OwnedCount((int)MasterDatas.GetParam("skin_id_exex_boss"))));
    }

    [Fact]
    public void OnlyTheFirstShareOfADayPays()
    {
        var coins = Player.Coin;
        var button = Node.Create<ShareButton>(Canvas.Create("Test"));
        // Days are added to the clock and coins are counted from the start: a second share on the
        // same day leaves the total at 30, and one on the next day brings it to 60.
        foreach (var (days, earned) in new[] { (0, 30), (0, 30), (1, 60) })
        {
            Now += TimeSpan.FromDays(days);
            Tap(button);
            TapAndSettle("シェアする");
            Assert.Equal(coins + earned, Player.Coin);
            Run(PM.I.HideAllAsync());
            Settle();
        }

        Assert.True(File.Exists(ShareService.ImagePath));
    }

    [Fact]
    public void ChoosingASearchedWordPutsItFirst()
    {
        MasterDatas.List<EmotionWordEntity>().ForEach(word => EmotionWordService.Open(word.id));
        BasePopup.Open<PopupWordSelect>()!.Data.Value = new(EmotionWordUseCaseType.ForV, "にげて");
        TapAndSettle("にげて！");
        Assert.Contains("設定済　1", Texts);
        Assert.DoesNotContain("よろしく！", Texts);
    }

    /// <summary>
    /// Skin values are an id and a count, so 40 and 3 end in "x3". An empty list reads as an amount
    /// of 0, and a present without a matching row is called "no name".
    /// </summary>
    [Theory]
    [InlineData(RewardType.Coin, new[] { 100 }, "青銭:100 枚")]
    [InlineData(RewardType.Gem, new int[0], "ジェム:0 個")]
    [InlineData(RewardType.Skin, new[] { 40, 3 }, "つきのじょおう x3")]
    [InlineData(RewardType.SkinRandom, new[] { 4 }, "☆4 ランダムスキン")]
    [InlineData(RewardType.TowerDailyTicket, new[] { 2 }, "水チケ:2 ")]
    [InlineData(RewardType.RealPresent, new[] { 9 }, "no name")]
    public void SentencesNameTheRewardAndItsAmount(RewardType type, int[] values, string expected) =>
        Assert.Equal(expected, RewardSentenceUtil.GetRewardSentence(type, values, ":"));
}
