/*
 * Shows popups, taps their buttons through the inherited screen helpers and compares the callbacks
 * that ran. Hear makes callbacks that append a word to _heard, so the list records both which ran
 * and in what order; xUnit builds a new instance for each test, so it starts empty. Settle steps
 * past opening and closing animations, so taps made before it reach a popup still in motion.
 */
namespace Torvane0.Tests;

public sealed class PopupTests : UiGameTest
{
    private readonly List<string> _heard = [];

    private static int OpenCount => Scene.FindAll<BasePopup>().Count;

    [Theory]
    [InlineData("はい", "いいえ", "yes")]
    [InlineData("いいえ", "はい", "no")]
    public void ADialogTakesOneAnswerAndThenCloses(string first, string second, string answer)
    {
        // The labels go cancel first but the callbacks go OK first, so はい pairs with "yes". Both
        // taps precede Settle, so the second comes while the dialog is closing.
        PopupCommon.Show("題", "本文", "いいえ", "はい", Hear("yes"), Hear("no"))!.OnHide = Hear("hidden");
        Tap(first);
        Tap(second);
        Settle();

        Assert.Equal([answer, "hidden"], _heard);
        Assert.Equal(0, OpenCount);
    }

    [Fact]
    public void TheNewestPopupBlocksThoseBelowAndEmptyPartsAreHidden()
    {
        var lower = PopupCommon.Show("", "下", "戻る", "進む", Hear("lower"))!;
        var upper = PopupCommon.Show("", "", "閉じる")!;
        Settle();
        Assert.Equal(["下", "戻る", "進む", "閉じる"], Texts);

        // Tap aims at the button's centre whatever covers it, so this press meets the upper popup.
        // Once that is hidden, the same button answers.
        Tap(lower.OkButton);
        Assert.Empty(_heard);
        upper.Hide();
        Settle();
        Tap("進む");
        Assert.Equal(["lower"], _heard);
    }

    [Fact]
    public void AReplacedEventKeepsThePopupOpenAndIgnoresDoubleTaps()
    {
        var sounds = 0;
        UnityUIComponentExtensions.OnPlaySE = _ => sounds++;
        PopupCommon.Show("", "", "", "OK", null)!.OkEvent = Hear("ok");
        Tap("OK");
        Tap("OK");
        Settle();
        Tap("OK");

        // Three taps give three sounds but two events: the second came before Settle and was
        // ignored, the third after it.
        Assert.Equal((2, 3, 1), (_heard.Count, sounds, OpenCount));
    }

    [Fact]
    public void EveryCallbackRunsOnceWhenAPopupIsCutShortAndHiddenTwice()
    {
        var popup = BasePopup.Open<PopupCommon>(Hear("shown"))!;
        popup.OnHide = Hear("hidden");
        popup.Hide(Hear("first"));
        popup.Hide(Hear("second"));
        Settle();

        Assert.Equal(["shown", "first", "second", "hidden"], _heard);
    }

    [Fact]
    public void AFailureLeavesNoBlockerBehind()
    {
        // Two errors are expected: one for the template that cannot be opened, one for the
        // exception thrown by the callback.
        Assert.Null(BasePopup.Open<PopupCommon>(suffix: "_None"));
        PopupCommon.Show("", "", "")!.Hide(() => throw new InvalidOperationException());
        Settle();

        Assert.Equal((0, 2), (OpenCount, TakeErrors().Length));
    }

    [Theory]
    [InlineData("はい", true)]
    [InlineData("いいえ", false)]
    [InlineData(null, true)]
    public void AnAwaitedDialogIsRefusedOnlyByItsCancelButton(string? tapped, bool isOk)
    {
        var answer = PopupCommon.ShowAsync("", "", "いいえ", "はい");
        // With no button to tap, loading a scene ends the wait, and the answer counts as OK.
        if (tapped is null)
            SceneType.Outgame.Load();
        else
            Tap(tapped);

        Assert.Equal(isOk, Run(answer).IsOk);
    }

    [Fact]
    public void AlertsTakeTurnsAndTheLastStays()
    {
        foreach (var text in new[] { "一", "二", "三" })
            PopupCommon.ShowAlertPop("", text);

        Assert.False(GameLoop.StepUntil(() => OpenCount > 1, 1));
        Assert.Equal(["三", "OK"], Texts);
    }

    [Fact]
    public void AChoiceRunsItsActionAndClosesTheList()
    {
        PopupCommon.ShowList("題", "", new("甲", Hear("a")), new("乙", Hear("b")), new("丙", null));
        Assert.Equal(["題", "甲", "乙", "丙"], Texts);
        Tap("乙");
        Settle();

        Assert.Equal(("b", 0), (Assert.Single(_heard), OpenCount));
    }

    [Theory]
    [InlineData("レビューする")]
    [InlineData("閉じる")]
    public void EitherAnswerToTheReviewRequestGoesOn(string tapped)
    {
        PopupCommon.ShowReview(Hear("closed"));
        Tap(tapped);

        Assert.Single(_heard);
    }

    private Action Hear(string what) => () => _heard.Add(what);
}
