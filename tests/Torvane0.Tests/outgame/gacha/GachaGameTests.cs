/*
 * Checks the two games that earn draws, high-low and rapid tapping, and the gacha screen around
 * them. A game test sets the stored record, shows the screen, steps past the countdown and taps,
 * then compares the record and the texts. The screen tests instead put the clock shortly before a
 * machine's end, load the scene and let time run across that end. Record rows are keyed by the
 * term id, so record and screen must use the same term.
 */
namespace Torvane0.Tests;

public sealed class GachaGameTests : RevealTest
{
    private const int CountDownFrames = 230;

    /// <summary>
    /// Equal cards win for either guess, as 10 against 10 on high and 1 against 1 on low show.
    /// </summary>
    [Theory]
    [InlineData(5, 6, true, true)]
    [InlineData(5, 6, false, false)]
    [InlineData(5, 4, true, false)]
    [InlineData(5, 4, false, true)]
    [InlineData(10, 10, true, true)]
    [InlineData(1, 1, false, true)]
    public void ARightGuessOrATieWins(int toBeat, int dealt, bool isHigh, bool isWon) =>
        Assert.Equal(isWon, HighLowScreen.IsWon(toBeat, dealt, isHigh));

    [Theory]
    [InlineData(1, "無料でもう一度")]
    [InlineData(2, "動画でもう一度")]
    public void ALostGameIsStampedKeepsABetterStreakAndOffersARetry(int wins, string retry)
    {
        var term = TermOf(GachaRuleType.HighLow);
        var record = PlayerDatas.GetOrAdd<PlayerHighLowGachaEntity>(term.id);
        (record.HighScore, DebugService.Gacha.GachaHighLow.Is1Only) = (5, true);
        HighLowScreen.Show(term.HighLow()!, null);
        GameLoop.Step(CountDownFrames);
        for (var i = 0; i < wins; i++)
        {
            Tap("HIGH");
            // The second tap comes before any frame has passed and must not count as another
            // guess; otherwise the streak shown at the end would be too long.
            Tap("HIGH");
            GameLoop.Step(100);
            Tap("次の勝負へ");
        }

        // The attempt is stamped when the game is lost, not while the streak is still running.
        Assert.Equal(0, record.LastChallengedAt);
        // A 7 as the open card makes the next HIGH lose.
        Scene.FindAll<HighLowCard>()[0].Data.Value = new(7, IsOpen: true);
        Tap("HIGH");
        Assert.Equal((5, true), (record.HighScore, record.LastChallengedAt > 0));
        GameLoop.Step(120);
        // Assert.Subset takes the larger set first, so the screen may show other texts besides
        // these.
        Assert.Subset(Texts.ToHashSet(), new HashSet<string> { $"{wins}連勝/9連勝", retry });
    }

    [Theory]
    [InlineData(3, 40)]
    [InlineData(41, 41)]
    public void ATappingRoundKeepsOnlyABetterScore(int taps, int best)
    {
        var term = ConsecutiveTapService.CurrentGachaTerm = TermOf(GachaRuleType.RendaLimited);
        PlayerDatas.GetOrAdd<PlayerConsecutiveTapGachaEntity>(term.id).MaxScore = 40;
        ConsecutiveTapScreen.Show(tapTime: 3, canShowVideo: false);
        GameLoop.Step(CountDownFrames);
        for (var i = 0; i < taps; i++)
            Tap("連打！");

        GameLoop.Step(320);
        // The count is padded to three digits and the best score is not: 3 taps against a best of
        // 40 read 003 and 40, while 41 taps read 041 and 41.
        Assert.Subset(Texts.ToHashSet(), new HashSet<string> { $"{taps:000}回", $"{best}回" });
        Assert.DoesNotContain("連打時間＋5秒追加", Texts);
    }

    [Fact]
    public void AMachineThatClosesDuringItsGameStaysInSightUntilTheWonDrawsAreTaken()
    {
        var term = TermOf(GachaRuleType.HighLow);
        // A high score with no LastDrawnAt means that won draws are still waiting.
        var record = PlayerDatas.GetOrAdd<PlayerHighLowGachaEntity>(term.id);
        (Now, record.HighScore) = (term.EndDateTime.AddMinutes(-1), 5);
        OutgameScreenManager.InitializedScreenType = OutgameScreenType.Gacha;
        SceneType.Outgame.Load();
        Settle();
        GachaTopScreen.Instance!.TurnTo(term.PageIndex());
        Settle();

        // The term is now a minute over, but the page stays until the draws are marked as taken.
        Now = Now.AddMinutes(2);
        Run(Wait.Seconds(3));
        Assert.Contains("ハイ・ローガチャ", Texts);
        record.LastDrawnAt = 1;
        Run(Wait.Seconds(3));
        Assert.DoesNotContain("ハイ・ローガチャ", Texts);
    }

    [Fact]
    public void MachinesThatFollowAnotherAppearOnTheOpenScreenWhichStaysOnItsPage()
    {
        var end = TermOf(GachaRuleType.HighLow).EndDateTime;
        // The new machines start one second after the old one ends, and the clock is set three
        // seconds before that end, so the six seconds run below cross both moments.
        var start = end.AddSeconds(1).ToString(MWUtil.Time.DateFormat);
        foreach (var id in new[] { 9997, 9998, 9999 })
            AddMaster(new GachaTermEntity { id = id, GachaTopBannerId = 1, StartDate = start });
        Now = end.AddSeconds(-3);
        OutgameScreenManager.InitializedScreenType = OutgameScreenType.Gacha;
        SceneType.Outgame.Load();
        Settle();
        // The highest index leads to the last page, which belongs to no term. GetShowingTerm is
        // therefore still null at the end, provided the added pages did not move the screen.
        GachaTopScreen.Instance!.TurnTo(int.MaxValue);

        Run(Wait.Seconds(6));

        Assert.Contains(Scene.FindAll<GachaContent>(includeInactive: true), page => page.GachaTerm.Value?.id == 9999);
        Assert.Null(GachaTopScreen.GetShowingTerm());
    }

    [Fact]
    public void AFreeReceiptThatFailsStaysFree()
    {
        long stamp = 0;
        // No price has the id -1, so the draw fails. The callback that would use up the free draw
        // must then not run, and stamp keeps its 0.
        Assert.False(Run(GachaGame.DrawFreeAsync(priceId: -1, TermOf(GachaRuleType.HighLow), time => stamp = time, default)));
        Assert.Equal(0, stamp);
        Assert.Contains("ホームに戻ります\n-6", Texts);
    }
}
