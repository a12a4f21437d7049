namespace Torvane0.Ingame;

/// <summary>A floating element with a number of seconds and a bar.</summary>
public abstract class IngameFloatingTimer<T> : IngameFloatingUI<T> where T : Component
{
    protected Slider _slider = null!;
    protected Label _text = null!;

    /// <summary>The usual look: a picture, the number and the bar in a capsule, <paramref name="lift"/> above the point followed.</summary>
    protected static Node TimerLayout(string icon, Color color, float lift = 0) => Box(0, 0,
        Sliced("UI/Kit/Pill").Sized(104, 36).At(Anchor.Bottom, 0, lift).Holding(
            Icon(icon, 36).At(Anchor.Left, -6),
            Outlined("00", Theme.TextSmall).Sized(32, 28).At(Anchor.Left, 28),
            Gauge(color, 14).Wide(36).At(Anchor.Right, -8)));

    protected override void OnCreate()
    {
        _text = GetComponentInChildren<Label>(includeInactive: true)!;
        _slider = GetComponentInChildren<Slider>(includeInactive: true)!;
    }

    /// <summary>Shows the seconds left, and a bar that fills as they run out.</summary>
    protected void ShowSeconds(float remaining, float duration)
    {
        _text.Text = HudText.TwoDigits(remaining);
        _slider.Value = 1 - remaining / duration;
    }
}
