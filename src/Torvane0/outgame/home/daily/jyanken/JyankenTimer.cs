/*
 * Rewrites the time left until the next 15:00 on each timer event.
 */
namespace Torvane0.Outgame;

/// <summary>The time until the streak and its rewards start afresh.</summary>
public sealed class JyankenTimer : IntervalUpdateMonoBehaviour
{
    private Label _text = null!;

    protected override Node Layout() => _text = Outlined(size: Theme.TextTitle);

    protected override void OnCreate() => _onTimerFrameEvent = () =>
    {
        var reset = MWUtil.Time.GetNext15H();
        // Without an event the comparison with null is false, so the label reads as ended, just as
        // when the event closes before the next reset.
        _text.Text = reset <= JyankenService.GetEnable()?.EndDateTime
            ? (reset - MWUtil.Time.GetNowDateTime()).ToRemainTimeStringWithColon()
            : "終了";
    };
}
