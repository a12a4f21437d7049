/*
 * Writes the best streak with two digits on each timer event, such as 05, or an empty text when no
 * event is running.
 */
namespace Torvane0.Outgame;

/// <summary>Today's best streak.</summary>
public sealed class JyankenWinCounter : IntervalUpdateMonoBehaviour
{
    private Label _text = null!;

    protected override Node Layout() => _text = GoldText(size: Theme.TextTitle);

    protected override void OnCreate() => _onTimerFrameEvent = () => _text.Text = $"{JyankenService.Current?.MaxProgress:00}";
}
