/*
 * Shows the running game's card and term while a run row is unlocked; a badge in either the normal
 * or the hard mode lights the card's own, and a tap opens the popup.
 */
namespace Torvane0.Outgame;

/// <summary>The way into the running game.</summary>
public sealed class HomeBannerRun() : HomeEventCard("Run", "ラン")
{
    public override void Refresh()
    {
        var run = MasterDatas.FirstUnlocked<RunEntity>();
        SetActive(run is not null);
        if (run is null)
            return;
        _text.Text = EventCard.Period(run.StartDateTime, run.EndDateTime);
        _iconImage.SetActive(
            RunGameService.CanShowBadge(run, RunSelectMode.Normal) || RunGameService.CanShowBadge(run, RunSelectMode.Hard));
    }

    protected override Node Emblem() => Icon("Icons/Mode/Run");

    protected override void OnTap() => PopupRunMain.Show();
}
