/*
 * Lays out the settings guide: a text, a looping picture and one button. AttPopupManager starts
 * VideoPlayer after showing the popup and stops it on accept.
 */
namespace Torvane0.ATT.Runtime;

/// <summary>Shows how to allow tracking in the device's settings.</summary>
public sealed class AttPopupForDenied : AttBasePopup
{
    public AttVideoPlayer VideoPlayer { get; private set; } = null!;

    public override void SetMasterData(AttMasterData texts) => (titleText.Text, announceText.Text, acceptButton.Label!.Text) =
        (texts.popupForDeniedTitleText, texts.popupForDeniedAnnounceText, texts.popupForDeniedAcceptText);

    /// <summary>
    /// closeButton is left null, so the base class wires only the accept button.
    /// </summary>
    protected override Node Layout() => Dialog(
        title: titleText = Heading(),
        body: Column(announceText = Paragraph(), VideoPlayer = Node.Create<AttVideoPlayer>()),
        buttons: [acceptButton = PrimaryButton()]);
}
