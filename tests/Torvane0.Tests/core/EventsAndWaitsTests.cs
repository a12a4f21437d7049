/*
 * Pins down when event handlers run and when bounded waits end. Handlers and callbacks write to
 * _calls, and the tests compare that list after stepping the loop by known numbers of frames. The
 * waits come in two forms: one returns whether it timed out, the other is a stream that logs its
 * time-out.
 */
namespace Torvane0.Tests;

public sealed class EventsAndWaitsTests : GameTest
{
    private const DispatchEventType Event = DispatchEventType.ChangeSwitchBelt;

    private readonly List<string> _calls = [];

    [Fact]
    public void AHandlerThatReplacesItsEventLetsTheRunningInvocationRun()
    {
        // Registering clears earlier handlers unless withClear is false. The first Invoke replaces
        // both handlers while it runs, yet still reaches the old one; the second finds just the
        // new one and passes it null as an empty array.
        GlobalEventDispatcher.Register(Event, _ => GlobalEventDispatcher.Register(Event, args => _calls.Add($"new {args.Length}")));
        GlobalEventDispatcher.Register(Event, args => _calls.Add($"old {args[0]}"), withClear: false);
        GlobalEventDispatcher.Invoke(Event, 7);
        GlobalEventDispatcher.Invoke(Event, null);
        Assert.Equal(["old 7", "new 0"], _calls);
    }

    [Fact]
    public void AnEarlyEventWaitsForItsHandlerUnlessItsOwnerGoes()
    {
        // With no handler registered both events have to wait. Destroying the node ends its
        // lifetime token and so drops the second.
        GlobalEventDispatcher.Clear(Event);
        var gone = new Node();
        GlobalEventDispatcher.InvokeAfterInit(Event, CancellationToken.None, "kept").Forget();
        GlobalEventDispatcher.InvokeAfterInit(Event, gone.Lifetime, "dropped").Forget();
        gone.Destroy();
        GameLoop.Step(3);

        GlobalEventDispatcher.Register(Event, args => _calls.Add($"{args[0]}"));
        GameLoop.Step();
        Assert.Equal(["kept"], _calls);
    }

    [Fact]
    public void ABoundedWaitEndsInTheFrameOfItsCondition()
    {
        Assert.True(UniTaskExtension.WaitUntil(() => true, "now", 1).IsCompletedSuccessfully);
        // False means that the condition was met in time; true is the answer for a time-out.
        Assert.False(Run(UniTaskExtension.WaitUntil(() => Time.Frame == 3, "soon", 1)));
        Assert.Equal(3, Time.Frame);
    }

    [Fact]
    public void ABoundedWaitTimesOutInScaledTime()
    {
        Time.Scale = 0;
        var wait = UniTaskExtension.WaitUntil(() => false, "never", 2, () => _calls.Add($"{Time.Frame}"));
        // 200 frames at scale 0 use up none of the two seconds. The 120 frames after that do, so
        // the callback runs at frame 320.
        GameLoop.Step(200);
        Time.Scale = 1;
        Assert.True(Run(wait));
        Assert.Equal(["320"], _calls);
    }

    [Fact]
    public void AStreamWaitFiresOnceOrLogsItsTimeOut()
    {
        ObservableExtensions.WaitUntil(() => Time.Frame >= 5, 1).SubscribeWith(() => _calls.Add($"{Time.Frame}"));
        ObservableExtensions.WaitUntil(() => false, 1).SubscribeWith(() => _calls.Add("never"));
        // 90 frames outlast the one-second limit. The first stream is done at frame 5 and must not
        // fire again or log a time-out.
        GameLoop.Step(90);
        Assert.Equal(["5"], _calls);
        Assert.Contains(nameof(TimeoutException), Assert.Single(TakeErrors()));
    }
}
