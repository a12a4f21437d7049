/*
 * Checks the result screen and what becomes of the prizes when the player leaves, redraws, quits
 * or saves. Prizes that can be redrawn are not yet owned while they are shown; leaving grants
 * them, and so does the settlement at the next launch. DrawRedrawable sets up that state with a
 * real draw, while EndPlay builds the end of an all-you-can-draw play from chosen skins.
 * Ownership, history and saved rows are then compared, often after a reload.
 */
namespace Torvane0.Tests;

public sealed class GachaResultScreenTests : RevealTest
{
    private const int RedrawPriceId = 4;

    /// <summary>
    /// Includes the one copy the player owns at the start.
    /// </summary>
    private static int OwnedCopies => PlayerDatas.List<PlayerSkinEntity>().Sum(row => row.Count);

    private static List<PlayerInfiniteGachaDetailEntity> Saved => PlayerDatas.List<PlayerInfiniteGachaDetailEntity>();

    [Fact]
    public void AGameListsEachSkinOnceWithTheRarestFirst()
    {
        GachaService.GachaResults = Skins(5, 25, 13, 5, 6);
        GachaService.LastDrawedGachaParameters = new(null, null, TermOf(GachaRuleType.HighLow));
        var cells = ShowResult().GetComponentsInChildren<GachaResultScroller>().Single().Datas;
        // The two copies of 5 merge into one cell with an amount of 2.
        Assert.Equal([(25, 1), (13, 1), (5, 2), (6, 1)], cells.ConvertAll(cell => (cell.RewardParam, cell.Amount)));
    }

    [Fact]
    public void ColourChangesAreToldBeforeEvolutionsAndOnlyOnce()
    {
        GachaService.GachaResults = Skins(37, 37, 37, 37, 38, 38);
        GachaService.LastDrawedGachaParameters = new(null, null, new GachaTermEntity());
        GachaService.ApplyRewardsAndHistories(default);
        var screen = ShowResult();
        // Three popups follow in this order: two colour changes, then one evolution, which alone
        // offers the way to the shop.
        foreach (var isEvolution in (bool[])[false, false, true])
        {
            Assert.Equal(isEvolution, Texts.Contains("ショップへ"));
            Answer(GlobalWord.OK);
        }

        screen.Refresh();
        Assert.Empty(Scene.FindAll<PopupGachaSkinMax>());
    }

    [Fact]
    public void ASkinThatIsGrantedOnlyOnLeavingChangesItsColourThen()
    {
        DrawRedrawable();
        // The pending prizes are swapped for four copies of one skin, enough to change its colour
        // once leaving the screen grants them.
        GachaService.GachaResults = Skins(37, 37, 37, 37);
        Tap("ガチャTOPへ");
        Assert.True(GameLoop.StepUntil(() => Scene.Find<PopupGachaSkinMax>() is not null, 5));
        Answer(GlobalWord.OK);
        Assert.True(SkinService.IsUsingSkinChanged(37));
    }

    [Theory]
    [InlineData("ホームへ")]
    [InlineData("ガチャTOPへ")]
    public void PrizesThatCouldBeRedrawnAreGrantedOnceByEitherWayOut(string button)
    {
        DrawRedrawable();
        Assert.Equal(1, OwnedCopies);
        Tap(button);
        // The second tap must not grant again: 1 copy owned before plus 10 prizes make 11.
        Tap(button);
        Assert.Equal(11, OwnedCopies);
    }

