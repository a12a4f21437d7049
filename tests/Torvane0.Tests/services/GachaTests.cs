/*
 * Checks a gacha draw from price to saved prize. The constructor sets up one machine whose pool
 * has a common skin, a rarer guaranteed one and a blank, and leaves the player without coins.
 * Tests then add a price, give the player something to pay with, run the draw and compare wallet,
 * skins and history. Results also pass through static state in GachaService, such as
 * LastDrawedGachaParameters, which redraw offers and endless runs build on. Reload after a draw
 * shows what was really saved.
 */
namespace Torvane0.Tests;

public sealed class GachaTests : GameTest
{
    private const int Common = 11;
    private const int Rare = 12;
    private const int Blank = 13;

    private readonly GachaTermEntity _term;

    public GachaTests()
    {
        _term = Machine(GachaRuleType.Normal);
        AddMaster(new SkinEntity { id = Common }, new() { id = Rare });
        // By weight, Common to Rare is 3 to 1. Only Rare can fill a guaranteed place, and Blank
        // has no weight, so it cannot be drawn unless a test adds a row for it.
        AddMaster(
            new GachaDetailEntity { group_id = 1, _item_type = "Skin", item_value = Common, percentRaw = 3 },
            new()
            {
                group_id = 1,
                _item_type = "Skin",
                item_value = Rare,
                percentRaw = 1,
                is_guarantee = true,
                guaranteePercentRaw = 1,
                appear_rarity = (int)GachaRarityType.Normal3,
            },
            new() { group_id = 1, _item_type = "Hazure", item_value = Blank, appear_rarity = (int)GachaRarityType.Pickup4 });
        Player.Coin = 0;
    }

    private static List<PlayerGachaHistoryEntity> History => PlayerDatas.List<PlayerGachaHistoryEntity>();

    /// <summary>
    /// Without an appear table the weights decide, 1 / (3 + 1) = 0.25. With one the rarity is
    /// rolled first: Normal3 has a rate of 10 and Rare is its only prize, hence 0.1.
    /// </summary>
    [Theory]
    [InlineData(0, 0.25)]
    [InlineData(1, 0.1)]
    public void SeededDrawsRepeatAndMatchTheirRates(int appearTableId, double rareShare)
    {
        AddMaster(new PetGachaAppearTableEntity { normal_3 = 10 });
        // A new generator with the same seed is made for each call. Sharing one would carry on its
        // sequence, and the two draws would differ.
        List<GachaResultData> Draw() => GachaService.GetGachaResultDatasFromLot([1], 8000, false, appearTableId, new SeededRandom(5));

        var prizes = Draw();

        Assert.Equal(prizes, Draw());
        Assert.Equal(rareShare, prizes.Count(prize => prize.ItemParam == Rare) / 8000.0, tolerance: 0.015);
        Assert.DoesNotContain(prizes, prize => prize.ItemParam == Blank);
    }

    [Fact]
    public void APaidDrawHonoursItsGuaranteeAndIsSavedWhole()
    {
        var price = AddMaster(new GachaPriceEntity { _DrawCount = 10, _CostValue = 100, GuaranteeCount = 4, PieceCount = 2 });
        // The challenge is added inside the initialiser because the detail needs its id.
        AddMaster(new ChallengeDetailEntity { ChallengeId = AddMaster(new ChallengeEntity()).id, Task = TaskChallenge.CoinGacha });
        Player.Coin = 150;

        Assert.Equal(GachaResultType.Ok, Run(GachaService.ExecuteGachaAsync(price.id, _term.id, new SeededRandom(1))));
        Reload();

        // Reload has discarded what was not saved. The guaranteed prizes take the first four
        // places, and the history keeps the order of the results.
        Assert.All(GachaService.GachaResults.Take(4), prize => Assert.Equal(Rare, prize.ItemParam));
        Assert.Equal(GachaService.GachaResults.Select(prize => prize.ItemParam), History.Select(row => row.ItemParam));
        // One draw of ten costs 100 of the 150 coins and adds its 2 pieces once, but it counts as
        // ten towards the challenge.
        Assert.Equal((50, 2, 10, 10), (Player.Coin, Player.Piece, History.Count, ChallengeService.GetPlayerData(1).Progress));
        Assert.False(SkinService.IsNewSkin(Rare));
    }

