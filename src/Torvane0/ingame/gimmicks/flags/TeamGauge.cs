/*
 * Shows two counts, each as a slider with a number label. Layout builds the controls and keeps
 * references to them, OnCreate gives both sliders one maximum, and RefreshSliders moves each
 * slider together with its label.
 */
namespace Torvane0.Ingame;

/// <summary>The red and the blue side's counts, as two bars with numbers.</summary>
public sealed class TeamGauge : Component
{
    private Slider _sliderRed = null!;
    private Slider _sliderBlue = null!;
    private Label _textRed = null!;
    private Label _textBlue = null!;

    public void RefreshSliders(int valueRed, int valueBlue)
    {
        (_sliderRed.Value, _textRed.Text) = (valueRed, $"{valueRed}");
        (_sliderBlue.Value, _textBlue.Text) = (valueBlue, $"{valueBlue}");
    }

    protected override Node Layout() => Column(
        Row(
            Icon("UI/Hud/FlagRed", 24),
            _sliderRed = Gauge(Theme.Rose, 20).Wide(100),
            _textRed = Outlined("0", Theme.TextSmall).Wide(40)).Gap(4),
        Row(
            Icon("UI/Hud/FlagBlue", 24),
            _sliderBlue = Gauge(Theme.Flame, 20).Wide(100),
            _textBlue = Outlined("0", Theme.TextSmall).Wide(40)).Gap(4))
        .Gap(0).Untouchable();

    /// <summary>
    /// One lookup feeds both bars, with 10 as its fallback, so equal counts fill equal lengths.
    /// </summary>
    protected override void OnCreate() => _sliderRed.MaxValue = _sliderBlue.MaxValue = (int)MasterDatas.GetParam("gauge_max_big_flag", 10);
}
