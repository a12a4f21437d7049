/*
 * Opened through InfiniteGacha.ConfirmAsync when the tally differs from the saved result; unless
 * the player agrees, the play is not ended and the tally stays on screen.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks before an unsaved tally is given up.</summary>
public sealed class PopupGachaInfinite_DeleteConfirm : BasePopup, IPopupGachaInfinite
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("破棄の確認"),
        body: Column(Icon("Icons/Menu/Delete", 112), _Description = Paragraph("今回の結果はセーブされていません\n破棄して戻りますか？")),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = DangerButton("破棄する")]);
}
