/*
 * Lays out the popup that prepares the player for a system prompt and fills in its texts. The card
 * in the middle imitates that prompt with plain labels, so its refusal and approval lines cannot
 * be tapped. Only the accept button reports, through the base class, and AttPopupManager then
 * closes the popup.
 */
namespace Torvane0.ATT.Runtime;

/// <summary>Asks for consent ahead of the system's prompt, which it pictures.</summary>
public sealed class AttPopupPrePermission : AttBasePopup
{
    private Label systemText = null!;
    private Label disapprovalText = null!;
    private Label approvalText = null!;
    private Label appText = null!;

    /// <summary>
    /// Writes into labels that Layout creates, so Layout must have run first.
    /// </summary>
    public override void SetMasterData(AttMasterData texts)
    {
        titleText.Text = texts.popupPrePermissionTitleText;
        announceText.Text = texts.popupPrePermissionAnnounceText;
        systemText.Text = texts.popupPrePermissionSystemText;
        disapprovalText.Text = texts.popupPrePermissionDisapprovalText;
        approvalText.Text = texts.popupPrePermissionApprovalText;
        acceptButton.Label!.Text = texts.popupAcceptText;
        // An empty text hides the whole amber panel and not just the label, so no blank box is
        // left.
        ShowPromise(appText, texts.popupPrePermissionAppText);
    }

    protected override Node Layout() => Dialog(
        title: titleText = Heading(),
        body: Column(
            announceText = Paragraph().Aligned(Anchor.Left),
            Card(
                systemText = Paragraph(size: Theme.TextSmall),
                Divider(),
                disapprovalText = Line().Tinted(Theme.Muted),
                Divider(),
                approvalText = Line().Tinted(Theme.Teal)),
            Well(appText = Paragraph().Tinted(Theme.Amber))),
        buttons: [acceptButton = PrimaryButton()]);
}