    [Fact]
    public void AsTheFirstDeedOfADayAPaymentStillWaitsForItsPrizesToBeSaved()
    {
        Player.Coin = 150;
        // Puts the 150 coins on record, so the value after the last Reload can be told from an
        // unsaved one.
        SaveAndReload();
        Now += TimeSpan.FromDays(1);
        var price = AddMaster(new GachaPriceEntity { _CostValue = 100 });

        Assert.Equal(GachaResultType.Ok, Run(GachaPriceEntityExtension.ConsumeAsync(new(price, [1], _term))));
        // The payment reports Ok but writes nothing by itself. If the game stopped before the
        // prizes were stored, the player would still have the coins.
        Reload();

        Assert.Equal(150, Player.Coin);
    }

    [Theory]
    [InlineData(GachaConsumeType.Coin, GachaResultType.ShortCoin)]
    [InlineData(GachaConsumeType.Ticket, GachaResultType.ShortTicket)]
    [InlineData(GachaConsumeType.BlueBall, GachaResultType.ShortBall)]
    [InlineData(GachaConsumeType.BlueFlag, GachaResultType.ShortFlag)]
    [InlineData(GachaConsumeType.Piece, GachaResultType.ShortPiece)]
    [InlineData(GachaConsumeType.TowerDailyPiece, GachaResultType.ShortTowerDailyPiece)]
    [InlineData(GachaConsumeType.GatherToken, GachaResultType.OutOfTermGather)]
    [InlineData(GachaConsumeType.AttackGem, GachaResultType.ShortAttackGem)]
    [InlineData(GachaConsumeType.AdditionalVideo, GachaResultType.NotPreparedVideoYet)]
    [InlineData(GachaConsumeType.TowerDailyVideo, GachaResultType.End)]
    [InlineData((GachaConsumeType)15, GachaResultType.InvalidGachaConsumeType)]
    public void ARefusedPaymentGrantsAndCostsNothing(GachaConsumeType type, GachaResultType refusal)
    {
        // Cost is 10 and the player holds 9, so the refusals come from being one short. The limit
        // of 1 shows below whether a refused attempt was counted.
        var price = AddMaster(new GachaPriceEntity { ConsumeTypeRaw = (int)type, _DrawCount = 3, _CostValue = 10, LimitCount = 1 });
        (Player.Coin, Player.GachaTicket, Player.Piece) = (9, 9, 9);
        // The tower video gets no answer at all and has to end by itself within the 101 seconds,
        // while the others would be told of a failure.
        AnswerVideos(type == GachaConsumeType.TowerDailyVideo ? null : false);

        Assert.Equal(refusal, Run(price.ExecuteGachaWithParamsAsync(_term, [1]), seconds: 101));

        Assert.Equal((9, 9, 9, 1), (Player.Coin, Player.GachaTicket, Player.Piece, price.GetDrawRemainCount(_term.id)));
        Assert.True(SkinService.IsNewSkin(Common) && SkinService.IsNewSkin(Rare));
        Assert.Empty(History);
        // A refusal must not leave parameters behind, since a later redraw would start from them.
        Assert.Null(GachaService.LastDrawedGachaParameters.GachaPrice);
    }

    /// <summary>
    /// Starting from 50 of each, only the currency of the price drops by 10. Paying twice would
    /// leave 30.
    /// </summary>
    [Theory]
    [InlineData(GachaConsumeType.Coin, 40, 50, 50)]
    [InlineData(GachaConsumeType.Ticket, 50, 40, 50)]
    [InlineData(GachaConsumeType.Piece, 50, 50, 40)]
    public void ADrawTakesItsPriceOnce(GachaConsumeType type, int coins, int tickets, int pieces)
    {
        var price = AddMaster(new GachaPriceEntity { ConsumeTypeRaw = (int)type, _DrawCount = 1, GuaranteeCount = 1, _CostValue = 10 });
        (Player.Coin, Player.GachaTicket, Player.Piece) = (50, 50, 50);

        Assert.Equal(GachaResultType.Ok, Run(price.ExecuteGachaWithParamsAsync(_term, [1])));
        Assert.Equal((coins, tickets, pieces), (Player.Coin, Player.GachaTicket, Player.Piece));
    }

    [Fact]
    public void TheFreeDrawReturnsAtThreeAndALimitAfterItsWait()
    {
        var price = AddMaster(new GachaPriceEntity { id = 2, _DrawCount = 1, _CostValue = 100, LimitCount = 1 });
        // The free draw is open only for the machine and count named in this parameter.
        Unlock("free_coin_gacha", $"{_term.id},1");
        Assert.True(GachaService.CanDrawFreeCoin(_term, price.id));
        Assert.Equal(GachaResultType.Ok, Run(price.ExecuteGachaAsync(_term, isFreeCoin: true)));
        Reload();

        Assert.False(GachaService.CanDrawFreeCoin(_term, price.id));
        // The free draw was used at StartTime and is available again just after three hours.
        Now = StartTime.AddHours(3).AddSeconds(1);
        Assert.True(GachaService.CanDrawFreeCoin(_term, price.id));

        // The free draw also used up the limit of 1. Exactly 30 days later it still counts; on day
        // 31 it is cleared, and the refusal changes to the missing coins.
        foreach (var (days, expected) in new[] { (30, GachaResultType.RemainCountZero), (31, GachaResultType.ShortCoin) })
        {
            Now = StartTime.AddDays(days);
            GachaService.ResetDrawLimit(_term.id, waitDays: 30);
            Assert.Equal(expected, GachaService.CanConsume(price, isFreeCoin: false, _term.id));
        }
    }

