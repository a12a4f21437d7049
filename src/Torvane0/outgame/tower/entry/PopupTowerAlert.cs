namespace Torvane0.Outgame.Popup;

/// <summary>Answers a tap on a floor that is still locked.</summary>
public sealed class PopupTowerAlert : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerAlert";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("まだ登れません"),
        body: Column(Icon("Lock", 96), _Description = Paragraph("下の階から順に突破しましょう")),
        buttons: [_OkButton = PrimaryButton()]);
}
