namespace Torvane0.Ingame;

/// <summary>The time played, for a match without a time limit.</summary>
public sealed class MatchClock : IntervalUpdateMonoBehaviour
{
    private Label _time = null!;

    protected override Node Layout() =>
        Hud.Plate(Icon("Icons/Menu/Clock", 36), _time = Outlined(size: Theme.TextLarge).Wide(84)).Sized(148, 52);

    protected override void OnCreate() => _onTimerFrameEvent = () => _time.Text = $@"{TimeSpan.FromSeconds(IngameService.PastTime):mm\:ss}";
}
