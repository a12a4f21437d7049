/*
 * Keeps the target in _value and the number on screen in _shown, so a run cut short by a new value
 * carries on from what the player sees.
 */
namespace Torvane0.UI;

/// <summary>Shows a number in a label and runs up to each later one. The first shows at once.</summary>
public sealed class RunningNumber(Label label, Func<long, string> format) : Component
{
    private const float RunSeconds = 0.5f;

    private long? _value;
    private long _shown;
    private Tween? _run;

    public Label Label => label;

    public long Value
    {
        // Gives the target at once, even while the label is still running up to it.
        get => _value ?? 0;
        set
        {
            if (_value is null)
                JumpTo(value);
            else if (_value != value)
                RunTo(value);
        }
    }

    public void JumpTo(long value)
    {
        _run?.Kill();
        _value = value;
        Show(value);
    }

    private void RunTo(long value)
    {
        var from = _shown;
        _value = value;
        // The old run must stop first, or both would write to the label.
        _run?.Kill();
        // From 100 to 200, a share of 0.5 shows 150; the last step shows the value itself, free of
        // rounding.
        _run = Tween.To(0f, 1f, RunSeconds, share => Show(share >= 1 ? value : from + (long)((value - from) * (double)share)))
            .WithEase(Ease.OutCubic).Unscaled().BoundTo(this);
    }

    private void Show(long number) => label.Text = format(_shown = number);
}
