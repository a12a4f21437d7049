/*
 * Holds the escape countdown and its two faces: one with valve progress, one with the call to get
 * out. The base hooks RefreshTimer to the inherited timer event and compares the match's elapsed
 * time with the limit. Each subclass passes its own content to Plate, which also creates the
 * seconds label, so a layout that bypassed Plate would leave that label null.
 */
namespace Torvane0.Ingame;

/// <summary>The seconds left to escape.</summary>
public abstract class DravikFiveBaseTimer : IntervalUpdateMonoBehaviour
{
    public const double MaxTime = 300;

    private Label _textRemainTime = null!;

    /// <summary>Raised at every tick once the time is over.</summary>
    public Action? OnTimeUp { get; set; }

    /// <summary>
    /// Stops at zero, so a match running past the limit never shows a negative number.
    /// </summary>
    protected virtual double ShownSeconds => Math.Max(MaxTime - IngameService.PastTime, 0);

    protected override void OnCreate() => _onTimerFrameEvent += RefreshTimer;

    protected Node Plate(Node task) =>
        Hud.Plate(Icon("Icons/Menu/Clock", 32), _textRemainTime = Outlined(size: Theme.TextLarge).Wide(60), task).Tall(64);

    private void RefreshTimer()
    {
        _textRemainTime.Text = $"{ShownSeconds:000}";
        // The test is strict and holds on later ticks too, so a handler must cope with being
        // called repeatedly.
        if (IngameService.PastTime > MaxTime)
            OnTimeUp?.Invoke();
    }
}

/// <summary>The timer with the count of open valves, shown until a gate opens.</summary>
public class DravikFiveMain : DravikFiveBaseTimer
{
    private Slider _gaugeAlive = null!;
    private Label _bulbRemain = null!;
    private Label _bulbTotal = null!;

    protected override Node Layout() => Plate(Column(
        Row(Icon("Textures/Ingame/Escape/Valve", 28), _bulbRemain = GoldText(size: Theme.TextBody), _bulbTotal = Outlined()).Gap(0),
        _gaugeAlive = Gauge(height: 12).Wide(72)).Gap(0));

    protected override void OnCreate()
    {
        // Keeps the countdown subscribed; Refresh is added after it on the same event.
        base.OnCreate();
        _onTimerFrameEvent += Refresh;
    }

    private void Refresh()
    {
        var valves = ThisMatch.Field?.Valves ?? [];
        // With progress 5 of 5, 7 of 5 and 2 of 5, two valves count as open and the label reads
        // 2/3.
        var open = valves.Count(valve => valve.GimmickProgress >= valve.GimmickProgressMax);
        (_gaugeAlive.MaxValue, _gaugeAlive.Value) = (valves.Count, open);
        (_bulbRemain.Text, _bulbTotal.Text) = ($"{open}", $"/{valves.Count}");
    }
}

/// <summary>The timer once a gate stands open.</summary>
public sealed class DravikFiveDoorOpen : DravikFiveBaseTimer
{
    /// <summary>
    /// Has no fields to update, so the inherited countdown is its only moving part.
    /// </summary>
    protected override Node Layout() => Plate(GoldText("脱出！", Theme.TextBody));
}
