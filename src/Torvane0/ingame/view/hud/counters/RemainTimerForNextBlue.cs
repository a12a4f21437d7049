/*
 * Counts down to the first entry of the field's queue of arrivals, recomputed whenever the
 * inherited timer event fires.
 */
namespace Torvane0.Ingame;

/// <summary>The time until the next monster arrives.</summary>
[Prefab(PrefabsType.RemainTime)]
public sealed class RemainTimerForNextBlue : IntervalUpdateMonoBehaviour
{
    private Label _textTime = null!;

    protected override Node Layout() => Hud.Plate(
        Icon("Icons/Menu/Clock", 32).Wide(36),
        Caption("出現まで"),
        _textTime = Outlined("00:00").Aligned(Anchor.Right).Growing()).At(Anchor.TopLeft);

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    private void Refresh()
    {
        if (MWResourceCommon.ShouldDownloadOnTop() || ThisMatch.IsGati || ThisMatch.IsBoss)
            return;

        // An entry at 90 with 65 seconds past leaves 25. Before the countdown ends, or with no
        // player or an empty queue, it is 0.
        var seconds = ThisMatch.Me is not null && IngameService.HasCompletedCountDown
            && ThisMatch.Field?.BlueAppearInfos is { Count: > 0 } queue
            ? queue.First().Time - IngameService.PastTime
            : 0;
        // An entry whose time has passed would give a negative value, so it is held at zero.
        _textTime.Text = Math.Max(0, seconds).ToRemainTimeStringMinSecOnly();
    }
}
