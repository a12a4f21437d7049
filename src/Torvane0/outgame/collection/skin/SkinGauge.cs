/*
 * Draws a progress bar with a count over it from a single data value. Writing to Data is all a
 * caller does: the subscription made in OnStart passes each value to Refresh, which shows one of
 * three bars and one of two labels.
 */
namespace Torvane0.Outgame;

public readonly record struct SkinGaugeData(SkinGaugeState SkinGaugeState, int MyCount, int MaxCount);

/// <summary>The copies owned of a skin against those that its next step takes, in a colour for each step.</summary>
public sealed class SkinGauge : Component
{
    private const float Height = 36;

    private Slider _sliderNormal = null!;
    private Slider _sliderMax = null!;
    private Slider _sliderEvolve = null!;
    private Label _textNormal = null!;
    private Label _textMaxOrEvolve = null!;

    public ReactiveProperty<SkinGaugeData> Data { get; } = new();

    protected override Node Layout() => Box(
        200, Height,
        _sliderNormal = Gauge(Theme.Teal, Height).Filling(),
        _sliderMax = Gauge(Theme.Amber, Height).Filling(),
        _sliderEvolve = Gauge(Theme.Rose, Height).Filling(),
        _textNormal = Outlined().Filling(),
        _textMaxOrEvolve = GoldText(size: Theme.TextBody).Filling()).Stretched();

    /// <summary>
    /// Subscribing also delivers the current value, so data set before the start is still drawn.
    /// </summary>
    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Refresh(SkinGaugeData data)
    {
        foreach (var (state, slider) in new[] { _sliderNormal, _sliderMax, _sliderEvolve }.Index())
        {
            // The slider's place in the array is matched to the enum's number, so both must keep
            // the same order.
            slider.SetActive(state == (int)data.SkinGaugeState);
            (slider.MaxValue, slider.Value) = (data.MaxCount, data.MyCount);
        }

        _textNormal.SetActive(data.SkinGaugeState == SkinGaugeState.ToMax);
        _textMaxOrEvolve.SetActive(data.SkinGaugeState != SkinGaugeState.ToMax);
        // The text caps the count: 12 copies against a goal of 10 read 10/10.
        _textNormal.Text = _textMaxOrEvolve.Text = $"{Math.Min(data.MyCount, data.MaxCount)}/{data.MaxCount}";
    }
}
