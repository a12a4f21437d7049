/*
 * Checks what the skin shop lists, sells and marks with a dot, and that the gem and run shops
 * refuse rewards of no present use. Most tests go through OpenShop, which reduces the masters to
 * one shop with one item, lets the test arrange its own state and then shows the screen. Purchases
 * are made by tapping prices and buttons, and Reload before an assertion shows that the result was
 * saved.
 */
namespace Torvane0.Tests;

public sealed class ShopTests : UiGameTest
{
    /// <summary>
    /// An egg leads if it can be paid for and isn't used up. At 499 coins the normal egg falls
    /// behind even the sold-out item 2; with 9 fragments and five eggs bought both kinds do,
    /// although 500 coins would pay. Item 3 is in another shop's group and never appears.
    /// </summary>
    [Theory]
    [InlineData(500, 10, 0, "GoldFragment Normal 1 2")]
    [InlineData(499, 10, 0, "GoldFragment 1 2 Normal")]
    [InlineData(500, 9, 5, "1 2 GoldFragment Normal")]
    public void EggsLeadTheListOnlyWhileTheyCanBeHadAndSoldOutItemsSink(int coins, int fragments, int eggsBought, string order)
    {
        SetParam("shop_egg_aozeni_cost", 500);
        SetParam("shop_egg_fragment_cost", 10);
        AddMaster(new SkinShopEntity { id = 7 });
        AddMaster(
            new SkinShopDetailEntity { id = 1, GroupId = 7, _SortOrder = 10, PurchaseLimit = 1 },
            new SkinShopDetailEntity { id = 2, GroupId = 7, _SortOrder = 20, PurchaseLimit = 1 },
            new SkinShopDetailEntity { id = 3, GroupId = 8, _SortOrder = 30, PurchaseLimit = 1 });
        PlayerDatas.AddIfEnable(new PlayerSkinShopDetailEntity { ShopDetailId = 2, PurchaseCount = 1 });
        (Player.Coin, Player.EggFragment, Player.NormalEggPurchasedCount) = (coins, fragments, eggsBought);

        // Eggs have no entity, so they go by their type in the expected order.
        var entries = SkinShopDetailData.List(SkinShopType.Normal).Select(entry => entry.Entity?.id.ToString() ?? $"{entry.EggType}");

        Assert.Equal(order, string.Join(' ', entries));
    }

    [Fact]
    public void ATicketBuysOneSkinAndIsSavedWithIt()
    {
        OpenShop(SkinShopContent.kSkinExchangeTicket, RewardType.Skin, 5, () =>
        {
            AddMaster(new GatherEntity { id = 3 });
            // A time other than 0 means that the ticket is held; spending it sets 0 again.
            PlayerDatas.GetOrAdd<PlayerGatherEntity>(3).ExchangeTicketGotAt = 1;
        });

        Tap("交換");
        Settle();
        Tap("OK");
        Settle();
        // A second try must buy nothing: the item may be bought twice, but the one ticket is gone.
        Tap("交換");
        Settle();
        Reload();

        Assert.Equal(1, SkinService.OwnedCount(5));
        Assert.Equal(0, PlayerDatas.List<PlayerGatherEntity>().Get(3).ExchangeTicketGotAt);
        Assert.Equal(1, PlayerDatas.List<PlayerSkinShopDetailEntity>().Get(1).PurchaseCount);
    }

    [Fact]
    public void ARewardThatIsTurnedDownCostsNothing()
    {
        OpenShop(SkinShopContent.kCoin, RewardType.Ball, 9999, () => Player.Coin = 100);

        Tap("77");
        Settle();
        Tap(Scene.Find<PopupCommon>()!.NoButton);
        Settle();

        Assert.Equal(100, Player.Coin);
        Assert.Contains("購入可能回数:あと 2 回", Texts);
    }

    /// <summary>
    /// In turn: a skin owned to its maximum, an egg while another is still warming, and a ticket
    /// for a tower that opens at level 3.
    /// </summary>
    [Theory]
    [InlineData(RewardType.Skin, "MAX")]
    [InlineData(RewardType.Egg, "あたため中")]
    [InlineData(RewardType.ExpressTowerTicket, "Lv.3で解放")]
    public void WhatIsOfNoUseNowIsNotSold(RewardType type, string notice)
    {
        UseShippedMasters();
        (Player.Gem, Player.LastEggGotAt, var sold) = (100, 1, 0);
        PlayerDatas.ApplyReward((int)RewardType.Skin, [2, 99]);
        var (gems, run) = (Node.Create<GemShopContent>(), Node.Create<RunShopCell>());
        // The same reward is offered in both shops, with 100 to spend against a price of 50, so
        // the notice is due twice and money is not the obstacle.
        Canvas.Create("Shops", children: Column(gems, run));

        gems.Init(new() { ItemType = type, ItemValue = 2, Cost = 50, PurchaseLimit = 3 }, new(), () => sold++);
        run.OnTapCB = _ => sold++;
        run.Data = new(new(), new() { Coin = 100 }, new(), new() { item_type = (int)type, item_value = 2, cost = 50, purchase_limit = 3 }, new());
        Settle();
        Scene.FindAll<Label>().FindAll(label => label.PlainText == "50").ForEach(price => Tap(price));

        Assert.Equal((2, 0), (Texts.Count(text => text == notice), sold));
    }

