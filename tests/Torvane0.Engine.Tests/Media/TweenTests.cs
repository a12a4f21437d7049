/*
 * Checks tweens against exact frame counts, with 60 frames to the second. Nearly all of them come
 * from `Turn`, a one-second linear turn of the shared node, so the expected angle is proportional
 * to the time played. `_completions` counts callbacks.
 */
namespace Torvane0.Engine.Tests;

public class TweenTests : EngineTest
{
    private readonly Node _node;
    private int _completions;

    public TweenTests() => _node = new Node();

    [Theory]
    [InlineData(0, 1, false, 30, 50, 0)]
    [InlineData(0, 1, false, 60, 100, 1)]
    [InlineData(0.5f, 1, false, 60, 50, 0)]
    [InlineData(0, 2, false, 75, 25, 0)]
    [InlineData(0, 2, true, 75, 75, 0)]
    [InlineData(0, 2, true, 200, 0, 1)]
    [InlineData(0, Tween.Forever, false, 630, 50, 0)]
    public void ATweenFollowsItsDelayAndCycles(float delay, int cycles, bool yoyo, int frames, float angle, int completions)
    {
        // With a delay of 0.5, 60 frames leave half a turn: 50. With two cycles, 75 frames are 15
        // into the second: 25 when it restarts, 75 when it runs back. A finished yoyo rests at 0.
        Turn(100).Delayed(delay).Looping(cycles, yoyo).OnComplete(() => _completions++);

        GameLoop.Step(frames);

        Assert.Equal(angle, _node.LocalAngle, 0.01);
        Assert.Equal(completions, _completions);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AKilledOrOwnerlessTweenStaysPutAndReleasesItsWaiterWithoutCompleting(bool byDestruction)
    {
        var tween = Turn(100).OnComplete(() => _completions++);
        // A waiter must be released when its tween is killed, or the awaiting code would hang.
        var waiting = tween.WaitAsync();
        GameLoop.Step(30);

        (byDestruction ? (Action)_node.DestroyImmediate : tween.Kill)();
        GameLoop.Step(60);

        Assert.Equal(50, _node.LocalAngle, 0.01);
        Assert.Equal((0, true), (_completions, waiting.IsCompleted));
    }

    [Fact]
    public void EachPartOfASequenceStartsFromWhereTheLastOneEnded()
    {
        Tween.Sequence()
            .Append(Turn(100))
            .Join(_node.TweenScale(3, 1))
            .AppendCallback(() => _completions++)
            .AppendInterval(0.5f)
            .Append(Turn(300))
            .Looping(2);

        // A cycle lasts 2.5 seconds: turn, pause of 0.5, turn. After 2 seconds the last turn is
        // halfway from 100 to 300, hence 200.
        GameLoop.Step(120);
        Assert.Equal(200, _node.LocalAngle, 0.01);
        Assert.Equal((3, 1), (_node.LocalScale.X, _completions));

        // 420 frames pass the end of the second cycle at frame 300.
        GameLoop.Step(300);
        Assert.Equal((300, 2), (_node.LocalAngle, _completions));
    }

    private Tween Turn(float to) => _node.TweenAngle(to, 1).WithEase(Ease.Linear);
}
