/*
 * Fills the bar as time runs out, from the seconds a subclass passes to ShowTime, and rewrites the
 * label only when the rounded second changes.
 */
namespace Torvane0.Ingame;

/// <summary>The seconds left of a gimmick's timed state, floating over it.</summary>
public abstract class GimmickTimer<T>(Color color, float height) : IngameFloatingTimer<T> where T : LongTapObject
{
    /// <summary>
    /// No clamped second equals -1, so the first ShowTime call writes the label.
    /// </summary>
    private int _shownSeconds = -1;

    protected override Node Layout() => Overlay.Countdown(color);

    protected override void OnCreate()
    {
        base.OnCreate();
        offset = new(0.5f, height, 0);
    }

    protected void ShowTime(float remaining, float total)
    {
        _slider.Value = 1 - remaining / total;
        var seconds = Math.Max(0, (int)MathF.Round(remaining, MidpointRounding.AwayFromZero));
        if (seconds != _shownSeconds)
            (_shownSeconds, _text.Text) = (seconds, $"{seconds:00}");
    }
}
