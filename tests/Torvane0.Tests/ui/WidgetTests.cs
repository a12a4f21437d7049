/*
 * Tests single widgets on a canvas that the constructor creates anew for each test. A test places
 * its widget, changes a value or taps, and steps the loop wherever the effect needs frames, such
 * as refreshers, counting up or removing dropped cells. Local functions such as Fit and Shown
 * repeat an action or reading, so that states before and after can be compared.
 */
using Torvane0.Extension.TextExtension;

namespace Torvane0.Tests;

public sealed class WidgetTests : UiGameTest
{
    private readonly Canvas _canvas;

    public WidgetTests() => _canvas = Canvas.Create("Canvas");

    [Fact]
    public void ALockMaskFollowsItsConditionEvenWhileHidden()
    {
        var mask = Node.Create(new LockMask(LockMaskType.CompletedMainTutorial));
        var button = PrimaryButton().Holding(mask);
        _canvas.Holding(button);
        // The return to Default matters most: the mask's node is inactive by then, yet it must
        // notice that the lock applies again.
        foreach (var phase in new[] { MainTutorialPhase.Default, MainTutorialPhase.CompletedMainTutorial, MainTutorialPhase.Default })
        {
            Player.MainTutorialPhase = (int)phase;
            Settle();
            var isLocked = phase == MainTutorialPhase.Default;
            Assert.Equal((isLocked, !isLocked), (mask.Node.Active, button.Interactable));
        }
    }

    [Fact]
    public void ACoveredButtonStillAnswersAndSaysThatItIsCovered()
    {
        var covered = Node.Create(new ButtonCovered(PrimaryButton()), _canvas);
        List<bool> taps = [];
        // The listener receives whether the button was interactable at the tap, hence true and
        // then false.
        covered.onClick.RefreshListenerWithSE(taps.Add);
        Tap(covered);
        covered.interactable = false;
        Tap(covered);

        Assert.Equal([true, false], taps);
    }

    [Fact]
    public void CellsAreFittedFromTheFrontAndNeverHandedOutOnceDropped()
    {
        // Going from five cells to three drops the first two and keeps the last three. Asking for
        // four then reuses those three and appends a new one, even though no frame has yet passed
        // since the drop.
        var five = Fit(5);
        Assert.Equal(five[2..], Fit(3));
        var four = Fit(4);
        GameLoop.Step();

        Assert.Equal(five[2..], four[..3]);
        Assert.Equal(four, _canvas.GetComponentsInChildren<PageControlCell>());

        PageControlCell[] Fit(int count) => _canvas.Node.FitCells<PageControlCell, int>(PrefabsType.PageControlCell, new int[count]);
    }

    [Theory]
    [InlineData("あいうえお", "あいうえお")]
    [InlineData("あいうえおかきく", "あいうえ...")]
    public void ALongTextEndsInAnEllipsis(string text, string shown)
    {
        var label = Line().Sized(124, 40);
        label.MinFontSize = 0;
        label.SetTextWithEllipsis(text);

        Assert.Equal(shown, label.Text);
    }

    [Fact]
    public void ACounterRunsUpAndEndsExactly()
    {
        var counter = Counter();
        counter.Value = 1000;
        // The first value shows at once, while the second counts up from it. This number exceeds
        // an int, and a float would lose its final 1.
        counter.Value = 9_000_000_001;
        Assert.Equal("1,000", counter.Label.Text);
        Settle();

        Assert.Equal("9,000,000,001", counter.Label.Text);
    }

    [Fact]
    public void AScrollListShowsOnlyTheItemsInSight()
    {
        var list = Scrolling(new BaseScrollRect(), Column().Gap(0)).Sized(200, 250);
        _canvas.Holding(list);
        var items = Enumerable.Range(0, 8).Select(_ => new BaseScrollRectContent { WrapperVisible = new Node() }).ToList();
        items.ForEach(item => list.AddChild(Box(200, 100, item.WrapperVisible).With(item)));
        // The view is 250 high and the items 100 each, so items 0 to 2 touch it. At 320 it covers
        // 320 to 570, which items 3 to 5 touch.
        Assert.Equal("11100000", Shown());

        list.JumpTo(320);
        GameLoop.Step();
        Assert.Equal("00011100", Shown());

        string Shown() => string.Concat(items.Select(item => item.IsVisible ? 1 : 0));
    }
}
