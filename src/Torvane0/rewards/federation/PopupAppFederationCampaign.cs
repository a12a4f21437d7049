/*
 * Lays out a fixed dialog with a gift icon, a short text about linking the sister app and two
 * buttons, and attaches no handlers to those buttons itself.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Invites the player to link the sister application.</summary>
public sealed class PopupAppFederationCampaign : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupAppFederation/PopupAppFederationCampaign";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("アプリ連携キャンペーン"),
        body: Column(Showcase(Icon("Icons/Menu/Gift", 144)), _Description = Paragraph("姉妹アプリと連携すると\n限定の報酬がもらえます")),
        buttons: [_NoButton = SecondButton("アプリを見る"), _OkButton = PrimaryButton()]);
}
