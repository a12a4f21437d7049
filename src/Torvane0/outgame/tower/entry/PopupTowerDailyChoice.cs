/*
 * Adapts the ticket question to the daily tower: the cost is the fixed daily one, and icon,
 * captions and held count follow the current day.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether to spend one of today's tickets on the daily tower.</summary>
public sealed class PopupTowerDailyChoice : PopupTowerChoice2
{
    protected override string TicketIcon => $"Textures/Outgame/TowerDaily/{Today}_Ticket";

    private static DayOfWeek Today => MWUtil.Time.GetNowDateTime().DayOfWeek;

    public static new string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerDailyChoice";

    public static PopupTowerDailyChoice? Show() => Open<PopupTowerDailyChoice>();

    public void Init(bool isCleard, Action? onOk) => Init(TowerService.TowerDailyTicketCost, isCleard, onOk);

    /// <summary>
    /// Replaces the base version without calling it, so RefreshBtnExpress does not run and the
    /// express block stays hidden as Layout left it.
    /// </summary>
    protected override void Refresh()
    {
        var held = TowerService.GetCurTowerDailyTicket();
        _OkButton.Interactable = held > 0;
        ShowTickets(TowerService.TowerDailyTicketCost, held);
        (_textTitleNeedTicket.Text, _textTitleOwnedTicket.Text) = ($"必要{Today.Jp()}チケ", $"所持{Today.Jp()}チケ");
    }
}