    [Fact]
    public void ARedrawOfferRecordsEachDrawButGrantsOnlyTheOneKept()
    {
        // Price 2 is the second one added below, the one paid for by watching a video.
        AddMaster(new AdditionalVideoGachaParamEntity { gacha_type = (int)AdditionalVideoGachaType.Redraw, gacha_price_id = 2 });
        var price = AddMaster(
            new GachaPriceEntity { _DrawCount = 1, GuaranteeCount = 1, AdditionalVideoGachaParamId = 1 },
            new()
            {
                ConsumeTypeRaw = (int)GachaConsumeType.AdditionalVideo,
                _DrawCount = 1,
                GuaranteeCount = 1,
                AdditionalVideoGachaParamId = 1,
            });
        AnswerVideos(true);

        Run(price.ExecuteGachaAsync(_term));
        Assert.Equal(GachaResultType.Ok, Run(GachaService.ExecuteAdditionalVideoGachaAsync(GachaService.LastDrawedGachaParameters)));
        // Both draws have run, yet the skin is still new: with an offer attached, granting is left
        // to the call that follows.
        Assert.True(SkinService.IsNewSkin(Rare));

        GachaService.ApplyRewardsAndHistories(GachaService.LastDrawedGachaParameters);
        Assert.Equal(1, PlayerDatas.List<PlayerSkinEntity>().Get(Rare).Count);
        // One skin is granted, but the history has a row for the first draw and one for the
        // redraw.
        Assert.Equal(
            [AdditionalVideoGachaType.NotVideo, AdditionalVideoGachaType.Redraw],
            History.Select(row => row.AdditionalVideoGachaType));
    }

    /// <summary>
    /// With weight 0 the blank comes only from the fixed index, 45. With an overwhelming weight it
    /// is still kept out of the first thirty and comes at 31.
    /// </summary>
    [Theory]
    [InlineData(0, 45)]
    [InlineData(1_000_000, 31)]
    public void AnEndlessRunEndsOnItsBlankButNotInTheFirstThirty(int blankWeight, int length)
    {
        SetParam("hazure_skin_id", Blank);
        SetParam("infinite_gacha_hazure_index", 45);
        AddMaster(new GachaDetailEntity { group_id = 1, _item_type = "Hazure", item_value = Blank, percentRaw = blankWeight });
        var term = Machine(GachaRuleType.Infinite);
        var price = AddMaster(new GachaPriceEntity { _DrawCount = 10, _CostValue = 1, _price_type_int = (int)GachaPriceType.Infinite });
        GachaService.GachaResultMode = GachaResultMode.InfiniteNow;

        // Rounds add ten prizes to the same run, so nine are more than enough for 45 and the loop
        // still ends if the blank fails to come.
        for (var draws = 0; draws < 9 && !GachaService.HasResultContainsHazure; draws++)
        {
            // Having no coin in the middle of a run must refuse the round without losing the
            // prizes gathered so far.
            Assert.Equal(GachaResultType.ShortCoin, Run(price.ExecuteGachaAsync(term)));
            Player.Coin = 1;
            Run(price.ExecuteGachaAsync(term));
        }

        var run = GachaService.LastDrawedGachaParameters.GachaHistories!;
        Assert.Equal((length, Blank), (run.Count, run[^1].ItemParam));
        // The run is held in the draw parameters and is not yet written to the history.
        Assert.Empty(History);
    }

