/*
 * Drives a three-page ScrollSnapRect with simulated pointer input, one move per frame, and checks
 * where it comes to rest. Quick swipes wrap at both ends, but the slow drag on the last page stays
 * there.
 */
namespace Torvane0.Tests;

public sealed class ScrollSnapRectTests : UiGameTest
{
    [Theory]
    [InlineData(0, -100, 6, 1)]
    [InlineData(2, -100, 6, 0)]
    [InlineData(0, 100, 6, 2)]
    [InlineData(1, -50, 6, 1)]
    [InlineData(1, -200, 40, 1)]
    [InlineData(1, -400, 40, 2)]
    [InlineData(2, -400, 40, 2)]
    public void ASwipeTurnsOnePageAndWrapsRound_WhileASlowDragSettlesOnTheNearest(int start, float distance, int frames, int expected)
    {
        var content = new Node("Content", Page(), Page(), Page())
        { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.TopLeft, Pivot = Anchor.TopLeft };
        // The reported page starts at -1, which is no page, so a callback that never runs fails
        // the test.
        var (scroll, reported) = (new ScrollSnapRect { IsHorizontal = true, Content = content }, -1);
        Canvas.Create("Test", children: new Node("Pages", content).Filling(new Insets(160, 0)).With(scroll));
        scroll.Init(3, start, page => reported = page);
        GameLoop.Step();

        // Starting half the distance to the opposite side centres the drag on the screen: for -100
        // it runs from 50 right of the middle to 50 left.
        var from = Screen.Size / 2 - new Vector2(distance / 2, 0);
        Input.Queue.PointerDown(from);
        for (var frame = 0; frame <= frames; frame++)
        {
            Input.Queue.PointerMove(from + new Vector2(distance * frame / frames, 0));
            GameLoop.Step();
        }

        Input.Queue.PointerUp(from + new Vector2(distance, 0));
        Settle();
        Assert.Equal((expected, expected), (scroll.CurrentPage, reported));
        Assert.Equal(Screen.Size / 2, HitTest.ScreenCenter(content.Children[expected]));
    }

    private static Node Page() => Node.Create<Image>();
}
