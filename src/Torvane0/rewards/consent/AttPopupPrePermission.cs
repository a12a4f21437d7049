namespace Torvane0.ATT.Runtime;

/// <summary>Asks for consent ahead of the system's prompt, which it pictures.</summary>
public sealed class AttPopupPrePermission : AttBasePopup
{
    private Label _systemText = null!;
    private Label _disapprovalText = null!;
    private Label _approvalText = null!;
    private Label _appText = null!;

    public override void SetMasterData(AttMasterData texts)
    {
        titleText.Text = texts.popupPrePermissionTitleText;
        announceText.Text = texts.popupPrePermissionAnnounceText;
        _systemText.Text = texts.popupPrePermissionSystemText;
        _disapprovalText.Text = texts.popupPrePermissionDisapprovalText;
        _approvalText.Text = texts.popupPrePermissionApprovalText;
        acceptButton.Label!.Text = texts.popupAcceptText;
        ShowPromise(_appText, texts.popupPrePermissionAppText);
    }

    protected override Node Layout() => Dialog(
        title: titleText = Heading(),
        body: Column(
            announceText = Paragraph().Aligned(Anchor.Left),
            Card(
                _systemText = Paragraph(size: Theme.TextSmall),
                Divider(),
                _disapprovalText = Line().Tinted(Theme.Muted),
                Divider(),
                _approvalText = Line().Tinted(Theme.Teal)),
            Well(_appText = Paragraph().Tinted(Theme.Amber))),
        buttons: [acceptButton = PrimaryButton()]);
}
