/*
 * Lays out the common dialog: an optional emblem, a text that scrolls once it is taller than 560,
 * and a content column that starts hidden, over a quiet No and a primary OK button.
 */
namespace Torvane0.Outgame.Popup;

partial class PopupCommon
{
    private const float TallestText = 560;

    private Node? _textBox;

    /// <summary>A picture above the text.</summary>
    protected virtual Node? Emblem() => null;

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Column(
            Emblem(),
            _textBox = ScrollColumn(_Description = Paragraph()).Padded(0, 12).UpTo(TallestText),
            _content = Column().Hidden()),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);
}
