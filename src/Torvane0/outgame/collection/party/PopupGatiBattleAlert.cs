/*
 * Gives a warning with a single OK button; PopupGatiBattleSkinSelect opens it for an incomplete
 * choice and redraws its party on the OK.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Says that a party needs three members.</summary>
public sealed class PopupGatiBattleAlert : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupGati/PopupGatiBattleAlert";

    protected override Node Layout() => Dialog(
        body: Column(Icon("Icons/Menu/Warning", 96), Paragraph("メンバーが足りません。\nスキンを3体選んでください。")),
        buttons: [_OkButton = PrimaryButton()]);
}
