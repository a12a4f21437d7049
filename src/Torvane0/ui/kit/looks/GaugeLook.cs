namespace Torvane0.UI;

/// <summary>Runs a bar up to its slider's value. It drops at once, so a countdown is never late.</summary>
public sealed class GaugeLook(Slider slider, Image fill) : Component
{
    private const float RunShare = 0.14f;

    public Image Fill => fill;

    /// <summary>Skips the run, as a reused list cell should.</summary>
    public void Snap() => fill.FillAmount = slider.NormalizedValue;

    protected override void OnCreate() => fill.FillAmount = 0;

    protected override void OnLateUpdate() =>
        fill.FillAmount = Math.Min(slider.NormalizedValue, Motion.Approach(fill.FillAmount, slider.NormalizedValue, RunShare));
}
