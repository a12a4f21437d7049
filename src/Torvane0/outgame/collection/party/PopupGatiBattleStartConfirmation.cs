namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether to enter a party battle with the current party.</summary>
public sealed class PopupGatiBattleStartConfirmation : BasePopup
{
    // TODO(party): show the party, its monster and its level
    public void Init() => _Description.Text = "いまのパーティで出撃しますか？";

    protected override Node Layout() => Dialog(
        title: _Title = Heading(VorgelGameMode.Gati.Title()!),
        body: _Description = Paragraph(),
        buttons: [_ThirdButton = QuietButton("パーティ選択"), _OkButton = PrimaryButton("出撃")],
        close: _NoButton = CloseButton());
}
