/*
 * Checks what gacha and medal rows work out from their columns. A test builds rows in memory,
 * registers with AddMaster those that the method looks up, then compares the answer with a value
 * worked out by hand. Such rows must be added before the term is asked, while the rate, bonus and
 * loop reward tests need no tables.
 */
namespace Torvane0.Tests;

public sealed class GachaRowTests : GameTest
{
    [Theory]
    [InlineData(69.9, false, GachaRarityType.Normal1)]
    [InlineData(70, false, GachaRarityType.Normal2)]
    [InlineData(90, false, GachaRarityType.Normal3)]
    [InlineData(99, false, GachaRarityType.Pickup4)]
    [InlineData(100, false, GachaRarityType.Pickup4)]
    [InlineData(0, true, GachaRarityType.Pickup3)]
    public void ARollOnABoundaryFallsIntoTheNextRarity(double roll, bool isGuarantee, GachaRarityType expected)
    {
        // The rates add up to 30, so Normal1 keeps the first 70 points and the limits fall at 70,
        // 90 and 99. A roll on a limit takes the upper rarity, and 100 must still give Pickup4.
        var rates = new PetGachaAppearTableEntity { normal_2 = 20, normal_3 = 9, pickup_4 = 1, guarantee_pickup_3 = 100 };

        Assert.Equal(expected, rates.GetRarityRandom(roll, isGuarantee));
    }

    [Theory]
    [InlineData(GachaRuleType.RendaAlways, 1, 40, 41)]
    [InlineData(GachaRuleType.RendaAlways, 2, 16, 29)]
    [InlineData(GachaRuleType.Normal, 2, 0, 29)]
    public void TapPricesFallBackToTheStandardRows(GachaRuleType rule, int tableId, int paid, int free)
    {
        // Only row 1 exists, so table id 2 finds no prices and falls back to 16 and 29, or to a
        // paid id of 0 under the Normal rule.
        AddMaster(new GachaPriceIdTableEntity { id = 1, consecutive_tap = 40, consecutive_tap_free = 41 });
        var term = new GachaTermEntity(2) { rule_type_int = (int)rule, gacha_price_id_table_id = tableId };

        Assert.Equal((paid, free), (term.ConsecutiveTapPurchaseGachaPriceId(), term.ConsecutiveTapFreeGachaPriceId()));
    }

    [Fact]
    public void ATermAdvertisesItsFiveBestPickUpPrizes()
    {
        static GachaDetailEntity Prize(int value, int group, int pickUp) =>
            new() { id = value, item_value = value, sort_order = value, group_id = group, is_pick_up = pickUp, _item_type = "Coin" };
        // Prize 7 is no pick-up and prize 8 is in group 4, outside "1,3". Of the six left, 1 ranks
        // lowest and misses the five places.
        AddMaster([.. Enumerable.Range(1, 6).Select(value => Prize(value, 3, 1)), Prize(7, 3, 0), Prize(8, 4, 1)]);

        Assert.Equal([6, 5, 4, 3, 2], new GachaTermEntity(2) { PurchaseGachaGroupIds = "1,3" }.GetPickUpSkinIds());
    }

    [Theory]
    [InlineData(0, 501)]
    [InlineData(5, 502)]
    public void AMedalMachineAdvertisesTheSkinOfThePlayersBox(int resetCount, int skinId)
    {
        AddMaster(new GatherEntity { id = 9, is_potal = 2 });
        AddMaster(
            new GatherGachaEntity { id = 1, loop_id = 2, loop_count = 0, main_group_ids = "1" },
            new GatherGachaEntity { id = 2, loop_id = 2, loop_count = 1, main_group_ids = "2" });
        AddMaster(
            new GatherGachaDetailEntity { id = 1, group_id = 1, count = 0, item_type = (int)RewardType.Skin, item_params = "500" },
            new GatherGachaDetailEntity { id = 2, group_id = 1, count = 1, item_type = (int)RewardType.Skin, item_params = "501,1" },
            new GatherGachaDetailEntity { id = 3, group_id = 2, count = 1, item_type = (int)RewardType.Skin, item_params = "502" });
        // A ResetCount of 5 is past the last box and must stay on it, giving 502. In the first box
        // the entry with count 0 is passed over for 501.
        PlayerDatas.AddIfEnable(new PlayerGatherEntity { GatherId = 9, ResetCount = resetCount });

        Assert.Equal([skinId], new GachaTermEntity(2) { rule_type_int = (int)GachaRuleType.Medal }.GetPickUpSkinIds());
    }

    /// <summary>
    /// Owning 4 reaches threshold 3 and gives 20. Threshold 9 has no rate beside it, hence -1.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(0, true, 10)]
    [InlineData(4, false, 20)]
    [InlineData(5, false, 30)]
    [InlineData(9, false, -1)]
    public void ASkinBonusFollowsTheHighestThresholdReached(int owned, bool canGetMinimum, int rate) =>
        Assert.Equal(rate, new GatherBonusEntity { owned_counts = "1,3,5,9", rate_values = "10,20,30" }.GetRate(owned, canGetMinimum));

    [Fact]
    public void LoopRewardsCarryOnFromTheLastFixedOne()
    {
        var gather = new GatherEntity { loop_reward_score = 100 };
        // Index 2 is the third repeat: id 20 + 3, score 900 + 3 * 100.
        var third = new GatherRewardData(2, gather, new GatherRewardEntity { id = 20, score = 900 });

        Assert.Equal((23, 1200, true), (third.id, third.score, third.is_loop));
    }
}
