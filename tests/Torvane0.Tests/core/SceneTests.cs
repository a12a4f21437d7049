/*
 * Runs components through real frames and scene loads to check how long a singleton lives and when
 * an interval widget refreshes.
 */
namespace Torvane0.Tests;

public sealed class SceneTests : GameTest
{
    [Fact]
    public void ASingletonOutlivesScenesAndTheirCopiesOfIt()
    {
        var first = Manager.I;
        // The scene brings a second Manager, which has to give way to the one that already exists.
        Templates.Register(new Template("Scenes/WithManager", () => new Node("", Node.Create<Manager>())));
        Scene.Load("WithManager");
        GameLoop.Step();
        Assert.Equal([first], Scene.FindAll<Manager>());

        first.Node.DestroyImmediate();
        Assert.NotSame(first, Manager.I);
        Assert.EndsWith("Manager-Singleton", Manager.I.Name);
    }

    /// <summary>
    /// Refreshes come 60 frames apart. Disabling at frame 150 drops the one due at 180, and
    /// enabling at 250 refreshes at once and restarts the count, so the next is at 310.
    /// </summary>
    [Fact]
    public void AnIntervalWidgetRefreshesAtOnceAndThenOnlyWhileEnabled()
    {
        var widget = Node.Create<Ticker>();
        GameLoop.Step(150);
        widget.SetActive(false);
        GameLoop.Step(100);
        widget.SetActive(true);
        GameLoop.Step(70);
        widget.Node.Destroy();
        GameLoop.Step(100);
        Assert.Equal([0, 60, 120, 250, 310], widget.Frames);
    }

    private sealed class Manager : MWSingletonMonoBehaviour<Manager>;

    private sealed class Ticker : IntervalUpdateMonoBehaviour
    {
        public List<int> Frames { get; } = [];

        protected override void OnCreate() => _onTimerFrameEvent = () => Frames.Add(Time.Frame);
    }
}
