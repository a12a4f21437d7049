/*
 * Draws a match clock as a gauge and whole seconds, fed from outside with the time passed. Init
 * must run first, since both refreshes measure against the gauge's maximum. Counting down fills
 * the gauge while the digits fall; counting up drains it while they rise.
 */
namespace Torvane0.Ingame;

/// <summary>A bar and three digits that count a match's time down or up, and call back on every refresh once it is over.</summary>
public class TowerTimer : Component
{
    protected Slider _gauge = null!;
    protected Label? _textRemainTime;
    protected Label? _textMaxTime;

    private Action? _onTimeup;
    /// <summary>
    /// Starts at -1, which no clamped time can equal, so even a first reading of 0 is written.
    /// </summary>
    private int _shownSeconds = -1;

    public void Init(float maxTime, Action? onTimeup)
    {
        _textMaxTime?.Text = $"/{maxTime:000}";
        _gauge.MaxValue = maxTime;
        _gauge.Value = maxTime;
        _onTimeup = onTimeup;
    }

    /// <summary>
    /// Takes the time passed, not the time left: with a maximum of 60, a value of 15 shows 045.
    /// </summary>
    public void RefreshCountDown(float value)
    {
        _gauge.Value = value;
        ShowSeconds(_gauge.MaxValue - value);
        if (value > _gauge.MaxValue)
            _onTimeup?.Invoke();
    }

    public void RefreshCountUp(float value)
    {
        _gauge.Value = _gauge.MaxValue - value;
        ShowSeconds(value);
        if (_gauge.Value == 0)
            _onTimeup?.Invoke();
    }

    protected override Node Layout() => Pill(
        Icon("Icons/Menu/Clock", 44),
        Column(
            Row(_textRemainTime = Outlined("000", Theme.TextLarge), _textMaxTime = Caption()).Gap(4),
            _gauge = Gauge(Theme.Amber, 14).Wide(112)).Gap(0)).Tall(64).Untouchable();

    private void ShowSeconds(float time)
    {
        var seconds = Math.Max(0, (int)MathF.Round(time, MidpointRounding.AwayFromZero));
        if (seconds != _shownSeconds)
            _textRemainTime?.Text = $"{_shownSeconds = seconds:000}";
    }
}
