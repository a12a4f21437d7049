/*
 * Checks the gacha pages: their prices, free draws, stamps, video offers and banners. The test
 * class is itself the delegate of the pages it shows, so pressing a draw button records the
 * request in _draws instead of drawing. ShowPage connects page, term and delegate, and Find picks
 * a button by name. Tests that concern stamping or a video call the real methods and then look at
 * the saved rows.
 */
namespace Torvane0.Tests;

public sealed class GachaScreenTests : RewardFlowTest, IGachaContentDelegate
{
    private readonly List<(int PriceId, bool IsFreeCoin)> _draws = [];
    /// <summary>
    /// While true, the delegate accepts the request but reports no draw, which lets a test check
    /// that a failed draw costs the player nothing.
    /// </summary>
    private bool _isRefusing;

    public GachaScreenTests() => GameInitializer.InitDispatchEvents();

    /// <summary>
    /// Evaluated on each use, so the result follows the terms open at the current time.
    /// </summary>
    private static GachaTermEntity PickUp => GachaService.GetCurrentGachaTerms().First(term => term.GachaStampId > 0);

    Task IGachaContentDelegate.ExecuteGacha(
        int gachaPriceId, int gachaTermId, bool isFreeCoin, SeededRandom? random, CancellationToken cancellationToken)
    {
        _draws.Add((gachaPriceId, isFreeCoin));
        if (!_isRefusing)
            GachaService.LastDrawedGachaParameters = new(new(), null, null);
        // The request stays pending for a second, which leaves room for a second tap while the
        // first is running.
        return Wait.Seconds(1, cancellationToken);
    }

    [Fact]
    public void TwoQuickTapsAskForOneDraw_WhichIsFreeOnceADay()
    {
        Player.Coin = 0;
        var page = ShowPage<GachaContentNormal>(MasterDatas.List<GachaTermEntity>().Get(2));

        Assert.Contains("0枚", Texts);
        Tap(Find(page, "DrawTen"));
        // No frame passes between the taps. The page must block the second by itself, as the
        // delegate would record both.
        Tap(Find(page, "DrawTen"));
        Assert.Equal([(2, true)], _draws);
    }

    [Fact]
    public void AShortPlayerIsOfferedAVideo_AndIsToldWhatIsMissingOnceTheOffersAreUsedUp()
    {
        Player.Coin = 0;
        var page = ShowPage<GachaContentNormal>(PickUp);
        Tap(Find(page, "DrawOne"));
        Assert.Contains("青銭が不足しています", Texts);
        TapAndSettle("閉じる");

        var taken = PlayerDatas.GetOrAdd<PlayerNotEnoughTokenVideoEntity>(1);
        (taken.Progress, taken.LastShownAt) = (3, (long)MWUtil.Time.GetNow());
        Tap(Find(page, "DrawOne"));
        Assert.Contains("青銭が足りません", Texts);
        Assert.Empty(_draws);
    }

    [Theory]
    [InlineData(PurchaseOnlyType.With10GachaOnly, new[] { 5 })]
    [InlineData(PurchaseOnlyType.WithSingleAnd10Gacha, new[] { 3, 4 })]
    [InlineData(PurchaseOnlyType.WithSingleOnly, new[] { 3 })]
    public void ASpecialPageShowsThePricesOfItsKind_AndAnnouncesTheHourAfterItsEnd(PurchaseOnlyType type, int[] priceIds)
    {
        var page = ShowPage<GachaContentPurchaseOnly>(
            new(50) { purchase_only_type_int = (int)type, GachaTopBannerId = 1, EndDate = "2024-6-2 14:59:00" });

        Assert.Equal(priceIds, page.GetComponentsInChildren<GachaDrawButton>().Select(button => button.GachaPriceId));
        Assert.Contains("6月2日(日) 15時まで開催中！", Texts);
    }

    /// <summary>
    /// Price 2 stamps a card with room. Six stamps fill the card, and prices 1 and 4 never stamp.
    /// </summary>
    [Theory]
    [InlineData(2, 0, true)]
    [InlineData(2, 6, false)]
    [InlineData(1, 0, false)]
    [InlineData(4, 0, false)]
    public void OnlyACoinTenDrawStampsACardWithRoom_AndTheStampIsSavedWithItsReward(int priceId, int stamps, bool isStamped)
    {
        var (term, hasGoneOn) = (PickUp, false);
        PlayerDatas.GetOrAdd<PlayerGachaStampEntity>(term.id).Progress = stamps;
        // Saved in advance, so that whatever differs after the later reload was saved by the
        // stamping itself.
        SaveAndReload();

        PopupGachaStampAnimator.ShowStampIfNeeded(MasterDatas.List<GachaPriceEntity>().Get(priceId), term, () => hasGoneOn = true);
        Run(Wait.Seconds(8));
        // Without a stamp the draw goes on by itself. With one it waits until the player has
        // answered the popup.
        Assert.Equal(!isStamped, hasGoneOn);
        if (isStamped)
            TapAndSettle("OK");

        // A plain reload without saving: the stamp and its 10 pieces survive only if they were
        // already stored.
        Reload();
        var progress = PlayerDatas.List<PlayerGachaStampEntity>().Get(term.id).Progress;
        Assert.Equal((true, stamps + (isStamped ? 1 : 0), isStamped ? 10 : 0), (hasGoneOn, progress, Player.Piece));
    }

