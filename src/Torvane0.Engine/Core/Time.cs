namespace Torvane0.Engine;

/// <summary>The frame count and frame time. Every step is exactly a sixtieth of a second, whatever the monitor does.</summary>
public static class Time
{
    public const int StepsPerSecond = 60;
    public const float UnscaledDelta = 1f / StepsPerSecond;

    private static double _scaledSteps;

    public static int Frame { get; private set; }

    /// <summary>1 is normal speed and 0 freezes scaled time.</summary>
    public static float Scale { get; set; } = 1f;

    public static float Delta => UnscaledDelta * Scale;

    /// <summary>Scaled seconds since launch.</summary>
    public static double Now => _scaledSteps / StepsPerSecond;

    public static double UnscaledNow => (double)Frame / StepsPerSecond;

    /// <summary>Scaled frame time for streams; their default.</summary>
    public static TimeProvider Scaled { get; } = new FrameTimeProvider(unscaled: false);

    public static TimeProvider Unscaled { get; } = new FrameTimeProvider(unscaled: true);

    internal static double Read(bool unscaled) => unscaled ? UnscaledNow : Now;

    /// <summary>Allows for the rounding of durations given as floats, so that 0.1 s is six steps and not seven.</summary>
    internal static bool HasReached(double moment, bool unscaled) => Read(unscaled) >= moment - 1e-5;

    internal static void Advance()
    {
        Frame++;
        _scaledSteps += Scale;
    }

    internal static void Reset() => (Frame, _scaledSteps, Scale) = (0, 0, 1f);
}
