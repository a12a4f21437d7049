/*
 * Shows a warning that erases nothing itself: its OK button opens PopupAccountDeleteConfirm2,
 * where the erasing waits for a ticked box and one more press.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The first warning before the player's data is erased.</summary>
public sealed class PopupAccountDeleteConfirm1 : BasePopup, IPopupTitle
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("アカウント削除"),
        body: Column(
            Icon("Icons/Menu/Delete", 112),
            _Description = Paragraph("この端末のプレイデータを\nすべて削除します。\nスキンやアイテムも失われます。")),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = DangerButton("次へ")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent += () => Open<PopupAccountDeleteConfirm2>();
    }
}
