/*
 * Copies the slider's normalized value to the fill and the knob's anchors at each late update, and
 * eases the knob to 1.12 while hovered or pressed.
 */
namespace Torvane0.UI;

/// <summary>Keeps a slider's fill and knob at its value.</summary>
public sealed class SliderLook(Slider slider, Image fill, Node knob) : Component
{
    protected override void OnLateUpdate()
    {
        fill.FillAmount = slider.NormalizedValue;
        knob.AnchorMin = knob.AnchorMax = new Vector2(slider.NormalizedValue, 0.5f);
        var scale = Motion.Approach(knob.LocalScale.X, slider.IsPressed || slider.IsHovered ? 1.12f : 1);
        knob.LocalScale = new Vector3(scale, scale, 1);
    }
}
