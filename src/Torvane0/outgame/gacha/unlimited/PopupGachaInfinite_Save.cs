/*
 * Opened through InfiniteGacha.ConfirmAsync only while a saved result exists; unless the player
 * agrees, SaveTally is not run and the saved rows stay.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks before the saved result is replaced.</summary>
public sealed class PopupGachaInfinite_Save : BasePopup, IPopupGachaInfinite
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("上書きの確認"),
        body: Column(Icon("Icons/Menu/Warning", 112), _Description = Paragraph("保存済みの結果は消えてしまいます\n今回の結果で上書きしますか？")),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("上書きする")]);
}