    [Fact]
    public void ARedrawWhoseVideoFailsLeavesTheShownPrizes()
    {
        var shown = DrawRedrawable();
        AnswerVideos(isWatched: false);
        Answer("動画視聴で引き直しガチャ");
        Answer("動画視聴");
        Assert.Contains("広告の視聴に失敗しました", Texts);
        Assert.Equal(shown, GachaService.GachaResults);
        // A history row is hidden when a redraw replaces its prize, so a failed video must leave
        // none hidden.
        Assert.DoesNotContain(PlayerDatas.List<PlayerGachaHistoryEntity>(), row => row.IsHidden);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PrizesOnOfferWhenTheGameEndsAreGrantedAtTheNextLaunch_OnceAndOnlyTheLatest(bool isRedrawn)
    {
        DrawRedrawable();
        AnswerVideos(isWatched: true);
        if (isRedrawn)
            Assert.True(Run(GachaService.ExecuteAdditionalVideoGachaAsync(GachaService.LastDrawedGachaParameters)).IsSuccess());
        // Taken after the optional redraw, so these are the latest prizes, plus skin 1 from the
        // start.
        var expected = GachaService.GachaResults.Select(prize => prize.ItemParam).Append(1).Order().ToList();

        // The second launch repeats both steps on settled data and must add no copies.
        for (var launch = 0; launch < 2; launch++)
        {
            Reload();
            GachaService.SettleInterruptedDraws();
            RestoreService.ApplyRestoreSkinsFromHistory();
            var owned = PlayerDatas.List<PlayerSkinEntity>().SelectMany(row => Enumerable.Repeat(row.SkinId, row.Count));
            Assert.Equal(expected, owned.Order());
            // The 100 pieces paid for the draw stay spent; settling grants the prizes and refunds
            // nothing.
            Assert.Equal(0, Player.Piece);
        }
    }

    [Fact]
    public void ATallyReplacesTheSavedResultOnlyWhenThePlayerAgrees()
    {
        EndPlay(2, 3, 4, 99);
        Answer("ガチャTOPへ");
        // Nothing was saved before, so leaving stores this play without a question. The blank, 99,
        // is stored as well.
        Assert.Equal([2, 3, 4, 99], Saved.ConvertAll(row => row.RewardValueInt));

        EndPlay(5, 99);
        Answer("保存済みを見る");
        Assert.Subset(Texts.ToHashSet(), new HashSet<string> { "保存済み 結果", "4回" });
        Answer("今回の結果へ");
        Answer("ガチャTOPへ");
        Answer(GlobalWord.Cancel);
        // Cancelling keeps both the four old rows and the mode, so the player can still decide.
        Assert.Equal((GachaResultMode.InfiniteNowEnd, 4), (GachaService.GachaResultMode, Saved.Count));

        Answer("セーブする");
        Answer("上書きする");
        Reload();
        Assert.Equal([5, 99], Saved.ConvertAll(row => row.RewardValueInt));
        Assert.Equal(GachaResultMode.Normal, GachaService.GachaResultMode);
        // Once the choice is made, the rows of the play leave the history as well.
        Assert.Empty(PlayerDatas.List<PlayerGachaHistoryEntity>());
    }

    private static List<GachaResultData> DrawRedrawable()
    {
        Player.Piece = 100;
        var term = MasterDatas.List<GachaTermEntity>().First(row => row.PieceGachaGroupIds.Length > 0);
        Assert.True(Run(GachaService.ExecuteGachaAsync(RedrawPriceId, term.id)).IsSuccess());
        ShowResult();
        // Returns a copy, so a caller can compare it with the service's list after a redraw.
        return [.. GachaService.GachaResults];
    }

    private static void EndPlay(params int[] skinIds)
    {
        // Popups of an earlier play are closed first, because a test may call this twice.
        Run(PM.I.HideAllAsync());
        GachaService.GachaResultMode = GachaResultMode.InfiniteNowEnd;
        GachaService.LastDrawedGachaParameters = new(null, null, TermOf(GachaRuleType.Infinite), false,
            [.. skinIds.Select(id => new PlayerGachaHistoryEntity
            {
                ItemType = RewardType.Skin,
                ItemParam = id,
                Time = MWUtil.Time.GetNow(),
            })]);
        InfiniteGacha.KeepRunning();
        ShowResult();
    }
}
