/*
 * Adds a valve counter and gauge to the escape countdown, both refreshed on the same timer event
 * as the seconds.
 */
namespace Torvane0.Ingame;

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
        // The base call hooks up the countdown; without it the seconds would stand still.
        base.OnCreate();
        _onTimerFrameEvent += Refresh;
    }

    private void Refresh()
    {
        // Without a field yet, an empty list gives 0/0 instead of failing.
        var valves = ThisMatch.Field?.Valves ?? [];
        // A valve is open once its progress reaches its maximum.
        var open = valves.Count(valve => valve.GimmickProgress >= valve.GimmickProgressMax);
        (_gaugeAlive.MaxValue, _gaugeAlive.Value) = (valves.Count, open);
        (_bulbRemain.Text, _bulbTotal.Text) = ($"{open}", $"/{valves.Count}");
    }
}
