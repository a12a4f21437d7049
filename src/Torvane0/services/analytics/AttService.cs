/*
 * Answers whether the tracking-consent flow applies, and builds the wording of its popups from the
 * master data. The two methods share no state and do not depend on each other.
 */
namespace Torvane0.Database.Service;

/// <summary>Supplies the tracking-consent flow, which this platform does not ask for.</summary>
public static class AttService
{
    /// <summary>
    /// A constant answer: a caller that asks here before starting the consent flow never starts it.
    /// </summary>
    public static bool IsAttTarget() => false;

    /// <summary>
    /// Sets every text of AttMasterData, so none of the record's own defaults remains in the
    /// result. A text added to the record needs a line here too, or it keeps its default whatever
    /// the master data says. The words are looked up on each call, so a record made earlier does
    /// not follow later changes to them.
    /// </summary>
    public static AttMasterData CreateAttMasterData() => new()
    {
        popupPrePermissionTitleText = MasterDatas.GetWord("att_popup_prepermission_title"),
        popupPrePermissionAnnounceText = MasterDatas.GetWord("att_popup_prepermission_announce"),
        popupPrePermissionSystemText = MasterDatas.GetWord("att_popup_prepermission_system"),
        popupPrePermissionDisapprovalText = MasterDatas.GetWord("att_popup_prepermission_disapproval"),
        popupPrePermissionApprovalText = MasterDatas.GetWord("att_popup_prepermission_approval"),
        popupPrePermissionAppText = MasterDatas.GetWord("att_popup_prepermission_app"),
        popupAcceptText = MasterDatas.GetWord("att_popup_accept"),
        popupAlertTitleText = MasterDatas.GetWord("att_popup_alert_title"),
        popupAlertAnnounceText = MasterDatas.GetWord("att_popup_alert_announce"),
        popupAlertAppText = MasterDatas.GetWord("att_popup_alert_app"),
        popupAlertAcceptText = MasterDatas.GetWord("att_popup_alert_accept"),
        popupAlertCloseText = MasterDatas.GetWord("att_popup_alert_close"),
        popupForDeniedTitleText = MasterDatas.GetWord("att_popup_for_denied_title"),
        popupForDeniedAnnounceText = MasterDatas.GetWord("att_popup_for_denied_announce"),
        popupForDeniedAcceptText = MasterDatas.GetWord("att_popup_for_denied_accept"),
    };
}
