/*
 * Checks the virtual clock and what hangs on it: delays, awaited frames, background work, streams
 * and seeded randomness. Time moves only when a test steps the game loop, a sixtieth of a second
 * at a time, so expectations are exact frame numbers. Scaled waits follow Time.Scale, while
 * unscaled waits and the wall clock do not.
 */
namespace Torvane0.Engine.Tests;

public sealed class TimingTests : EngineTest
{
    /// <summary>
    /// At 60 steps a second, 0.1 seconds take 6 steps, and half speed doubles 60 to 120. A delay of
    /// zero still takes one step.
    /// </summary>
    [Theory]
    [InlineData(0f, 1f, 1)]
    [InlineData(0.1f, 1f, 6)]
    [InlineData(1f, 1f, 60)]
    [InlineData(1f, 0.5f, 120)]
    public void ADelayLastsAWholeNumberOfSteps(float seconds, float scale, int steps)
    {
        Time.Scale = scale;
        var wait = Wait.Seconds(seconds);
        GameLoop.StepUntil(() => wait.IsCompleted);
        Assert.Equal(steps, Time.Frame);
    }

    [Fact]
    public void FreezingStopsScaledTimeOnly()
    {
        // One second before midnight: 60 steps carry the wall clock into the next day although
        // scaled time stands still.
        WallClock.Set(new DateTimeOffset(2030, 1, 1, 23, 59, 59, TimeSpan.FromHours(9)));
        Time.Scale = 0;
        var (scaled, unscaled) = (Wait.Seconds(0.5), Wait.UnscaledSeconds(0.5));
        GameLoop.Step(60);
        Assert.Equal((false, true, new DateTime(2030, 1, 2)), (scaled.IsCompleted, unscaled.IsCompleted, WallClock.Now));
    }

    [Fact]
    public void ATaskRunsUpToItsFirstRealWaitAndResumesInTheStepThatEndsIt()
    {
        var frames = new List<int>();
        Flow().Forget();
        GameLoop.Step(5);
        // Switching to the main thread while on it and awaiting a finished task do not suspend,
        // hence 0. The next frame is 1, three more make 4, and the end of frame falls within that
        // same frame.
        Assert.Equal([0, 1, 4, 4], frames);

        async Task Flow()
        {
            await MainThread.Switch();
            await Task.CompletedTask;
            frames.Add(Time.Frame);
            await Wait.NextFrame();
            frames.Add(Time.Frame);
            await Wait.Frames(3);
            frames.Add(Time.Frame);
            await Wait.EndOfFrame();
            frames.Add(Time.Frame);
        }
    }

    [Fact]
    public void AForgottenFailureIsLoggedAndACancellationIsSilent()
    {
        using var source = new CancellationTokenSource();
        Wait.Until(() => throw new InvalidOperationException("broken")).Forget();
        var cancelled = Wait.Frames(1, source.Token);
        cancelled.Forget();
        // Cancelled before any step, so the wait ends as cancelled and must not add a second error
        // to the log.
        source.Cancel();

        GameLoop.Step();

        // Taking the error also keeps the base class from failing the test for it.
        Assert.Contains("broken", Assert.Single(TakeErrors()));
        Assert.True(cancelled.IsCanceled);
    }

    [Fact]
    public void VirtualTimeStandsStillForBackgroundWorkWhichReturnsInTheOrderAsked()
    {
        var results = new List<(int Sleep, int Frame, bool OnMain)>();
        Fetch(40).Forget();
        // Asked second but with nothing to sleep for, yet its result must come after the slower
        // one. Both belong to frame 1, as the step waits for them.
        Fetch(0).Forget();
        GameLoop.Step();
        Assert.Equal([(40, 1, true), (0, 1, true)], results);

        async Task Fetch(int sleep)
        {
            await Background.Run(() => Thread.Sleep(sleep));
            results.Add((sleep, Time.Frame, MainThread.IsCurrent));
        }
    }

    [Fact]
    public void StreamsTickOnTheFrameClockAndAThrottlePassesTheFirstTap()
    {
        List<int> ticks = [], passed = [];
        var taps = new Subject<Unit>();
        using var timer = Observable.TimerFrame(0, 30).Subscribe(_ => ticks.Add(Time.Frame));
        using var throttle = taps.ThrottleFirst(TimeSpan.FromSeconds(0.5)).Subscribe(_ => passed.Add(Time.Frame));

        // Taps fall on frames 0, 20, 40 and 60. The throttle closes for 30 frames after a tap it
        // passes, so 20 and 60 are dropped.
        for (int i = 0; i < 4; i++)
        {
            taps.OnNext(Unit.Default);
            GameLoop.Step(20);
        }

        Assert.Equal([1, 31, 61], ticks);
        Assert.Equal([0, 40], passed);
    }

    [Fact]
    public void ASeedRepeatsItsDrawsAndIntegerRangesExcludeTheTop()
    {
        static int[] Draws()
        {
            Rng.Seed(7);
            return [.. Enumerable.Range(0, 100).Select(_ => Rng.Range(0, 3))];
        }

        Assert.Equal(Draws(), Draws());
        Assert.Equal([0, 1, 2], Draws().Distinct().Order());
        // An empty range gives its lower bound.
        Assert.Equal(5, Rng.Range(5, 5));
    }
}