    [Fact]
    public void AMedalDrawShrinksToTheTokensHeld()
    {
        var gather = AddMaster(new GatherEntity { is_potal = 1 });
        AddMaster(new GatherGachaEntity { loop_id = 1, normal_group_ids = "1" });
        AddMaster(new GatherGachaDetailEntity { group_id = 1, count = 5, item_type = (int)RewardType.Gem, item_params = "1" });
        var price = AddMaster(new GachaPriceEntity
        {
            ConsumeTypeRaw = (int)GachaConsumeType.GatherToken,
            _DrawCount = 10,
            _CostValue = 10,
            _price_type_int = (int)GachaPriceType.GatherGacha,
        });

        // A prize costs 10 tokens. With 35 the draw shrinks to 3 and leaves 5. With 105 it could
        // reach 10, but the box of 5 has only 2 left, so 20 are paid and 85 stay.
        foreach (var (granted, gems, left) in new[] { (35, 3, 5), (100, 5, 85) })
        {
            PlayerDatas.ApplyReward((int)RewardType.GatherToken, granted);
            Run(price.ExecuteGachaAsync(_term));
            Assert.Equal((gems, left), (Player.Gem, PlayerDatas.List<PlayerGatherEntity>().Get(gather.id).OwnedCount()));
        }

        Assert.Equal(GachaResultType.NoGatherGachaDetail, Run(price.ExecuteGachaAsync(_term)));
    }

    [Fact]
    public void BlueBallsLevelUpToTheirCapAndAreAllSpentOnADraw()
    {
        var term = AddMaster(new BlueBallGachaTermEntity());
        AddMaster(new BlueBallGachaExpEntity { TermId = term.id, Lv = 1, Capacity = 10 });
        AddMaster(new BlueBallGachaExpEntity { TermId = term.id, Lv = 2, Capacity = 30, gacha_group_ids = "1" });
        AddMaster(new GachaPriceEntity { id = 8, ConsumeTypeRaw = (int)GachaConsumeType.BlueBall, _DrawCount = 10, GuaranteeCount = 1 });
        // A level is reached at exactly its capacity: 9 is still level 0, 10 is level 1.
        Assert.Equal([0, 1, 1, 2], new[] { 9, 10, 29, 30 }.Select(BlueBallService.GetCurrentLv));
        Assert.Equal(GachaResultType.ShortBall, GachaService.DrawBlueBallGacha());

        BlueBallService.GrantBall(15);
        // Fifteen balls give level 1, which names no prize groups, so the draw is refused with the
        // balls kept.
        Assert.Equal(GachaResultType.NoBlueBallPickupDetail, GachaService.DrawBlueBallGacha());
        // Progress is measured from zero to the next capacity, 15 / 30, and not from the start of
        // the level.
        Assert.Equal(0.5f, BlueBallService.GetGachaExpProgress(Player.BlueBall));

        // 15 + 99 is cut to the highest capacity, 30.
        BlueBallService.GrantBall(99);
        Assert.Equal((30, true), (Player.BlueBall, BlueBallService.IsLvMax));
        Assert.Equal(GachaResultType.Ok, GachaService.DrawBlueBallGacha(new SeededRandom(1)));
        Reload();
        // The balls are spent whole. The history has eleven rows, one more than the draw count,
        // and begins with the guaranteed skin.
        Assert.Equal((0, 11, Rare), (Player.BlueBall, History.Count, History[0].ItemParam));
    }

    [Fact]
    public void ATappingPlayEndsOnceAndItsBestScoreDecidesThePrizes()
    {
        var (term, goals) = (Machine(GachaRuleType.RendaLimited), 0);
        ConsecutiveTapService.Init();
        (ConsecutiveTapService.GoalAt, ConsecutiveTapService.OnGoal) = (MWUtil.Time.GetUtcNowDateTime().AddSeconds(1.5), () => goals++);
        // The goal lies at 1.5 seconds, so the update at 1 is early, the one at 2 fires, and the
        // one at 3 must not fire again.
        foreach (var expected in new[] { 0, 1, 1 })
        {
            Now += TimeSpan.FromSeconds(1);
            ConsecutiveTapService.Update();
            Assert.Equal(expected, goals);
        }

        // The best score is the number of prizes, held between 44 and 444.
        foreach (var (score, prizes) in new[] { (10, 44), (100, 100), (1000, 444) })
        {
            PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(term.id).MaxScore = score;
            Assert.Equal(prizes, new GachaPriceEntity().GetItemCount(term));
        }
    }

    /// <summary>
    /// The id follows from the rule, so machines with different rules can stand side by side in one
    /// test, but two with the same rule would share an id.
    /// </summary>
    private static GachaTermEntity Machine(GachaRuleType rule) =>
        AddMaster(new GachaTermEntity { id = 2 + (int)rule, CoinGachaGroupIds = "1", rule_type_int = (int)rule });

    /// <summary>Every video is watched, fails, or with null never answers.</summary>
    private static void AnswerVideos(bool? isWatched) => GlobalEventDispatcher.Register(DispatchEventType.ShowRewardVideoAd, args =>
    {
        // Argument 1 is the callback for a watched video and 2 the one for a failure. With null
        // neither is called, which leaves the waiting code to its own time limit.
        if (isWatched is { } watched)
            ((Action)args[watched ? 1 : 2]!)();
    });
}
