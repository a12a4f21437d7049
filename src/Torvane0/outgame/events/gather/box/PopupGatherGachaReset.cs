/*
 * Explains the rules of a reset before the player confirms it. Init only fills in the texts, so
 * whoever opens the popup attaches the reset itself to OkEvent. With a MaxLoopCount of 3, the
 * texts name rounds 1-3 and those from 4 on.
 */
namespace Torvane0.Outgame.Gather;

/// <summary>Asks before the box gives way to the next.</summary>
public sealed class PopupGatherGachaReset : BasePopup, IPopupGather
{
    private Label _textWarning = null!;

    public void Init(List<GatherGachaEntity> gatherGachas)
    {
        var n = gatherGachas.MaxLoopCount();
        _Description.Text = $"1-{n}回目はリセット対象アイテムを\n獲得後\nリセットが可能です。\n{n + 1}回目以降全てのラインナップを排出するとリセットが可能です";
        _textWarning.Text = $"※{n + 1}回目以降目玉スキンは中身に含まれていません";
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("リセットしますか？"),
        body: Column(Icon("Icons/Menu/Gift", 128), _Description = Paragraph(), _textWarning = Caption().Tinted(Theme.Rose)),
        buttons: [_NoButton = QuietButton(GlobalWord.Cancel), _OkButton = PrimaryButton("リセットする")]);
}