    [Fact]
    public void ANewShopRestocksTheEggs()
    {
        // The player last saw shop 6; opening 7 stores the new id and clears the count of eggs
        // bought.
        OpenShop(SkinShopContent.kCoin, RewardType.Skin, 5, () => (Player.CurSkinShopId, Player.NormalEggPurchasedCount) = (6, 5));
        Settle();
        Reload();

        Assert.Equal((7, 0), (Player.CurSkinShopId, Player.NormalEggPurchasedCount));
    }

    /// <summary>
    /// One video counts per day. The rows fit a today of the 12th: three missing need the 12th,
    /// 13th and 14th, so an offer ending on the 13th is too short. With today's video already seen,
    /// two missing need the 13th and 14th.
    /// </summary>
    [Theory]
    [InlineData(3, false, 14, true)]
    [InlineData(3, false, 13, false)]
    [InlineData(2, true, 14, true)]
    [InlineData(2, true, 13, false)]
    [InlineData(1, false, 12, true)]
    [InlineData(0, false, 12, true)]
    public void AnOfferThatEndsBeforeItsLastVideoIsCovered(int missing, bool hadVideoToday, int lastDay, bool canBeHad)
    {
        OpenShop(SkinShopContent.kVideo, RewardType.Gem, 5, () =>
        {
            var item = MasterDatas.List<SkinShopDetailEntity>()[0];
            item.RefreshDateTimes("", $"2030-6-{lastDay} 23:59:59");
            var mine = PlayerDatas.GetOrAdd<PlayerSkinShopDetailEntity>(item.id);
            mine.Progress = item.Cost - missing;
            mine.NextEnableProgressAt = hadVideoToday ? (long)SkinShopService.NextVideoDayAt : 0;
        });

        Assert.Equal(canBeHad, !Texts.Contains("日数不足"));
        // The dot asks for a video that can be watched now, so it is off after today's video and
        // when none is missing.
        Assert.Equal(canBeHad && !hadVideoToday && missing > 0, SkinShopService.HasBadgeSkinShopTab());
    }

    [Fact]
    public void ADotOfTheAttackModesShopStaysInThatMode()
    {
        var flags = AttackFlagService.I.Data;
        OpenShop(SkinShopContent.kVideo, RewardType.Gem, 5, () =>
        {
            AddMaster(new SkinShopEntity { id = 8, ShopTypeInt = (int)SkinShopType.Attack });
            AddMaster(new SkinShopDetailEntity { id = 2, GroupId = 8, RewardTypeInt = (int)RewardType.Gem, Cost = 3, PurchaseLimit = 1 });
            // The normal shop's item is bought up to its limit of 2, so a dot can come from the
            // attack shop alone.
            PlayerDatas.AddIfEnable(new PlayerSkinShopDetailEntity { ShopDetailId = 1, PurchaseCount = 2 });
            flags.Value = flags.Value with { IsNow = true };
        });
        Assert.True(SkinShopService.HasBadgeSkinShopTab());

        flags.Value = flags.Value with { IsNow = false };
        Assert.False(SkinShopService.HasBadgeSkinShopTab());
    }

    private static void OpenShop(string way, RewardType type, int value, Action arrange)
    {
        UseShippedMasters();
        MasterDatas.List<SkinShopEntity>().Clear();
        MasterDatas.List<SkinShopDetailEntity>().Clear();
        MasterDatas.List<GatherEntity>().Clear();
        AddMaster(new SkinShopEntity { id = 7 });
        AddMaster(new SkinShopDetailEntity
        {
            id = 1,
            GroupId = 7,
            RewardTypeInt = (int)type,
            RewardValue = value,
            CostTypeRaw = way,
            Cost = 77,
            PurchaseLimit = 2,
        });
        // Runs after the item exists, so a test can alter it, and before the screen is built, so
        // the first display already shows the change.
        arrange();
        Canvas.Create("Shop", children: Node.Create<SkinShopScreen>());
        Settle();
    }
}
