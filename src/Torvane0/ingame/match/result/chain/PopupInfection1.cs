namespace Torvane0.Outgame.Popup;

/// <summary>Tells an infected player what his next survival match will be.</summary>
public sealed class PopupInfection1 : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupInfection/PopupInfection1";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("感染中"),
        body: Column(Icon("Icons/Mode/Infection", 160), _Description = Paragraph("次のサバイバルでは\nあなたがヴォルゲになります")),
        buttons: [_OkButton = PrimaryButton()]);
}