    [Fact]
    public void TheLastStampGivesASkinOfItsRarity()
    {
        var prize = GachaService.DrawStampReward(MasterDatas.List<GachaStampEntity>().Get(PickUp.GachaStampId).GetDetails().Last());
        Assert.Equal((RewardType.Skin, 3), (prize.ItemType, SkinService.GetSkin(prize.ItemParam).Rarity));
    }

    [Fact]
    public void TheFestivalDrawsAfterThreeVideos_WithAWaitAfterAllButTheLast()
    {
        StartAdverts();
        var page = ShowPage<GachaContentCoinFes>(new(50) { GachaTopBannerId = 8, gacha_price_id_table_id = 3 });
        var video = page.GetComponentInChildren<ShopVideoButton>()!;
        for (var watched = 1; watched <= 3; watched++)
        {
            Tap(video.GetComponentInChildren<Button>()!);
            Run(Wait.Until(() => video.Data.Value.Progress == watched));
            // After the first and second video the button is locked for a wait; after the third it
            // is enabled at once, because the draw is ready.
            Assert.Equal(watched == 3, video.Data.Value.IsButtonEnabled);
            // Two minutes outlast the wait, so the next video can be started.
            Now = Now.AddMinutes(2);
            Run(Wait.Seconds(2));
        }

        // The refused draw keeps all three videos, and the accepted one uses them up. Both reach
        // the delegate, which is why _draws holds two entries.
        foreach (var left in new[] { 3, 0 })
        {
            _isRefusing = left > 0;
            Tap("無料ガチャ");
            Run(Wait.Seconds(2));
            Assert.Equal(left, video.Data.Value.Progress);
        }

        Assert.Equal([(7, false), (7, false)], _draws);
    }

    [Fact]
    public void ANewDayGivesBackTheFestivalsFreeDraws_ButNotItsPaidOnes()
    {
        var (paid, free) = (MasterDatas.List<GachaPriceEntity>().Get(6), MasterDatas.List<GachaPriceEntity>().Get(7));
        // Three paid and two free draws are counted for term 50, whose id the page below shares.
        Array.ForEach([paid, paid, paid, free, free], price => GachaService.IncrementDrawCount(price, 50));
        PlayerDatas.GetOrAdd<PlayerMultiVideoGachaEntity>(50).LastDrawnAt = (int)MWUtil.Time.GetNow();
        Now = Now.AddDays(1);

        var page = ShowPage<GachaContentCoinFes>(new(50) { GachaTopBannerId = 8, gacha_price_id_table_id = 3 });
        // Read once the page has been shown on the new day: the free price has its 2 draws back,
        // while the paid one stays at 0 and its button is disabled.
        Assert.Equal((0, 2), (paid.GetDrawRemainCount(50), free.GetDrawRemainCount(50)));
        Assert.False(Find(page, "DrawTen").GetComponentInChildren<Button>()!.Interactable);
    }

    [Fact]
    public void ADrawWhoseVideoIsClosedEarlyEnds_AndCostsNothing()
    {
        StartAdverts();
        // The task is kept and not yet run to its end, so the advert can be closed while the draw
        // is waiting for it.
        var drawing = PopupGachaStampAnimator.ExecuteGachaWithStampAndLoadingAsync(32, 2, false, null, CancellationToken.None);
        Settle();
        Tap(Scene.Find<HouseAdvert>()!.GetComponentInChildren<Button>()!);
        Run(drawing, seconds: 2);

        // An early close must also take the loading cover away, or it would go on hiding the
        // screen.
        Assert.False(CommonLoading.I.IsShown);
        Assert.Empty(PlayerDatas.List<PlayerGachaHistoryEntity>());
    }

    [Fact]
    public void TheBannersWrapRound_AndTheBlueBallOneOpensItsOwnPage()
    {
        var banners = Node.Create(new HomeBanners(HomeBannersType.Home)).At(Anchor.Center);
        Canvas.Create("Test", children: banners);
        Settle();

        // One step left from the first banner wraps round to the last, the blue ball one.
        Tap(banners.Node.Find("Layers/Left")!);
        Tap("青玉ガチャ");
        // Page indexes start at 0, so the number of terms is the index just after the last term's
        // page.
        Assert.Equal(GachaService.GetCurrentGachaTerms().Count, GachaService.StartGachaPageIndex);
        Run(Wait.Seconds(4));
        Assert.Contains("いつものガチャ", Texts);
    }

    private static Node Find(GachaContent page, string name) =>
        page.GetComponentsInChildren<GachaDrawButton>().Single(button => button.Name == name);

    private T ShowPage<T>(GachaTermEntity term) where T : GachaContent, new()
    {
        var page = Node.Create<T>().Filling();
        (page.GachaTerm.Value, page.BaseDelegate) = (term, this);
        Canvas.Create("Test", children: page);
        Settle();
        return page;
    }
}
