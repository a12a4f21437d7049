using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>Turns real time into logic steps, sixty a second.</summary>
internal sealed class StepPacer
{
    /// <summary>Time lost beyond this many steps is given up, or a slow machine would never get to draw.</summary>
    public const int MaxCatchUp = 8;

    // A step may run this early. Otherwise the jitter of a 60 Hz monitor's frames would make them alternate between none and two.
    private static readonly TimeSpan Slack = TimeSpan.FromMilliseconds(3);
    private static readonly TimeSpan Step = TimeSpan.FromSeconds(1.0 / Time.StepsPerSecond);

    private TimeSpan _due;

    public TimeSpan UntilNextStep(TimeSpan now) => _due > now ? _due - now : TimeSpan.Zero;

    /// <summary>How many steps to run now.</summary>
    public int Take(TimeSpan now)
    {
        if (now - _due > Step * MaxCatchUp)
            _due = now - Step * (MaxCatchUp - 1);
        int steps = 0;
        for (; steps < MaxCatchUp && _due <= now + Slack; steps++)
            _due += Step;
        return steps;
    }

    /// <summary>Forgets the time that has passed, as after a stay in the background.</summary>
    public void Restart(TimeSpan now) => _due = now;
}
