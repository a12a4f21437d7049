/*
 * Counts match time down from 300 seconds on the inherited timer event, and raises a callback once
 * that time has passed. Subclasses build their layout through Plate, because it creates the label
 * that RefreshTimer writes to.
 */
namespace Torvane0.Ingame;

/// <summary>The seconds left to escape.</summary>
public abstract class DravikFiveBaseTimer : IntervalUpdateMonoBehaviour
{
    public const double MaxTime = 300;

    private Label _textRemainTime = null!;

    /// <summary>Raised at every tick once the time is over.</summary>
    public Action? OnTimeUp { get; set; }

    protected virtual double ShownSeconds => Math.Max(MaxTime - IngameService.PastTime, 0);

    protected override void OnCreate() => _onTimerFrameEvent += RefreshTimer;

    protected Node Plate(Node task) =>
        Hud.Plate(Icon("Icons/Menu/Clock", 32), _textRemainTime = Outlined(size: Theme.TextLarge).Wide(60), task).Tall(64);

    private void RefreshTimer()
    {
        // The format rounds to whole seconds: 12.4 left reads 012.
        _textRemainTime.Text = $"{ShownSeconds:000}";
        if (IngameService.PastTime > MaxTime)
            OnTimeUp?.Invoke();
    }
}
