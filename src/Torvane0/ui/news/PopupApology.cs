/*
 * Fills a dialog with the title and text of the first row, and hands onClose to the OK button.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>A short apology with one button.</summary>
public sealed class PopupApology : BasePopup
{
    public void Init(IReadOnlyList<CompensationEntity> rows, Action onClose)
    {
        if (rows is not [var first, ..])
        {
            onClose();
            return;
        }

        (_Title.Text, _Description.Text) = (first.Title, first.Text);
        // The default OK event hides the popup, so closing starts first and onClose runs without
        // waiting for the fade.
        OkEvent += onClose;
        if (rows.All(row => row.RewardType == default))
            OkText!.Text = GlobalWord.Close;
    }

    protected override Node Layout() => Dialog(_Title = Heading(), _Description = Paragraph(), [_OkButton = PrimaryButton("受け取る")]);
}
