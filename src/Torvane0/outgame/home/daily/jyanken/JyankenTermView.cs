/*
 * Writes the running event's period into a label, and hides the label when no event is unlocked.
 */
namespace Torvane0.Outgame;

/// <summary>The event's period, until a hand is chosen.</summary>
public sealed class JyankenTermView(JyankenAnimationReady content) : BaseRefresher
{
    private Label _text = null!;

    public override void Refresh()
    {
        var jyanken = JyankenService.GetEnable();
        // States are compared by their enum values, so reordering JyankenAnimationState would
        // change when the label disappears.
        SetActive(jyanken is not null && content.State < JyankenAnimationState.ReadyToResult);
        if (jyanken is not null)
            _text.Text = $"開催期間:{TimeFormatType.YearMonthDayHourMinute.Convert(jyanken.StartDateTime, jyanken.EndDateTime)}";
    }

    protected override Node Layout() => _text = Outlined(size: Theme.TextSmall);
}
