namespace Torvane0.Playtest;

/// <summary>A clock that several processes agree on: real time since one moment, run faster by a factor.</summary>
public sealed record SharedPace(DateTimeOffset RealStart, DateTimeOffset GameStart, double Speed)
{
    public static SharedPace RealTime() => new(DateTimeOffset.Now, DateTimeOffset.Now, 1);

    public DateTimeOffset Now() => GameStart + (DateTimeOffset.UtcNow - RealStart) * Speed;

    public TimeProvider AsProvider() => new Provider(this);

    /// <summary>Sleeps while this client is ahead of the others. One that is behind catches up by not sleeping.</summary>
    public void Keep()
    {
        var ahead = (WallClock.UtcNow - Now()) / Speed;
        if (ahead > TimeSpan.Zero)
            Thread.Sleep(ahead);
    }

    private sealed class Provider(SharedPace pace) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => pace.Now().ToUniversalTime();
    }
}
