/*
 * Drives the lottery's views from tickets and reels up to the whole announcement popup and the
 * ticket grid. The constructor prepares a canvas and an event that the tests share, while
 * Condition, Ticket and Result build the data shown. Announce opens the popup and returns its
 * running task, which a test finishes with Run after tapping through the steps by their visible
 * text. What is displayed is read back from the scene as text, node names, sprite names and the
 * state of the reel sound.
 */
using Fenmoor.Shared.Audio;
using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;
using static Fenmoor.SharedOutGame.Lottery.Scripts.Constants.LotteryWinningConditionLogicType;

namespace Torvane0.Tests;

public sealed class LotteryViewTests : LotteryTest
{
    private readonly Canvas _canvas;
    private readonly LotteryEventDTO _event;

    /// <summary>
    /// The event has to be added before it is fetched, since the result is used without a null
    /// check.
    /// </summary>
    public LotteryViewTests()
    {
        _canvas = Canvas.Create("Test");
        AddEvent(1);
        _event = Starter.FetchCurrentLotteryEvent()!.LotteryEventDTO;
    }

    [Theory]
    [InlineData(SetAndNumberFullMatch, 0, "Set 0405", "AnySet+Question ????", "20405")]
    [InlineData(NumberFullMatch, 0, "AnySet 0405", "AnySet ????", "-0405")]
    [InlineData(SetFullMatch, 0, "Set ----", "AnySet+Question ----", "2----")]
    [InlineData(NumberPartialMatch, 2, "AnySet 04--", "AnySet ??--", "-04--")]
    [InlineData(NumberPartialMatch, -3, "AnySet -405", "AnySet -???", "--405")]
    public void TicketsAndReelsShowOnlyWhatTheConditionCounts(
        LotteryWinningConditionLogicType kind, int digits, string open, string secret, string reels)
    {
        // The number 405 is shown with four digits as 0405, and the condition decides which of
        // them count. Two digits from the front leave "04--"; three from the end leave "-405". In
        // the reels' text the first character is the set, so a condition on the number alone
        // starts with a dash.
        var condition = Condition(kind, digits, (2, 405));
        var ticket = Node.Create(new WinningLotteryConditionsView(164), _canvas);
        // The same ticket is shown open and then secret, so the second pass also proves that the
        // marks of the first are gone.
        foreach (var (isSecret, expected) in new[] { (false, open), (true, secret) })
        {
            Run(ticket.ShowImmediate(2, 405, _event, condition, false, None, isSecret));
            var marks = ticket.Node.Tree().Select(node => node.Name).Intersect(["Set", "AnySet", "Question"]);
            Assert.Equal(expected, $"{string.Join('+', marks)} {string.Concat(Texts)}");
        }

        var slot = Node.Create<SlotView>(_canvas);
        Run(slot.SetupAsync(slot, _event.LotteryOptionSet, condition));
        slot.FixedSlot(2, 405);
        Assert.Equal(reels, Windows());
        // Spinning to other values first makes the last check meaningful: the reels have to travel
        // back to 2 and 0405, with the closed ones still closed and the sound stopped.
        Run(slot.RotationSlot(1, 9999, None));
        Run(slot.RotationSlot(2, 405, None));
        Assert.Equal(reels, Windows());
        Assert.False(AudioMixerOperator.Instance.IsPlaying(SampleConst.Group.SE.Reel));
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(4, 1)]
    [InlineData(5, 2)]
    public void MoreThanThreeWinningNumbersGoIntoSmallRows(int count, int rows)
    {
        var condition = Condition(NumberFullMatch, 0, [.. Enumerable.Repeat((1, 7), count)]);
        var list = Node.Create<WinningLotteryConditionsListView>(_canvas);
        list.Setup(condition);
        for (var i = 0; i < count; i++)
            Run(list.ShowCondition(1, 7, _event, condition, None));
        // Each number gets one conditions view, whichever row holds it. Three need no small row,
        // four need one and five need two.
        Assert.Equal(count, Scene.FindAll<WinningLotteryConditionsView>().Count);
        Assert.Equal(rows, Scene.FindAll<WinningLotteryConditionsMiniListView>().Count);
    }

    [Fact]
    public void GradesRunUpwardsAndSkippingInMidSpinStillEndsOnTheResults()
    {
        // The grades are handed over as 1, 6, 3 but announced from 6 towards 1, so the order of
        // the arguments must not matter.
        var shown = Announce(None, Result(1, wins: 0), Result(6, wins: 2), Result(3, wins: 0));
        TapWhenShown("すぐに6等の結果を見る");
        AwaitText("2枚当選しました");
        // Result gives each prize two entries, of 3 and 2, which are shown summed as x5. The final
        // list multiplies by the two wins and shows x10.
        Assert.Contains("x5", Texts);
        TapWhenShown("次へ");
        AwaitText("3等の発表");
        TapWhenShown("抽選スタート");
        // The skip has to land while the reels are turning, so the test waits for their sound
        // before tapping.
        Assert.True(GameLoop.StepUntil(() => AudioMixerOperator.Instance.IsPlaying(SampleConst.Group.SE.Reel)));
        Tap("すべてスキップ");

        AwaitText("6等x2口");
        Assert.Contains("x10", Texts);
        Assert.False(AudioMixerOperator.Instance.IsPlaying(SampleConst.Group.SE.Reel));
        TapWhenShown(GlobalWord.Close);
        Run(shown);
        Assert.False(PopupProvider.Instance.HasPopup);
    }

