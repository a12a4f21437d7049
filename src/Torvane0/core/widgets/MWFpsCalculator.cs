namespace Torvane0.Core;

/// <summary>Writes the frame rate into the label on its node.</summary>
public sealed class MWFpsCalculator : Component
{
    private const double RefreshSeconds = 0.5;

    private Label FpsText = null!;
    private int FrameCount;
    private double PrevTime;

    // The frame clock always says sixty, so the rate is measured against the real one.
    private static double RealSeconds => WallClock.Uptime.TotalSeconds;

    protected override void OnStart()
    {
        FpsText = GetComponent<Label>()!;
        FpsText.Text = "";
        PrevTime = RealSeconds;
    }

    protected override void OnUpdate()
    {
        FrameCount++;
        var elapsed = RealSeconds - PrevTime;
        if (elapsed >= RefreshSeconds)
        {
            FpsText.Text = $"{FrameCount / elapsed:00.0} FPS";
            FrameCount = 0;
            PrevTime += elapsed;
        }
    }
}
