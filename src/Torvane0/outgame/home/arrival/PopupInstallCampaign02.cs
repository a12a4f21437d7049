/*
 * Shows a skin picture and the news that it was won; the granting itself does not happen in this
 * popup.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Hands over the install campaign's skin.</summary>
public sealed class PopupInstallCampaign02 : BasePopup
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("キャンペーン達成"),
        body: Column(Showcase(Icon("Icons/Reward/Skin", 144)), _Description = Paragraph("限定スキンを獲得しました！")),
        buttons: [_OkButton = PrimaryButton()]);
}