    [Fact]
    public void AnAnnouncementThatIsCancelledOrFailsDoesNotStayOverTheGame()
    {
        using var leaving = new CancellationTokenSource();
        var shown = Announce(leaving.Token, Result(1, wins: 1));
        AwaitText("抽選スタート");
        leaving.Cancel();
        // The suppressed task returns true when it was cancelled, which lets the test go on to
        // check that the popup has gone.
        Assert.True(Run(shown.SuppressCancellation()));
        Assert.False(PopupProvider.Instance.HasPopup);

        var result = Result(1, wins: 1);
        // A partial match on the set makes the show throw once the draw is started. The exception
        // must reach the caller, and the popup must be removed all the same.
        shown = Announce(None, result with { Grade = result.Grade with { WinningCondition = Condition(SetPartialMatch, 1) } });
        TapWhenShown("抽選スタート");
        Assert.Throws<InvalidOperationException>(() => Run(shown));
        Assert.False(PopupProvider.Instance.HasPopup);
    }

    [Fact]
    public void TheGridHidesItsSpareSlotsAndTellsEachKindOfTap()
    {
        var grid = Node.Create<SampleLotteryInventoryListController>(_canvas).Filling();
        var tickets = Enumerable.Range(1, 7).Select(number => new SampleLotteryInventoryDTO(Ticket(number), 0));
        // The second setup has to replace the reversed order of the first, or the last row would
        // hold ticket 1.
        grid.SetupController(tickets.Reverse(), isPlay: true);
        grid.SetupController(tickets, isPlay: true);
        Settle();
        // A row holds three slots, so the seventh ticket sits alone in the row for 6 to 8 and its
        // two spare slots must not be found.
        var last = Assert.Single(Scene.FindByPath("Cell 6to8")!.GetComponentsInChildren<SampleLotteryInventoryListRowCellView>());

        var (all, calm, once) = (grid.OnSelect, grid.OnSelectDefendChattering, grid.OnSelectOnce);
        // The three streams are subscribed before the taps and hear the same three: the plain one
        // passes them all, the one against chattering drops one, and the last passes only the
        // first.
        var heard = new[] { all, calm, once }.Select(taps => taps.Select(tap => tap.Data.LotteryDTO.LotteryNumber).ToLiveList()).ToList();
        for (var i = 0; i < 3; i++)
        {
            Tap(last);
            Settle();
        }

        Assert.Equal(["777", "77", "7"], heard.Select(taps => string.Concat(taps)));
    }

    /// <summary>What each reel has in its window, by its picture; a dash for a closed one.</summary>
    private static string Windows() => string.Concat(Scene.FindAll<ReelView>().Select(reel =>
        reel.Node.Find("Shutter")!.Active ? '-' : reel.Cells.Single(cell => cell.Y == 0).CellView.Sprite!.Name[^1]));

    /// <summary>A negative count of digits is counted from the ones.</summary>
    private static WinningConditionDTO Condition(LotteryWinningConditionLogicType kind, int digits, params (int, int)[] pairs)
    {
        // A count of -3 becomes three digits from the end. Zero falls to the front with no digits,
        // which is what the full matches pass.
        var direction = digits < 0 ? LotteryPartialMatchDirectionType.Last : LotteryPartialMatchDirectionType.First;
        return new(1, kind, 1, new(1, pairs), new(1, LotteryPartialMatchTargetType.Number, direction, Math.Abs(digits)), "");
    }

    /// <summary>
    /// The text doubles as the assertion's message, so a failure names what never appeared.
    /// </summary>
    private static void AwaitText(string text) => Assert.True(GameLoop.StepUntil(() => Texts.Contains(text)), text);

    private static void TapWhenShown(string text)
    {
        AwaitText(text);
        // Settling between the text's appearance and the tap lets the screen come to rest first.
        Settle();
        Tap(text);
    }

    private LotteryDTO Ticket(int number) => new(number, 1, number, _event);

    /// <summary>
    /// The rank serves as id, as title and, by a cast, as the winning grade. With no wins the list
    /// of winning tickets is empty, but the grade is still announced.
    /// </summary>
    private GradeResult Result(int rank, int wins)
    {
        var grade = new LotteryGradeDTO(rank, $"{rank}等", _event, Condition(NumberFullMatch, 0, (1, 7)), (LotteryWinningGrade)rank);
        var prize = new LotteryPrizeDTO(rank, grade, _event, new(1, [new(1, 0, 3, "", true), new(1, 0, 2, "", false)]));
        return new(grade, prize, [.. Enumerable.Repeat(new WinningLotteryDTO(1, Ticket(7), grade, prize, true), wins)]);
    }

    private Task Announce(CancellationToken token, params GradeResult[] results)
    {
        var popup = PopupProvider.Instance.Provide<WinnerAnnouncementPopup>(SampleConst.Prefabs + "SampleWinnerAnnouncementPopup")!;
        // The results are keyed by grade, so passing two of the same grade would throw here.
        popup.Setup(_event, results.ToDictionary(result => result.Grade.WinningGrade));
        return popup.Show(token);
    }
}
