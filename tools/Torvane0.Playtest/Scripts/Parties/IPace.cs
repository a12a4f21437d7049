namespace Torvane0.Playtest;

/// <summary>Keeps a script's time together with that of the other clients on its backend.</summary>
public interface IPace
{
    DateTimeOffset Now { get; }

    /// <summary>Returns when the next frame may run.</summary>
    void Keep();
}

/// <summary>The pace of a backend that people play on.</summary>
public sealed class RealPace : IPace
{
    public DateTimeOffset Now => DateTimeOffset.Now;

    public void Keep()
    {
        var ahead = WallClock.UtcNow - Now;
        if (ahead > TimeSpan.Zero)
            Thread.Sleep(ahead);
    }
}
