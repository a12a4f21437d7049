namespace Torvane0.Ingame;

/// <summary>Periodic work that ends with its owner, and goes on while the owner is hidden.</summary>
internal static class HudTimers
{
    /// <summary>The first time at the next chance.</summary>
    public static IDisposable EveryFrames(this Component owner, int frames, Action action, int first = 0) =>
        Observable.TimerFrame(first, frames).Subscribe(action, static (_, run) => run()).AddTo(owner);

    public static IDisposable EverySeconds(this Component owner, double seconds, Action action) =>
        Observable.Interval(TimeSpan.FromSeconds(seconds)).Subscribe(action, static (_, run) => run()).AddTo(owner);
}
