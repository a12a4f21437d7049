/*
 * Lays out the alert with an accept and a close button and fills in its texts. The base class
 * reports both buttons, and AttPopupManager leads on to the settings guide or ends with a refusal.
 */
namespace Torvane0.ATT.Runtime;

/// <summary>Asks a player who refused tracking to think again.</summary>
public sealed class AttPopupAlert : AttBasePopup
{
    private Label appText = null!;

    public override void SetMasterData(AttMasterData texts)
    {
        titleText.Text = texts.popupAlertTitleText;
        announceText.Text = texts.popupAlertAnnounceText;
        acceptButton.Label!.Text = texts.popupAlertAcceptText;
        closeButton!.Label!.Text = texts.popupAlertCloseText;
        // ShowPromise switches the label's parent, so appText needs the Well in Layout to itself.
        ShowPromise(appText, texts.popupAlertAppText);
    }

    protected override Node Layout() => Dialog(
        title: titleText = Heading(),
        body: Column(announceText = Paragraph(), Well(appText = Paragraph().Tinted(Theme.Amber))),
        buttons: [Column(acceptButton = PrimaryButton().Wide(496), closeButton = QuietButton().Wide(496))]);
}
