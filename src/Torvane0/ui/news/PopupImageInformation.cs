/*
 * Shows one picture in two ways. ShowAsync opens a notice without the OK button and ends when it
 * has closed; Refresh fills an open popup from an article, sets up its link button and marks it
 * read.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>An article or a notice that is a picture.</summary>
public sealed class PopupImageInformation : BasePopup
{
    public Image Image { get; private set; } = null!;

    /// <summary>
    /// Ends at once if the popup cannot be opened. Cancelling ends the wait but leaves the popup
    /// open.
    /// </summary>
    public static async Task ShowAsync(Node owner, string title, string imageName, string closeText, CancellationToken cancellationToken)
    {
        if (Open<PopupImageInformation>() is not { } popup)
            return;
        (popup._Title.Text, popup.NoText!.Text) = (title, closeText);
        popup._OkButton.SetActive(false);
        popup.Image.SetTextureByPathAddressablesAsync(owner, imageName).Forget();
        await popup.WaitForCloseAsync(cancellationToken);
    }

    public void Refresh(InfoNewsData news)
    {
        _Title.Text = news.Title;
        Image.SetTextureByPathAddressablesAsync(Node, MasterDatas.GetInformationPath(news.id)).Forget();
        // An article with an empty link hides the OK button.
        this.ShowLink(news.Link);
        NewsReading.MarkRead(news.id);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading(),
        body: Image = Picture(null, 504, 360),
        buttons: [_NoButton = QuietButton(), _OkButton = PrimaryButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        this.LogLeavingBeforeFirstMatch(AnaLogType.Leave_On_First_Information);
    }
}
