using System.Diagnostics;

namespace Torvane0.Engine;

/// <summary>The device's date, time and zone. Tests and scripts replace it with one that moves with the frames.</summary>
public static class WallClock
{
    private static long _originTicks;
    private static long _frameless;
    private static TimeZoneInfo? _virtualZone;

    public static DateTimeOffset UtcNow => _virtualZone is null
        ? DateTimeOffset.UtcNow
        : new DateTimeOffset(Interlocked.Read(ref _originTicks) + VirtualTicks, TimeSpan.Zero);

    /// <summary>Runs on evenly, whatever the date and time are set to. Only the difference between two readings has a meaning.</summary>
    public static TimeSpan Uptime => _virtualZone is null ? Stopwatch.GetElapsedTime(0) : new TimeSpan(VirtualTicks);

    public static TimeZoneInfo Zone => _virtualZone ?? TimeZoneInfo.Local;

    /// <summary>What a clock on the player's wall shows.</summary>
    public static DateTime Now => TimeZoneInfo.ConvertTime(UtcNow, Zone).DateTime;

    /// <summary>This clock for code outside the engine, such as an embedded backend.</summary>
    public static TimeProvider Provider { get; } = new WallTimeProvider();

    private static long VirtualTicks => Interlocked.Read(ref _frameless) + Time.Frame * TimeSpan.TicksPerSecond / Time.StepsPerSecond;

    /// <summary>
    /// Stops following the device: from now on time passes only with frames. Without a zone, it is the offset of <paramref name="now"/>.
    /// </summary>
    public static void Set(DateTimeOffset now, TimeZoneInfo? zone = null)
    {
        _originTicks = now.UtcTicks - VirtualTicks;
        _virtualZone = zone ?? TimeZoneInfo.CreateCustomTimeZone("Virtual", now.Offset, "Virtual", "Virtual");
    }

    /// <summary>Sets the clock ahead.</summary>
    public static void Advance(TimeSpan span) => Set(UtcNow + span, Zone);

    /// <summary>Lets time pass without running any frame.</summary>
    public static void Pass(TimeSpan span) => Interlocked.Add(ref _frameless, span.Ticks);

    internal static void Reset() => _virtualZone = null;

    private sealed class WallTimeProvider : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone => Zone;

        public override DateTimeOffset GetUtcNow() => UtcNow;
    }
}
